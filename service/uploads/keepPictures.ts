import { letOthersGoOn } from '../store/inSteps'
import type { Store } from '../store/store'
import { drawnBy, drawnPicture } from '../studio/drawing/collection'
import { uploads, type KeptWork } from './upload'

const ownPicture = /\/(?:uploads|pictures\/drawn)\/([\w~-]+)/g

/** The files that a record shows, whether they were sent or drawn. */
export const picturesIn = (record: object): string[] => [
  ...new Set([...JSON.stringify(record).matchAll(ownPicture)].map(([, id]) => id!)),
]

/**
 * What people go on seeing when its author leaves gets pictures of its own, which go with it. Each
 * may be large, and a book may have many entries without any: others want to go on meanwhile.
 */
export async function keepPictures(store: Store, author: string, record: object, work: KeptWork) {
  for (const fileId of picturesIn(record))
    if ((store.ownerOf(uploads, fileId) ?? drawnBy(store, fileId)) === author) {
      copyPicture(store, fileId, work)
      await letOthersGoOn()
    }
  await letOthersGoOn()
}

/** Of a drawn one the drawing: its wish holds the author's own words. */
export function copyPicture(store: Store, fileId: string, keptFor: KeptWork) {
  const picture = store.get(uploads, fileId) ?? drawnPicture(store, fileId)
  // It isn't drawn yet, or never was.
  if (!picture) return
  const own = { fileId: copyId(fileId, keptFor.id), copyOf: fileId, accountId: '', keptFor }
  store.put(uploads, { ...picture, ...own })
}

export const copyId = (fileId: string, workId: string) => `${fileId} ${workId}`
