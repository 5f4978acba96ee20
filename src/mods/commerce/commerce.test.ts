/*
 * Checks two sets of pure functions: what the platform keeps of a price, and how a failure of the
 * mods service becomes a reason, a sentence and a waiting time. The sentences are compared in
 * English, so the texts must be loaded before the first test runs.
 */
import { beforeAll, expect, test } from 'vitest'
import { loadTexts, setLocale, type TextKey } from '@/i18n'
import { ModRequestError } from '../client/modRequest'
import { modErrorReason, modErrorText, modIsServerFault, modRetryAfterSeconds } from './errorText'
import { commissionBandRows, commissionForPrice, modPlanPriceMax } from './rules'

// Without its text loaded, a known reason would be worded by the fallback instead.
beforeAll(async () => {
  await setLocale('en')
  await loadTexts(['modErrors'])
})

// Worked for 1010: 200 points at 0%, 300 at 10%, 500 at 20% and 10 at 30% make 30 + 100 + 3 = 133.
// For 201 the share is 0.1, rounded down to 0.
test.each([
  [200, 0],
  [201, 0],
  [210, 1],
  [500, 30],
  [1000, 130],
  [1001, 130],
  [1010, 133],
])('of %i points, %i are kept', (price, fee) => expect(commissionForPrice(price)).toBe(fee))

test('bands are read in their order, up to the open one', () => {
  expect(commissionBandRows([])).toHaveLength(4)
  // The negative band is skipped, the empty one counts as open at 0%, and 90 is never reached.
  const bands = [{ upTo: -1 }, { upTo: 50, percent: 5 }, {}, { upTo: 90 }]
  expect(commissionBandRows(bands)).toEqual([
    { from: 1, to: 50, percent: 5 },
    { from: 51, to: 0, percent: 0 },
  ])
  expect([modPlanPriceMax('week'), modPlanPriceMax('toString')]).toEqual([600, 0])
})

// A prefix is cut only if something follows it: "mod_commerce_" alone loses just "mod_". A blank
// code still wins over the data, and trims to nothing.
test.each([
  [{ code: 'mod_commerce_quote_stale' }, 'quote_stale'],
  [{ code: 'mod_author_save_version_conflict' }, 'version_conflict'],
  [{ code: 'mod_commerce_' }, 'commerce_'],
  [{ code: 'mod_' }, 'mod_'],
  [{ code: ' ', data: 'text' }, ''],
  [{ data: { errorCode: 'mod_commerce_offer_disabled' } }, 'offer_disabled'],
])('the reason of %j', (error, reason) => expect(modErrorReason(error)).toBe(reason))

const fallback: TextKey = 'mod.error.invalid'
test.each([
  [{ code: 'mod_commerce_purchase_velocity_limited', retryAfterSeconds: 90 }, 'again in 2 minutes'],
  [{ code: 'commerce_rate_limited', data: { retryAfterSeconds: 0.2 } }, 'again in 1 second.'],
  [{ code: 'free_velocity_limited' }, 'again in a little while'],
  [{ code: 'mod_commerce_new_reason' }, 'Something in these settings'],
  [undefined, 'Something in these settings'],
  [
    new ModRequestError({ statusCode: 403, data: { error: 'It is gone.', errorCode: 'mod_new' } }),
    'It is gone.',
  ],
  [new ModRequestError({ statusCode: 500, data: { error: 'Oh no.' } }), 'Something in these'],
])('%j in words', (error, words) => expect(modErrorText(error, fallback)).toContain(words))

// Without a status the comparison is with NaN, hence false. Unreadable and negative waits both
// become 0.
test('whose fault it was, and how long to wait', () => {
  const isFault = [{ status: 503 }, { statusCode: 429 }, { code: 'service_unavailable' }, undefined]
  expect(isFault.map(modIsServerFault)).toEqual([true, false, true, false])
  expect([{ retryAfterSeconds: 'x' }, { retryAfterSeconds: -5 }].map(modRetryAfterSeconds)).toEqual(
    [0, 0],
  )
})
