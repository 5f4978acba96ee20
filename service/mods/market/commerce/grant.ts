import type { EntitlementKind, ModEntitlement, Plan } from '@/mods'
import type { Mod } from '../../mod'
import { modRights, rightTo, type ModRight } from '../../right'
import type { Store } from '../../../store/store'
import { refuse } from './refuse'

const day = 24 * 3600_000

/** How long a plan lasts. One without an end isn't here. */
const lengths: Partial<Record<Plan, number>> = {
  day,
  week: 7 * day,
  month: 30 * day,
  quarter: 91 * day,
  year: 365 * day,
}

/** Time that is bought adds to what is left. */
export function grantPlan(store: Store, accountId: string, mod: Mod, plan: Plan) {
  const { modId } = mod
  const length = lengths[plan]
  if (!length) return grant(store, accountId, modId, 'points_lifetime')
  const { expiresAt = '' } = rightTo(store, accountId, mod) ?? {}
  const from = Math.max(Date.now(), Date.parse(expiresAt) || 0)
  return grant(store, accountId, modId, 'points_timed', new Date(from + length).toISOString())
}

/** What the platform has paused for an account is neither given nor sold to it once more. */
export function refuseSuspended(store: Store, accountId: string, modId: string) {
  const isSuspended = store.get(modRights, `${accountId} ${modId}`)?.isSuspended
  if (isSuspended) refuse(403, 'commerce_policy_rejected')
}

/** Call it in one transaction with the order or the claim. */
export function grant(
  store: Store,
  accountId: string,
  modId: string,
  kind: EntitlementKind,
  expiresAt?: string,
): ModEntitlement {
  refuseSuspended(store, accountId, modId)
  const known = store.get(modRights, `${accountId} ${modId}`)
  const acquiredAt = known?.acquiredAt ?? new Date().toISOString()
  const right = { accountId, modId, kind, acquiredAt, expiresAt, settledAt: Date.now() }
  return entitlementOf(store.put(modRights, right))
}

const entitlementOf = ({ modId, kind, acquiredAt, expiresAt }: ModRight): ModEntitlement => ({
  modId,
  kind,
  lifetime: !expiresAt,
  expiresAt,
  acquiredAt,
  entitlementRevision: expiresAt ?? acquiredAt,
})
