import type {} from '@/mods/client/marketAnswers'
import { MARKETPLACE_SORTS } from '@/mods/client/vocabulary'
import { endpoint } from '../../frame/endpoint'
import { count, flag, line, number, oneOf, optional, text } from '../../frame/fields'
import { spellingsOf } from '../../frame/spellings'
import { wordsIn } from '../../frame/words'
import { listedMods, type MarketMod } from './marketMod'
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
      limit: optional(count),
      category: optional(text),
      tags: optional(text),
      plans: optional(text),
      commerceMode: optional(text),
      collaborationMode: optional(text),
      ownership: optional(text),
      contentRating: optional(text),
      minRating: optional(number),
      officialOnly: optional(flag),
      authorAccountNumId: optional(text),
    },
  },
  ({ fields, ...asker }) => {
    const { q = '', sort = 'recommended', cursor: start = 0, limit = 20 } = fields
    const listed = listedMods(asker).filter((one) => matches(one, fields))
    const words = q.split(/\s+/).filter(Boolean).map(spellingsOf)
    const found = listed
      .filter((one) => relevanceOf(one, words) > 0)
      .sort((one, other) => {
        const isRelevance = sort === 'relevance'
        const rank = isRelevance ? relevanceOf(other, words) - relevanceOf(one, words) : 0
        return rank || orders[isRelevance ? 'recommended' : sort](one, other)
      })
    const end = start + Math.min(limit, most)
    const hasMore = end < found.length
    const names = listed.map(({ mod }) => wordsIn(asker.language, mod.name))
    return {
      items: found.slice(start, end).map(({ card }) => card),
      suggestions: found.length ? [] : suggestionsFor(q, names),
      nextCursor: hasMore ? String(end) : '',
      hasMore,
    }
  },
)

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
  authorAccountNumId?: string
}

function matches({ card }: MarketMod, asked: Filters): boolean {
  const is = (wanted: string | undefined, value: string) => !wanted || wanted === value
  const { tags, plans, minRating = 0, officialOnly, authorAccountNumId } = asked
  return (
    is(asked.category, card.category) &&
    is(asked.commerceMode, card.commerceMode) &&
    is(asked.collaborationMode, card.collaborationMode) &&
    is(asked.ownership, card.owned ? 'owned' : 'unowned') &&
    is(asked.contentRating, card.contentRating) &&
    is(authorAccountNumId, String(card.author.accountNumId)) &&
    (!tags || tags.split(',').every((tag) => card.tags.some((one) => one === tag))) &&
    (!plans || card.offers.some(({ plan }) => plans.split(',').includes(plan))) &&
    (card.rating.average ?? 0) >= minRating &&
    (!officialOnly || card.isOfficial)
  )
}

type Order = (one: MarketMod, other: MarketMod) => number

const highest =
  (figure: (mod: MarketMod) => number): Order =>
  (one, other) =>
    figure(other) - figure(one)

const ratingOf = ({ card }: MarketMod) => card.rating.average ?? 0
const priceOf = ({ card }: MarketMod) =>
  card.offers.length ? Math.min(...card.offers.map(({ pointPrice }) => pointPrice)) : 0
const timeOf = (time?: string) => (time ? Date.parse(time) : 0)

const orders: Record<(typeof MARKETPLACE_SORTS)[number], Order> = {
  recommended: highest((mod) => ratingOf(mod) * Math.log10(10 + mod.acquirers)),
  trending_7d: highest(({ weekly }) => weekly),
  popular_30d: highest(({ monthly }) => monthly),
  top_selling_7d: highest(({ card, weekly }) => (card.offers.length ? weekly : 0)),
  most_acquired: highest(({ acquirers }) => acquirers),
  top_rated: highest(ratingOf),
  newest: highest(({ card }) => timeOf(card.publishedAt)),
  recently_updated: highest(({ card }) => timeOf(card.updatedAt ?? card.publishedAt)),
  price_asc: (one, other) => priceOf(one) - priceOf(other),
  price_desc: highest(priceOf),
}
