/*
 * Buys a plan of a mod for points and keeps what came of it under the account and its idempotency
 * key. A known key is answered from its record; a new one runs buy in a transaction, which quotes
 * again, compares that with what the buyer confirmed, takes the points, pays the author and grants
 * the right. A Failure on this way is recorded as a refusal. The same records serve the status
 * endpoint and the limit on pace.
 */
import { randomUUID } from 'node:crypto'
import type { MarketOrder, Plan } from '@/mods'
import type { Account } from '../../../frame/account'
import { endpoint } from '../../../frame/endpoint'
import { Failure } from '../../../frame/failure'
import { number, oneOf, text } from '../../../frame/fields'
import { anyMod } from '../../access'
import { isInForce, rightTo } from '../../right'
import { addPoints, pay } from '../../../shop/points'
import { defineKind } from '../../../store/kind'
import type { Store } from '../../../store/store'
import { grantPlan } from './grant'
import { planNames, quoteFor } from './quote'
import { refuse, type Refusal } from './refuse'

/**
 * What came of a purchase, under the key that the app gave it. A repeated request is answered alike:
 * one that was refused buys nothing either when it arrives once more, however late.
 */
interface Outcome {
  accountId: string
  key: string
  /** What was asked for. */
  request: string
  /**
   * Set for orders and refusals alike; limitPace measures its minute from here.
   */
  decidedAt: number
  order?: MarketOrder
  refusal?: Refusal
}

/**
 * The account is part of the id, so two accounts may use the same key without meeting each other's
 * orders.
 */
const idOf = ({ accountId, key }: Pick<Outcome, 'accountId' | 'key'>) => `${accountId} ${key}`

export const modPurchases = defineKind<Outcome>({
  name: 'modPurchase',
  id: idOf,
  owner: { kind: 'account', id: ({ accountId }) => accountId },
  time: ({ decidedAt }) => decidedAt,
  // Only an order counts for its mod; a refusal has none and adds nothing.
  countsFor: ({ order }) => (order?.modId ? [order.modId] : []),
})

const keyOf = (request: Request): string =>
  request.headers.get('idempotency-key') || refuse(400, 'invalid_request')

const purchase = endpoint(
  'POST',
  '/ai/mod/market/purchase',
  {
    account: 'required',
    fields: {
      modId: text,
      plan: oneOf(planNames),
      offerRevisionId: text,
      releaseVersion: text,
      expectedFinalPointPrice: number,
    },
    code: 0,
  },
  ({ fields, account, store, request }): MarketOrder => {
    const { accountId } = account
    // The fields are kept as JSON to tell a true repeat from another request that reuses the key.
    // A missing key is refused here, before there is anything to record.
    const asked = { accountId, key: keyOf(request), request: JSON.stringify(fields) }
    const known = store.get(modPurchases, idOf(asked))
    if (known && known.request !== asked.request) refuse(409, 'idempotency_conflict')
    if (known) return answerAlike(known)
    try {
      // The order and its record are written together: a purchase whose record failed would be
      // charged again when repeated.
      return store.transaction(() => {
        const order = buy(store, account, fields)
        store.put(modPurchases, { ...asked, decidedAt: Date.now(), order })
        return order
      })
    } catch (error) {
      // Written after the transaction has ended by throwing, so the refusal isn't undone with it.
      // Errors other than a Failure leave no record, and their key can still buy. A refusal for
      // pace is kept too, so trying again after the wait takes a new key.
      if (error instanceof Failure)
        store.put(modPurchases, { ...asked, decidedAt: Date.now(), refusal: refusalIn(error) })
      throw error
    }
  },
)

function answerAlike({ order, refusal }: Outcome): MarketOrder {
  if (refusal) refuse(refusal.status, refusal.reason, refusal.retryAfterSeconds)
  return { ...order!, replayed: true }
}

/**
 * Takes off the prefix that refuse adds again on replay: mod_commerce_quote_stale is kept as
 * quote_stale and goes out as it first did.
 */
const refusalIn = ({ status, details: { errorCode = '', retryAfterSeconds } }: Failure) => ({
  status,
  reason: errorCode.replace('mod_commerce_', ''),
  retryAfterSeconds,
})

interface Wanted {
  modId: string
  plan: Plan
  offerRevisionId: string
  releaseVersion: string
  expectedFinalPointPrice: number
}

/** Order, points and right come together, or none of them. */
function buy(store: Store, buyer: Account, wanted: Wanted): MarketOrder {
  const { accountId } = buyer
  const { modId, plan } = wanted
  const quote = quoteFor(store, buyer, modId, plan)
  const mod = anyMod(store, modId)!
  const owned = rightTo(store, accountId, mod)
  // Only a right without an end stops the purchase. One with an end may be extended, or replaced
  // by a lifetime.
  if (owned && isInForce(owned) && !owned.expiresAt) refuse(409, 'entitlement_already_lifetime')
  const isStale =
    quote.offerRevisionId !== wanted.offerRevisionId ||
    quote.releaseVersion !== wanted.releaseVersion ||
    quote.finalPointPrice !== wanted.expectedFinalPointPrice
  if (isStale) refuse(409, 'quote_stale')
  limitPace(store, accountId)
  // Everything that can refuse without moving points has been asked by now, and the author is paid
  // only after the buyer has paid.
  if (!pay(store, accountId, quote.finalPointPrice, 'mod'))
    refuse(409, 'insufficient_permanent_points')
  if (mod.accountId) addPoints(store, mod.accountId, quote.authorNetPoints ?? 0, 'modSale')
  return {
    ...quote,
    orderId: randomUUID(),
    status: 'completed',
    completeTime: new Date().toISOString(),
    replayed: false,
    entitlement: grantPlan(store, accountId, mod, plan),
  }
}

const mostOrders = 10
const pace = 60_000

/** Nobody buys this fast by hand. */
function limitPace(store: Store, accountId: string) {
  const now = Date.now()
  // Refusals lie among the records but don't count, so five times as many are fetched as orders
  // are needed.
  const recent = store
    .list(modPurchases, { owner: accountId, limit: 5 * mostOrders })
    .filter(({ order, decidedAt }) => order && decidedAt > now - pace)
  // The tenth recent order exists only when the limit is reached. If it was decided 20 seconds
  // ago, the wait is 40 seconds; parts of a second are rounded up.
  const first = recent[mostOrders - 1]
  if (first)
    refuse(429, 'purchase_velocity_limited', Math.ceil((first.decidedAt + pace - now) / 1000))
}

/** What became of a purchase whose answer was lost. */
const status = endpoint(
  'GET',
  '/ai/mod/market/purchase/status',
  { account: 'required', code: 0 },
  ({ account: { accountId }, store, request }): MarketOrder => {
    const known = store.get(modPurchases, idOf({ accountId, key: keyOf(request) }))
    // A refused purchase has no order, so it gets the same 404 as a key that was never used.
    return known?.order ?? refuse(404, 'purchase_not_found')
  },
)

export const purchaseEndpoints = [purchase, status]
