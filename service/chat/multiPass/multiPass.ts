import type { Role } from '../../roles/role'
import type { Kind, Store } from '../../store/store'

/** Whether an account wants a role's replies prepared and gone over. */
interface MultiPassChoice {
  accountId: string
  roleId: string
  multiPassEnabled: boolean
}

export const multiPassChoices: Kind<MultiPassChoice> = {
  name: 'multiPass',
  id: ({ accountId, roleId }) => `${accountId}/${roleId}`,
  owner: ({ accountId }) => accountId,
}

/** On from the start only for roles that are written for it. */
export function isMultiPass(store: Store, accountId: string, role: Role): boolean {
  const choice = store.get(multiPassChoices, `${accountId}/${role.characterRoleId}`)
  return choice?.multiPassEnabled ?? role.multiPass === true
}
