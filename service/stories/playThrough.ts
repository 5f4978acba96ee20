import type { Memory } from '@/stories/session/stats'
import { defineKind } from '../store/kind'
import type { Store } from '../store/store'
import type { PlayStats } from './stats'

/** An account's way through a story. Those of an older store have no turns. */
export interface PlayThrough {
  conversationId: string
  accountId: string
  premiseId: string
  createTime?: string
  lastActiveTime: string
  /** Another one was begun since. */
  isArchived?: boolean
  currentTurn?: number
  stats?: PlayStats
  memories?: Record<string, Memory[]>
}

export const playThroughs = defineKind<PlayThrough>({
  name: 'playThrough',
  id: (playThrough) => playThrough.conversationId,
  owner: { kind: 'account', id: ({ accountId }) => accountId },
  time: (playThrough) => Date.parse(playThrough.lastActiveTime),
  countsFor: ({ premiseId }) => [premiseId],
})

/** All of an account's ways through a story, the latest first. */
export const playThroughsOf = (store: Store, accountId: string, premiseId: string) =>
  store.list(playThroughs, { owner: accountId }).filter((one) => one.premiseId === premiseId)

/** The one that goes on when the account enters the story. */
export const currentPlayThrough = (store: Store, accountId: string, premiseId: string) =>
  playThroughsOf(store, accountId, premiseId).find(({ isArchived }) => !isArchived)

/** The story goes on with this one, in place of the one before. */
export function makeCurrent(store: Store, next: PlayThrough) {
  const current = currentPlayThrough(store, next.accountId, next.premiseId)
  if (current) store.put(playThroughs, { ...current, isArchived: true })
  return store.put<PlayThrough>(playThroughs, { ...next, isArchived: false })
}
