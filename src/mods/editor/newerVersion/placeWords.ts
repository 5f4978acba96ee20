/*
 * Puts the contradictions of a merge into words: where one lies, how a value of it reads, and
 * whether its sides can only be chosen between. All three functions go by the path in `place`,
 * whose first part gives the area and whose last gives the field. Fields with a fixed set of
 * values get their words from `choices`.
 */
import { t } from '@/i18n'
import type { Plan } from '../../client/marketCard'
import { asText } from '../../client/values'
import type { Contradiction } from '../../merging/mergeValues'
import { categoryLabel } from '../categories'
import { typeLabel } from '../parts/paramTypes'

const places = {
  icon: 'mod.author.icon',
  category: 'mod.author.category',
  mainPrompt: 'mod.v7.mainLabel',
  prefixRules: 'mod.v7.prefixLabel',
  suffixRules: 'mod.v7.suffixLabel',
  card: 'mod.author.statusCard',
  appearance: 'mod.author.style.title',
  params: 'mod.author.params.title',
  settings: 'mod.author.marketplace.title',
} as const

/** What an author calls the place of a contradiction. */
export function placeLabel({ place }: Contradiction): string {
  const [part = '', member] = place
  if (part.startsWith('name')) return t('mod.author.name')
  if (part.startsWith('description')) return t('mod.author.description')
  // Here the second part is itself a key of `places`: `industryFields`, `prefixRules` gets the
  // label of `prefixRules`.
  if (part === 'industryFields') return t(places[member as 'mainPrompt'])
  const label = t(places[part as keyof typeof places])
  // From three parts on, the last but one names the entry: `params`, `Speed`, `max` adds "Speed"
  // to the label, while two parts give the label alone.
  const entry = place.length > 2 ? place.at(-2)! : ''
  if (!entry) return label
  return `${label} · ${part === 'settings' ? t(`mod.marketplaceV2.plan.${entry as Plan}`) : entry}`
}

/** A choice in words. Everything else is a text or a number that the author has typed. */
export function valueText({ place }: Contradiction, value: unknown): string {
  const written = asText(value, String(value ?? ''))
  // The parts between don't count: `params`, `Speed`, `type` looks up `params.type`.
  const choice = choices[`${place[0]}.${place.at(-1)}`]
  return choice ? choice(written as never) : written
}

/** Only one of two choices, or of two numbers, can stay. */
export const isChoice = ({ place, mine }: Contradiction) =>
  typeof mine !== 'string' || place[0] === 'settings' || `${place[0]}.${place.at(-1)}` in choices

const choices: Record<string, ((value: never) => string) | undefined> = {
  'category.category': categoryLabel,
  'params.type': typeLabel,
  'card.type': (type: 'progress' | 'tag' | 'text' | 'choice') => t(`mod.author.fieldType.${type}`),
  'appearance.preset': (preset: 'classic') => t(`mod.style.preset.${preset}`),
  'appearance.accent': (accent: 'gold') => t(`mod.style.accent.${accent}`),
}
