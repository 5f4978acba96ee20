/*
 * Answers the market search. Listed mods are filtered, scored against the words of the query and
 * sorted, and full cards are built just for the page that is sent. choose prepares the filters
 * once and returns the test for a single mod, while relevanceOf drops a mod in which one of the
 * words is missing. All this works on ListedMod rows; marketMod then looks up each mod of the page
 * anew.
 */
import type {} from '@/mods/client/marketAnswers'
import { MARKETPLACE_SORTS } from '@/mods/client/vocabulary'
import { endpoint, type Asker } from '../../frame/endpoint'
import { flag, line, number, oneOf, optional, rowCount, text } from '../../frame/fields'
import { askedIn, spellingsOf } from '../../frame/spellings'
import { wordsIn } from '../../frame/words'
import { listedMods, type ListedMod } from './listedMod'
import { marketMod } from './marketMod'
import { isForSale, offersOf } from './offers'
import { ownedMods } from '../access'
import { isInForce } from '../right'
import { relevanceOf, suggestionsFor } from './relevance'
import { cursor } from '../../frame/paging'

const sorts = ['relevance', ...MARKETPLACE_SORTS] as const
const most = 50

export const search = endpoint(
  'GET',
  '/ai/mod/market/search',
  {
    code: 0,
    fields: {
      q: optional(line),
      sort: optional(oneOf(sorts)),
      cursor: optional(cursor),
      limit: optional(rowCount),
      category: optional(text),
      tags: optional(text),
      plans: optional(text),
      commerceMode: optional(text),
      collaborationMode: optional(text),
      ownership: optional(text),
      contentRating: optional(text),
      minRating: optional(number),
      officialOnly: optional(flag),
      trendingOnly: optional(flag),
      authorAccountNumId: optional(text),
    },
  },
  ({ fields, ...asker }) => {
    const { q = '', sort = 'recommended', cursor: start = 0, limit = 20 } = fields
    const listed = listedMods(asker.store).filter(choose(fields, asker))
    // Every word must be found in at least one of its spellings. An empty query gives no words,
    // and relevanceOf then returns 1 for each mod, so all that pass the filters stay.
    const words = q
      .split(/\s+/)
      .filter(Boolean)
      .map((word) => spellingsOf(askedIn(word)))
    // Mods of equal relevance fall back to the recommended order, as a difference of 0 lets the
    // next comparison decide.
    const isRelevance = sort === 'relevance'
    const found = listed
      .map((mod) => ({ mod, relevance: relevanceOf(mod, words) }))
      .filter(({ relevance }) => relevance > 0)
      .sort(
        (one, other) =>
          (isRelevance && other.relevance - one.relevance) ||
          orders[isRelevance ? 'recommended' : sort](one.mod, other.mod),
      )
    // The cursor counts rows of found. A mod that marketMod no longer shows leaves a gap in its
    // page, and no other takes its place.
    const end = start + Math.min(limit, most)
    const hasMore = end < found.length
    // Suggestions come from what passed the filters, and the names are put into words only when
    // nothing was found.
    const names = () => listed.map(({ name }) => wordsIn(asker.language, name))
    return {
      items: found.slice(start, end).flatMap(({ mod }) => marketMod(mod.modId, asker)?.card ?? []),
      suggestions: found.length ? [] : suggestionsFor(q, names()),
      nextCursor: hasMore ? String(end) : '',
      hasMore,
    }
  },
)

/**
 * Most come as free text, so an unknown category or mode is no error: it just matches no mod.
 */
interface Filters {
  category?: string
  tags?: string
  plans?: string
  commerceMode?: string
  collaborationMode?: string
  ownership?: string
  contentRating?: string
  minRating?: number
  officialOnly?: boolean
  trendingOnly?: boolean
  authorAccountNumId?: string
}

function choose(asked: Filters, { store, account }: Asker): (mod: ListedMod) => boolean {
  // A filter that was not asked for, or is empty, lets everything pass.
  const is = (wanted: string | undefined, value: string) => !wanted || wanted === value
  const { minRating = 0, officialOnly, trendingOnly, authorAccountNumId, ownership } = asked
  // A mod must have all the tags asked for, but one of the plans is enough.
  const tags = asked.tags?.split(',').filter(Boolean) ?? []
  const plans = asked.plans?.split(',').filter(Boolean)
  // Looked up only when ownership is asked for. Without an account the set is empty, so 'unowned'
  // lets every mod pass and 'owned' none.
  const owned = new Set(
    (ownership && account ? ownedMods(store, account.accountId) : [])
      .filter(({ right }) => isInForce(right))
      .map(({ mod }) => mod.modId),
  )
  return (mod) =>
    is(asked.category, mod.category) &&
    is(asked.commerceMode, isForSale(mod) ? 'points' : 'free') &&
    is(asked.collaborationMode, mod.isOpen ? 'open' : 'closed') &&
    is(ownership, owned.has(mod.modId) ? 'owned' : 'unowned') &&
    is(asked.contentRating, mod.contentRating) &&
    is(authorAccountNumId, String(Number(mod.accountId))) &&
    tags.every((tag) => mod.tags.some((one) => one === tag)) &&
    (!plans?.length || offersOf(mod).some(({ plan }) => plans.includes(plan))) &&
    mod.rating >= minRating &&
    (!officialOnly || mod.isOfficial) &&
    (!trendingOnly || mod.weekly > 0)
}

type Order = (one: ListedMod, other: ListedMod) => number

const highest =
  (figure: (mod: ListedMod) => number): Order =>
  (one, other) =>
    figure(other) - figure(one)

/**
 * The cheapest current offer counts: plans at 300 and 120 give 120. A free mod costs 0, so
 * price_asc puts it first and price_desc last.
 */
function priceOf(mod: ListedMod): number {
  const prices = offersOf(mod).map(({ pointPrice }) => pointPrice)
  return prices.length ? Math.min(...prices) : 0
}

/**
 * The 10 keeps the factor at 1 or more, so a mod without acquirers still ranks by its standing.
 * Standing 4 with 90 acquirers gives 4 × 2 = 8, ahead of standing 4.5 with none, which gives 4.5.
 */
const mostLiked = highest(({ standing, acquirers }) => standing * Math.log10(10 + acquirers))
const officialFirst = highest(({ isOfficial }) => Number(isOfficial))

/**
 * The type demands an order for each of the market's sorts; 'relevance' has none here and is
 * handled in the search itself.
 */
const orders: Record<(typeof MARKETPLACE_SORTS)[number], Order> = {
  // Being official only breaks a tie.
  recommended: (one, other) => mostLiked(one, other) || officialFirst(one, other),
  trending_7d: highest(({ weekly }) => weekly),
  popular_30d: highest(({ monthly }) => monthly),
  top_selling_7d: highest((mod) => (offersOf(mod).length ? mod.weekly : 0)),
  most_acquired: highest(({ acquirers }) => acquirers),
  top_rated: highest(({ standing }) => standing),
  newest: highest(({ publishedAt }) => publishedAt),
  recently_updated: highest(({ updatedAt }) => updatedAt),
  price_asc: (one, other) => priceOf(one) - priceOf(other),
  price_desc: highest(priceOf),
}
