import { tify } from '@/i18n'
import { asText, listOf } from './values'

export const MARKETPLACE_TAGS = [
  'adventure',
  'automation',
  'branching',
  'comedy',
  'dice',
  'drama',
  'fantasy',
  'formatting',
  'horror',
  'html_cards',
  'inventory',
  'mystery',
  'narration',
  'pacing',
  'quests',
  'relationship',
  'romance',
  'science_fiction',
  'slice_of_life',
  'stats',
] as const
export type MarketTag = (typeof MARKETPLACE_TAGS)[number]

/** Besides them, "relevance" sorts what a search has found. */
export const MARKETPLACE_SORTS = [
  'recommended',
  'trending_7d',
  'popular_30d',
  'top_selling_7d',
  'most_acquired',
  'top_rated',
  'newest',
  'recently_updated',
  'price_asc',
  'price_desc',
] as const
export type MarketSort = (typeof MARKETPLACE_SORTS)[number]

export const MARKETPLACE_CONTENT_RATINGS = ['G', 'PG13', 'R18'] as const
export type ContentRating = (typeof MARKETPLACE_CONTENT_RATINGS)[number]

export type ModCategory = 'status_hud' | 'gameplay' | 'narrative' | 'format' | 'utility'

const mostTags = 5

/** The tags that a mod can have, each once, and no more than it may carry. */
export function sanitizeMarketplaceTags(tags: unknown): MarketTag[] {
  const sent = listOf(tags).map((tag) => asText(tag).trim())
  const known = MARKETPLACE_TAGS.filter((tag) => sent.includes(tag))
  return known.sort((one, other) => sent.indexOf(one) - sent.indexOf(other)).slice(0, mostTags)
}

const suffixes: Record<string, string> = { en: 'En', ja: 'Ja', ko: 'Ko' }

/** A text of a mod in the user's language, else in that of its author. */
export function localizedField(
  record: object | undefined,
  field: 'name' | 'description',
  language: string,
): string {
  const texts = (record ?? {}) as Record<string, unknown>
  return tify(asText(texts[field + (suffixes[language] ?? '')] || texts[field]))
}

/** The message key for a count: "one" or "other". */
export const marketplaceCountKey = <Base extends string>(base: Base, count: number) =>
  `${base}.${Number(count) === 1 ? 'one' : 'other'}` as const
