import type { Account } from '../../frame/account'
import { endpoint } from '../../frame/endpoint'
import { fail } from '../../frame/failure'
import { flag, optional, text } from '../../frame/fields'
import { roles } from '../../roles/role'
import { noRole } from '../../roles/texts'
import { costlyInAgentMode, withoutAgentMode } from '../../content/models'
import { userDefines } from '../settings/userDefine'
import type { Store } from '../../store/store'
import { isMultiPass, multiPassChoices } from './multiPass'

const path = '/ai/character/role/multiPassPreference'

const read = endpoint(
  'GET',
  path,
  { account: 'required', fields: { roleId: text, model: optional(text) } },
  ({ fields: { roleId, model }, account, store }) => preferenceOf(store, account, roleId, model),
)

const write = endpoint(
  'POST',
  path,
  { account: 'required', fields: { roleId: text, multiPassEnabled: flag } },
  ({ fields, account, store }) => {
    if (!store.get(roles, fields.roleId)) fail(404, noRole)
    store.put(multiPassChoices, { accountId: account.accountId, ...fields })
    return preferenceOf(store, account, fields.roleId)
  },
)

export const multiPassEndpoints = [read, write]

function preferenceOf(store: Store, { accountId }: Account, roleId: string, asked?: string) {
  const role = store.get(roles, roleId) ?? fail(404, noRole)
  const model = asked || store.get(userDefines, `${accountId} ${roleId}`)?.selectModel || ''
  return {
    multiPassEnabled: isMultiPass(store, accountId, role),
    modelSupported: !withoutAgentMode.includes(model),
    runtimeEnabled: true,
    costWarning: costlyInAgentMode.includes(model),
  }
}
