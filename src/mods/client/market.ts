/*
 * Asks the mods service for what the market screens show and starts drafts derived from open mods.
 * Each reading call goes through sendModRequest, and what comes back is rebuilt from named fields
 * before a caller sees it. A search first passes through queryOf, which decides what is sent at
 * all. Deriving takes another path: createOnce gets both the request and a way to find a draft
 * that was already made, and madeBy turns the outcome into a value or an error.
 */
import { createOnce } from '@/api/createOnce'
import { post } from '@/api/post'
import { attemptHeader, createModAttemptKey } from './attemptKeys'
import { listAuthorMods } from './authorMods'
import {
  safeMarketCard,
  safeMarketDetail,
  safePublicWorldbook,
  wholeId,
  type MarketModCard,
  type Plan,
} from './marketCard'
import { madeBy, sendModRequest } from './modRequest'
import { limitOf, readPage, type ModPage } from './paging'
import { asFinite, listOf, pickFields, recordOf } from './values'
import {
  MARKETPLACE_CONTENT_RATINGS,
  MARKETPLACE_SORTS,
  sanitizeMarketplaceTags,
  type ContentRating,
  type MarketSort,
  type MarketTag,
  type ModCategory,
} from './vocabulary'

export interface MarketSearch {
  query?: string
  sort?: MarketSort | 'relevance'
  cursor?: string
  /**
   * Brought into the range from 1 to 50 by limitOf before it is sent.
   */
  limit?: number
  category?: ModCategory | 'all'
  tags?: MarketTag[]
  plans?: Plan[]
  commerceMode?: 'free' | 'points' | 'all'
  collaborationMode?: 'open' | 'closed' | 'all'
  ownership?: 'owned' | 'unowned' | 'all'
  contentRating?: ContentRating | 'all'
  /**
   * Zero or less sets no lower bound.
   */
  minRating?: number
  officialOnly?: boolean
  /** Leaves out what nobody has acquired this week. */
  trendingOnly?: boolean
  /**
   * Sent only when it is a positive whole number.
   */
  authorAccountNumId?: number
  /**
   * Used as it is when given; without one, or with an empty one, the search gets a new key.
   */
  attemptKey?: string
}

export interface MarketSearchPage extends ModPage<MarketModCard> {
  /** What else to look for when nothing was found. */
  suggestions: string[]
}

const mostSuggestions = 3
const longestSuggestion = 80

export async function searchMarketplace(search: MarketSearch): Promise<MarketSearchPage> {
  const payload = await sendModRequest('GET', '/ai/mod/market/search', {
    data: queryOf(search),
    header: attemptHeader(search.attemptKey || createModAttemptKey('mod_search')),
  })
  const page = readPage(payload, safeMarketCard)
  const { hasMore, suggestions } = recordOf(payload)
  // Words are trimmed before the Set sees them, and cut to three only after it, so repeats take no
  // place: 'cat', ' cat ', '', 'dog', 'fox', 'owl' becomes 'cat', 'dog', 'fox'. A word longer than
  // 80 characters is dropped, not shortened.
  const words = listOf(suggestions)
    .filter((word) => typeof word === 'string')
    .map((word) => word.trim())
    .filter((word) => word && word.length <= longestSuggestion)
  // The spread comes first so that both fields below replace or extend it. A remaining cursor
  // means more rows even if the service's own flag is missing or false.
  return {
    ...page,
    hasMore: hasMore === true || page.hasMore,
    suggestions: [...new Set(words)].slice(0, mostSuggestions),
  }
}

