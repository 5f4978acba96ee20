import type {
  CreatorBrief,
  OwnCard,
  OwnCards,
  Performance,
  TagRow,
  TrendingRow,
} from '@/compass/client'
import type { LocaleCode } from '@/i18n'
import type { Account } from '../frame/account'
import { randomOf } from '../content/random'
import { figuresOf } from '../roles/figures'
import { rolesOf, withTag } from '../roles/groups'
import { listedRoles, type ListedRole } from '../roles/listedRole'
import { wordsIn } from '../frame/words'
import type { Store } from '../store/store'
import { market } from './market'
import { styles } from './styles'

interface Asked {
  store: Store
  account: Account
  period: string
  lang: LocaleCode
}

const heats = ['very_hot', 'hot', 'popular', 'stable', 'cold']
const advice = ['stable_high', 'promising', 'optional', 'weak_signal', 'experimental']

/** The ways of writing that readers of a category like, the best liked first. */
export function tagsOf(category: string, lang: LocaleCode): TagRow[] {
  const random = randomOf(`styles ${category}`)
  const mixed = styles
    .map((style) => ({ style, rank: random() }))
    .sort((a, b) => a.rank - b.rank)
    .map(({ style }) => style)
  return mixed.map((style, index) => {
    const place = Math.min(heats.length - 1, Math.floor((index * heats.length) / mixed.length))
    const multiplier = Math.round((2.8 - index * 0.2) * 10) / 10
    const medianValue = Math.round(multiplier * 140)
    return {
      tag: style[lang],
      heatLevel: heats[place]!,
      recommendationLabel: advice[place],
      multiplier,
      medianValue,
      maxValue: medianValue * 9,
      cardCount: 3 + ((index * 7) % 11),
      tagPercentile: 95 - index * 7,
      confidenceLevel: index < 6 ? 'high' : 'medium',
      metricBasis: 'users',
    }
  })
}

/** Fewer chats tell nothing of how a role does. */
const enoughChats = 20

/** What the author has published, against the others of its category. */
export function ownCards({ store, account, period, lang }: Asked): OwnCards {
  const rows = market(store, period, lang)
  const published = rolesOf(store, account.accountId).filter(({ roleVisibility }) =>
    ['public', 'unlisted'].includes(roleVisibility),
  )
  const cards = published.flatMap((role): OwnCard[] => {
    const row = rows.find(({ category }) => role.tags.includes(category))
    if (!row) return []
    const { talkNum } = figuresOf(store, role.shown)
    return [
      {
        roleId: role.characterRoleId,
        roleName: wordsIn(lang, role.shown.roleName),
        category: row.category,
        users: talkNum,
        messages: 0,
        tags: styles
          .filter((style) => Object.values(style).some((name) => role.tags.includes(name)))
          .map((style) => style[lang]),
        ...standingOf(role, talkNum, row, store),
      },
    ]
  })
  return {
    totalCards: cards.length,
    totalUsers: cards.reduce((all, { users }) => all + users, 0),
    totalMessages: 0,
    cards,
  }
}

/** How many of the category's other public characters have fewer chats. */
function standingOf(
  { characterRoleId }: ListedRole,
  talkNum: number,
  { category, avgTalks }: TrendingRow,
  store: Store,
): Performance & Pick<OwnCard, 'confidenceLevel'> {
  const others = withTag(listedRoles(store), category).filter(
    (role) => role.characterRoleId !== characterRoleId,
  )
  if (talkNum < enoughChats || !others.length)
    return { performanceTier: 'insufficient_data', confidenceLevel: 'insufficient_data' }
  const surpassed = others.filter((role) => role.talkNum < talkNum).length
  const categoryPercentile = Math.round((100 * surpassed) / others.length)
  return {
    performanceTier: tierOf(categoryPercentile),
    categoryPercentile,
    vsAvg: talkNum / avgTalks,
    confidenceLevel: talkNum < 10 * enoughChats ? 'low' : 'high',
  }
}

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
  const { store, period, lang } = asked
  const { cards = [] } = ownCards(asked)
  const rows = market(store, period, lang)
  const known = new Set(cards.map(({ category }) => category))
  const open = rows.find((row) => row.opportunityZone === 'blue_ocean' && !known.has(row.category))
  const best = cards
    .filter(({ performanceTier = '' }) => Object.hasOwn(strengths, performanceTier))
    .toSorted((a, b) => b.categoryPercentile! - a.categoryPercentile!)[0]
  const improved = best ?? cards[0]
  const tip =
    improved && tagsOf(improved.category, lang).find(({ tag }) => !improved.tags!.includes(tag))
  const crowd = rows.find((row) => row.opportunityZone === 'oversaturated')
  const nameOf = (category: string) => rows.find((row) => row.category === category)?.categoryName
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
      reasonCodes: ['tag_gap', 'stable_success_pattern'],
    },
    watchout: crowd && {
      kind: 'high_supply',
      category: crowd.category,
      categoryName: crowd.categoryName,
    },
  }
}
