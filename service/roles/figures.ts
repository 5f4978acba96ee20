import { countChatsWith } from './conversation'
import { follows } from './follow'
import type { Role } from './role'
import type { Store } from '../store/store'

type Counted = Pick<Role, 'characterRoleId' | 'talkNum'>

/** How many chat with a role or play it, and how many follow it. */
export const figuresOf = (store: Store, { characterRoleId, talkNum }: Counted) => ({
  talkNum: talkNum + countChatsWith(store, characterRoleId),
  followNum: store.count(follows, `role/${characterRoleId}`),
})
