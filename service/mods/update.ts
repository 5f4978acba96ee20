/*
 * Moves a mod on one role or on all of them to its newest version, in two calls. Both build the
 * same plan from the store; preview answers with its figures and a hash, and apply builds it again
 * and writes only if the hash is unchanged. So nothing about a preview has to be kept between the
 * calls.
 */
import { createHash } from 'node:crypto'
import type { Account } from '../frame/account'
import { endpoint, type Asker } from '../frame/endpoint'
import { fail } from '../frame/failure'
import { oneOf, optional, text } from '../frame/fields'
import { findListed, findRole } from '../roles/access'
import { wordsIn } from '../frame/words'
import { requireMod } from './access'
import { versionOf } from './mod'
import { carryOver } from './paramValues'
import { isInForce, rightTo } from './right'
import { roleMods, type RoleMod } from './roleMod'
import { changedMeanwhile, notYours, tooManyRoles } from './texts'

const scope = oneOf(['role', 'all'])
const fields = { modId: text, roleId: optional(text), scope }
const mostRoles = 50

interface Asked {
  modId: string
  roleId?: string
  scope: 'role' | 'all'
}

/** What an update would do. The token stands for exactly this. */
const preview = endpoint(
  'POST',
  '/ai/role/mod/update/preview',
  { account: 'evenBanned', fields, code: 0 },
  ({ fields, ...call }) => planUpdate(call, fields).preview,
)

const apply = endpoint(
  'POST',
  '/ai/role/mod/update/apply',
  {
    account: 'evenBanned',
    fields: { ...fields, expectedInstalledVersion: text, previewToken: text },
    code: 0,
  },
  ({ fields, ...call }) => {
    const { store, language } = call
    // Plan, comparison and writes share one transaction, so the entries written are those that the
    // token was compared with.
    return store.transaction(() => {
      const { preview, moved } = planUpdate(call, fields)
      if (preview.previewToken !== fields.previewToken)
        fail(409, changedMeanwhile, { errorCode: 'mod_update_preview_conflict' })
      for (const entry of moved) store.put(roleMods, entry)
      const roleResults = moved.map(({ roleId }) => {
        const role = findRole(call, roleId)
        return { roleId, roleName: role ? wordsIn(language, role.roleName) : '', completed: true }
      })
      const { targetVersion, affectedRoleCount } = preview
      return { targetVersion, affectedRoleCount, roleResults, roleOutcomes: roleResults }
    })
  },
)

export const updateEndpoints = [preview, apply]

/**
 * Only reads, so that preview can use it too. With scope role and no roleId no entry matches, and
 * the plan is empty.
 */
function planUpdate(call: Asker<Account>, { modId, roleId, scope }: Asked) {
  const { store, account } = call
  const { accountId } = account
  const mod = requireMod(call, modId)
  if (!isInForce(rightTo(store, accountId, mod))) fail(403, notYours)
  const [target] = mod.versions
  // Versions are compared as objects, so this needs versionOf to return the very element of
  // mod.versions. For scope all, entries of roles that findListed doesn’t find are left out.
  const entries = store
    .list(roleMods, { owner: accountId, where: { modId } })
    .filter((entry) => (scope === 'all' ? findListed(call, entry.roleId) : entry.roleId === roleId))
    .filter((entry) => versionOf(mod, entry.version) !== target)
  // 50 entries pass, 51 are refused.
  if (entries.length > mostRoles)
    fail(422, tooManyRoles, { errorCode: 'mod_update_scope_too_large' })

  const parameters = { preserved: 0, reset: 0, removed: 0 }
  const moved = entries.map((entry): RoleMod => {
    const { values, counts } = carryOver(versionOf(mod, entry.version), target, entry.paramsValue)
    for (const name of ['preserved', 'reset', 'removed'] as const) parameters[name] += counts[name]
    return { ...entry, version: target.version, paramsValue: values }
  })
  // Entries are hashed whole, so a switch turned off or a first use noted after the preview also
  // makes the token useless.
  const facts = { targetVersion: target.version, entries, parameters }
  const previewToken = createHash('sha256').update(JSON.stringify(facts)).digest('hex')
  const preview = {
    targetVersion: target.version,
    affectedRoleCount: entries.length,
    parameters,
    params: parameters,
    worldbookSnapshotChanged: false,
    previewToken,
    expectedInstalledVersion: entries[0]?.version ?? target.version,
  }
  return { preview, moved }
}
