/*
 * Lets a signed-in account read and set whether the replies of a role are prepared and gone over.
 * Both endpoints share one path and end in `preferenceOf`, so a save answers in the same shape as
 * a read, from what the store holds after the write.
 */
import { hasModels, isOnTheHouse, type Account } from '../../frame/account'
import { endpoint, type Asker } from '../../frame/endpoint'
import { flag, optional, text } from '../../frame/fields'
import { requireRole } from '../../roles/access'
import { costlyInAgentMode, withoutAgentMode } from '../../content/models'
import { userDefines } from '../settings/userDefine'
import { multiPassChoices, multiPassOf } from './multiPass'

const path = '/ai/character/role/multiPassPreference'

const read = endpoint(
  'GET',
  path,
  { account: 'required', fields: { roleId: text, model: optional(text) } },
  ({ fields: { roleId, model }, ...reader }) => preferenceOf(reader, roleId, model),
)

const write = endpoint(
  'POST',
  path,
  { account: 'evenBanned', fields: { roleId: text, multiPassEnabled: flag } },
  ({ fields, ...reader }) => {
    // Comes before the write, so a role that this reader may not open leaves no choice behind in
    // the store.
    requireRole(reader, fields.roleId)
    // The record's id is made of account and role, so a second save replaces the first.
    reader.store.put(multiPassChoices, { accountId: reader.account.accountId, ...fields })
    return preferenceOf(reader, fields.roleId)
  },
)

export const multiPassEndpoints = [read, write]

function preferenceOf(reader: Asker<Account>, roleId: string, asked?: string) {
  // The write passes no `asked` model, so there the answer goes by the model saved in the reader's
  // settings for this role.
  const { store, account } = reader
  const { accountId } = account
  const role = requireRole(reader, roleId)
  // This id joins account and role with a space, while `multiPassChoices` joins them with a slash.
  // The two are not interchangeable.
  const saved = store.get(userDefines, `${accountId} ${roleId}`)?.selectModel
  // What was chosen of the shop’s models says nothing of those that answer in their place.
  const model = hasModels() ? '' : asked || saved || ''
  const { isOn, isOutsidePass } = multiPassOf(store, accountId, role)
  return {
    multiPassEnabled: isOn,
    isOutsidePass: isOutsidePass && !isOnTheHouse(),
    modelSupported: !withoutAgentMode.includes(model),
    runtimeEnabled: true,
    costWarning: costlyInAgentMode.includes(model),
  }
}
