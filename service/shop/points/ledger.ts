import { randomUUID } from 'node:crypto'
import { defineKind } from '../../store/kind'
import type { Store } from '../../store/store'

/** One change of an account's points: permanent ones and bonus credits alike. */
export interface Change {
  /** Below 0 for what was taken. */
  points: number
  /** What it was for: "reply", "checkin", "expired". */
  reason: string
  /** Milliseconds since 1970. */
  time: number
}

interface Entry extends Change {
  entryId: string
  accountId: string
}

export const entries = defineKind<Entry>({
  name: 'pointsEntry',
  id: ({ entryId }) => entryId,
  owner: { kind: 'account', id: ({ accountId }) => accountId },
  time: ({ time }) => time,
})

/** Call it in one transaction with the change. */
export function enter(store: Store, accountId: string, change: number, reason: string, at: number) {
  if (change)
    store.put(entries, { entryId: randomUUID(), accountId, points: change, reason, time: at })
}
