/*
 * Decides which price an author may ask for each plan and words the first reason why market
 * settings can't be saved. ceilingsBeside raises the author's ceilings to prices that are already
 * stored, and its result is what marketProblem is meant to get. highestPrice then sets the
 * author's ceiling against the platform's maximum for the plan.
 */
import { t } from '@/i18n'
import type { Plan } from '../../client/marketCard'
import { modPlanPriceMax } from '../../commerce/rules'
import { discountPeriod, wholeOr, type MarketSettings, type PlanDraft } from './settings'

/** The highest price that an author may ask, by plan. The service tells it, if it tells. */
export type Ceilings = Record<string, number>

/** A price that stands may stay when the author's ceiling falls. */
export function ceilingsBeside(stored: MarketSettings, ceilings: Ceilings): Ceilings {
  // Only plans on offer for points have a standing price; a price kept while the mod is free
  // raises nothing.
  const offered = stored.commerceMode === 'points' ? stored.plans.filter((one) => one.enabled) : []
  const standing = offered.map(({ plan, basePointPrice }) => {
    const own = Number(ceilings[plan])
    // With a ceiling of 150 and a stored price of 190 the result is 190. A missing or zero ceiling
    // gives 0, which highestPrice reads as no ceiling of the author's own.
    return [plan, own > 0 ? Math.max(own, Number(basePointPrice)) : 0]
  })
  return { ...ceilings, ...Object.fromEntries(standing) }
}

export function highestPrice(plan: Plan, ceilings: Ceilings): number {
  const own = Number(ceilings[plan])
  return own > 0 ? Math.min(own, modPlanPriceMax(plan)) : modPlanPriceMax(plan)
}

/** What keeps these settings from being saved, in words; empty when nothing does. */
export function marketProblem(settings: MarketSettings, ceilings: Ceilings): string {
  // Prices of a mod that is open or free aren't checked, since they don't count.
  if (settings.isOpen || settings.commerceMode !== 'points') return ''
  const offered = settings.plans.filter(({ enabled }) => enabled)
  if (!offered.length) return t('mod.author.marketplace.error.planRequired')
  // Reports one problem at a time, in the order of the plans.
  return offered.map((draft) => planProblem(draft, ceilings)).find(Boolean) ?? ''
}

function planProblem(draft: PlanDraft, ceilings: Ceilings): string {
  const plan = t(`mod.marketplaceV2.plan.${draft.plan}`)
  const [most, own] = [modPlanPriceMax(draft.plan), highestPrice(draft.plan, ceilings)]
  // An emptied price becomes 0 and fails the next check; 12.5 counts as 12.
  const price = wholeOr(draft.basePointPrice, 100)
  if (price < 1) return t('mod.author.marketplace.error.priceInvalid', { plan, max: own })
  // Must come before the check against the platform's maximum: with an own ceiling of 150 and a
  // maximum of 200, a price of 900 is to name 150.
  if (price > own && own < most) return t('mod.author.tier.aboveCeiling', { plan, max: own })
  if (price > most) return t('mod.author.marketplace.error.priceInvalid', { plan, max: most })
  const discount = wholeOr(draft.discountPercent, 0)
  if (discount < 0 || discount > 100)
    return t('mod.author.marketplace.error.discountInvalid', { plan })
  // A discount of 0 needs no days.
  if (discount > 0 && !discountPeriod(draft))
    return t('mod.author.marketplace.error.discountDates', { plan })
  return ''
}
