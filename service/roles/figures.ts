import { countChatsWith } from './conversation'
import { follows } from './follow'
import type { Role } from './role'
import type { Store } from '../store/store'

type Counted = Pick<Role, 'characterRoleId' | 'talkNum' | 'followNum'>

/** A role's own figures are what it had before this service counted for itself. */
export const figuresOf = (store: Store, { characterRoleId, talkNum, followNum }: Counted) => ({
  talkNum: talkNum + countChatsWith(store, characterRoleId),
  followNum: followNum + store.count(follows, `role/${characterRoleId}`),
})
