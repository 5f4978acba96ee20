/*
 * Compares an author's published cards with their categories and draws a short brief from that. A
 * card is placed in a category of the market, then ranked by how many of the other cards there
 * have fewer chats in the same period. The brief builds on these ranked cards and on the market
 * rows, and picks an open category, the strongest card, a tag to try and a crowded category to
 * beware of. It relies on the market rows being sorted best first, since it takes the first that
 * fits.
 */
import type { CreatorBrief, OwnCard, OwnCards, Performance, TrendingRow } from '@/compass/client'
import { isRecommendedTag } from '@/compass/suggestions'
import type { LocaleCode } from '@/i18n'
import type { Account } from '../frame/account'
import { rolesOf, withTag } from '../roles/groups'
import { listedRoles, type ListedRole } from '../roles/listedRole'
import { wordsIn } from '../frame/words'
import type { Store } from '../store/store'
import { enoughChats, market, sumOf, talksOf } from './market'
import { patternsOf, tagsBeside } from './patterns'
import { chatsDuring, messagesDuring, type Days } from './span'

/** Fewer chats tell its author nothing of how a card does. */
const enoughForOne = 5

/**
 * Days and language have to be the same for the cards and the market, as the brief matches rows of
 * both.
 */
interface Asked {
  store: Store
  account: Account
  days: Days
  lang: LocaleCode
}

/** What the author has published, against the others of its category. */
export function ownCards({ store, account, days, lang }: Asked): OwnCards {
  const rows = market(store, days, lang)
  const chats = chatsDuring(store, days)
  const messages = messagesDuring(store, days)
  // Unlisted cards count among the author's own, other visibilities don't.
  const published = rolesOf(store, account.accountId).filter(({ roleVisibility }) =>
    ['public', 'unlisted'].includes(roleVisibility),
  )
  const cards = published.flatMap((role): OwnCard[] => {
    // Rows come best first, so a card tagged with two categories is placed in the one with the
    // higher score.
    const row = rows.find(({ category }) => role.tags.includes(category))
    // Without a category there is nothing to compare with, and the card is left out of the list.
    if (!row) return []
    const users = chats.get(role.characterRoleId) ?? 0
    return [
      {
        roleId: role.characterRoleId,
        roleName: wordsIn(lang, role.shown.roleName),
        category: row.category,
        users,
        messages: messages.get(role.characterRoleId) ?? 0,
        tags: tagsBeside(row.category, role, lang),
        ...standingOf(role, row, store, chats),
      },
    ]
  })
  // The totals are taken from what is published, not from the list, so they can be higher than the
  // sum of the cards shown.
  return {
    totalCards: published.length,
    totalUsers: sumOf(talksOf(published, chats)),
    totalMessages: sumOf(talksOf(published, messages)),
    cards,
  }
}

/** How many of the category's other public characters have fewer chats. */
function standingOf(
  { characterRoleId }: ListedRole,
  { category, avgTalks }: TrendingRow,
  store: Store,
  chats: ReadonlyMap<string, number>,
): Performance & Pick<OwnCard, 'confidenceLevel'> {
  const chatsOf = (roleId: string) => chats.get(roleId) ?? 0
  const own = chatsOf(characterRoleId)
  // The card itself is taken out, or the best one could never reach 100 percent.
  const others = withTag(listedRoles(store), category).filter(
    (role) => role.characterRoleId !== characterRoleId,
  )
  // Without others, the share below would be 0 / 0.
  if (own < enoughForOne || !others.length)
    return { performanceTier: 'insufficient_data', confidenceLevel: 'insufficient_data' }
  // A tie is not surpassed. With 5 chats against 30, 4 and 1, two of three are, which makes 67
  // percent and 'above_median'.
  const surpassed = others.filter((role) => chatsOf(role.characterRoleId) < own).length
  const categoryPercentile = Math.round((100 * surpassed) / others.length)
  // The average includes the card itself and leans towards big ones: 5 chats in a category of 30,
  // 5, 4 and 1 are half the average of 10, in spite of the rank. Confidence is high from 200 chats
  // on.
  return {
    performanceTier: tierOf(categoryPercentile),
    categoryPercentile,
    vsAvg: own / avgTalks,
    confidenceLevel: own < 10 * enoughChats ? 'low' : 'high',
  }
}

/**
 * Goes from the top down, so the first bound that is met decides: 75 is 'strong', 74 is
 * 'above_median'.
 */
function tierOf(percentile: number) {
  if (percentile >= 90) return 'elite'
  if (percentile >= 75) return 'strong'
  if (percentile >= 55) return 'above_median'
  return percentile >= 40 ? 'typical' : 'below_median'
}

/** Why a card is called its author's strength. */
const strengths = {
  elite: 'personal_elite',
  strong: 'personal_strength',
  above_median: 'personal_above_median',
}

/** The whole compass in four sentences. */
export function briefOf(asked: Asked): CreatorBrief {
  const { store, days, lang } = asked
  const { cards = [] } = ownCards(asked)
  const rows = market(store, days, lang)
  const known = new Set(cards.map(({ category }) => category))
  // The best open category in which none of the author's listed cards is placed.
  const open = rows.find((row) => row.opportunityZone === 'blue_ocean' && !known.has(row.category))
  // Only the three upper tiers qualify. Cards of those tiers have a percentile, which the sorting
  // depends on; of equal ones, the earlier stays first.
  const best = cards
    .filter(({ performanceTier = '' }) => Object.hasOwn(strengths, performanceTier))
    .toSorted((a, b) => b.categoryPercentile! - a.categoryPercentile!)[0]
  // An author without a strong card still gets a tip, for the first card. Without any card, both
  // this and the tip stay undefined.
  const improved = best ?? cards[0]
  // Tags on both sides are already words of the same language, which is why they can be compared
  // directly. The patterns come with the highest median first, so the tip is the best recommended
  // tag that the card lacks.
  const tip =
    improved &&
    patternsOf(store, improved.category, days, lang).find(
      (row) => isRecommendedTag(row) && !improved.tags!.includes(row.tag),
    )
  const crowd = rows.find((row) => row.opportunityZone === 'competitive')
  const nameOf = (category: string) => rows.find((row) => row.category === category)?.categoryName
  // Each part stays undefined if nothing was found for it. An unknown growth rate is not greater
  // than 0, so it adds no 'growth_positive'.
  return {
    topOpportunity: open && {
      category: open.category,
      categoryName: open.categoryName,
      opportunityLabel: open.opportunityLabel,
      opportunityZone: open.opportunityZone,
      personalFitScore: Math.min(100, Math.max(0, open.opportunityScore!)),
      confidenceLevel: open.confidenceLevel,
      reasonCodes: [
        'market_gap',
        ...(open.trendGrowthRate! > 0 ? ['growth_positive'] : []),
        'low_supply',
      ],
    },
    strongestCard: best && {
      ...best,
      categoryName: nameOf(best.category),
      reasonCodes: [strengths[best.performanceTier as keyof typeof strengths]],
    },
    writingTip: tip && {
      tag: tip.tag,
      category: improved!.category,
      categoryName: nameOf(improved!.category),
      recommendationLabel: tip.recommendationLabel,
      multiplier: tip.multiplier,
      confidenceLevel: tip.confidenceLevel,
      reasonCodes: [
        'tag_gap',
        tip.recommendationLabel === 'stable_high' ? 'stable_success_pattern' : 'promising_pattern',
      ],
    },
    watchout: crowd && {
      kind: 'high_supply',
      category: crowd.category,
      categoryName: crowd.categoryName,
    },
  }
}
