import type { Market, OwnCard, TagRow, TrendingRow } from './client'

/** The tags that readers of a category like. */
export type HotTags = ReadonlyMap<string, readonly TagRow[]>

const mostTips = 5
const mostOpportunities = 5
const mostTopTags = 3

export const categoriesOf = (cards: readonly OwnCard[]) => [
  ...new Set(cards.map(({ category }) => category)),
]

export const isRecommendedTag = ({ recommendationLabel, heatLevel }: TagRow): boolean =>
  recommendationLabel
    ? ['stable_high', 'promising'].includes(recommendationLabel)
    : ['very_hot', 'hot', 'popular'].includes(heatLevel)

export const isOpportunityCandidate = ({ opportunityLabel, opportunityZone }: Market): boolean =>
  opportunityLabel
    ? ['emerging_opportunity', 'viable_opportunity'].includes(opportunityLabel)
    : opportunityZone === 'blue_ocean'

/** Promising categories in which the author has no card yet. */
export function openMarkets(trending: readonly TrendingRow[], cards: readonly OwnCard[]) {
  const own = categoriesOf(cards)
  return trending.filter((row) => isOpportunityCandidate(row) && !own.includes(row.category))
}

/** For each of the author's categories the recommended tags that none of their cards has. */
export function tagGaps(cards: readonly OwnCard[], hotTags: HotTags) {
  return categoriesOf(cards).flatMap((category) => {
    const own = new Set(
      cards.filter((card) => card.category === category).flatMap(({ tags }) => tags ?? []),
    )
    const missing = (hotTags.get(category) ?? [])
      .filter((row) => isRecommendedTag(row) && !own.has(row.tag))
      .toSorted((one, other) => (other.multiplier || 1) - (one.multiplier || 1))
      .slice(0, mostTips)
    return missing.length ? [{ category, missing }] : []
  })
}

/** Without any, the author's cards lack none and cover none. */
export const hasHotTags = (cards: readonly OwnCard[], hotTags: HotTags): boolean =>
  categoriesOf(cards).some((category) => hotTags.get(category)?.some(isRecommendedTag))

export const opportunities = (
  trending: readonly TrendingRow[],
  cards: readonly OwnCard[],
  hotTags: HotTags,
) =>
  openMarkets(trending, cards)
    .slice(0, mostOpportunities)
    .map((row) => ({
      row,
      topTags: (hotTags.get(row.category) ?? []).filter(isRecommendedTag).slice(0, mostTopTags),
    }))
