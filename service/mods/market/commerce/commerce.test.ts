/*
 * Runs quotes, purchases, free claims and time off the market through the endpoints, on a new
 * client, store and account for each test. Setup and part of the checks go straight to the store:
 * scores, authors, plans and rights are put there, and scores are read back from it. Most
 * purchases first fetch a quote and send it back whole, since the server compares its price,
 * revision and release with those of the moment. The idempotency key ties a purchase to its
 * repeats.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { accounts, createAccount } from '../../../frame/account'
import { openSession } from '../../../frame/sessions'
import { mods } from '../../mod'
import { modRights } from '../../right'
import { testClient } from '../../../testing/testClient'

const market = '/ai/mod/market'
const modId = 'borrowed-compass'

let client: ReturnType<typeof testClient>
let accountId: string
beforeEach(async () => {
  client = testClient()
  accountId = (await client.signIn('new@example.com')).accountId
})

afterEach(() => void vi.useRealTimers())

/**
 * Replaces the whole record with a copy that has another score, so the account has to exist
 * already.
 */
const changeAccount = (id: string, score: number) =>
  client.store.put(accounts, { ...client.store.get(accounts, id)!, score })
const scoreOf = (id = accountId) => client.store.get(accounts, id)!.score
const quoteFor = async (plan = 'month') =>
  (await client.get(`${market}/quote?modId=${modId}&plan=${plan}`)).data.data

/** Buys at the price of the quote, as the app does. */
const buy = (quote: { finalPointPrice: number }, key: string) =>
  client.post(
    `${market}/purchase`,
    { ...quote, expectedFinalPointPrice: quote.finalPointPrice },
    { 'idempotency-key': key },
  )
/**
 * Asks by the key alone, as an app would that lost the answer and knows no order id.
 */
const status = (key: string) => client.get(`${market}/purchase/status`, { 'idempotency-key': key })
const asset = async () => (await client.get(`/ai/mod/assets/detail?modId=${modId}`)).data.data

test('a purchase takes the quoted price once, and a second one adds its time', async () => {
  changeAccount(accountId, 1000)
  const quote = await quoteFor()
  // The month costs 400 points less 20 percent, so 320. Of 1000 points 680 stay; the commission
  // takes 12 of the 320 and leaves the author 308.
  expect(quote).toMatchObject({
    basePointPrice: 400,
    finalPointPrice: 320,
    estimatedBalanceAfter: 680,
    commissionPoints: 12,
    authorNetPoints: 308,
  })
  expect((await status('k1')).data.errorCode).toBe('mod_commerce_purchase_not_found')
  const first = (await buy(quote, 'k1')).data.data
  const again = (await buy(quote, 'k1')).data.data
  expect(again).toEqual({ ...first, replayed: true })
  // The stored order still says replayed: false. Only the answer to a repeated purchase sets it to
  // true, which is why the status equals the first answer and not the second.
  expect((await status('k1')).data.data).toEqual(first)
  expect(scoreOf()).toBe(680)
  const { expiresAt } = await asset()
  await buy(await quoteFor('week'), 'k2')
  const week = 7 * 24 * 3600_000
  // The week is counted from the end of the month already bought and not from now, so the two ends
  // differ by exactly seven days, however long the test takes.
  expect(Date.parse((await asset()).expiresAt) - Date.parse(expiresAt)).toBe(week)
})

test('the author gets what the quote says', async () => {
  const author = createAccount(client.store, { score: 0 }).accountId
  client.store.put(mods, { ...client.store.get(mods, modId)!, accountId: author })
  changeAccount(accountId, 400)
  await buy(await quoteFor(), 'k1')
  // The buyer keeps 400 - 320 = 80. The author starts at 0 and gets 308, the price without the
  // commission of 12.
  expect([scoreOf(), scoreOf(author)]).toEqual([80, 308])
})

test('what was refused stays refused, however late its request comes again', async () => {
  const quote = await quoteFor()
  const refused = await buy(quote, 'k1')
  expect([refused.status, refused.data.errorCode]).toEqual([
    409,
    'mod_commerce_insufficient_permanent_points',
  ])
  // There are enough points from here on, so only the refusal kept under k1 can still stop the
  // same request.
  changeAccount(accountId, 1000)
  expect((await buy(quote, 'k1')).data).toEqual(refused.data)
  // The same key with another plan is a different request. It meets a conflict, and neither the
  // old refusal nor a new purchase.
  expect((await buy(await quoteFor('week'), 'k1')).data.errorCode).toBe(
    'mod_commerce_idempotency_conflict',
  )
  expect(scoreOf()).toBe(1000)
})

