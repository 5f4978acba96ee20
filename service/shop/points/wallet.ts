import { randomUUID } from 'node:crypto'
import { accounts, type Account } from '../../frame/account'
import { defineKind } from '../../store/kind'
import type { Store } from '../../store/store'
import { enter, entries, type Change } from './ledger'

/** Free chats or bonus credits that came together and run out together. */
export interface Batch {
  batchId: string
  /** Where they came from: "checkin", "daily_task". */
  source: string
  amount: number
  remaining: number
  /** Milliseconds since 1970; absent when they stay. */
  expiresAt?: number
}

/** What an account has beside its permanent points, the soonest to expire first. */
interface Wallet {
  accountId: string
  freeChats: Batch[]
  bonus: Batch[]
}

export const wallets = defineKind<Wallet>({
  name: 'wallet',
  id: ({ accountId }) => accountId,
  owner: { kind: 'account', id: ({ accountId }) => accountId },
})

/** Newcomers begin with as many. */
const firstFreeChats = 40

/**
 * The wallet as it is now, and what the ledger hasn't heard yet: the points that the account began
 * with, and what expired since.
 */
function lookInto(store: Store, accountId: string) {
  const stored = store.get(wallets, accountId)
  const account = stored ? undefined : store.get(accounts, accountId)
  const { bonus, freeChats } = stored ?? newWallet(accountId, account)
  const now = Date.now()
  const isOver = ({ expiresAt = Infinity }: Batch) => expiresAt <= now
  const isLeft = (batch: Batch) => !isOver(batch)
  const news: Change[] = bonus.filter(isOver).map(({ remaining, expiresAt }) => ({
    points: -remaining,
    reason: 'expired',
    time: expiresAt!,
  }))
  if (account)
    news.push({ points: account.score, reason: 'opening', time: Date.parse(account.createTime) })
  return {
    wallet: { accountId, freeChats: freeChats.filter(isLeft), bonus: bonus.filter(isLeft) },
    isStored: !!stored && [...bonus, ...freeChats].every(isLeft),
    news: news.filter(({ points }) => points),
  }
}

function newWallet(accountId: string, account?: Account): Wallet {
  const hasWelcome = !!account && !account.isReturning
  const freeChats = hasWelcome ? withBatch([], 'welcome', firstFreeChats) : []
  return { accountId, freeChats, bonus: [] }
}

/** The wallet as it is now. Nothing is stored, so that it can be read while the disk is full. */
export const walletOf = (store: Store, accountId: string): Wallet =>
  lookInto(store, accountId).wallet

/** All changes of the account's points, newest first. */
export const ledgerOf = (store: Store, accountId: string): Change[] =>
  [...lookInto(store, accountId).news, ...store.list(entries, { owner: accountId })].sort(
    (one, other) => other.time - one.time,
  )

/** The wallet for whoever changes it, in one transaction with that. The ledger hears its news first. */
export function openWallet(store: Store, accountId: string): Wallet {
  return store.transaction(() => {
    const { wallet, news, isStored } = lookInto(store, accountId)
    if (isStored) return wallet
    for (const { points, reason, time } of news) enter(store, accountId, points, reason, time)
    return store.put(wallets, wallet)
  })
}

/** The batches and a new one, in the order in which they are used up. */
export function withBatch(batches: Batch[], source: string, amount: number, expiresAt?: number) {
  const batch = { batchId: randomUUID(), source, amount, remaining: amount, expiresAt }
  return [...batches, batch].sort(
    (one, other) => (one.expiresAt ?? Infinity) - (other.expiresAt ?? Infinity) || 0,
  )
}

export const left = (batches: Batch[]) => batches.reduce((sum, { remaining }) => sum + remaining, 0)

/** How many come from which batch. */
export type Taken = Record<string, number>

/** As many of the wanted ones as there are. */
export function take(batches: Batch[], wanted: number): Taken {
  const taken: Taken = {}
  for (const { batchId, remaining } of batches) {
    const part = Math.min(remaining, wanted)
    if (part) taken[batchId] = part
    wanted -= part
  }
  return taken
}

export const sumOf = (taken: Taken) => Object.values(taken).reduce((sum, part) => sum + part, 0)

/** The batches without what was taken, or with it again when `direction` is 1. */
export const changed = (batches: Batch[], taken: Taken, direction: 1 | -1) =>
  batches.map((batch) => ({
    ...batch,
    remaining: batch.remaining + direction * (taken[batch.batchId] ?? 0),
  }))
