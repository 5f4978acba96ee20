/*
 * Reads and saves an account's choice of multi-pass for a role, with both endpoints answering
 * through `preferenceOf`. Only `multiPassEnabled` depends on the store; the other parts of the
 * answer are constants.
 */
import type { Account } from '../accounts/account'
import { endpoint } from '../frame/endpoint'
import { fail } from '../frame/failure'
import { flag, text } from '../frame/fields'
import { roles } from '../roles/role'
import { noRole } from '../roles/texts'
import type { Store } from '../store/store'
import { isMultiPass, multiPassChoices } from './multiPass'

const path = '/ai/character/role/multiPassPreference'

const read = endpoint(
  'GET',
  path,
  { account: 'required', fields: { roleId: text } },
  ({ fields: { roleId }, account, store }) => preferenceOf(store, account, roleId),
)

const write = endpoint(
  'POST',
  path,
  { account: 'required', fields: { roleId: text, multiPassEnabled: flag } },
  ({ fields, account, store }) => {
    store.put(multiPassChoices, { accountId: account.accountId, ...fields })
    // Reads the choice back through the store, so the answer shows what a following GET would.
    return preferenceOf(store, account, fields.roleId)
  },
)

export const multiPassEndpoints = [read, write]

function preferenceOf(store: Store, { accountId }: Account, roleId: string) {
  // The role itself is needed, not just its id, because `isMultiPass` takes it together with the
  // account. An unknown id ends in a 404.
  const role = store.get(roles, roleId) ?? fail(404, noRole)
  return {
    multiPassEnabled: isMultiPass(store, accountId, role),
    modelSupported: true,
    runtimeEnabled: true,
    costWarning: false,
  }
}
