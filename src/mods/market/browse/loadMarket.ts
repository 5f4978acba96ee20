import type { ListPage } from '@/ui/list/usePagedRows'
import { createModAttemptLifecycle } from '../../client/attemptKeys'
import { searchMarketplace, type MarketSearch, type MarketSearchPage } from '../../client/market'
import type { MarketModCard } from '../../client/marketCard'
import type { MarketSort } from '../../client/vocabulary'
import { hasShelves, type SearchChoice } from './marketSearch'

/** Some mods of one sort. */
export interface Shelf {
  shelf: MarketSort
  mods: MarketModCard[]
}

/** The rows of the market are its shelves, or the mods that were found. */
export type MarketRow = Shelf | MarketModCard

const shelves = ['recommended', 'trending_7d', 'newest'] as const
const modsOnShelf = 6

/** Asks the market page by page. A page that failed is asked for again under its own key. */
export function createMarketLoader(suggest: (choice: SearchChoice, words: string[]) => void) {
  const listAttempts = createModAttemptLifecycle('search')
  const shelfAttempts = createModAttemptLifecycle('search')

  async function loadShelf(sort: MarketSort): Promise<Shelf> {
    const trendingOnly = sort === 'trending_7d'
    const page = await searchOnce(shelfAttempts, { sort, limit: modsOnShelf, trendingOnly })
    return { shelf: sort, mods: page.items }
  }

  return async (choice: SearchChoice, cursor = ''): Promise<ListPage<MarketRow>> => {
    if (hasShelves(choice)) {
      const rows = await Promise.all(shelves.map(loadShelf))
      return { rows: rows.filter(({ mods }) => mods.length), more: false }
    }
    const page = await searchOnce(listAttempts, { ...searchFor(choice), cursor })
    if (!cursor) suggest(choice, page.items.length ? [] : page.suggestions)
    // A cursor that comes back again would never end.
    const isNew = page.nextCursor !== '' && page.nextCursor !== cursor
    return { rows: page.items, more: page.hasMore && isNew && page.nextCursor }
  }
}

async function searchOnce(
  attempts: ReturnType<typeof createModAttemptLifecycle>,
  search: MarketSearch,
): Promise<MarketSearchPage> {
  const identity = JSON.stringify(search)
  const page = await searchMarketplace({ ...search, attemptKey: attempts.keyFor(identity) })
  attempts.finish(identity)
  return page
}

const searchFor = (choice: SearchChoice): MarketSearch => ({
  query: choice.query,
  sort: choice.sort,
  category: choice.category,
  collaborationMode: choice.isOpenOnly ? 'open' : 'all',
  commerceMode: choice.isSoldOnly ? 'points' : 'all',
  authorAccountNumId: choice.author?.id,
  ...choice.filters,
})
