import { randomUUID } from 'node:crypto'
import { getProductId, type OrderType } from '@/shop/catalogue/products'
import { fail } from '../frame/failure'
import { defineKind } from '../store/kind'
import type { Store } from '../store/store'
import { grantPlan } from './grant'
import { refusedPurchase, unpaidPurchase } from './texts'

/** A plan that an account means to buy, or has paid for already and wants to have. */
interface Order {
  orderId: string
  accountId: string
  orderType: OrderType
  /** Name of the payment that it was granted for. */
  paidBy?: string
  createdAt: number
}

const orders = defineKind<Order>({
  name: 'order',
  id: ({ orderId }) => orderId,
  owner: { kind: 'account', id: ({ accountId }) => accountId },
  time: ({ createdAt }) => createdAt,
})

/** What a store says of a payment. */
export interface Payment {
  /** "apple" or "google", and the store's own name for it. */
  name: string
  productId: string
  /** The money is still to come. */
  isPending?: boolean
}

interface KnownPayment extends Payment {
  /** Empty once it was granted: it outlives the account, so that no other one gets it again. */
  accountId: string
  orderId: string
  time: number
}

const payments = defineKind<KnownPayment>({
  name: 'storePayment',
  id: ({ name }) => name,
  owner: { kind: 'account', id: ({ accountId }) => accountId },
  time: ({ time }) => time,
})

/** Older builds deleted granted payments with their account: so they could be granted again. */
export function keepGrantedPayments(store: Store) {
  for (const payment of store.each(payments))
    if (!payment.isPending && payment.accountId) store.put(payments, { ...payment, accountId: '' })
}

export const pendingPayments = (store: Store, accountId: string) =>
  store.list(payments, { owner: accountId }).filter(({ isPending }) => isPending)

export function createOrder(store: Store, accountId: string, orderType: OrderType): string {
  const orderId = randomUUID()
  store.put(orders, { orderId, accountId, orderType, createdAt: Date.now() })
  return orderId
}

/** Grants what a payment was for, once, however often and by whomever it is sent. */
export function settle(store: Store, accountId: string, orderId: string, payment: Payment) {
  const known = store.get(payments, payment.name)
  if (known && !known.isPending) {
    if (known.orderId === orderId) return { message: 'Order already completed', orderId }
    fail(409, refusedPurchase, { error: 'Transaction already processed' })
  }
  const order = store.get(orders, orderId)
  if (order?.accountId !== accountId || getProductId(order.orderType) !== payment.productId)
    return fail(400, refusedPurchase)
  if (order.paidBy) fail(409, refusedPurchase)
  store.transaction(() => {
    const owner = payment.isPending ? accountId : ''
    store.put(payments, { ...payment, accountId: owner, orderId, time: Date.now() })
    if (payment.isPending) return
    store.put(orders, { ...order, paidBy: payment.name })
    grantPlan(store, accountId, order.orderType)
  })
  if (payment.isPending) fail(409, unpaidPurchase)
  return { message: 'Order completed', orderId }
}
