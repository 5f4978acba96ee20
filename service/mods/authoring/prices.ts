/*
 * Works out the plans to be stored for a mod from those sent and those it had. Sent plans are
 * checked against the author's ceilings, then laid over the earlier ones in the order of
 * `planNames`; storing them is left to the caller.
 */
import type { ModPlan } from '@/mods'
import { MOD_PLAN_PRICE_MAX } from '@/mods/commerce/rules'
import { listOf } from '@/mods/client/values'
import type { Store } from '../../store/store'
import { fail } from '../../frame/failure'
import { flag, line, oneOf, optional, place, readFields, record } from '../../frame/fields'
import { badFields } from '../../frame/texts'
import { priceCeilings } from './tier'

const planNames = Object.keys(MOD_PLAN_PRICE_MAX) as (keyof typeof MOD_PLAN_PRICE_MAX)[]
const fields = {
  plan: oneOf(planNames),
  enabled: flag,
  basePointPrice: place,
  discountPercent: place,
  startsAt: optional(line),
  endsAt: optional(line),
}

/**
 * What an author asks for a mod. Plans that aren't offered keep their prices for later, and what
 * wasn't sent stays as it was `before`.
 */
export function readPlans(
  store: Store,
  accountId: string,
  { commerceMode, plans }: Record<string, unknown>,
  before: ModPlan[] = [],
): ModPlan[] {
  const sent = listOf(plans).map((plan) => readFields(fields, record(plan)))
  // Without a `commerceMode` the mod stays sold or free as it was; any mode but 'points' makes it
  // free, and then no price is checked.
  const isSold = commerceMode ? commerceMode === 'points' : before.some(({ enabled }) => enabled)
  const offered = isSold ? sent.filter(({ enabled }) => enabled) : []
  const ceilings = priceCeilings(store, accountId)
  // A price that stands may stay when the ceiling falls.
  const standing = (name: string) =>
    before.find(({ plan, enabled }) => enabled && plan === name)?.basePointPrice ?? 0
  // With a ceiling of 300 and an enabled price of 500 before, 500 passes and 501 fails.
  const isTooHigh = ({ plan, basePointPrice: price }: ModPlan) =>
    price > Math.max(ceilings[plan], standing(plan))
  if (offered.some(isTooHigh))
    fail(400, badFields, { errorCode: 'mod_author_save_price_above_ceiling' })
  const isFair = ({ basePointPrice: price, discountPercent: discount }: ModPlan) =>
    price >= 1 && discount <= 100
  // Sent plans come first because `find` below takes the first match.
  const known = [...sent, ...before]
  const asked = planNames
    .flatMap((name) => known.find(({ plan }) => plan === name) ?? [])
    .map((plan) => ({ ...plan, enabled: isSold && plan.enabled }))
  // A sold mod needs at least one enabled plan, which may be an earlier one.
  if (!offered.every(isFair) || (isSold && !asked.some(({ enabled }) => enabled)))
    fail(400, badFields)
  return asked
}
