/*
 * Replaces the settings of one mod on one role, in a fixed order: find the entry, compare
 * versions, check the values, store, answer. Each refusal comes before the write, so a failed call
 * leaves the old settings. Values are stored in English and answered in the asker’s language.
 */
import { endpoint } from '../frame/endpoint'
import { fail } from '../frame/failure'
import { record, text } from '../frame/fields'
import { requireAnyMod } from './access'
import { sourceIn, versionOf } from './mod'
import { checkValues, shownValues } from './paramValues'
import { roleMods } from './roleMod'
import { changedMeanwhile, noMod, wrongValues } from './texts'

/** What a user sets for a mod on one role. Nothing set means the defaults. */
export const params = endpoint(
  'POST',
  '/ai/role/mod/params',
  {
    account: 'evenBanned',
    fields: { roleId: text, modId: text, enabledVersion: text, paramsValue: record },
    code: 0,
  },
  ({ fields, account: { accountId }, store, language }) => {
    const { roleId, modId, enabledVersion, paramsValue } = fields
    const entry = store.get(roleMods, `${accountId} ${roleId} ${modId}`) ?? fail(404, noMod)
    const mod = requireAnyMod(store, modId)
    const version = versionOf(mod, entry.version)
    // Checked before the values, since they were chosen from another version’s form. The answer
    // carries the current parameters, so that the form can be drawn again.
    if (version.version !== enabledVersion) {
      const { params = [] } = sourceIn(language, version)
      const data = { enabledVersion: version.version, params }
      fail(409, changedMeanwhile, { errorCode: 'mod_params_version_conflict', data })
    }
    const { values, errors } = checkValues(version, paramsValue)
    if (errors.length) fail(400, wrongValues, { errorCode: 'invalid_param_value', errors })
    // The whole set is replaced: a parameter left out of the call falls back to its default.
    store.put(roleMods, { ...entry, paramsValue: values })
    return { paramsValue: shownValues(language, version, values) }
  },
)
