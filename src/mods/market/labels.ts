/*
 * Turns the values of the market into texts in the app's language, with a fallback where a value
 * is missing or unknown.
 */
import { locale, t, tc } from '@/i18n'
import { formatCountForCurrentLocale } from '@/ui/format/counts'
import { grouped } from '@/ui/format/grouped'
import type { AcquirerBucket, Plan } from '../client/marketCard'
import { localizedField, type ModCategory } from '../client/vocabulary'

/**
 * `satisfies` rejects a name that isn't a category, but doesn't notice one that is left out.
 */
export const MARKET_CATEGORIES = [
  'all',
  'narrative',
  'gameplay',
  'status_hud',
  'format',
  'utility',
] as const satisfies (ModCategory | 'all')[]

/** A mod's name or description in the language of the app. */
export const field = (mod: object | undefined, name: 'name' | 'description') =>
  localizedField(mod, name, locale.value)

/**
 * An unknown category gets the label of "all", not a missing text key.
 */
export const categoryLabel = (category: string) =>
  t(`mod.marketplaceV2.category.${MARKET_CATEGORIES.find((one) => one === category) ?? 'all'}`)

export const planLabel = (plan: Plan | '' = '') => t(`mod.marketplaceV2.plan.${plan || 'month'}`)

/**
 * Zero still gets a text; `undefined` and NaN give an empty one.
 */
export const pointText = (points: number | undefined) =>
  Number.isFinite(points)
    ? tc('mod.marketplaceV2.points', points!, { count: grouped(points!) })
    : ''

/**
 * One decimal even for whole numbers: 4 becomes "★ 4.0".
 */
export const ratingText = (average: number) => `★ ${average.toFixed(1)}`

/** How many have a mod; empty where the service doesn't say. */
export function acquirerText(bucket: AcquirerBucket | undefined): string {
  if (!bucket) return ''
  if (bucket.kind === 'new') return t('mod.marketplaceV2.acquirerNew')
  // Other kinds show the floor in full, with its digits grouped.
  const isCompact = bucket.kind === 'compact_thousands'
  const count = isCompact ? formatCountForCurrentLocale(bucket.floor) : grouped(bucket.floor)
  return t('mod.marketplaceV2.acquirerFloor', { count })
}
