/*
 * Plays purchases by shoppers against one service in memory, and compares what they agreed to,
 * were told and paid. The first two tests sweep through many cases and expect an empty list of
 * problems; the others each follow one story step by step. Each shopper has new accounts and a
 * storage of their own, but the mods with their discounts, and the purchase client, are common to
 * all. Whoever changes those has to put them back.
 */
import { afterAll, beforeAll, beforeEach, expect, test, vi } from 'vitest'
import { loadTexts } from '@/i18n'
import { ModRequestError } from '@/mods/client/modRequest'
import { addPoints } from '../../shop/points'
import { createService } from '../../service'
import { playBadDay } from './badDay'
import { compass, faults, Shopper } from './Shopper'
import { casesOf, playPurchase, problemsOf } from './purchaseSweep'

const service = createService({ dataDir: ':memory:', dev: false })
const { fetch } = globalThis
// The tests that follow in the same process have a network of their own.
afterAll(() => void (globalThis.fetch = fetch))
beforeAll(() => loadTexts(['modPurchase', 'modErrors', 'modMarket']))
beforeEach(() => void vi.spyOn(console, 'warn').mockReturnValue())

// For most faults these are 150 plays: 5 calls by 13 followers by 2 scores make 130, and the
// rivals add 20. The case is printed with a failure, to play it alone.
test.each(faults)('nothing is paid for wrongly, also when at any step "%s"', async (fault) => {
  for (const played of casesOf(fault))
    expect(await playPurchase(service, played), JSON.stringify(played)).toEqual([])
})

test('many taps on a bad network pay for what they got, and no more', async () => {
  for (let seed = 1; seed <= 40; seed++)
    expect(await playBadDay(service, seed), `seed ${seed}`).toEqual([])
})

const weekAdded = 'Added to My MODs: Borrowed Compass · Week · 120 points'

const open = async (score?: number) => {
  const shopper = new Shopper(service, score)
  await shopper.openPage()
  return shopper
}
/**
 * Coming back has to be first: it delivers late calls and opens a page that resumes what is held.
 * Before that, an unsettled purchase would count as a problem.
 */
const problems = async (shopper: Shopper) => {
  await shopper.comeBack()
  return problemsOf(shopper)
}

// The first tap agrees to 120 while the service already asks 60, so nothing may be paid.
test('a price that changes before the tap is shown, and paid only after another one', async () => {
  const shopper = await open()
  await shopper.choose()
  shopper.changeDiscount(50)
  await shopper.confirm()
  expect(shopper.message).toBe('The price just changed. Please confirm once more.')
  expect(shopper.paid).toEqual([])
  // The new quote arrives after the message. Without a quote on the sheet, the shopper's confirm
  // returns early, and the second tap would do nothing.
  await vi.waitFor(() => expect(shopper.purchase.view.sheet?.quote?.finalPointPrice).toBe(60))
  await shopper.confirm()
  // Later tests count on the full price of 120.
  shopper.changeDiscount(0)
  expect([shopper.agreedTo.map(({ price }) => price), shopper.paid]).toEqual([[120, 60], [60]])
  expect(await problems(shopper)).toEqual([])
})

test('an unknown outcome bars other purchases until it is known', async () => {
  const shopper = await open()
  await shopper.choose()
  // The service sells the mod, yet the page hears neither that nor an answer to any question that
  // follows.
  shopper.faultAt = () => 'its answer is lost'
  await shopper.confirm()
  shopper.faultAt = () => undefined
  expect(shopper.message).toContain('checking the purchase status')
  shopper.purchase.close()
  await shopper.choose({ modId: 'newspaper', plan: 'week' })
  expect(shopper.message).toContain('pending purchase for “Borrowed Compass” by Creator unavail')
  // This tap settles the compass and buys no newspaper: one payment of 120, and one message that
  // names the compass.
  await shopper.confirm()
  expect([shopper.paid, shopper.told]).toEqual([[120], [weekAdded]])
})

test('an earlier purchase of another plan is named, and the shown one waits for its own tap', async () => {
  const shopper = await open()
  await shopper.choose()
  // The other tab isn't open yet, so switching opens a page there. Both pages use the same
  // storage.
  await shopper.switchTab()
  await shopper.choose({ ...compass, plan: 'month' })
  await shopper.switchTab()
  shopper.faultAt = () => 'its answer is lost'
  await shopper.confirm()
  shopper.faultAt = () => undefined
  await shopper.switchTab()
  // The sheet here shows the month, but the tap only brings the week's outcome to light. That
  // becomes the note, and the month needs a tap of its own.
  await shopper.confirm()
  const { view } = shopper.purchase
  await vi.waitFor(() => expect(view.sheet?.quote).toBeDefined())
  expect(view.sheet).toMatchObject({ note: weekAdded, quote: { plan: 'month' } })
  expect(shopper.paid).toEqual([120])
  await shopper.confirm()
  expect(shopper.paid).toEqual([120, 400])
  expect(await problems(shopper)).toEqual([])
})

