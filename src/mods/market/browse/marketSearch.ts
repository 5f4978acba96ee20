import type { Plan } from '../../client/marketCard'
import {
  MARKETPLACE_SORTS,
  type ContentRating,
  type MarketSort,
  type MarketTag,
  type ModCategory,
} from '../../client/vocabulary'

export const mostTags = 5

/** What the filter sheet narrows the market by. */
export interface AdvancedFilters {
  tags: MarketTag[]
  plans: Plan[]
  contentRating: ContentRating | 'all'
  ownership: 'all' | 'owned' | 'unowned'
  /** 0 for any. */
  minRating: number
  officialOnly: boolean
}

export const noFilters: AdvancedFilters = {
  tags: [],
  plans: [],
  contentRating: 'all',
  ownership: 'all',
  minRating: 0,
  officialOnly: false,
}

/** What is looked for. A change makes a new one. */
export interface SearchChoice {
  query: string
  /** "relevance" only sorts what a query has found. */
  sort: MarketSort | 'relevance'
  category: ModCategory | 'all'
  isOpenOnly: boolean
  isSoldOnly: boolean
  author?: { id: number; name: string }
  filters: AdvancedFilters
  /** The whole list in place of the shelves, though nothing narrows it. */
  isExpanded: boolean
}

export const everything: SearchChoice = {
  query: '',
  sort: 'recommended',
  category: 'all',
  isOpenOnly: false,
  isSoldOnly: false,
  filters: noFilters,
  isExpanded: false,
}

export const sortsFor = ({ query }: SearchChoice) =>
  query ? (['relevance', ...MARKETPLACE_SORTS] as const) : MARKETPLACE_SORTS

/** How many of the sheet's six filters narrow the list. */
export const countFilters = (filters: AdvancedFilters) =>
  [
    filters.tags.length > 0,
    filters.plans.length > 0,
    filters.contentRating !== 'all',
    filters.ownership !== 'all',
    filters.minRating > 0,
    filters.officialOnly,
  ].filter(Boolean).length

export const isNarrowed = ({ query, category, author, filters, ...choice }: SearchChoice) =>
  query !== '' ||
  category !== 'all' ||
  choice.isOpenOnly ||
  choice.isSoldOnly ||
  author !== undefined ||
  countFilters(filters) > 0

/** The market opens with shelves, until anything is asked of it. */
export const hasShelves = (choice: SearchChoice) =>
  !isNarrowed(choice) && !choice.isExpanded && choice.sort === 'recommended'
