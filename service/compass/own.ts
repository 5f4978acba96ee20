import type { CreatorBrief, OwnCard, OwnCards, TagRow } from '@/compass/client'
import type { LocaleCode } from '@/i18n'
import type { Account } from '../frame/account'
import { randomOf } from '../content/random'
import { rolesOf } from '../roles/groups'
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
      metricBasis: 'messages',
    }
  })
}

/** What the author has published, against the others of its category. */
export function ownCards({ store, account, period, lang }: Asked): OwnCards {
  const rows = market(store, period, lang)
  const own = rolesOf(store, account.accountId).filter(({ roleVisibility }) =>
    ['public', 'unlisted'].includes(roleVisibility),
  )
  const cards = own.flatMap((role): OwnCard[] => {
    const row = rows.find(({ category }) => role.tags.includes(category))
    if (!row) return []
    const vsAvg = 0.6 + 1.6 * randomOf(role.characterRoleId)()
    const messages = Math.round(vsAvg * row.avgTalks)
    const percentile = Math.round(Math.min(98, 50 * vsAvg))
    return [
      {
        roleId: role.characterRoleId,
        roleName: wordsIn(lang, role.shown.roleName),
        category: row.category,
        users: Math.round(messages / 7),
        messages,
        tags: tagsOf(row.category, lang)
          .filter((_, index) => index === 1 || index === 4)
          .map(({ tag }) => tag),
        performanceTier: tierOf(percentile),
        categoryPercentile: percentile,
        vsAvg,
        confidenceLevel: messages > 500 ? 'high' : 'low',
      },
    ]
  })
  const sum = (field: 'users' | 'messages') => cards.reduce((all, card) => all + card[field], 0)
  return {
    totalCards: cards.length,
    totalUsers: sum('users'),
    totalMessages: sum('messages'),
    cards,
  }
}

function tierOf(percentile: number) {
  if (percentile >= 90) return 'elite'
  if (percentile >= 75) return 'strong'
  if (percentile >= 55) return 'above_median'
  return percentile >= 40 ? 'typical' : 'below_median'
}

/** The whole compass in four sentences. */
export function briefOf(asked: Asked): CreatorBrief {
  const { store, period, lang } = asked
  const { cards = [] } = ownCards(asked)
  const rows = market(store, period, lang)
  const known = new Set(cards.map(({ category }) => category))
  const open = rows.find((row) => row.opportunityZone === 'blue_ocean' && !known.has(row.category))
  const best = cards.toSorted((a, b) => b.vsAvg! - a.vsAvg!)[0]
  const tip = best && tagsOf(best.category, lang).find(({ tag }) => !best.tags!.includes(tag))
  const crowd = rows.find((row) => row.opportunityZone === 'oversaturated')
  const nameOf = (category: string) => rows.find((row) => row.category === category)?.categoryName
  return {
    topOpportunity: open && {
      category: open.category,
      categoryName: open.categoryName,
      opportunityLabel: open.opportunityLabel,
      opportunityZone: open.opportunityZone,
      personalFitScore: 78,
      confidenceLevel: open.confidenceLevel,
      reasonCodes: ['market_gap', 'growth_positive', 'low_supply'],
    },
    strongestCard: best && {
      ...best,
      categoryName: nameOf(best.category),
      reasonCodes: ['personal_strength'],
    },
    writingTip: tip && {
      tag: tip.tag,
      category: best!.category,
      categoryName: nameOf(best!.category),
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