test('nobody has to watch a silent line, and its outcome is told by name', async () => {
  const shopper = await open()
  await shopper.choose()
  const { purchase } = shopper
  shopper.faultAt = () => 'the line is silent after it'
  // Not awaited yet, so that the payment can be seen under way. While it is new, closing leaves
  // the sheet open.
  const paid = shopper.confirm()
  expect(purchase.view.payment).toBe('new')
  purchase.close()
  expect(purchase.view.sheet).not.toBeNull()
  await paid
  expect(purchase.view.payment).toBe('slow')
  purchase.close()
  shopper.faultAt = () => undefined
  await shopper.choose({ modId: 'newspaper', plan: 'week' })
  expect(shopper.message).toContain('pending purchase for “Borrowed Compass”')
  purchase.close()
  // The silent call fails 60 seconds after it began. Of these, 11 passed while the shopper lost
  // patience, so 49 are left, and this step goes beyond them. Faults are off by now, so the page
  // can learn the outcome.
  shopper.clock.advance(60_000)
  await vi.waitFor(() => expect(shopper.told).toEqual([weekAdded]))
  expect([purchase.view.sheet, shopper.paid]).toEqual([null, [120]])
})

test('what was refused is never bought by itself, once there are points', async () => {
  const shopper = await open(10)
  await shopper.choose()
  await shopper.confirm()
  expect(shopper.message).toBe('Not enough points. Top up and you can continue.')
  // Only entries with the reason "mod" count as paid, so this top-up doesn't show there.
  addPoints(service.store, shopper.accountId, 1000, 'shop')
  await shopper.comeBack()
  expect([shopper.paid, shopper.purchase.view.sheet]).toEqual([[], null])
})

test('what was confirmed offline isn’t bought once more after another device has bought it', async () => {
  const shopper = await open()
  await shopper.choose()
  shopper.faultAt = () => 'it is lost'
  await shopper.confirm()
  shopper.faultAt = () => undefined
  // Taking the held purchase out of storage makes this page act like another device, which knows
  // nothing of the first try. Put back later, it is resumed after the mod has been bought, and
  // must end without a second payment.
  const [place = ''] = shopper.storage.keys()
  const kept = shopper.storage.get(place)
  shopper.storage.remove(place)
  await shopper.openPage()
  await shopper.choose()
  await shopper.confirm()
  shopper.storage.set(place, kept)
  await shopper.openPage()
  const notBought = '“Borrowed Compass” wasn’t bought, and nothing was charged.'
  expect([shopper.paid, shopper.told]).toEqual([[120], [weekAdded, notBought]])
  expect(shopper.purchase.view.sheet).toBeNull()
})

test('nothing is bought that the device can’t remember', async () => {
  const shopper = await open()
  await shopper.choose()
  // Nothing is paid only if the purchase is written down before the service is asked to sell.
  vi.spyOn(shopper.storage, 'set').mockImplementation(() => {
    throw new Error('full')
  })
  await shopper.confirm()
  expect(shopper.message).toContain('Could not complete this request')
  expect(shopper.paid).toEqual([])
})

test('a key that is used up gives way to a new one, once', async () => {
  const shopper = await open()
  await shopper.choose()
  const { client } = shopper.purchase.surroundings
  const keys: string[] = []
  // Every key is refused as used up, so without a limit the page would try new ones for ever. Two
  // different keys mean the first and a single replacement.
  const purchase = vi.spyOn(client, 'purchase').mockImplementation((_, key) => {
    keys.push(key)
    const data = { errorCode: 'mod_commerce_rollout_attempt_terminal' }
    return Promise.reject(new ModRequestError({ statusCode: 409, data }))
  })
  await shopper.confirm()
  expect(new Set(keys).size).toBe(2)
  expect(shopper.message).toContain('Start a new one')
  // Coming back may ask the client again, and it has to reach the service then.
  purchase.mockRestore()
  expect(await problems(shopper)).toEqual([])
})

test('the wait that the service asks for counts down', async () => {
  const shopper = await open()
  await shopper.choose()
  const { client } = shopper.purchase.surroundings
  const data = { errorCode: 'mod_commerce_purchase_velocity_limited', retryAfterSeconds: 75 }
  const purchase = vi
    .spyOn(client, 'purchase')
    .mockRejectedValue(new ModRequestError({ statusCode: 429, data }))
  await shopper.confirm()
  const { view } = shopper.purchase
  // The text rounds up: 75 seconds are 1.25 minutes, told as 2. The view counts the seconds
  // themselves, so 16 later it has 59.
  expect([shopper.message, view.wait]).toEqual([expect.stringContaining('in 2 minutes'), 75])
  shopper.clock.advance(16_000)
  expect(view.wait).toBe(59)
  // The shopper doesn't tap while a wait is shown, so the client has still been called once.
  await shopper.confirm()
  expect(purchase).toHaveBeenCalledOnce()
  shopper.clock.advance(59_000)
  expect(view.wait).toBe(0)
  purchase.mockRestore()
})
