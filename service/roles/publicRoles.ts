import type { Account } from '../frame/account'
import { defineKind } from '../store/kind'
import type { Store } from '../store/store'
import { roles, type Role } from './role'

/** A role that an account doesn't want to see again. */
interface Dislike {
  accountId: string
  characterRoleId: string
}

export const dislikes = defineKind<Dislike>({
  name: 'dislike',
  id: ({ accountId, characterRoleId }) => `${accountId}/${characterRoleId}`,
  owner: { kind: 'account', id: ({ accountId }) => accountId },
  goesWith: { kind: 'role', id: ({ characterRoleId }) => characterRoleId },
})

export type Zone = 'normal' | 'mixed' | 'nsfw'

interface Reader {
  store: Store
  account: Account | undefined
}

/** What a reader may find, newest first. Adult roles show only to accounts that asked for them. */
export function publicRoles({ store, account }: Reader, zone: Zone = 'mixed'): Role[] {
  const disliked = account ? store.list(dislikes, { owner: account.accountId }) : []
  const unwanted = new Set(disliked.map(({ characterRoleId }) => characterRoleId))
  const seesAdult = account?.enableNsfw === true && account.nsfwMixInRecommend
  return store.list(roles).filter((role) => {
    const isAdult = role.contentRating === 'R18'
    if (role.roleVisibility !== 'public' || unwanted.has(role.characterRoleId)) return false
    if (zone === 'nsfw') return isAdult && seesAdult
    return !isAdult || (zone === 'mixed' && seesAdult)
  })
}
