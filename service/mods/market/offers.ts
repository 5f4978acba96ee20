import type { ModPlan } from '@/mods'
import type { SentOffer } from '@/mods/client/marketAnswers'
import type { Mod } from '../mod'

/** What a plan costs at this moment. */
export function offerOf(sold: ModPlan): SentOffer {
  const { plan, discountPercent, endsAt } = sold
  // Those of long ago may have a fraction.
  const basePointPrice = Math.round(sold.basePointPrice)
  if (!hasDiscount(sold)) return { plan, basePointPrice, pointPrice: basePointPrice }
  const pointPrice = Math.round((basePointPrice * (100 - discountPercent)) / 100)
  return { plan, basePointPrice, pointPrice, discountPercent, discountEndsAt: endsAt }
}

function hasDiscount({ discountPercent, startsAt, endsAt }: ModPlan): boolean {
  const now = Date.now()
  const hasBegun = !startsAt || Date.parse(startsAt) <= now
  return discountPercent > 0 && hasBegun && (!endsAt || Date.parse(endsAt) > now)
}

/** The plans that can be bought. */
export const offersOf = ({ plans = [] }: Pick<Mod, 'plans'>): SentOffer[] =>
  plans.filter(({ enabled }) => enabled).map(offerOf)

/** A free mod may have plans too: those that its author has kept for later. */
export const isForSale = ({ plans = [] }: Pick<Mod, 'plans'>): boolean =>
  plans.some(({ enabled }) => enabled)
