import { accounts } from '../../frame/account'
import { endpoint } from '../../frame/endpoint'
import { fail } from '../../frame/failure'
import { textUpTo } from '../../frame/fields'
import { highest } from '../../frame/sorting'
import { publicRoles } from '../../roles/publicRoles'
import type { Store } from '../../store/store'
import { rewardInvite } from './reward'
import { forNewcomers, guestsInvite, ownInvite, unknownInvite, usedInvite } from './texts'

const mei = 'mei-lantern'

/** Whom the guests of an invite meet. Where Mei has gone, that is the most popular character. */
function hostOf(store: Store): string {
  const characters = publicRoles({ store, account: undefined }).filter((role) => !role.projectId)
  const [host] = highest(
    characters,
    ({ characterRoleId, talkNum }) => (characterRoleId === mei ? Infinity : talkNum),
    1,
  )
  return host?.characterRoleId ?? mei
}

/** The chat keeps the code for the sign-up. */
const link = endpoint('GET', '/ai/character/getInvite', {}, ({ account, origin, store }) => ({
  invite: `${origin}/pages/chat/chat?roleId=${hostOf(store)}&inviteCode=${account?.accountId ?? ''}`,
}))

/** Friends send the link, often with words right behind it. Whoever types a code may use wide figures. */
const codeIn = (given: string): string =>
  /inviteCode=(\d+)/.exec(given)?.[1] ?? given.normalize('NFKC').trim()

const redeem = endpoint(
  'POST',
  '/ai/character/inputInvite',
  { account: 'required', fields: { inviteCode: textUpTo(2000) } },
  ({ fields: { inviteCode }, account, store }) =>
    store.transaction(() => {
      const inviter = store.get(accounts, codeIn(inviteCode)) ?? fail(400, unknownInvite)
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
