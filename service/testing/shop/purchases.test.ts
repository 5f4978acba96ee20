/*
 * Buys points on a simulated phone, on both platforms, and checks that a payment reaches its payer
 * exactly once. The first test sweeps faults through playPurchase; the others drive a Phone by
 * hand, setting faultAt before the calls it should hit. Calls are numbered from the payment, which
 * is 0. Nothing moves until settle advances the clock by half a minute, so a promise is started
 * first, then the phone settled, then the promise awaited.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { faults, Phone } from './phone'
import { callsOfPurchase, playPurchase } from './purchaseSweep'

beforeEach(() => void vi.spyOn(console, 'warn').mockReturnValue())

const platforms = ['ios', 'android'] as const

test.each(faults)('a payment is delivered once, also when at any step "%s"', async (fault) => {
  // For each fault this makes 72 purchases: two platforms, nine calls from 0 to 8, lent or not,
  // slow or not.
  for (const platform of platforms)
    for (let call = 0; call <= callsOfPurchase; call++)
      for (const isLent of [false, true])
        for (const isSlow of [false, true]) {
          const played = { platform, fault, call, isSlow, isLent, lasts: false }
          expect(await playPurchase(played), JSON.stringify(played)).toEqual([])
        }
})

test.each(platforms)(
  'on %s, a payment may clear while somebody else is there',
  async (platform) => {
    const phone = new Phone(platform)
    const scores = () => [phone.payer, phone.other].map(phone.scoreOf)
    const [payer, other] = scores()
    phone.appStore.isSlow = phone.playStore.isSlow = true
    const manager = phone.start(phone.payer)
    const answer = manager.purchase('Score30').catch((error) => error)
    await phone.settle()
    expect(await answer).toMatchObject(
      platform === 'ios' ? { reason: 'failed' } : { isPending: true },
    )
    // Changes the account under a running manager, whereas phone.start would end the app and make
    // a new one.
    const signIn = async (accountId: string) => {
      phone.accountId = accountId
      void manager.deliverAll()
      await phone.settle()
    }
    await signIn(phone.payer)
    expect(scores()).toEqual([payer, other])
    phone.clear()
    // The money has come, but the wrong person is there: neither score may move until the payer is
    // back.
    await signIn(phone.other)
    expect(scores()).toEqual([payer, other])
    await signIn(phone.payer)
    expect(scores()).toEqual([payer! + 30600, other])
  },
)

test.each(platforms)('on %s, nobody watches a slow delivery for long', async (platform) => {
  const phone = new Phone(platform)
  const before = phone.scoreOf(phone.payer)
  // Call 1 is the first after the payment. Its answer fails after a minute, longer than the half
  // minute that settle passes.
  phone.faultAt = (call) => (call === 1 ? 'its answer never comes' : undefined)
  const manager = phone.start(phone.payer)
  const end = manager.purchase('Score30').catch(({ reason }) => [reason, phone.clock.now()])
  await phone.settle()
  const [reason, at] = (await end) as [string, number]
  expect(reason).toBe('undelivered')
  // The clock stands at 30 seconds by now, so the purchase must have given up within the first 15.
  expect(phone.clock.now() - at).toBeGreaterThan(15_000)
  void manager.deliverAll()
  await phone.settle()
  // Three settles make 90 seconds in all, so the lost call has run out as well, and still one
  // delivery may count.
  await phone.settle()
  expect([phone.scoreOf(phone.payer), phone.granted]).toEqual([before + 30600, 1])
})

test.each(platforms)('on %s, a payment is delivered when the network is back', async (platform) => {
  const phone = new Phone(platform)
  const before = phone.scoreOf(phone.payer)
  // The payment is call 0 and so passes; each later call fails.
  phone.faultAt = (call) => (call ? 'it is answered by a gateway' : undefined)
  const manager = phone.start(phone.payer)
  // The expectation is attached before time passes, so that the rejection is handled when it
  // comes.
  const purchase = expect(manager.purchase('Score30')).rejects.toMatchObject({
    reason: 'undelivered',
  })
  await phone.settle()
  await purchase
  phone.faultAt = () => undefined
  // Two deliveries that overlap must still grant the points once.
  void manager.deliverAll()
  void manager.deliverAll()
  await phone.settle()
  expect(phone.scoreOf(phone.payer)).toBe(before + 30600)
  expect(phone.granted).toBe(1)
})

test('an old payment stays its payer’s when somebody else signs in meanwhile', async () => {
  const phone = new Phone('ios')
  const before = [phone.payer, phone.other].map(phone.scoreOf)
  phone.faultAt = (call) => (call ? 'it is answered by a gateway' : undefined)
  const purchase = phone.start(phone.payer).purchase('Score30')
  purchase.catch(() => {})
  await phone.settle()
  // Eight days go beyond the week for which an unconfirmed payment is kept.
  phone.clock.advance(8 * 24 * 3600_000)
  // This is the number that the next call will get, so first + 2 is the third call from here.
  const first = phone.calls!
  // The store tells what it sells and holds; then the order is made.
  phone.faultAt = (call) => (call === first + 2 ? 'somebody else signs in' : undefined)
  for (const accountId of [phone.payer, phone.other, phone.payer]) {
    phone.start(accountId)
    await phone.settle()
  }
  const after = [phone.payer, phone.other].map(phone.scoreOf)
  expect(after).toEqual([before[0]! + 30600, before[1]])
})

test.each(platforms)('on %s, what nobody pays for is no payment', async (platform) => {
  const phone = new Phone(platform)
  const cancel = { errCode: 0, errMsg: 'Payment CANCELLED' }
  // The App Store tells of a cancelled payment by rejecting, the Play Store by a code in its
  // answer. Both must end as the same reason.
  phone.appStore.requestPayment = () => Promise.reject(cancel)
  phone.playStore.doPay = () => ({ code: -2, errMsg: '' })
  const manager = phone.start(phone.payer)
  await expect(manager.purchase('Score30')).rejects.toMatchObject({ reason: 'cancelled' })
  await expect(manager.purchase('Score31')).rejects.toMatchObject({ reason: 'failed' })
})

test('a payment that is never confirmed waits a week, and is then asked for once more', async () => {
  const phone = new Phone('ios')
  const week = 7 * 24 * 3600_000
  const entry = { transactionId: 'T9', receipt: 'forged', orderType: 'Score30' }
  const stored = { ...entry, productId: 'com.velmora.points.5', timestamp: phone.clock.now() }
  const key = 'iap_pending_transactions'
  // Stored before any start, as if an earlier run of the app had left it.
  phone.storage.set(key, JSON.stringify([stored]))
  const isWaiting = async (fault?: (typeof faults)[number]) => {
    phone.faultAt = () => fault
    phone.start(phone.payer)
    await phone.settle()
    return phone.storage.get(key) !== '[]'
  }
  expect(await isWaiting()).toBe(true)
  phone.clock.advance(week)
  // No payment is made here, and faultAt is not asked until calls has a number. Without this line
  // the gateway fault would never strike.
  phone.calls = 0
  // A gateway's answer decides nothing about the payment, so the entry outlives its week until the
  // service itself has answered.
  expect(await isWaiting('it is answered by a gateway')).toBe(true)
  expect(await isWaiting()).toBe(false)
})

test('the app stops asking for a payment that the user has dropped', async () => {
  const phone = new Phone('android')
  phone.playStore.isSlow = true
  const manager = phone.start(phone.payer)
  void manager.purchase('Score30')
  await phone.settle()
  // The store no longer holds the payment, while the app still has its own note of it.
  phone.playStore.held = []
  const isWaitingAfter = async (days: number) => {
    phone.clock.advance(days * 24 * 3600_000)
    void manager.deliverAll()
    await phone.settle()
    return phone.storage.get('google_iap_pending_transactions') !== '[]'
  }
  // The days add up: the first look is after 6 days, the second after 8, and the week ends in
  // between.
  expect([await isWaitingAfter(6), await isWaitingAfter(2)]).toEqual([true, false])
})
