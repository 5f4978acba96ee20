/*
 * Checks which assets a filter keeps, and how a page of the shelf reports the cursor of the next
 * one.
 */
import { afterEach, expect, test, vi } from 'vitest'
import { loadShelf, matchesFilter } from './shelf'

afterEach(() => void vi.unstubAllGlobals())

const active = { status: 'active', canEnable: true }
test.each([
  ['all', active, true],
  ['available', active, true],
  ['available', { ...active, canEnable: false }, false],
  ['active', { ...active, canEnable: false }, true],
  ['expired', active, false],
  ['expired', { status: 'expired' }, true],
] as const)('the filter "%s" and %j', (filter, asset, stays) =>
  expect(matchesFilter(asset as never, filter)).toBe(stays),
)

test('a page without a match leads on, and a cursor that comes back ends the list', async () => {
  // The one item is active, so "expired" leaves no row but still passes on "20". Asked with "20",
  // the same answer repeats its own cursor, and `more` turns false.
  const payload = { items: [{ modId: 'm', ...active }], nextCursor: '20' }
  vi.stubGlobal('fetch', () => Promise.resolve(Response.json({ code: 0, data: payload })))
  expect(await loadShelf('expired')).toEqual({ rows: [], more: '20' })
  expect((await loadShelf('all', '20')).more).toBe(false)
})
