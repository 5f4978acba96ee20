/*
 * Works out what a plan of a mod costs a buyer now, and refuses with a reason when it can't be
 * sold to them. The endpoint only shows the result, while a purchase calls quoteFor again and
 * compares price, release and revision with what was confirmed. Nothing is stored or reserved
 * here, so a quote holds only until one of these changes.
 */
import { createHash } from 'node:crypto'
import type { MarketQuote, ModPlan, Plan } from '@/mods'
import { commissionForPrice } from '@/mods/commerce/rules'
import type { Account } from '../../../frame/account'
import { endpoint } from '../../../frame/endpoint'
import { oneOf, text } from '../../../frame/fields'
import { anyMod } from '../../access'
import { isListed, type Mod } from '../../mod'
import { rightTo } from '../../right'
import { pointsOf } from '../../../shop/points'
import type { Store } from '../../../store/store'
import { isForSale, offerOf } from '../offers'
import { refuseSuspended } from './grant'
import { refuse } from './refuse'

/**
 * Also what a purchase accepts as a plan. 'lifetime' is the one without a length in grantPlan,
 * which gives it a right with no end.
 */
export const planNames = ['day', 'week', 'month', 'quarter', 'year', 'lifetime'] as const

export const quote = endpoint(
  'GET',
  '/ai/mod/market/quote',
  { account: 'required', fields: { modId: text, plan: oneOf(planNames) }, code: 0 },
  ({ fields: { modId, plan }, account, store }) => quoteFor(store, account, modId, plan),
)

/** What a plan costs this buyer now, or a refusal where it isn't for sale. */
export function quoteFor(store: Store, buyer: Account, modId: string, name: Plan): MarketQuote {
  const mod = anyMod(store, modId) ?? refuse(404, 'mod_not_found')
  if (mod.accountId === buyer.accountId) refuse(403, 'self_purchase_forbidden')
  if (!isListed(mod)) refuse(409, 'mod_not_listed')
  // Asked here although grant asks as well: a suspended buyer is turned away before any points are
  // taken.
  refuseSuspended(store, buyer.accountId, modId)
  if (!isForSale(mod)) refuse(409, 'points_purchase_unavailable')
  // A plan the mod doesn't have and one that is switched off are refused with different reasons.
  const plan = mod.plans?.find((one) => one.plan === name) ?? refuse(409, 'offer_not_found')
  if (!plan.enabled) refuse(409, 'offer_disabled')
  const { basePointPrice, pointPrice, discountPercent = 0, discountEndsAt } = offerOf(plan)
  const { settledAt } = rightTo(store, buyer.accountId, mod) ?? {}
  // Reckoned from the discounted price: 400 points less 20 percent are 320, of which 12 are
  // commission and 308 go to the author.
  const commissionPoints = commissionForPrice(pointPrice)
  // Too small a balance refuses no quote; estimatedBalanceAfter is then below zero, and only the
  // purchase itself fails.
  const balance = pointsOf(buyer)
  return {
    modId,
    releaseVersion: mod.versions[0].version,
    offerRevisionId: revisionOf(mod, plan, settledAt),
    plan: name,
    basePointPrice,
    discountPercent,
    finalPointPrice: pointPrice,
    promotionEndsAt: discountEndsAt,
    quoteTime: new Date().toISOString(),
    buyerPermanentBalance: balance,
    estimatedBalanceAfter: balance - pointPrice,
    noRefund: true,
    commissionPoints,
    authorNetPoints: pointPrice - commissionPoints,
  }
}

/**
 * Changes with whatever the author changes in a plan, and once its buyer has got the mod: what they
 * confirmed before that, on a device that was offline, say, buys it no second time.
 */
const revisionOf = ({ modId }: Mod, plan: ModPlan, settledAt?: number): string =>
  createHash('sha256')
    .update(JSON.stringify([modId, plan, ...(settledAt ? [settledAt] : [])]))
    .digest('hex')
    .slice(0, 16)
