import { accounts, prolong, type Account } from '../../frame/account'
import { addPoints } from '../points'
import type { Store } from '../../store/store'

/** What each of the two gets. */
export const inviteReward = 500

/** Beside the points, who invites is a member for so many days, and who comes chats without limits. */
export const inviteDays = 3
const inviteTime = inviteDays * 24 * 3600

/** Call it once for an account that was invited, in one transaction with the note of who did it. */
export function rewardInvite(store: Store, { accountId }: Account, inviterId: string) {
  const invited = store.get(accounts, accountId)!
  const noLimitMember = prolong(invited.noLimitMember, inviteTime)
  store.put(accounts, { ...invited, noLimitMember, invitedAt: new Date().toISOString() })
  const inviter = store.get(accounts, inviterId)!
  store.put(accounts, { ...inviter, member: prolong(inviter.member, inviteTime) })
  for (const one of [accountId, inviterId]) addPoints(store, one, inviteReward, 'invite')
}
