import { randomUUID } from 'node:crypto'
import { accounts, isRunning, type Account } from '../accounts/account'
import type { Kind, Store } from '../store/store'

/** What points are taken for. */
type Purpose = 'reply' | 'card'

/** Points that were taken and not given back. */
export interface Payment {
  paymentId: string
  accountId: string
  purpose: Purpose
  points: number
  paidAt: string
}

const payments: Kind<Payment> = {
  name: 'payment',
  id: (payment) => payment.paymentId,
  owner: (payment) => payment.accountId,
  time: (payment) => Date.parse(payment.paidAt),
}

/**
 * Takes points, or nothing when the account has too few: `pay(…) ?? refuse(…)`. Call it in one
 * transaction with what is paid for, so that neither comes without the other.
 */
export function pay(
  store: Store,
  accountId: string,
  price: number,
  purpose: Purpose,
): Payment | undefined {
  return store.transaction(() => {
    const account = store.get(accounts, accountId)
    const points = account && isCovered(account, purpose) ? 0 : price
    if (!account || account.score < points) return undefined
    store.put(accounts, { ...account, score: account.score - points })
    const paidAt = new Date().toISOString()
    return store.put(payments, { paymentId: randomUUID(), accountId, purpose, points, paidAt })
  })
}

/** The account gets back what it paid, once, however often this is called. */
export function giveBack(store: Store, { paymentId }: Payment) {
  store.transaction(() => {
    const payment = store.get(payments, paymentId)
    const account = payment && store.get(accounts, payment.accountId)
    if (!account) return
    store.delete(payments, paymentId)
    store.put(accounts, { ...account, score: account.score + payment.points })
  })
}

/** Unlimited time covers replies, and nothing else. */
const isCovered = ({ noLimitMember }: Account, purpose: Purpose) =>
  purpose === 'reply' && isRunning(noLimitMember)
