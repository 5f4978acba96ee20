/*
 * Groups lists of roles by tag, author or id, and picks or leaves out roles by these keys.
 * Groupings are `remembered` for the list object they were made from, so callers should pass the
 * same object again rather than a copy.
 */
import { remembered } from '../store/memory'
import type { Store } from '../store/store'
import { allRoles, type ListedRole } from './listedRole'

type Roles = readonly ListedRole[]
type Groups = ReadonlyMap<string, Roles>

/**
 * Roles keep the order of the list within their group, which `rolesOf` needs for newest first.
 */
function groupBy(roles: Roles, keysOf: (role: ListedRole) => Iterable<string>): Groups {
  const groups = new Map<string, ListedRole[]>()
  for (const role of roles)
    for (const key of keysOf(role)) {
      const group = groups.get(key)
      if (group) group.push(role)
      else groups.set(key, [role])
    }
  return groups
}

/**
 * The set keeps a role that repeats a tag from standing twice in its group.
 */
export const rolesByTag = (roles: Roles): Groups =>
  remembered(roles, 'by tag', () => groupBy(roles, ({ tags }) => new Set(tags)))

export const rolesByAuthor = (roles: Roles): Groups =>
  remembered(roles, 'by author', () => groupBy(roles, ({ accountId }) => [accountId]))

/** All that an author has made, newest first. */
export const rolesOf = (store: Store, accountId: string): Roles =>
  rolesByAuthor(allRoles(store)).get(accountId) ?? []

const rolesById = (roles: Roles): Groups =>
  remembered(roles, 'by id', () => groupBy(roles, ({ characterRoleId }) => [characterRoleId]))

/**
 * The result follows the order of `ids`, not of `roles`; unknown ids drop out, and a repeated id
 * repeats its role.
 */
export const withIds = (roles: Roles, ids: string[]): Roles =>
  ids.flatMap((id) => rolesById(roles).get(id) ?? [])

export const withTag = (roles: Roles, tag: string): Roles => rolesByTag(roles).get(tag) ?? []

/**
 * Leaving out the same ids gives the same list object again, so that what is `remembered` of it
 * holds for the next page, too.
 */
export const without = (
  roles: Roles,
  name: 'characterRoleId' | 'accountId',
  unwanted: string[],
): Roles =>
  unwanted.length
    ? remembered(roles, `without ${name} ${unwanted}`, () => {
        const ids = new Set(unwanted)
        return roles.filter((role) => !ids.has(role[name]))
      })
    : roles
