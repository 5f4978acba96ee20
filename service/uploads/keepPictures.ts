import { setImmediate as others } from 'node:timers/promises'
import type { Store } from '../store/store'
import { uploads } from './upload'

/**
 * What people go on seeing when its author leaves: its pictures belong to nobody then. Each may be
 * large, and others want to go on meanwhile.
 */
export async function keepPictures(store: Store, author: string, record: object) {
  for (const [, fileId] of JSON.stringify(record).matchAll(/\/uploads\/([\w-]+)/g))
    if (store.ownerOf(uploads, fileId!) === author) {
      store.put(uploads, { ...store.get(uploads, fileId!)!, accountId: '' })
      await others()
    }
  await others()
}
