import type { TagRow } from '@/compass/client'
import type { LocaleCode } from '@/i18n'
import { rolesByTag, withTag } from '../roles/groups'
import { listedRoles, type ListedRole } from '../roles/listedRole'
import { tagNames } from '../roles/tags'
import { remembered } from '../store/memory'
import type { Store } from '../store/store'
import { enoughChats, reachedBy, sumOf, talksOf } from './market'
import { chatsDuring, type Days } from './span'

/** What a tag's median card reaches, against that of its whole category. */
const heats = [
  { from: 2, heatLevel: 'very_hot', recommendationLabel: 'stable_high' },
  { from: 1.4, heatLevel: 'hot', recommendationLabel: 'stable_high' },
  { from: 1.1, heatLevel: 'popular', recommendationLabel: 'promising' },
  { from: 0.9, heatLevel: 'stable', recommendationLabel: 'optional' },
  { from: 0, heatLevel: 'cold', recommendationLabel: 'weak_signal' },
]

/** The other tags of a card, as its author reads them. */
export const tagsBeside = (category: string, { tags }: ListedRole, lang: LocaleCode) =>
  tags.filter((tag) => tag !== category).map((tag) => tagNames[tag]?.[lang] ?? tag)

/** What else the cards of a category are about, the most talked to first. */
export function patternsOf(store: Store, category: string, days: Days, lang: LocaleCode): TagRow[] {
  const cards = withTag(listedRoles(store), category)
  const rows = remembered(cards, `patterns ${days.first} ${days.days}`, () => {
    const chats = chatsDuring(store, days)
    const usual = reachedBy(0.5, talksOf(cards, chats))
    return [...rolesByTag(cards)]
      .filter(([tag]) => tag !== category)
      .map(([tag, own]) => ({ tag, ...figuresOf(talksOf(own, chats), usual) }))
      .toSorted((one, other) => other.medianValue - one.medianValue)
  })
  return rows.map((row) => ({ ...row, tag: tagNames[row.tag]?.[lang] ?? row.tag }))
}

const unknown = {
  heatLevel: 'stable',
  recommendationLabel: 'insufficient_data',
  confidenceLevel: 'insufficient_data',
}

/** Of the chats of each card with a tag, the most first. */
function figuresOf(talks: readonly number[], usual: number) {
  const medianValue = reachedBy(0.5, talks)
  const multiplier = Math.round((10 * medianValue) / Math.max(1, usual)) / 10
  const { heatLevel, recommendationLabel } = heats.find(({ from }) => multiplier >= from)!
  const isSmall = talks.length < 2
  return {
    heatLevel,
    recommendationLabel: isSmall ? 'experimental' : recommendationLabel,
    confidenceLevel: isSmall ? 'experimental' : 'medium',
    ...(sumOf(talks) < enoughChats && unknown),
    multiplier,
    medianValue,
    maxValue: talks[0]!,
    cardCount: talks.length,
    metricBasis: 'users',
  }
}
