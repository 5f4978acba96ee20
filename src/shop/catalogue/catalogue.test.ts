/*
 * Checks the shop's catalogue: the lookup between order types and store products, the ranking of
 * plans by monthly price, and the merging of a price list from the service with the built-in one.
 * Ranking is tested with bare averages, merging with the real usual prices.
 */
import { expect, test } from 'vitest'
import { loadTexts } from '@/i18n'
import { parseOrderTypeData, usualPriceList } from './priceList'
import { getAllProductIds, getOrderType, getProductId } from './products'
import { bestValueIndexOf, orderPlansByValue, pointsPerCurrencyUnit, savePercentOf } from './value'

const plans = (...avgs: unknown[]) => avgs.map((avg) => ({ avg }))

test('plans and store products lead to each other', () => {
  expect(getProductId('Score99')).toBe('com.velmora.points.17')
  // A name that every object inherits must not pass for an order type.
  expect(getProductId('toString')).toBeUndefined()
  expect(getOrderType('com.velmora.infinite.3day')).toBe('limit3')
  expect(getOrderType('com.others.gold')).toBeUndefined()
  expect(new Set(getAllProductIds()).size).toBe(11)
})

// In the first row 1 - 9.75 / 20 is 0.5125, so 51 percent. Prices of 1 and 1000 would round to
// 100, but the result is capped at 99. Values that aren't positive numbers go last in their old
// order.
test.each([
  [plans(20, 17, 13.33, 9.75), [3, 2, 1, 0], 3, 51],
  [plans(10, 'x', 10, 0), [0, 2, 1, 3], 0, 0],
  [plans(1, 1000), [0, 1], 0, 99],
  [plans(0, -1), [0, 1], -1, 0],
  [[], [], -1, 0],
])('%j are ordered as %j, the best is %d and saves %d', (rows, order, best, saved) => {
  expect(orderPlansByValue(rows).map(({ index }) => index)).toEqual(order)
  expect(bestValueIndexOf(rows)).toBe(best)
  expect(savePercentOf(rows)).toBe(saved)
})

test('points for one unit of money', () => {
  expect(pointsPerCurrencyUnit({ points: 30600, price: 5 })).toBe(6120)
  expect(pointsPerCurrencyUnit({ points: 30600, price: 0 })).toBeNull()
})

test('a price list replaces the groups that it has', async () => {
  await loadTexts(['vip'])
  const usual = usualPriceList()
  expect(usual.member.map(({ avg }) => avg)).toEqual([20, 17, 13.33, 9.75])
  const orderTemplate = [
    { orderType: 'SeasonMember', usdCount: 4000 },
    { orderType: 'Weekend', usdCount: 199, currency: '€', description: 'Weekend Pass' },
  ]
  // The score group has no templates and the last type is unknown, so both leave the usual prices
  // alone.
  const answer = [{ type: 'member', orderTemplate }, { type: 'score' }, { type: 'other' }]
  expect(parseOrderTypeData(answer, usual)).toEqual({
    ...usual,
    member: [
      { value: 'SeasonMember', name: 'Quarterly Pass', price: 40, avg: 13.33, currency: '$' },
      { value: 'Weekend', name: 'Weekend Pass', price: 1.99, avg: 1.99, currency: '€' },
    ],
  })
  // An answer that isn't a list gives back the very same object.
  expect(parseOrderTypeData('<html>', usual)).toBe(usual)
})
