import type { TrendingRow } from '@/compass/client'
import type { LocaleCode } from '@/i18n'
import { listedRoles, type ListedRole } from '../roles/listedRole'
import { withTag } from '../roles/groups'
import { tagNames } from '../roles/tags'
import { remembered } from '../store/memory'
import type { Store } from '../store/store'
import { totalsOf } from './growth'

const fewCards = 4
const cardsOfCrowd = 12

/** A category with its cards, the most talked to first. */
const cardsOf = (all: readonly ListedRole[], category: string) =>
  withTag(all, category).toSorted((a, b) => b.talkNum - a.talkNum)

/** How long the periods are that authors choose, in days. */
const daysOf: Record<string, number> = {
  last1d: 1,
  last7d: 7,
  last90d: 90,
  lastQuarter: 90,
}

/** By how many percent more people have chatted with the cards than before the period, where anybody had. */
function growthOf(store: Store, cards: readonly ListedRole[], period: string) {
  const [now = 0, before] = totalsOf(store, cards, { days: daysOf[period] ?? 30, count: 2 })
  return before ? (100 * (now - before)) / before : undefined
}

/** How each category does, the most promising first. People are counted, and nobody counts what they say. */
export function market(store: Store, period: string, lang: LocaleCode): TrendingRow[] {
  const all = listedRoles(store)
  return remembered(all, `market ${period} ${lang}`, () => rowsOf(store, all, period, lang))
}

function rowsOf(store: Store, all: readonly ListedRole[], period: string, lang: LocaleCode) {
  const usual = growthOf(store, all, period) ?? 0
  const rows = Object.entries(tagNames).flatMap(([category, names]): TrendingRow[] => {
    const cards = cardsOf(all, category)
    const talks = cards.map(({ talkNum }) => talkNum)
    if (!talks.length) return []
    const totalUsers = talks.reduce((sum, one) => sum + one, 0)
    const at = (part: number) => talks[Math.floor((1 - part) * (talks.length - 1))]!
    const growth = growthOf(store, cards, period)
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
        ...prospects(talks.length, (growth ?? usual) - usual),
        trendGrowthRate: growth && Math.round(growth * 10) / 10,
      },
    ]
  })
  return rows.sort((a, b) => b.opportunityScore! - a.opportunityScore!)
}

/** Few cards make an opportunity, and readers who come faster than elsewhere, by so many percent. */
function prospects(cardCount: number, growth: number) {
  const opportunityScore = Math.round(100 / (1 + cardCount / 6) + Math.min(growth, 40))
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