/** Whatever doesn't narrow the search is left out. */
export function queryOf(search: MarketSearch) {
  const { query = '', contentRating, minRating = 0, plans } = search
  const tags = sanitizeMarketplaceTags(search.tags)
  const rating = asFinite(minRating) ?? 0
  // The text, sort, cursor and limit are sent even when empty or usual; the rest becomes undefined
  // when it sets no condition. A content rating has to be found in the known list, and false turns
  // into undefined for the two switches, since false doesn't mean "only the others".
  return {
    q: query,
    sort: sortOf(search),
    cursor: search.cursor ?? '',
    limit: limitOf(search.limit),
    category: narrowed(search.category),
    tags: tags.length ? tags : undefined,
    plans: plans?.length ? plans : undefined,
    commerceMode: narrowed(search.commerceMode),
    collaborationMode: narrowed(search.collaborationMode),
    ownership: narrowed(search.ownership),
    contentRating: MARKETPLACE_CONTENT_RATINGS.find((one) => one === contentRating),
    minRating: rating > 0 ? rating : undefined,
    officialOnly: search.officialOnly === true || undefined,
    trendingOnly: search.trendingOnly === true || undefined,
    authorAccountNumId: wholeId(search.authorAccountNumId),
  }
}

const narrowed = (choice?: string) => (choice && choice !== 'all' ? choice : undefined)

/** Only what was searched for can be more or less relevant. */
function sortOf({ query = '', sort }: MarketSearch) {
  // A sort from the list wins even over a typed query. Otherwise the text decides: 'cat' gives
  // 'relevance', while '  ' is blank once trimmed and gives 'recommended'.
  const known = MARKETPLACE_SORTS.find((one) => one === sort)
  return known ?? (query.trim() ? 'relevance' : 'recommended')
}

export const getMarketplaceDetail = async (modId: string) =>
  safeMarketDetail(await sendModRequest('GET', '/ai/mod/market/detail', { data: { modId } }))

declare module '@/api/answers' {
  interface Answers {
    'GET /ai/mod/market/rollout': { data?: { acquisitionEnabled: boolean } }
  }
}

/** Whether anything can be acquired at present. */
export async function getMarketplaceRollout() {
  // Only a literal true opens acquisition, so a missing or odd value reads as closed. A failed
  // request still rejects and is not turned into false.
  const payload = await sendModRequest('GET', '/ai/mod/market/rollout')
  return { acquisitionEnabled: recordOf(payload).acquisitionEnabled === true }
}

interface Attribution {
  parentName: string
  sourceName: string
  required: boolean
}

declare module '@/api/answers' {
  interface Answers {
    'POST /ai/mod/derive': { data?: { modId: string; attribution?: Attribution } }
  }
}

/**
 * The second function answers in the same shape as the service does, a modId inside data, so a
 * draft that is found can stand in for the lost answer.
 */
const derive = createOnce(
  (body: { parentModId: string; name: string }) => post('/ai/mod/derive', body),
  async ({ name }) => {
    // Names are compared exactly. The lookup therefore depends on the body holding the same
    // trimmed name that was posted.
    const alike = (await listAuthorMods()).filter((mod) => mod.name === name)
    return alike.map(({ modId }) => ({ data: { modId } }))
  },
)

/** Begins a mod of one's own as a copy of an open one. Answers its id. */
export async function deriveMarketplaceMod(parentModId: string, title: string): Promise<string> {
  const made = await madeBy(derive({ parentModId, name: title.trim() }))
  // An accepted answer without an id is a failure too, so no caller goes on with an empty id.
  if (!made.modId) throw new Error('The service named no draft')
  return made.modId
}

export interface WorldbookEntry {
  name: string
  content: string
  keywords: string[]
  category: string
  isConstant: boolean
  triggerRegion: 'both' | 'user_only' | 'ai_only'
  priority: number
  sortOrder: number
}

export async function getPublicMarketplaceWorldbook(modId: string) {
  const payload = await sendModRequest('GET', '/ai/mod/market/worldbook', { data: { modId } })
  const sent = recordOf(payload)
  // The summary decides about the entries as well: unless it is marked public and read-only it
  // becomes null, and the entries that were sent are not read.
  const summary = safePublicWorldbook(sent.summary) ?? null
  const entries = listOf(summary && sent.entries).map((entry) =>
    pickFields<WorldbookEntry>(entry, [
      'name',
      'content',
      'keywords',
      'category',
      'isConstant',
      'triggerRegion',
      'priority',
      'sortOrder',
    ]),
  )
  return { summary, entries }
}
