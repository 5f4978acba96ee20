import { accounts, forgetInviter } from '../../frame/account'
import type { Kind } from '../../store/kind'
import type { Store } from '../../store/store'
import { voiceLikes, voices } from '../../studio/voices/voice'
import { worldbookFollows, worldbooks } from '../../worldbooks/worldbook'

/** World books and voices once counted their followers themselves, also those who had left. */
export function countFollowersApart(store: Store) {
  const change = <T>(kind: Kind<T>, id: string, changed: (record: T) => T) => {
    const record = store.get(kind, id)
    if (record) store.put(kind, changed(record))
  }
  for (const [id, known] of store.counts(worldbookFollows))
    change(worldbooks, id, (book) => ({ ...book, followCount: book.followCount - known }))
  for (const [id, known] of store.counts(voiceLikes))
    change(voices, id, (voice) => ({ ...voice, likeCount: voice.likeCount - known }))
}

/** Whoever was invited by an account that left names it no more. */
export function forgetInvitersWhoLeft(store: Store) {
  const months = [...store.counts(accounts).keys()]
  for (const id of new Set(months.map((name) => name.split(' ')[1]!)))
    if (!store.get(accounts, id)) while (forgetInviter(store, id)) continue
}
