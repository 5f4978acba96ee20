/*
 * Quotes prices, claims free mods, pays for a plan and asks what became of a payment. A purchase
 * needs a quote first, since it sends back the quoted revision, version and price. Its key belongs
 * to the caller, who must keep it: getMarketplacePurchaseStatus finds the purchase by the same key
 * when the answer is lost. Purchase and status both end in completed, so they accept an order on
 * the same terms.
 */
import { attemptHeader, createModAttemptKey } from './attemptKeys'
import type { Plan } from './marketCard'
import { sendModRequest } from './modRequest'
import {
  safeMarketOrder,
  safeMarketQuote,
  safeModEntitlement,
  type MarketOrder,
  type MarketQuote,
  type ModEntitlement,
} from './purchaseRecords'
import { asFinite, asText, recordOf } from './values'

declare module '@/api/answers' {
  interface Answers {
    'GET /ai/mod/market/quote': { data?: MarketQuote }
    'POST /ai/mod/market/claim-free': { data?: { entitlement: ModEntitlement; noRefund: boolean } }
    'POST /ai/mod/market/purchase': { data?: MarketOrder }
    'GET /ai/mod/market/purchase/status': { data?: MarketOrder }
  }
}

export const getMarketplaceQuote = async (modId: string, plan: Plan) =>
  safeMarketQuote(await sendModRequest('GET', '/ai/mod/market/quote', { data: { modId, plan } }))

export async function claimFreeMarketplaceMod(modId: string, attemptKey = '') {
  // sendModRequest doesn't repeat a POST by itself. A caller that tries again should pass its
  // earlier key, because an empty one is replaced by a new key each time.
  const payload = await sendModRequest('POST', '/ai/mod/market/claim-free', {
    data: { modId },
    header: attemptHeader(attemptKey || createModAttemptKey('mod_claim')),
  })
  const { entitlement, buyerPermanentBalance, estimatedBalanceAfter, noRefund } = recordOf(payload)
  const right = safeModEntitlement(entitlement)
  // An accepted claim without a mod id gives the user no right that could be shown, so it counts
  // as failed.
  if (!right.modId) throw new Error('MOD claim did not return an entitlement')
  return {
    entitlement: right,
    buyerPermanentBalance,
    estimatedBalanceAfter,
    noRefund: noRefund === true,
  }
}

/** An accepted answer that doesn't say what it must. */
export class IncompleteOrder extends Error {
  constructor(
    message: string,
    readonly code: string,
  ) {
    super(message)
  }
}

/** Pays the quoted price, or none: the service refuses when it has changed. */
export async function purchaseMarketplaceMod(quote: Partial<MarketQuote>, idempotencyKey: string) {
  const { modId, plan, offerRevisionId, releaseVersion } = quote
  const texts = [modId, plan, offerRevisionId, releaseVersion].map((text) => asText(text))
  const expectedFinalPointPrice = asFinite(quote.finalPointPrice)
  const key = idempotencyKey.trim()
  // Checked before anything is sent. The price is compared with undefined because 0 is a valid
  // price, which a test for falsiness would refuse.
  if (!texts.every(Boolean) || expectedFinalPointPrice === undefined || !key)
    throw new Error('MOD purchase requires a current quote snapshot and idempotency key')
  // With 200 as the only success, a 202 for a purchase that still runs raises ModRequestError
  // instead of passing for a finished one.
  const payload = await sendModRequest('POST', '/ai/mod/market/purchase', {
    data: { modId, plan, offerRevisionId, releaseVersion, expectedFinalPointPrice },
    header: { 'Idempotency-Key': key },
    expectedStatus: 200,
  })
  return completed(payload, 'MOD purchase', 'mod_purchase_response_incomplete')
}

/** What became of a purchase whose answer was lost. */
export async function getMarketplacePurchaseStatus(idempotencyKey: string, requestHash = '') {
  // The hash is sent only when there is one; the key alone is enough to ask.
  const payload = await sendModRequest('GET', '/ai/mod/market/purchase/status', {
    data: requestHash ? { requestHash } : {},
    header: { 'Idempotency-Key': idempotencyKey.trim() },
    expectedStatus: 200,
  })
  return completed(payload, 'MOD purchase status', 'mod_purchase_status_incomplete')
}

function completed(payload: unknown, what: string, code: string): MarketOrder {
  const order = safeMarketOrder(payload)
  // All three must hold: the finished status, an order id and a right that names its mod. The code
  // tells the caller whether the purchase or the status answer fell short.
  if (order.status === 'completed' && order.orderId && order.entitlement.modId) return order
  throw new IncompleteOrder(`${what} did not return a completed order`, code)
}
