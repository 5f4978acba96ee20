import { adultContentOf, type Account } from '../frame/account'
import { defineKind } from '../store/kind'
import { remembered } from '../store/memory'
import type { Store } from '../store/store'
import { without } from './groups'
import { listedRoles, type ListedRole } from './listedRole'

/** A role that an account doesn't want to be offered again. Whoever looks for it finds it. */
interface Dislike {
  accountId: string
  characterRoleId: string
}

export const dislikes = defineKind<Dislike>({
  name: 'dislike',
  id: ({ accountId, characterRoleId }) => `${accountId}/${characterRoleId}`,
  owner: { kind: 'account', id: ({ accountId }) => accountId },
  deletedWith: { kind: 'role', id: ({ characterRoleId }) => characterRoleId },
})

export type Zone = 'normal' | 'mixed' | 'nsfw'

interface Reader {
  store: Store
  account: Account | undefined
}

/** What a reader may find, newest first. Adult roles show only to accounts that asked for them. */
export function publicRoles(
  { store, account }: Reader,
  zone: Zone = 'mixed',
): readonly ListedRole[] {
  const adult = account && adultContentOf(account)
  const seesAdult = adult?.enableNsfw && adult.nsfwMixInRecommend
  const { normal, mixed, nsfw } = zonesOf(listedRoles(store))
  const unseen = zone === 'nsfw' ? [] : normal
  return seesAdult ? { normal, mixed, nsfw }[zone] : unseen
}

/** Those of them that may come unasked. */
export function wantedRoles(reader: Reader, zone?: Zone): readonly ListedRole[] {
  const { store, account } = reader
  const disliked = account ? store.list(dislikes, { owner: account.accountId }) : []
  const unwanted = disliked.map(({ characterRoleId }) => characterRoleId)
  return without(publicRoles(reader, zone), 'characterRoleId', unwanted)
}

/** Most readers see the same. */
const zonesOf = (mixed: readonly ListedRole[]): Record<Zone, readonly ListedRole[]> =>
  remembered(mixed, 'zones', () => ({
    mixed,
    normal: mixed.filter(({ isAdult }) => !isAdult),
    nsfw: mixed.filter(({ isAdult }) => isAdult),
  }))
