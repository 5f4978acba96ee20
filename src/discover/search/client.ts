/*
 * Makes the requests behind the search of Discover: results, suggested words and the roles of a
 * theme. Lists come back as `rows` with a `more` that tells whether, or from where, to go on.
 * Search counts its pages, whereas a theme is continued from the last role received.
 */
import { requestUrl } from '@/api/endpoints'
import { http } from '@/api/http'
import { load } from '@/api/load'
import type { RoleCard } from '@/roles'
import type { ListPage } from '@/ui/list/usePagedRows'
import { normalizeSearchRelevanceResults, type Tier } from './relevance'

declare module '@/api/answers' {
  interface Answers {
    'GET /ai/character/community/search': Answer
    'GET /ai/character/community/suggestLabel': { labels?: { text: string }[] }
    'GET /ai/character/community/getRoleListByTag': {
      results?: (RoleCard & { type?: string })[]
      hasNextPage?: boolean
    }
  }
}

/** A theme or a world with roles of its own. */
export interface GroupResult {
  type: 'world' | 'tagList'
  worldId?: string | number
  worldIcon?: string
  worldName?: string
  tag?: string
  totalRole?: number | string
  totalTalks?: number | string
  description?: string
  roleList?: RoleCard[]
}

/**
 * `type` tells a single role from a group, so check it before reading fields that just one of them
 * has.
 */
export type SearchResult = (({ type: 'role' } & RoleCard) | GroupResult) & {
  searchRelevanceTier?: Tier
}

interface Answer {
  results?: SearchResult[]
  searchRelevance?: { relatedStartIndex?: number }
  hasNextPage?: boolean
}

export async function search(label: string, pageNum: number) {
  const query = { pageNum, pageSize: 10, label }
  const {
    results = [],
    searchRelevance,
    hasNextPage,
  } = await load(requestUrl.getCommunitySearch, query)
  // The start of the related results is counted within this page, so tiers have to be set here,
  // before the rows can be joined with those of other pages. `more` needs an explicit true; a
  // missing flag ends the list.
  return {
    rows: normalizeSearchRelevanceResults(results, searchRelevance),
    more: hasNextPage === true,
  }
}

export async function loadSuggestions(): Promise<string[]> {
  const { labels = [] } = await load(requestUrl.getSuggestLabel)
  return labels.map((label) => label.text)
}

/** Searching is a step of the daily check-in. */
export function reportSearchTask() {
  // Sent in the background with failures swallowed, so a lost report doesn't disturb the search.
  http
    .post(requestUrl.checkinTaskProgress, { data: { taskType: 'search_role' }, background: true })
    .catch(() => {})
}

/** A page of a theme. It begins behind the role that the last one ended with. */
export async function loadTagRoles(label: string, after?: string): Promise<ListPage<RoleCard>> {
  // `pageNum` stays 1 on purpose: `after` moves the window, and without it the theme starts from
  // the top.
  const { results = [], hasNextPage = false } = await load(requestUrl.getRoleListByTag, {
    label,
    pageNum: 1,
    pageSize: 10,
    after,
  })
  // Worlds are left out, as this list shows roles alone. With a next page, `more` is the id of the
  // last role as text, say "42", to be passed back as `after`; otherwise it is false.
  return {
    rows: results.filter((result) => result.type !== 'world'),
    more: hasNextPage && String(results.at(-1)?.characterRoleId),
  }
}
