/*
 * Lets an account switch a mod on or off for a role, and check beforehand whether it may use one.
 * Switching on demands a right, switches off rival format mods, stores the entry and then gathers
 * hints about cost and crowding. Switching off skips the right, the rivals and the hints. Both
 * ways write the same stored entry, which activeMods and the footprint read afterwards.
 */
import { endpoint, type Asker } from '../frame/endpoint'
import { fail } from '../frame/failure'
import { flag, text } from '../frame/fields'
import { requireRole } from '../roles/access'
import type { Account } from '../frame/account'
import { sizeOfMod } from './mods/partsOfMod'
import { onceFor } from '../mods/attempt'
import { footprintOf } from './writer/prompt/footprint'
import { requireAnyMod, requireMod } from '../mods/access'
import type { Mod } from '../mods/mod'
import { isInForce, rightTo } from '../mods/right'
import { activeMods } from './mods/activeMods'
import { modsOn, roleMods } from '../mods/roleMod'
import { notYours } from '../mods/texts'

const install = endpoint(
  'POST',
  '/ai/mod/install',
  { account: 'evenBanned', fields: { modId: text }, code: 0 },
  ({ fields: { modId }, ...call }) => {
    // Stores nothing: the call succeeds or is refused with 403.
    requireRight(call.store, call.account.accountId, requireMod(call, modId))
  },
)

const toggle = endpoint(
  'POST',
  '/ai/role/mod/toggle',
  { account: 'evenBanned', fields: { roleId: text, modId: text, enabled: flag }, code: 0 },
  ({ fields: { roleId, modId, enabled }, ...call }) => {
    const { store, account, request } = call
    // What somebody may use no longer can still be switched off.
    const mod = enabled ? requireMod(call, modId) : requireAnyMod(store, modId)
    requireRole(call, roleId)
    return onceFor(store, account.accountId, request.headers, () => {
      if (enabled) requireRight(store, account.accountId, mod)
      // The order counts. Rivals go off before the entry is stored, and the hints come last
      // because they read the store and must see both changes.
      const replaced = enabled ? makeRoom(call, roleId, mod) : []
      put(call, roleId, mod, enabled)
      const hints = enabled ? hintsFor(call, roleId, mod) : []
      return { enabled, autoDisabledModIds: replaced, hints }
    })
  },
)

export const toggleEndpoints = [install, toggle]

type Caller = Asker<Account>

function requireRight(store: Caller['store'], accountId: string, mod: Mod) {
  // A delisted mod can't be switched on even while the right to it is in force.
  const isUsable = isInForce(rightTo(store, accountId, mod)) && !mod.isDelisted
  if (!isUsable) fail(403, notYours, { errorCode: 'mod_entitlement_required' })
}

function put(
  { store, account: { accountId } }: Caller,
  roleId: string,
  mod: Mod,
  enabled: boolean,
) {
  const known = store.get(roleMods, `${accountId} ${roleId} ${mod.modId}`)
  // Switching off what was never added leaves no entry behind.
  if (!known && !enabled) return
  // A known entry overrides the defaults above it, so version, settings and addedAt survive being
  // switched off and on again; enabled stands last and overrides the known one.
  store.put(roleMods, {
    accountId,
    roleId,
    modId: mod.modId,
    version: mod.versions[0].version,
    paramsValue: {},
    addedAt: new Date().toISOString(),
    ...known,
    enabled,
  })
}

/** Only one mod can say what a reply looks like. */
function makeRoom({ store, account: { accountId } }: Caller, roleId: string, mod: Mod): string[] {
  if (mod.category !== 'format') return []
  const others = modsOn(store, accountId, roleId).filter(
    (on) => on.entry.enabled && on.mod.category === 'format' && on.mod.modId !== mod.modId,
  )
  // Rivals keep their entries with all settings, and lose just the switch.
  for (const { entry } of others) store.put(roleMods, { ...entry, enabled: false })
  return others.map(({ mod }) => mod.modId)
}

const largeMod = 2000
const manyMods = 4

function hintsFor({ store, account, language }: Caller, roleId: string, mod: Mod): string[] {
  const active = activeMods(store, account.accountId, roleId, language)
  // Undefined where the mod found no room in the context; the hint about its size is then left
  // out.
  const own = active.find((one) => one.mod.modId === mod.modId)
  const isFull = footprintOf(store, account, roleId, language)?.overWaterline
  // The mod just switched on counts if it is active, so three others and this one bring the hint.
  return [
    own && sizeOfMod(own).estimatedTokens > largeMod && 'mod_large_cost',
    isFull && 'card_total_quality',
    active.length >= manyMods && 'many_mods_interference',
  ].filter((hint) => typeof hint === 'string')
}