test('nobody pays another price than the one they saw', async () => {
  changeAccount(accountId, 1000)
  const quote = await quoteFor()
  const mod = client.store.get(mods, modId)!
  // Without the discount the price rises from 320 to 400 and the revision of the offer changes
  // too. Either is enough to make the quote stale.
  const plans = mod.plans!.map((plan) => ({ ...plan, discountPercent: 0 }))
  client.store.put(mods, { ...mod, plans })
  expect((await buy(quote, 'k1')).data.errorCode).toBe('mod_commerce_quote_stale')
  expect(scoreOf()).toBe(1000)
})

test.each([
  ['gone', 'mod_not_found', 404],
  ['lantern-hours', 'points_purchase_unavailable', 409],
  ['their own', 'self_purchase_forbidden', 403],
])('no quote for the mod "%s"', async (id, reason, expected) => {
  const sold = client.store.get(mods, modId)!
  // A copy of the mod that belongs to the buyer, for the third row. The ownership check comes
  // before those for listing and sale, so its reason is the one that is answered.
  client.store.put(mods, { ...sold, modId: 'their own', accountId })
  const answer = await client.get(`${market}/quote?modId=${id}&plan=day`)
  expect([answer.status, answer.data.errorCode]).toEqual([expected, `mod_commerce_${reason}`])
})

test('who buys too fast is told how long to wait', async () => {
  changeAccount(accountId, 10_000)
  // Each round needs a fresh quote: a purchase renews settledAt, which is part of the offer's
  // revision, so the quote before it would be stale.
  for (let order = 0; order < 10; order++) await buy(await quoteFor('week'), `k${order}`)
  const refused = await buy(await quoteFor('week'), 'k10')
  expect(refused.status).toBe(429)
  // The wait is what remains of a minute after the oldest of the ten orders. More than 50 seconds
  // holds as long as the loop takes less than ten.
  expect(refused.data.retryAfterSeconds).toBeGreaterThan(50)
})

test('a free mod is taken without points, one for sale is not', async () => {
  const claim = (id: string) => client.post(`${market}/claim-free`, { modId: id })
  expect((await claim('stage-play')).data.data.entitlement).toMatchObject({ lifetime: true })
  expect((await claim(modId)).data.errorCode).toBe('mod_commerce_free_claim_unavailable')
})

const day = 24 * 3600_000

// The table is built before any test has a client. The second row therefore wraps its call in a
// function, and submit, a hoisted declaration, looks up the client when it is called.
test.each([
  [5, 'publishes it again', submit],
  [15, 'leaves', () => client.post('/ai/character/deleteAccount', {})],
])(
  'ten days of a mod are still left when its author, after %i days off the market, %s',
  async (days, _, end) => {
    // Only Date is replaced, so the real timers go on and requests can still finish while the test
    // moves the clock.
    vi.useFakeTimers({ toFake: ['Date'] })
    const daysLeft = async () => (Date.parse((await asset()).expiresAt) - Date.now()) / day
    const expiresAt = new Date(Date.now() + 10 * day).toISOString()
    const right = { accountId, modId, kind: 'points_timed', acquiredAt: expiresAt } as const
    client.store.put(modRights, { ...right, expiresAt })
    const author = (await client.signIn('author@example.com')).accountId
    client.store.put(mods, { ...client.store.get(mods, modId)!, accountId: author })
    const as = (id: string) => client.use(id, openSession(client.store, id))
    expect((await client.post('/ai/mod/unpublish', { modId })).status).toBe(200)

    vi.setSystemTime(Date.now() + days * day)
    as(accountId)
    expect(await asset()).toMatchObject({ status: 'suspended_by_admin', unpublishedDraft: false })
    // The clock has moved 5 or 15 days, yet ten are left: the end of the right moves along while
    // the mod is off the market. In the second row the original end has already passed.
    expect(await daysLeft()).toBeCloseTo(10)
    as(author)
    expect((await end()).status).toBe(200)

    as(accountId)
    expect(await asset()).toMatchObject({ status: 'active', canEnable: true })
    expect(await daysLeft()).toBeCloseTo(10)
    // Time counts again once the suspension is over, so eleven days use up the ten that were left.
    vi.setSystemTime(Date.now() + 11 * day)
    as(accountId)
    expect((await asset()).status).toBe('expired')
  },
)

function submit() {
  const expectedVersion = client.store.get(mods, modId)!.versions[0].version
  const writeContractVersion = 'mod.author.submit.v1'
  return client.post('/ai/mod/submit', { modId, expectedVersion, writeContractVersion })
}
