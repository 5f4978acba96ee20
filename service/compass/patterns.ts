import type { TagRow } from '@/compass/client'
import type { LocaleCode } from '@/i18n'
import { rolesByTag, withTag } from '../roles/groups'
import { listedRoles, type ListedRole } from '../roles/listedRole'
import { tagNames } from '../roles/tags'
import { remembered } from '../store/memory'
import type { Store } from '../store/store'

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
export function patternsOf(store: Store, category: string, lang: LocaleCode): TagRow[] {
  const cards = withTag(listedRoles(store), category)
  const rows = remembered(cards, 'patterns', () => {
    const usual = medianOf(cards)
    return [...rolesByTag(cards)]
      .filter(([tag]) => tag !== category)
      .map(([tag, own]) => ({ tag, ...figuresOf(own, usual) }))
      .toSorted((one, other) => other.medianValue - one.medianValue)
  })
  return rows.map((row) => ({ ...row, tag: tagNames[row.tag]?.[lang] ?? row.tag }))
}

function figuresOf(cards: readonly ListedRole[], usual: number) {
  const medianValue = medianOf(cards)
  const multiplier = Math.round((10 * medianValue) / Math.max(1, usual)) / 10
  const { heatLevel, recommendationLabel } = heats.find(({ from }) => multiplier >= from)!
  const isSmall = cards.length < 2
  return {
    heatLevel,
    recommendationLabel: isSmall ? 'experimental' : recommendationLabel,
    confidenceLevel: isSmall ? 'experimental' : 'medium',
    multiplier,
    medianValue,
    maxValue: Math.max(...cards.map(({ talkNum }) => talkNum)),
    cardCount: cards.length,
    metricBasis: 'users',
  }
}

function medianOf(cards: readonly ListedRole[]): number {
  const talks = cards.map(({ talkNum }) => talkNum).sort((one, other) => one - other)
  return talks[Math.floor(talks.length / 2)] ?? 0
}
