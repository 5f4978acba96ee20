/*
 * Built-in prices for the three groups, written as the same templates that the service sends, so
 * that the price list's readers can turn them into plans. Only types are imported from there,
 * which keeps the two modules from depending on each other in a circle at run time.
 */
import type { PriceGroup, PriceTemplate } from './priceList'
import type { OrderType } from './products'

/**
 * Takes whole dollars: 5 becomes 500 hundredths.
 */
const price = (usd: number) => ({ usdCount: usd * 100, currency: 'US$' })

/** What is for sale where the price list doesn't say. */
export const usualPrices = {
  member: [
    { orderType: 'TwoWeekMember', ...price(10) },
    { orderType: 'MonthMember', ...price(17) },
    { orderType: 'SeasonMember', ...price(40) },
    { orderType: 'YearMember', ...price(117) },
  ],
  score: [
    { orderType: 'Score30', ...price(5) },
    { orderType: 'Score60', ...price(10) },
    { orderType: 'Score99', ...price(17) },
    { orderType: 'Score240', ...price(40) },
    { orderType: 'Score699', ...price(117) },
  ],
  limit: [
    { orderType: 'limit1', ...price(3) },
    { orderType: 'limit3', ...price(8) },
  ],
} satisfies Record<PriceGroup['type'], (PriceTemplate & { orderType: OrderType })[]>
