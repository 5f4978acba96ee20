import { accounts, createAccount } from '../frame/account'
import { addCredentials } from '../account/credentials'
import { offers } from '../shop/offers'
import { enter } from '../shop/points/ledger'
import { wallets, withBatch, type Batch } from '../shop/points/wallet'
import type { Store } from '../store/store'

const accountId = '1001'
const hour = 3600_000

/** Bonus credits: from where, how many, and in how many hours they expire. */
const batches = [
  ['checkin', 120, 9],
  ['daily_task', 20, 50],
  ['milestone_14', 400, 160],
] as const

/** What the member had of points, and used them for, in the last four days. */
const history = [
  ['reply', -6],
  ['reply', -12],
  ['reply', -4],
  ['daily_task', 20],
  ['reply', -10],
  ['picture', -15],
  ['checkin', 60],
] as const
const entryCount = 30 - batches.length

/** A wallet that has been in use for a while. */
export function seedWallet(store: Store) {
  const account = store.get(accounts, accountId)
  if (!account) return
  const now = Date.now()
  let bonus: Batch[] = []
  for (const [source, amount, hours] of batches) {
    bonus = withBatch(bonus, source, amount, now + hours * hour)
    enter(store, accountId, amount, source, now - hours * 0.4 * hour)
  }
  let used = 0
  for (let index = 0; index < entryCount; index++) {
    const [reason, points] = history[index % history.length]!
    enter(store, accountId, points, reason, now - (index + 0.5) * 3.4 * hour)
    used += points
  }
  enter(store, accountId, account.score - used, 'opening', now - 100 * hour)
  store.put(wallets, { accountId, freeChats: withBatch([], 'welcome', 40), bonus })
}

/** Somebody who was away, and is offered something for coming back. */
export function seedOffer(store: Store) {
  const email = 'returning@example.com'
  const account = createAccount(store, { email, nickName: 'Robin' })
  addCredentials(store, account, [`email:${email}`])
  const { accountId } = account
  store.put(offers, { messageId: 'seed-winback', accountId, points: 300, memberDays: 3 })
}
