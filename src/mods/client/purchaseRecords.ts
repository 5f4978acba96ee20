import type { Plan } from './marketCard'
import { pickFields, recordOf } from './values'

interface Price {
  modId: string
  releaseVersion: string
  offerRevisionId: string
  plan: Plan
  basePointPrice: number
  discountPercent: number
  finalPointPrice: number
  quoteTime: string
  buyerPermanentBalance: number
  estimatedBalanceAfter: number
  noRefund: boolean
  /** What the platform keeps, and what the author gets. */
  commissionPoints?: number
  authorNetPoints?: number
}

/** What one plan costs now. A purchase sends it back, so that nobody pays another price. */
export interface MarketQuote extends Price {
  promotionEndsAt?: string
}

const priceFields: (keyof Price)[] = [
  'modId',
  'releaseVersion',
  'offerRevisionId',
  'plan',
  'basePointPrice',
  'discountPercent',
  'finalPointPrice',
  'quoteTime',
  'buyerPermanentBalance',
  'estimatedBalanceAfter',
  'noRefund',
  'commissionPoints',
  'authorNetPoints',
]

export const safeMarketQuote = (source: unknown) =>
  pickFields<MarketQuote>(source, [...priceFields, 'promotionEndsAt'])

export type EntitlementKind =
  | 'author_permanent'
  | 'legacy_free_permanent'
  | 'free_permanent'
  | 'points_timed'
  | 'points_lifetime'
  | 'promotion_timed'
  | 'promotion_lifetime'

/** The user's right to a mod. */
export interface ModEntitlement {
  modId: string
  kind: EntitlementKind
  lifetime: boolean
  expiresAt?: string
  acquiredAt: string
  entitlementRevision: string
}

export const safeModEntitlement = (source: unknown) =>
  pickFields<ModEntitlement>(source, [
    'modId',
    'kind',
    'lifetime',
    'expiresAt',
    'acquiredAt',
    'entitlementRevision',
  ])

export interface MarketOrder extends Partial<Price> {
  orderId?: string
  status?: string
  completeTime?: string
  /** The service knew this purchase already, and took nothing again. */
  replayed?: boolean
  entitlement: Partial<ModEntitlement>
}

export const safeMarketOrder = (source: unknown): MarketOrder => ({
  ...pickFields<MarketOrder>(source, [
    ...priceFields,
    'orderId',
    'status',
    'completeTime',
    'replayed',
  ]),
  entitlement: safeModEntitlement(recordOf(source).entitlement),
})
