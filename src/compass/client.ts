import { requestUrl } from '@/api/endpoints'
import { load, RefusedError } from '@/api/load'
import { locale } from '@/i18n'

export interface Category {
  key: string
  zhHant: string
  english: string
}

/** How sure the service is of what it says. */
interface Judged {
  /** high, medium, low, experimental, insufficient_data */
  confidenceLevel?: string
}

interface OfCategory {
  category: string
  categoryName?: string
}

export interface Market {
  /** emerging_opportunity, viable_opportunity, hot_competitive, saturated, watch, insufficient_data */
  opportunityLabel?: string
  /** blue_ocean, competitive, oversaturated, insufficient_data */
  opportunityZone?: string
}

/** What the median card and the best ones reach, in messages or in users. */
export interface Figures {
  metricBasis?: string
  p50Talks?: number
  p90Talks?: number
  p95Talks?: number
  p50Users?: number
  p90Users?: number
  p95Users?: number
  /** Of all talk, what the most popular cards take: 0 to 1. */
  headRatio?: number
}

export interface TrendingRow extends OfCategory, Market, Figures, Judged {
  cardCount: number
  totalUsers: number
  totalMessages: number
  avgTalks: number
  opportunityScore?: number
  /** Percent, against the period before. */
  trendGrowthRate?: number
}

export interface Performance {
  /** elite, strong, above_median, typical, below_median, insufficient_data */
  performanceTier?: string
  /** 0 to 100 */
  categoryPercentile?: number
  /** 1 is the category's average. */
  vsAvg?: number
}

export interface Recommended {
  /** stable_high, promising, optional, weak_signal, experimental, insufficient_data */
  recommendationLabel?: string
  multiplier?: number
}

interface Reasoned {
  reasonCodes?: string[]
}

export interface CreatorBrief {
  topOpportunity?: OfCategory & Market & Judged & Reasoned & { personalFitScore?: number }
  strongestCard?: OfCategory & Performance & Judged & Reasoned & { roleName: string }
  writingTip?: OfCategory & Recommended & Judged & Reasoned & { tag: string }
  watchout?: Partial<OfCategory> & { kind: string }
}

export interface OwnCard extends Performance, Judged {
  roleId: string
  roleName: string
  category: string
  users: number
  messages: number
  tags?: string[]
}

export interface OwnCards {
  totalCards: number
  totalUsers: number
  totalMessages: number
  cards?: OwnCard[]
}

export interface TagRow extends Recommended, Judged {
  tag: string
  /** very_hot, hot, popular, stable, cold */
  heatLevel: string
  medianValue?: number
  medianTalks?: number
  maxValue?: number
  maxTalks?: number
  cardCount?: number
  tagPercentile?: number
  metricBasis?: string
}

/** One week of a category; its chats up to then. */
export interface TrendPoint {
  totalTalks?: number
  TotalTalks?: number
}

interface Coded<Data> {
  code: number
  data?: Data
}

declare module '@/api/answers' {
  interface Answers {
    'GET /ai/character/analytics/categories': Coded<Category[]>
    'GET /ai/character/analytics/trending': Coded<TrendingRow[]>
    'GET /ai/character/analytics/creator-brief': Coded<CreatorBrief>
    'GET /ai/character/analytics/my-cards': Coded<OwnCards>
    'GET /ai/character/analytics/success-patterns': Coded<TagRow[]>
    'GET /ai/character/analytics/category-trend': Coded<TrendPoint[]>
  }
}

/** What every figure is asked for: a fixed period, or months written 2026-03. */
export type Span = { period: string } | { period: 'custom'; startMonth: string; endMonth: string }

function dataOf<Data>({ code, data }: Coded<Data>): Data | undefined {
  if (code !== 0) throw new RefusedError(200)
  return data
}

const during = (span: Span) => ({ ...span, lang: locale.value })

export const loadCategories = async () => dataOf(await load(requestUrl.analyticsCategories)) ?? []

export const loadTrending = async (span: Span) =>
  dataOf(await load(requestUrl.analyticsTrending, during(span))) ?? []

export const loadBrief = async (span: Span) =>
  dataOf(await load(requestUrl.analyticsCreatorBrief, during(span))) ?? {}

export const loadOwnCards = async (span: Span) =>
  dataOf(await load(requestUrl.analyticsMyCards, during(span)))

export const loadTags = async (span: Span, category: string, limit: number) =>
  dataOf(await load(requestUrl.analyticsSuccessPatterns, { ...during(span), category, limit })) ??
  []

/** A total for each of the last weeks, the oldest first. */
export async function loadWeeks(category: string): Promise<number[]> {
  const asked = { category, period: 'weekly', limit: 12 }
  const points = dataOf(await load(requestUrl.analyticsCategoryTrend, asked)) ?? []
  return points.map(({ TotalTalks, totalTalks }) => TotalTalks ?? totalTalks ?? 0).reverse()
}
