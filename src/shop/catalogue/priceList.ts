/*
 * Turns the service's price templates into the plans that the shop shows. Each of the three groups
 * has its own reader, which adds a name, points or a monthly price to the fields that all plans
 * share. The same readers serve the built-in prices, so both sources give plans of one shape.
 * Names are translated when a list is built, so the texts have to be loaded by then.
 */
import { t, type TextKey } from '@/i18n'
import { packs, type MembershipType, type UnlimitedType } from './products'
import { usualPrices } from './usualPrices'

/** One part of the service's price list. */
export interface PriceGroup {
  type: 'member' | 'score' | 'limit'
  orderTemplate?: PriceTemplate[]
}

export interface PriceTemplate {
  orderType: string
  /** In hundredths. */
  usdCount: number
  currency?: string
  /** What the plan is called where the app has no name for it. */
  description?: string
}

declare module '@/api/answers' {
  interface Answers {
    'GET /ai/character/getOrderType': PriceGroup[]
  }
}

interface Plan {
  /** The order type. */
  value: string
  price: number
  currency: string
}

export interface MembershipPlan extends Plan {
  name: string
  /** For a month. */
  avg: number
}

export interface PointsPack extends Plan {
  points: number
  /** "2%"; "0%" is none. */
  gift: string
}

export interface UnlimitedCard extends Plan {
  /** Its name. */
  gift: string
}

export type ShopPlan = MembershipPlan | PointsPack | UnlimitedCard

export interface PriceList {
  member: MembershipPlan[]
  score: PointsPack[]
  limit: UnlimitedCard[]
}

const membershipNames: Record<MembershipType, TextKey> = {
  TwoWeekMember: 'vip.biweekly_card',
  MonthMember: 'vip.monthly_card',
  SeasonMember: 'vip.quarterly_card',
  YearMember: 'vip.yearly_card',
}
const cardNames: Record<UnlimitedType, TextKey> = {
  limit1: 'vip.unlimited_daily_card',
  limit3: 'vip.unlimited_3day_card',
}
/**
 * A month's plan and unknown order types aren't listed and count as one month.
 */
const months: Partial<Record<string, number>> = {
  TwoWeekMember: 0.5,
  SeasonMember: 3,
  YearMember: 12,
}

/**
 * Order types come from the service, so a key such as "toString" must not find what the table
 * inherits from Object.
 */
const own = <Value>(table: Record<string, Value>, key: string): Value | undefined =>
  Object.hasOwn(table, key) ? table[key] : undefined

/**
 * Without a known name and without a description the name is an empty string.
 */
const named = (names: Record<string, TextKey>, { orderType, description = '' }: PriceTemplate) => {
  const name = own(names, orderType)
  return name ? t(name) : description
}

const planOf = ({ orderType, usdCount, currency }: PriceTemplate): Plan => ({
  value: orderType,
  price: usdCount / 100,
  currency: currency || '$',
})

/**
 * Rounded to cents: 40 for SeasonMember is 40 / 3, so 13.33, and 10 for TwoWeekMember is 10 / 0.5,
 * so 20.
 */
const monthly = (price: number, orderType: string) =>
  Number((price / (own(months, orderType) ?? 1)).toFixed(2))

const readers = {
  member: (template: PriceTemplate): MembershipPlan => {
    const plan = planOf(template)
    const avg = monthly(plan.price, template.orderType)
    return { ...plan, name: named(membershipNames, template), avg }
  },
  // A pack that the app doesn't know keeps its price but shows no points and no bonus.
  score: (template: PriceTemplate): PointsPack => ({
    ...planOf(template),
    ...(own(packs, template.orderType) ?? { points: 0, gift: '0%' }),
  }),
  limit: (template: PriceTemplate): UnlimitedCard => ({
    ...planOf(template),
    gift: named(cardNames, template),
  }),
}

/** The plans of an answer. What it lacks stays as it was. */
export function parseOrderTypeData(answer: unknown, known: PriceList): PriceList {
  if (!Array.isArray(answer)) return known
  const groups = answer as PriceGroup[]
  // When a type comes twice, the last group with templates wins. An empty list of templates counts
  // as present and leaves that part of the shop empty.
  const templatesOf = (type: PriceGroup['type']) =>
    groups.findLast((group) => group.type === type && group.orderTemplate)?.orderTemplate
  return {
    member: templatesOf('member')?.map(readers.member) ?? known.member,
    score: templatesOf('score')?.map(readers.score) ?? known.score,
    limit: templatesOf('limit')?.map(readers.limit) ?? known.limit,
  }
}

export const usualPriceList = (): PriceList => ({
  member: usualPrices.member.map(readers.member),
  score: usualPrices.score.map(readers.score),
  limit: usualPrices.limit.map(readers.limit),
})
