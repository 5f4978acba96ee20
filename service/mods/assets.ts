/*
 * Answers an account that asks about its own mods: a page of them, one in detail, or the roles on
 * which one is switched on. The first two join a mod with the account's right to it and hand both
 * to describe, which also looks up the roles that use the mod. Rights that have ended or are
 * suspended still give an entry, whose status and flags say what can be done with it.
 */
import type { ModAsset } from '@/mods'
import type { Account } from '../frame/account'
import { endpoint, type Asker } from '../frame/endpoint'
import { fail } from '../frame/failure'
import { optional, rowCount, text } from '../frame/fields'
import { findListed } from '../roles/access'
import { listedCard } from '../roles/roleCard'
import { wordsIn } from '../frame/words'
import { ownedMods, requireAnyMod, requireMod } from './access'
import { isRestingFor, isSold, versionOf, type Mod } from './mod'
import { picturesOf } from './pictures'
import { hasEnded, isInForce, rightTo, type ModRight } from './right'
import { roleMods } from './roleMod'
import { noMod } from './texts'
import { cursor } from '../frame/paging'

/** The mods that an account owns. */
const list = endpoint(
  'GET',
  '/ai/mod/assets',
  {
    account: 'required',
    fields: { kind: optional(text), cursor: optional(cursor), limit: optional(rowCount) },
    code: 0,
  },
  ({ fields: { kind, cursor: start = 0, limit = 20 }, ...call }) => {
    // Filtered before the page is cut, so that the cursor counts within one kind. Whoever pages on
    // has to send the same kind again.
    const owned = ownedMods(call.store, call.account.accountId).filter(
      ({ right }) => !kind || right.kind === kind,
    )
    // A limit above 50 counts as 50. Of 120 mods, a start at 50 then ends at 100, which is the
    // next cursor. A start at 100 reaches past the last mod, and the cursor comes back empty.
    const end = start + Math.min(limit, 50)
    return {
      items: owned
        .slice(start, end)
        .map(({ mod, right }) => describe(requireAnyMod(call.store, mod.modId), right, call)),
      nextCursor: end < owned.length ? String(end) : '',
    }
  },
)

const detail = endpoint(
  'GET',
  '/ai/mod/assets/detail',
  { account: 'required', fields: { modId: text }, code: 0 },
  ({ fields: { modId }, ...call }) => {
    const mod = requireMod(call, modId)
    // A mod on the market passes the line above for anybody, so the right is asked for separately.
    const right = rightTo(call.store, call.account.accountId, mod) ?? fail(404, noMod)
    return describe(mod, right, call)
  },
)

/** The roles on which the user has switched an owned mod on. */
const usedBy = endpoint(
  'GET',
  '/ai/mod/assets/roles',
  { account: 'required', fields: { modId: text }, code: 0 },
  ({ fields: { modId }, ...reader }) => ({
    items: usesOf(reader, modId)
      .filter(({ enabled }) => enabled)
      .map(({ roleId, role }) => {
        const { roleName, roleDesc, roleAvatar } = listedCard(role, reader)
        return { roleId, roleName, roleDesc, roleAvatar }
      }),
  }),
)

export const assetEndpoints = [list, detail, usedBy]

/** A mod stays on a role that was deleted, for those who read their chats with it. */
const usesOf = (reader: Asker<Account>, modId: string) => {
  const uses = reader.store.list(roleMods, { owner: reader.account.accountId, where: { modId } })
  return uses.flatMap((use) => {
    // A use whose role this reader can't find drops out, and then counts neither as an
    // installation nor for an update.
    const role = findListed(reader, use.roleId)
    return role ? [{ ...use, role }] : []
  })
}

function describe(mod: Mod, right: ModRight, reader: Asker<Account>): ModAsset {
  const { account, language, origin } = reader
  const [newest] = mod.versions
  const uses = usesOf(reader, mod.modId)
  const isResting = isRestingFor(account.accountId, mod)
  // Uses that are switched off count here as well, unlike in installedRoleCount below: one that
  // lags behind the newest version is enough.
  const hasUpdate = !isResting && uses.some(({ version }) => versionOf(mod, version) !== newest)
  const isUsable = isInForce(right)
  return {
    modId: mod.modId,
    name: wordsIn(language, mod.name),
    summary: wordsIn(language, mod.description),
    kind: right.kind,
    lifetime: !right.expiresAt,
    expiresAt: right.expiresAt,
    status: statusOf(mod, right),
    acquiredAt: right.acquiredAt,
    currentReleaseVersion: newest.version,
    installedRoleCount: uses.filter(({ enabled }) => enabled).length,
    hasUpdate,
    canUpdate: hasUpdate && isUsable,
    canRenew: hasEnded(right) && isSold(mod),
    canEnable: isUsable && !mod.isDelisted,
    ...picturesOf(mod, origin),
    unpublishedDraft: !!mod.status && !isResting,
  }
}

/**
 * The first reason that fits wins: a suspended right that has also ended reads as suspended, and
 * an ended one as expired even if the mod was delisted.
 */
function statusOf(mod: Mod, right: ModRight): ModAsset['status'] {
  if (right.isSuspended) return 'suspended_by_admin'
  if (hasEnded(right)) return 'expired'
  return mod.isDelisted ? 'unavailable' : 'active'
}
