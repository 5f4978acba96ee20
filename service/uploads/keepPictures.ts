import { setImmediate as others } from 'node:timers/promises'
import type { Store } from '../store/store'
import { uploads, type KeptWork } from './upload'

/** The files that a record shows. */
export const picturesIn = (record: object): string[] => [
  ...new Set([...JSON.stringify(record).matchAll(/\/uploads\/([\w-]+)/g)].map(([, id]) => id!)),
]

/**
 * What people go on seeing when its author leaves gets pictures of its own, which go with it. Each
 * may be large, and others want to go on meanwhile.
 */
export async function keepPictures(store: Store, author: string, record: object, work: KeptWork) {
  for (const fileId of picturesIn(record))
    if (store.ownerOf(uploads, fileId) === author) {
      copyPicture(store, fileId, work)
      await others()
    }
  await others()
}

export function copyPicture(store: Store, fileId: string, keptFor: KeptWork) {
  const picture = store.get(uploads, fileId)!
  const own = { fileId: `${fileId} ${keptFor.id}`, copyOf: fileId, accountId: '', keptFor }
  store.put(uploads, { ...picture, ...own })
}
