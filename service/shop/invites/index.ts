import { accounts } from '../../frame/account'
import { endpoint } from '../../frame/endpoint'
import { fail } from '../../frame/failure'
import { text } from '../../frame/fields'
import { rewardInvite } from './reward'
import { forNewcomers, guestsInvite, ownInvite, unknownInvite, usedInvite } from './texts'

/** The chat that an invite opens; it keeps the code for the sign-up. */
const firstChat = '/pages/chat/chat?roleId=mei-lantern'

const link = endpoint('GET', '/ai/character/getInvite', {}, ({ account, origin }) => ({
  invite: `${origin}${firstChat}&inviteCode=${account?.accountId ?? ''}`,
}))

const redeem = endpoint(
  'POST',
  '/ai/character/inputInvite',
  { account: 'required', fields: { inviteCode: text } },
  ({ fields: { inviteCode }, account, store }) =>
    store.transaction(() => {
      const inviter = store.get(accounts, inviteCode.trim()) ?? fail(400, unknownInvite)
      const { accountId: invitedBy } = inviter
      if (invitedBy === account.accountId) fail(400, ownInvite)
      // The answer to the first time was lost.
      if (account.invitedBy === invitedBy) return
      if (inviter.invitedBy === account.accountId) fail(400, guestsInvite)
      if (account.isReturning) fail(400, forNewcomers)
      if (account.invitedBy !== undefined) fail(400, usedInvite)
      store.put(accounts, { ...account, invitedBy })
      rewardInvite(store, account, invitedBy)
    }),
)

export const inviteEndpoints = [link, redeem]
