/*
 * Works out a row of figures for each category that has cards: chats, messages, growth, a score
 * and a verdict on its chances. The chats of the period are counted per card and sorted with the
 * most first, and medians and top shares are read off that order by position. The verdict compares
 * a category's median with that of all listed cards, so it needs the whole market even for one
 * category. The scores come last, since they are relative to the highest values among the finished
 * rows.
 */
import type { TrendingRow } from '@/compass/client'
import type { LocaleCode } from '@/i18n'
import { withTag } from '../roles/groups'
import { listedRoles, type ListedRole } from '../roles/listedRole'
import { tagNames } from '../roles/tags'
import { remembered } from '../store/memory'
import type { Store } from '../store/store'
import { before, chatsDuring, messagesDuring, type Days } from './span'

/**
 * From this many cards on, confidence is high instead of medium.
 */
const fewCards = 4
/**
 * From this many cards on, a category counts as crowded.
 */
const cardsOfCrowd = 12
/** Fewer chats tell nothing of how a category does. */
export const enoughChats = 20

type Chats = ReadonlyMap<string, number>

/** How many chats each card had, the most first. */
export const talksOf = (cards: readonly ListedRole[], chats: Chats): number[] =>
  cards.map(({ characterRoleId }) => chats.get(characterRoleId) ?? 0).sort((a, b) => b - a)

/** What the best part of the cards reaches at least. */
export const reachedBy = (part: number, talks: readonly number[]): number =>
  talks[Math.floor(part * (talks.length - 1))] ?? 0

export const sumOf = (talks: readonly number[]) => talks.reduce((sum, one) => sum + one, 0)

/** How each category did, the best one first: by its readers, not by how much they write. */
export function market(store: Store, days: Days, lang: LocaleCode): TrendingRow[] {
  const all = listedRoles(store)
  // The rows contain category names in one language, so the language has to be part of the name,
  // or readers of another would get them too.
  const name = `market ${days.first} ${days.days} ${lang}`
  return remembered(all, name, () => rowsOf(store, all, days, lang))
}

function rowsOf(store: Store, all: readonly ListedRole[], days: Days, lang: LocaleCode) {
  const chats = chatsDuring(store, days)
  const messages = messagesDuring(store, days)
  const chatsBefore = chatsDuring(store, before(days))
  // Taken over all listed cards, with or without a category. Cards without chats count as 0 and
  // pull it down.
  const usual = reachedBy(0.5, talksOf(all, chats))
  const rows = Object.entries(tagNames).flatMap(([category, names]): TrendingRow[] => {
    const cards = withTag(all, category)
    const talks = talksOf(cards, chats)
    // A category without cards gets no row. This also keeps the average from dividing by zero and
    // makes sure that there is a first value for headRatio.
    if (!talks.length) return []
    const totalUsers = sumOf(talks)
    // The smaller the part, the nearer to the top: among 12 cards these are the values at index 5,
    // 1 and 0.
    const [median, best, top] = [0.5, 0.1, 0.05].map((part) => reachedBy(part, talks))
    // Compared with as many days right before the period. Below 20 chats in those, growth stays
    // undefined.
    const growth = growthOf(totalUsers, sumOf(talksOf(cards, chatsBefore)))
    return [
      {
        category,
        categoryName: names[lang],
        cardCount: talks.length,
        totalUsers,
        totalMessages: sumOf(talksOf(cards, messages)),
        avgTalks: totalUsers / talks.length,
        metricBasis: 'users',
        p50Talks: median,
        p90Talks: best,
        p95Talks: top,
        p50Users: median,
        p90Users: best,
        p95Users: top,
        headRatio: talks[0]! / Math.max(1, totalUsers),
        trendGrowthRate: growth,
        ...(totalUsers < enoughChats ? unknown : prospects(talks.length, median! > usual, growth)),
        confidenceLevel: confidenceIn(talks.length, totalUsers),
      },
    ]
  })
  return inOrder(rows)
}

/** In percent. Nothing grows from next to nothing. */
const growthOf = (now: number, before: number) =>
  before < enoughChats ? undefined : Math.round((1000 * (now - before)) / before) / 10

/** Its caption tells authors what the order goes by. */
function inOrder(rows: TrendingRow[]): TrendingRow[] {
  // The weights add up to 100, which a category reaches if it leads in all three.
  const parts = { p50Talks: 40, cardCount: 30, totalUsers: 30 }
  const names = Object.keys(parts) as (keyof typeof parts)[]
  // At least 1, so that a market without chats doesn't divide by zero.
  const highest = names.map((name) => Math.max(1, ...rows.map((row) => row[name]!)))
  const scoreOf = (row: TrendingRow) =>
    names.reduce((sum, name, index) => sum + (parts[name] * row[name]!) / highest[index]!, 0)
  // Sorted by the exact score, not the rounded one: 68.75 stays ahead of 68.6, though both are
  // shown as 69.
  return rows
    .map((row) => ({ ...row, opportunityScore: Math.round(scoreOf(row)) }))
    .sort((one, other) => scoreOf(other) - scoreOf(one))
}

const unknown = {
  opportunityLabel: 'insufficient_data',
  opportunityZone: 'insufficient_data',
}

/** Where cards are wanted and few, there is a chance. */
function prospects(cardCount: number, isWanted: boolean, growth = 0) {
  // Reached only with enough chats. An undefined growth becomes 0 here and gives 'viable', not
  // 'emerging'.
  const isCrowded = cardCount >= cardsOfCrowd
  if (isCrowded)
    return isWanted
      ? { opportunityLabel: 'hot_competitive', opportunityZone: 'competitive' }
      : { opportunityLabel: 'saturated', opportunityZone: 'oversaturated' }
  if (!isWanted) return { ...unknown, opportunityLabel: 'watch' }
  return {
    opportunityLabel: growth > 0 ? 'emerging_opportunity' : 'viable_opportunity',
    opportunityZone: 'blue_ocean',
  }
}

function confidenceIn(cardCount: number, chats: number) {
  // The order matters, as no chats at all would otherwise pass for 'experimental'. With 20 chats,
  // one card is 'experimental', three are 'medium' and four are 'high'.
  if (!chats) return 'insufficient_data'
  if (cardCount < 2 || chats < enoughChats) return 'experimental'
  return cardCount < fewCards ? 'medium' : 'high'
}
