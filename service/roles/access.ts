import { hasConversation } from './conversation'
import type { Asker } from '../frame/endpoint'
import { fail } from '../frame/failure'
import { deletedRoles, nameless, type DeletedRole } from './deletedRole'
import { lastOpenListed, listedRole, type ListedRole } from './listedRole'
import { coverOf, isOpen, lastOpenRoles, roles, type Face, type Role } from './role'
import { noRole, roleWasDeleted } from './texts'
import type { Store } from '../store/store'

type Reader = Pick<Asker, 'store' | 'account'>

/** As its readers know it. With `closedAt` it isn't what its author has now, and `putRole` refuses it. */
export type ReadRole = Role & { closedAt?: string }

export const isLiving = (role: ReadRole | DeletedRole): role is ReadRole => 'accountId' in role

/** Its author and administrators read all of a work, and see it before anybody else does. */
export const mayEdit = (work: { accountId?: string }, { account }: Pick<Reader, 'account'>) =>
  !!account && (account.isAdmin || account.accountId === work.accountId)

/** Whether this reader sees the role as it is now. */
export const isOpenTo = (role: Pick<Role, 'accountId' | 'roleVisibility'>, reader: Reader) =>
  isOpen(role) || mayEdit(role, reader)

export const hasChatWith = (roleId: string, { account, store }: Reader) =>
  !!account && hasConversation(store, account.accountId, roleId)

/** What somebody sees who knew the role before it was closed or deleted. */
const keptRole = (store: Store, roleId: string, role?: Role): ReadRole | DeletedRole | undefined =>
  store.get(lastOpenRoles, roleId) ??
  store.get(deletedRoles, roleId) ??
  // Whatever is missing, what its author has written since then is told to nobody.
  (role && nameless(role))

/** The role as this reader sees it: none, where they may not know that there is one. */
export function findRole(reader: Reader, roleId: string): ReadRole | DeletedRole | undefined {
  const { store, account } = reader
  const role = anyRole(store, roleId)
  if (role && isOpenTo(role, reader)) return role
  const knowsIt = hasChatWith(roleId, reader) || (!role && account?.isAdmin)
  return knowsIt ? keptRole(store, roleId, role) : undefined
}

/** The role that talks in the chats of this account, or of a guest. None does once it was deleted. */
export function talkingRole(reader: Reader, roleId: string): ReadRole | undefined {
  const role = anyRole(reader.store, roleId)
  return role && isOpenTo(role, reader) ? role : reader.store.get(lastOpenRoles, roleId)
}

/** `findRole` for lists, which need little of it, and have no deleted ones. */
export function findListed(reader: Reader, roleId: string): ListedRole | undefined {
  const role = listedRole(reader.store, roleId)
  if (!role || isOpenTo(role, reader)) return role
  return hasChatWith(roleId, reader) ? lastOpenListed(reader.store, roleId) : undefined
}

/** Name and pictures, for lists of what somebody has with a role, also with a deleted one. */
export const findFace = (reader: Reader, roleId: string): Face | undefined =>
  findListed(reader, roleId)?.shown ?? findRole(reader, roleId)

/** The cover of a visual novel as this reader sees it. Whoever plays it knows it like a chat. */
export function coverFor(reader: Reader, projectId: string, isPlayer = true) {
  const { store } = reader
  const cover = coverOf(store, projectId)
  if (cover && isOpenTo(cover, reader)) return cover
  if (!isPlayer) return undefined
  if (cover) return keptRole(store, cover.characterRoleId, cover)
  return store.list(deletedRoles, { where: { projectId }, limit: 1 })[0]
}

export const requireRole = (reader: Reader, roleId: string): ReadRole | DeletedRole =>
  findRole(reader, roleId) ?? fail(404, noRole)

/** The role, for whoever adds something to it: a comment, or one more conversation. */
export function requireLivingRole(reader: Reader, roleId: string): ReadRole {
  const role = requireRole(reader, roleId)
  return isLiving(role) ? role : fail(410, roleWasDeleted)
}

/** The role, for those who may change it. */
export function requireOwnRole(reader: Reader, roleId: string): Role {
  const role = requireAnyRole(reader.store, roleId)
  return mayEdit(role, reader) ? role : fail(403, noRole)
}

/** The role as its author has it now: for authors, reviewers and the service's own work. */
export const anyRole = (store: Store, roleId: string): Role | undefined => store.get(roles, roleId)

export const requireAnyRole = (store: Store, roleId: string): Role =>
  anyRole(store, roleId) ?? fail(404, noRole)
