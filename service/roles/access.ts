import { conversations } from './conversation'
import type { Asker } from '../frame/endpoint'
import { fail } from '../frame/failure'
import { roles, type Role } from './role'
import { noRole } from './texts'

/** Its author and administrators read all of a role, and see it before anybody else does. */
export const mayEdit = ({ accountId }: Role, { account }: Pick<Asker, 'account'>) =>
  !!account && (account.isAdmin || account.accountId === accountId)

export const hasChatWith = ({ characterRoleId }: Role, { account, store }: Asker) =>
  !!account &&
  store
    .list(conversations, { owner: account.accountId })
    .some(({ roleId }) => roleId === characterRoleId)

/** Whether this reader may know that there is such a role. */
export const isOpenTo = (role: Role, reader: Asker) =>
  role.roleVisibility === 'public' ||
  role.roleVisibility === 'unlisted' ||
  mayEdit(role, reader) ||
  hasChatWith(role, reader)

/** The role, for everybody who may know that there is one. */
export function requireRole(reader: Asker, roleId: string): Role {
  const role = reader.store.get(roles, roleId) ?? fail(404, noRole)
  return isOpenTo(role, reader) ? role : fail(404, noRole)
}
