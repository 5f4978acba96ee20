/*
 * Remembers the chosen order of followed roles, checking it against one list both when reading and
 * when writing.
 */
import { storage } from '@/platform/storage'

export const VALID_SORTS = ['followedAt', 'updatedAt', 'talkNumReal', 'roleName'] as const
export type FollowSort = (typeof VALID_SORTS)[number]
export const DEFAULT_SORT: FollowSort = 'followedAt'

const storageKey = 'vx:chat:followSortOrder'

const asSort = (value: unknown) => VALID_SORTS.find((sort) => sort === value)

/** In which order the user last wanted to see the followed roles. */
export const getFollowSortOrder = (): FollowSort => asSort(storage.get(storageKey)) ?? DEFAULT_SORT

export function setFollowSortOrder(order: string) {
  // An unknown order leaves the stored one as it was; a failing write is only logged, so the
  // caller carries on.
  if (!asSort(order)) return
  try {
    storage.set(storageKey, order)
  } catch (error) {
    console.warn('The sort order lasts for this run only', error)
  }
}
