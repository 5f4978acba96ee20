import type { TrendingRow } from '@/compass/client'
import type { LocaleCode } from '@/i18n'
import { randomOf } from '../content/random'
import { listedRoles, type ListedRole } from '../roles/listedRole'
import { withTag } from '../roles/groups'
import { tagNames } from '../roles/tags'
import type { Store } from '../store/store'

const fewCards = 4
const cardsOfCrowd = 12

/** A category with its cards, the most talked to first. */
const cardsOf = (all: readonly ListedRole[], category: string) =>
  withTag(all, category).toSorted((a, b) => b.talkNum - a.talkNum)

/** How each category does, the most promising first. People are counted, and nobody counts what they say. */
export function market(store: Store, period: string, lang: LocaleCode): TrendingRow[] {
  const all = listedRoles(store)
  const rows = Object.entries(tagNames).flatMap(([category, names]): TrendingRow[] => {
    const talks = cardsOf(all, category).map(({ talkNum }) => talkNum)
    if (!talks.length) return []
    const totalUsers = talks.reduce((sum, one) => sum + one, 0)
    const at = (part: number) => talks[Math.floor((1 - part) * (talks.length - 1))]!
    const growth = (randomOf(`${category} ${period}`)() - 0.35) * 60
    return [
      {
        category,
        categoryName: names[lang],
        cardCount: talks.length,
        totalUsers,
        totalMessages: 0,
        avgTalks: totalUsers / talks.length,
        metricBasis: 'users',
        p50Talks: at(0.5),
        p90Talks: at(0.9),
        p95Talks: at(0.95),
        p50Users: at(0.5),
        p90Users: at(0.9),
        p95Users: at(0.95),
        headRatio: talks[0]! / Math.max(1, totalUsers),
        ...prospects(talks.length, growth),
        trendGrowthRate: Math.round(growth * 10) / 10,
      },
    ]
  })
  return rows.sort((a, b) => b.opportunityScore! - a.opportunityScore!)
}

/** Few cards and many readers make an opportunity. */
function prospects(cardCount: number, growth: number) {
  const opportunityScore = Math.round(100 / (1 + cardCount / 6) + growth)
  const confidenceLevel = cardCount < 2 ? 'experimental' : cardCount < fewCards ? 'medium' : 'high'
  if (cardCount >= cardsOfCrowd)
    return {
      opportunityScore,
      confidenceLevel,
      opportunityLabel: growth > 0 ? 'hot_competitive' : 'saturated',
      opportunityZone: growth > 0 ? 'competitive' : 'oversaturated',
    }
  return {
    opportunityScore,
    confidenceLevel,
    opportunityLabel:
      growth > 6 ? 'emerging_opportunity' : growth > -6 ? 'viable_opportunity' : 'watch',
    opportunityZone: growth > -6 ? 'blue_ocean' : 'competitive',
  }
}

/** The total of each of the last weeks, the newest first. */
export function weeksOf(store: Store, category: string, count: number) {
  const total = cardsOf(listedRoles(store), category).reduce((sum, { talkNum }) => sum + talkNum, 0)
  const random = randomOf(`weeks ${category}`)
  let left = total
  return Array.from({ length: count }, () => {
    const totalTalks = Math.round(left)
    left *= 0.9 + random() * 0.09
    return { totalTalks }
  })
}
