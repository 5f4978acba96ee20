import { hasConversation } from './conversation'
import type { Asker } from '../frame/endpoint'
import { fail } from '../frame/failure'
import { listedRole, type ListedRole } from './listedRole'
import { roles, type Role } from './role'
import { deletedRole, noRole } from './texts'
import type { Store } from '../store/store'

type Known = Pick<Role, 'characterRoleId' | 'accountId' | 'roleVisibility'>

/**
 * What the chats with a deleted role need of it stays for those who have them. It belongs to nobody,
 * and nothing is added to it.
 */
export const isDeleted = ({ accountId }: Pick<Role, 'accountId'>) => !accountId

/** Its author and administrators read all of a role, and see it before anybody else does. */
export const mayEdit = (role: Pick<Role, 'accountId'>, { account }: Pick<Asker, 'account'>) =>
  !!account && !isDeleted(role) && (account.isAdmin || account.accountId === role.accountId)

export const hasChatWith = ({ characterRoleId }: Known, { account, store }: Asker) =>
  !!account && hasConversation(store, account.accountId, characterRoleId)

/** Whether this reader may know that there is such a role. */
export const isOpenTo = (role: Known, reader: Asker) =>
  role.roleVisibility === 'public' ||
  role.roleVisibility === 'unlisted' ||
  mayEdit(role, reader) ||
  hasChatWith(role, reader)

/** The role, or what stayed of it, where this reader may know that there is one. */
export function findRole(reader: Asker, roleId: string): Role | undefined {
  const role = reader.store.get(roles, roleId)
  return role && isOpenTo(role, reader) ? role : undefined
}

/** The same for lists, which need little of it. */
export function findListed(reader: Asker, roleId: string): ListedRole | undefined {
  const role = listedRole(reader.store, roleId)
  return role && isOpenTo(role, reader) ? role : undefined
}

export const requireRole = (reader: Asker, roleId: string): Role =>
  findRole(reader, roleId) ?? fail(404, noRole)

/** The role, for whoever adds something to it: a comment, or one more conversation. */
export function requireLivingRole(reader: Asker, roleId: string): Role {
  const role = requireRole(reader, roleId)
  return isDeleted(role) ? fail(410, deletedRole) : role
}

/** The role, for those who may change it. */
export function requireOwnRole(reader: Asker, roleId: string): Role {
  const role = requireAnyRole(reader.store, roleId)
  return mayEdit(role, reader) ? role : fail(403, noRole)
}

/**
 * The role, whoever reads: for the service's own work, for reviewers, and for those who go on with
 * what they have, such as a conversation, after its author has made the role private.
 */
export function anyRole(store: Store, roleId: string): Role | undefined {
  const role = store.get(roles, roleId)
  return role && !isDeleted(role) ? role : undefined
}

export const requireAnyRole = (store: Store, roleId: string): Role =>
  anyRole(store, roleId) ?? fail(404, noRole)
