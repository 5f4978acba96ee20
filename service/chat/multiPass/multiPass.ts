import type { Role } from '../../roles/role'
import { defineKind } from '../../store/kind'
import type { Store } from '../../store/store'

/** Whether an account wants a role's replies prepared and gone over. */
interface MultiPassChoice {
  accountId: string
  roleId: string
  multiPassEnabled: boolean
}

export const multiPassChoices = defineKind<MultiPassChoice>({
  name: 'multiPass',
  id: ({ accountId, roleId }) => `${accountId}/${roleId}`,
  owner: { kind: 'account', id: ({ accountId }) => accountId },
})

/**
 * Preparation and passes are on from the start only for roles that are written for them. There the
 * Unlimited Pass pays, as for any reply: what the role's author wanted is no choice of the reader.
 */
export function multiPassOf(
  store: Store,
  accountId: string,
  role: Pick<Role, 'characterRoleId' | 'multiPass'>,
) {
  const choice = store.get(multiPassChoices, `${accountId}/${role.characterRoleId}`)
  return {
    isOn: choice?.multiPassEnabled ?? role.multiPass === true,
    isOutsidePass: choice?.multiPassEnabled === true,
  }
}
