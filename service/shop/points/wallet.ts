import { randomUUID } from 'node:crypto'
import { accounts } from '../../frame/account'
import { defineKind } from '../../store/kind'
import type { Store } from '../../store/store'
import { enter } from './ledger'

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
 * The wallet as it is now. The first look into it begins the ledger with the points that the
 * account has, and whatever expired since the last one is gone. Call it in a transaction if you
 * change anything of it.
 */
export function openWallet(store: Store, accountId: string): Wallet {
  return store.transaction(() => {
    const wallet = store.get(wallets, accountId) ?? newWallet(store, accountId)
    const now = Date.now()
    const isOver = ({ expiresAt = Infinity }: Batch) => expiresAt <= now
    if (![...wallet.bonus, ...wallet.freeChats].some(isOver)) return wallet
    for (const { remaining, expiresAt } of wallet.bonus.filter(isOver))
      enter(store, accountId, -remaining, 'expired', expiresAt!)
    return store.put(wallets, {
      accountId,
      freeChats: wallet.freeChats.filter((batch) => !isOver(batch)),
      bonus: wallet.bonus.filter((batch) => !isOver(batch)),
    })
  })
}

function newWallet(store: Store, accountId: string): Wallet {
  const account = store.get(accounts, accountId)
  if (account) enter(store, accountId, account.score, 'opening', Date.parse(account.createTime))
  const freeChats = account?.isReturning ? [] : withBatch([], 'welcome', firstFreeChats)
  return store.put(wallets, { accountId, freeChats, bonus: [] })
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
