import type { Account } from '../../frame/account'
import { addPoints } from '../points'
import type { Store } from '../../store/store'

/** What each of the two gets. */
export const inviteReward = 500

/** Call it once for an account that was invited, in one transaction with the note of who did it. */
export function rewardInvite(store: Store, invited: Account, inviterId: string) {
  for (const accountId of [invited.accountId, inviterId])
    addPoints(store, accountId, inviteReward, 'invite')
}
