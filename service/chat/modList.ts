/*
 * Tells an account which mods a role carries and how each one stands. The handler checks the role
 * first, then works out once which mods take part in replies, and describes every entry against
 * that one list. An entry's switch, the right to the mod and the room in the context can disagree,
 * so the answer keeps what was asked for apart from what takes effect.
 */
import type { RoleMod as RoleModAnswer } from '@/mods'
import type { Account } from '../frame/account'
import { endpoint, type Asker } from '../frame/endpoint'
import { text } from '../frame/fields'
import { requireRole } from '../roles/access'
import { footprintOf } from './writer/prompt/footprint'
import { isRestingFor, isSold, sourceIn, versionOf, type Mod } from '../mods/mod'
import { picturesOf } from '../mods/pictures'
import { shownValues } from '../mods/paramValues'
import { hasEnded, isInForce } from '../mods/right'
import { modsOn } from '../mods/roleMod'
import { activeMods } from './mods/activeMods'
import { textsOf } from '../mods/textsOf'

/** The mods of a role. Guests have none. */
export const list = endpoint(
  'GET',
  '/ai/role/mod/list',
  { fields: { roleId: text }, code: 0 },
  ({ fields: { roleId }, ...call }) => {
    const { account, store, language } = call
    requireRole(call, roleId)
    // A guest still passes the role check above, and gets no footprint.
    if (!account) return { items: [], templateRenderEnabled: true }
    const active = activeMods(store, account.accountId, roleId, language).map(({ mod }) => mod)
    return {
      items: modsOn(store, account.accountId, roleId).map((on) =>
        describe(on, active, { ...call, account }),
      ),
      contextFootprint: footprintOf(store, account, roleId, language),
      templateRenderEnabled: true,
    }
  },
)

type OnRole = ReturnType<typeof modsOn>[number]

function describe(
  { entry, mod, right }: OnRole,
  active: Mod[],
  { account, language, origin }: Asker<Account>,
): RoleModAnswer {
  const version = versionOf(mod, entry.version)
  const { card, params = [] } = sourceIn(language, version)
  const isUsable = isInForce(right)
  const isActive = active.some(({ modId }) => modId === mod.modId)
  // Being switched on and in force is what activeMods asks for before it measures, so a mod that
  // meets both and is still absent was left out for lack of room.
  const isDisplaced = entry.enabled && isUsable && !isActive
  // No right at all counts as expired, too; expiresAt is then undefined.
  const isExpired = !right || hasEnded(right)
  const isResting = isRestingFor(account.accountId, mod)
  // Compares the version objects themselves, not their names, with the first in the mod's list.
  const hasUpdate = !isResting && version !== mod.versions[0]
  // Later spreads win: a displaced mod that is also delisted answers "delisted".
  return {
    modId: mod.modId,
    ...textsOf(mod),
    avatarUrl: picturesOf(mod, origin).avatarUrl,
    enabled: entry.enabled && !isDisplaced,
    desiredEnabled: entry.enabled,
    effectiveEnabled: isActive,
    effectiveState: stateOf(isUsable, isExpired),
    ...(isDisplaced && { persistState: 'displaced' }),
    ...((mod.isDelisted || isResting) && { persistState: 'delisted' }),
    ...(!isUsable && { reason: isExpired ? 'entitlement_expired' : 'admin_delisted' }),
    ...(isExpired && { expiresAt: right?.expiresAt }),
    enabledVersion: version.version,
    params,
    paramsValue: shownValues(language, version, entry.paramsValue),
    hasUpdate,
    canUpdate: hasUpdate && isUsable,
    canRenew: isExpired && isSold(mod),
    unpublishedDraft: !!mod.status && !isResting,
    renderSpec: { theme: card?.style, template: card?.template },
  }
}

/**
 * Expiry matters here just where the right is not in force.
 */
function stateOf(isUsable: boolean, isExpired: boolean) {
  if (isUsable) return 'enabled'
  return isExpired ? 'suspended_expired' : 'suspended_by_admin'
}
