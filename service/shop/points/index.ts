import { randomUUID } from 'node:crypto'
import { accounts, isMember, isOnTheHouse, isRunning, type Account } from '../../frame/account'
import { defineKind } from '../../store/kind'
import type { Store } from '../../store/store'
import { enter } from './ledger'
import { changed, left, openWallet, sumOf, take, wallets, withBatch, type Taken } from './wallet'

export { left, walletOf } from './wallet'

/** What points are taken for. */
type Purpose = 'reply' | 'card' | 'picture' | 'mod' | 'story' | 'novel'

/** What was taken and not given back. */
export interface Payment {
  paymentId: string
  accountId: string
  purpose: Purpose
  /** Permanent points. */
  points: number
  bonus?: Taken
  freeChats?: Taken
  /** It took the last free chat, or the last bonus credit. */
  exhausted?: 'free' | 'temp'
  paidAt: string
}

const payments = defineKind<Payment>({
  name: 'payment',
  id: (payment) => payment.paymentId,
  owner: { kind: 'account', id: ({ accountId }) => accountId },
  time: (payment) => Date.parse(payment.paidAt),
})

const fullPurse = 100_000
const lowPurse = 50_000

/** The permanent points that an account can spend. On the house they never run out. */
export const pointsOf = ({ score }: Account): number =>
  isOnTheHouse() && score < lowPurse ? fullPurse : score

/** Puts in what an account can spend and doesn’t have yet. */
export function fillPurse(store: Store, account: Account) {
  const missing = pointsOf(account) - account.score
  if (missing) addPoints(store, account.accountId, missing, 'onTheHouse')
}

/**
 * Takes a price, or nothing when the account has too little: `pay(…) ?? refuse(…)`. Call it in one
 * transaction with what is paid for, so that neither comes without the other. A reply that costs
 * nothing takes a free chat. What is no whole number from 0 is no price, wherever it comes from: it
 * could give points instead of taking them.
 */
export function pay(
  store: Store,
  accountId: string,
  price: number,
  purpose: Purpose,
  { passCounts = true } = {},
): Payment | undefined {
  if (!Number.isSafeInteger(price) || price < 0) return undefined
  return store.transaction(() => {
    const before = store.get(accounts, accountId)
    if (!before) return undefined
    if (price) fillPurse(store, before)
    const account = store.get(accounts, accountId)!
    const wallet = openWallet(store, accountId)
    const due = costOf(account, price, purpose, passCounts)
    const freeChats = take(wallet.freeChats, due.chats)
    const bonus = purpose === 'mod' ? {} : take(wallet.bonus, due.points)
    const points = due.points - sumOf(bonus)
    if (sumOf(freeChats) < due.chats || account.score < points) return undefined

    const rest = {
      accountId,
      freeChats: changed(wallet.freeChats, freeChats, -1),
      bonus: changed(wallet.bonus, bonus, -1),
    }
    store.put(wallets, rest)
    store.put(accounts, { ...account, score: account.score - points })
    enter(store, accountId, -due.points, purpose, Date.now())
    const tookLastChat = sumOf(freeChats) > 0 && !left(rest.freeChats)
    const tookLastBonus = sumOf(bonus) > 0 && !left(rest.bonus)
    return store.put(payments, {
      paymentId: randomUUID(),
      accountId,
      purpose,
      points,
      bonus,
      freeChats,
      exhausted: tookLastChat ? 'free' : tookLastBonus ? 'temp' : undefined,
      paidAt: new Date().toISOString(),
    })
  })
}

/** Unlimited time covers replies of most models, and members have no end of free chats. */
function costOf(account: Account, price: number, purpose: Purpose, passCounts: boolean) {
  if (purpose !== 'reply') return { chats: 0, points: price }
  if (passCounts && isRunning(account.noLimitMember)) return { chats: 0, points: 0 }
  return { chats: price || isMember(account) ? 0 : 1, points: price }
}

/**
 * What was paid goes back to where it came from, once, however often this is called. What would
 * have expired meanwhile is gone.
 */
export function giveBack(store: Store, { paymentId }: Pick<Payment, 'paymentId'>) {
  store.transaction(() => {
    const payment = store.get(payments, paymentId)
    if (!payment) return
    const { accountId, points, bonus = {}, freeChats = {} } = payment
    const account = store.get(accounts, accountId)
    if (!account) return
    const wallet = openWallet(store, accountId)
    store.delete(payments, paymentId)
    const refilled = changed(wallet.bonus, bonus, 1)
    store.put(wallets, {
      accountId,
      freeChats: changed(wallet.freeChats, freeChats, 1),
      bonus: refilled,
    })
    store.put(accounts, { ...account, score: account.score + points })
    const returned = points + left(refilled) - left(wallet.bonus)
    enter(store, accountId, returned, 'returned', Date.now())
  })
}

/** Points that stay. */
export function addPoints(store: Store, accountId: string, points: number, reason: string) {
  store.transaction(() => {
    const account = store.get(accounts, accountId)
    if (!account) return
    openWallet(store, accountId)
    store.put(accounts, { ...account, score: account.score + points })
    enter(store, accountId, points, reason, Date.now())
  })
}

/** Bonus credits, which expire. */
export function addBonus(
  store: Store,
  accountId: string,
  amount: number,
  source: string,
  expiresAt: number,
) {
  store.transaction(() => {
    const wallet = openWallet(store, accountId)
    store.put(wallets, { ...wallet, bonus: withBatch(wallet.bonus, source, amount, expiresAt) })
    enter(store, accountId, amount, source, Date.now())
  })
}

export function addFreeChats(
  store: Store,
  accountId: string,
  amount: number,
  source: string,
  expiresAt: number,
) {
  store.transaction(() => {
    const wallet = openWallet(store, accountId)
    const freeChats = withBatch(wallet.freeChats, source, amount, expiresAt)
    store.put(wallets, { ...wallet, freeChats })
  })
}
