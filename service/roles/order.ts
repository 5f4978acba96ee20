import type { LocaleCode } from '@/i18n'
import { pageOf } from '../frame/paging'
import { sortedBy } from '../frame/sorting'
import { wordsIn } from '../frame/words'
import type { ListedRole } from './listedRole'

export const roleSorts = ['followedAt', 'updatedAt', 'talkNumReal', 'roleName'] as const
type RoleSort = (typeof roleSorts)[number]

/** Somebody's roles as they want to see them. The latest come first already. */
export function inOrder(
  found: readonly ListedRole[],
  language: LocaleCode,
  sort: RoleSort = 'followedAt',
): readonly ListedRole[] {
  // Older roles lack the time of their last change.
  if (sort === 'updatedAt')
    return sortedBy(found, ({ shown }) => Date.parse(shown.contentLastEditedAt) || 0)
  if (sort === 'talkNumReal') return sortedBy(found, (role) => role.talkNum)
  if (sort === 'followedAt') return found
  const names = new Intl.Collator(language)
  const nameOf = (role: ListedRole) => wordsIn(language, role.shown.roleName)
  return found.toSorted((one, other) => names.compare(nameOf(one), nameOf(other)))
}

/**
 * The page behind the role that the last one ended with, whatever has come and gone before it. When
 * that one is gone, too, the list begins again: the app leaves out what it has.
 */
export function pageAfter(
  roles: readonly ListedRole[],
  last: string | undefined,
  asked: { pageNum: number; pageSize: number },
) {
  if (!last) return pageOf(roles, asked)
  const start = roles.findIndex(({ characterRoleId }) => characterRoleId === last) + 1
  return pageOf(roles.slice(start), { ...asked, pageNum: 1 })
}
