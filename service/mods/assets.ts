import type { ModAsset } from '@/mods'
import type { Account } from '../accounts/account'
import { endpoint, type Asker } from '../frame/endpoint'
import { count, optional, text } from '../frame/fields'
import { addressOf } from '../roles/roleCard'
import { wordsIn } from '../roles/words'
import { isSold } from './mod'
import { hasEnded, isInForce, ownedMods } from './right'
import { roleMods } from './roleMod'

/** The mods that an account owns. */
export const assets = endpoint(
  'GET',
  '/ai/mod/assets',
  {
    account: 'required',
    fields: { kind: optional(text), cursor: optional(text), limit: optional(count) },
    code: 0,
  },
  ({ fields: { cursor = '', limit = 20 }, ...call }) => {
    const owned = ownedMods(call.store, call.account.accountId)
    const start = Number(cursor) || 0
    const end = start + Math.min(limit, 50)
    return {
      items: owned.slice(start, end).map((one) => describe(one, call)),
      nextCursor: end < owned.length ? String(end) : '',
    }
  },
)

function describe(
  { mod, right }: ReturnType<typeof ownedMods>[number],
  { store, account, language, origin }: Asker<Account>,
): ModAsset {
  const [{ version }] = mod.versions
  const { accountId } = account
  const uses = store.list(roleMods, { owner: accountId }).filter(({ modId }) => modId === mod.modId)
  const hasUpdate = uses.some((entry) => entry.version !== version)
  const isUsable = isInForce(right)
  return {
    modId: mod.modId,
    name: wordsIn(language, mod.name),
    summary: wordsIn(language, mod.description),
    kind: right.kind,
    lifetime: !right.expiresAt,
    expiresAt: right.expiresAt,
    status: isUsable ? 'active' : right.isSuspended ? 'suspended_by_admin' : 'expired',
    acquiredAt: right.acquiredAt,
    currentReleaseVersion: version,
    installedRoleCount: uses.filter(({ enabled }) => enabled).length,
    hasUpdate,
    canUpdate: hasUpdate && isUsable,
    canRenew: hasEnded(right) && isSold(mod),
    canEnable: isUsable && !mod.isDelisted,
    avatarUrl: addressOf(mod.avatar ?? '', origin),
    unpublishedDraft: !!mod.status,
  }
}
