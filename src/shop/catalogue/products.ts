/**
 * Everything the shop sells. A plan is known to the service by its order type and to both stores by
 * its product id. The numbers in a pack's order type match neither its price nor its points.
 */
export const products = {
  membership: {
    TwoWeekMember: 'com.velmora.vip.wek',
    MonthMember: 'com.velmora.vip.mon',
    SeasonMember: 'com.velmora.vip.quarter',
    YearMember: 'com.velmora.vip.year',
  },
  points: {
    Score30: 'com.velmora.points.5',
    Score60: 'com.velmora.points.10',
    Score99: 'com.velmora.points.17',
    Score240: 'com.velmora.points.40',
    Score699: 'com.velmora.points.117',
  },
  unlimited: {
    limit1: 'com.velmora.infinite.1day',
    limit3: 'com.velmora.infinite.3day',
  },
} as const

export type MembershipType = keyof typeof products.membership
export type PackType = keyof typeof products.points
export type UnlimitedType = keyof typeof products.unlimited
export type OrderType = MembershipType | PackType | UnlimitedType

const ids: Record<string, string> = Object.assign({}, ...Object.values(products))

/** In the order of the table. */
export const orderTypes = Object.keys(ids) as OrderType[]
export const getAllProductIds = () => Object.values(ids)

export const getProductId = (orderType: string): string | undefined =>
  Object.hasOwn(ids, orderType) ? ids[orderType] : undefined

export const getOrderType = (productId: string): OrderType | undefined =>
  orderTypes.find((orderType) => ids[orderType] === productId)

/** Points of a pack, and the share of them that is a bonus. */
export const packs: Record<PackType, { points: number; gift: string }> = {
  Score30: { points: 30600, gift: '2%' },
  Score60: { points: 63000, gift: '5%' },
  Score99: { points: 110000, gift: '10%' },
  Score240: { points: 276000, gift: '15%' },
  Score699: { points: 840000, gift: '20%' },
}
