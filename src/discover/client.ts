/*
 * Loads the feeds and themes of Discover and falls back to older endpoints when newer ones fail.
 * The type of a feed picks its endpoint; types other than "featured" and "trending" go to the
 * recommendations, which have one fallback. Themes come from up to three sources, asked one after
 * the other, whose differing answers are turned into the same `Theme`. A failed fallback reaches
 * the caller, while the failures before it are just logged.
 */
import { requestUrl } from '@/api/endpoints'
import { http } from '@/api/http'
import { load } from '@/api/load'
import type { RoleCard } from '@/roles'

declare module '@/api/answers' {
  interface Answers {
    'GET /ai/character/recommend/featured': Feed
    'GET /ai/character/ranking': Feed
    'GET /ai/character/recommend/v2': Feed
    'GET /ai/character/recommend': Feed
    'GET /ai/character/recommend/byTag/v2': Feed
    'GET /ai/character/recommend/tags/v2': Tags
    'GET /ai/character/recommend/tags': Tags
    'GET /ai/character/role/type': RoleTypes
  }
}

const pageSize = 10

interface Feed {
  roleList?: RoleCard[]
  hasNextPage?: boolean
  /** Names the run of recommendations that the page belongs to. */
  sessionId?: string
}

export type FeedOrder = 'desc' | 'asc'

interface Run {
  order: FeedOrder
  sessionId?: string
}

/** A page of a feed: "featured", "trending", "recommend" or the value of a tag. */
export function loadFeed(type: string, pageNum: number, run: Run): Promise<Feed> {
  const page = { pageNum, pageSize }
  if (type === 'featured') return load(requestUrl.getFeaturedRoles, page)
  if (type === 'trending') return load(requestUrl.getRankingList, { ...page, type })
  // Built once, so that the fallback repeats the same question. Page 1 begins a new run: it sends
  // "init" and an empty session id even if `run` has one. Page 2 with session `s1` sends "pull_up"
  // and `s1`.
  const query = {
    ...page,
    type,
    order: run.order,
    refreshType: pageNum === 1 ? 'init' : 'pull_up',
    sessionId: (pageNum > 1 && run.sessionId) || '',
    respectMixPref: 1,
  }
  return load(requestUrl.getRecommendListV2, query).catch((error) => {
    console.warn('recommend v2 failed, fallback to v1:', error)
    return load(requestUrl.getRecommendList, query)
  })
}

interface RecommendEvent {
  sessionId: string
  roleId: RoleCard['characterRoleId']
  eventType: 'click' | 'dislike'
  slotType: string
}

/** Tells the recommendations what a reader did. Nobody waits for it. */
export function reportRecommendEvent(event: RecommendEvent) {
  http
    .post(requestUrl.recommendEvent, { data: event, background: true })
    .catch((error) => console.warn('reportRecommendEvent error:', error))
}

export interface Theme {
  id: number
  name: string
  value: string
}

interface Tag {
  tagName: string
  tagValue: string
}

interface Tags {
  code?: number
  data?: { tags?: Tag[] }
  tags?: Tag[]
}

interface RoleTypes {
  /** Authors can't choose all of them. */
  roleTag: { id: number; typeName: string; typeTag: string; canSelect?: boolean }[]
}

/** The themes that roles are sorted by, from the first source that has them. */
export async function loadThemes(): Promise<Theme[]> {
  try {
    const answer = await load(requestUrl.getRecommendTagsV2, { minRoleCount: 3 })
    // A code other than 0 is a failure even when the request itself went through. Without this
    // throw, `{ code: 5, tags: [] }` would pass for an empty list of themes and the older endpoint
    // would not be asked. An empty list without such a code is accepted as it is.
    if (answer.code) throw new Error(`code ${answer.code}`)
    return themesOf(answer)
  } catch (error) {
    console.warn('getRecommendTagsV2 failed, fallback to v1:', error)
  }
  try {
    return themesOf(await load(requestUrl.getRecommendTags))
  } catch {
    // The last source: if it fails too, the error goes to the caller. Its ids are the service's
    // own, not places in the list.
    const { roleTag } = await load(requestUrl.getCommunityTag)
    return roleTag.map(({ id, typeName, typeTag }) => ({ id, name: typeName, value: typeTag }))
  }
}

/**
 * Tags come without ids, so their places serve, counted from 1. Such an id holds within one answer
 * and may mean another theme in the next. A list under `data` wins over one at the top, even when
 * it is empty.
 */
const themesOf = ({ data, tags }: Tags): Theme[] =>
  (data?.tags ?? tags ?? []).map(({ tagName, tagValue }, index) => ({
    id: index + 1,
    name: tagName,
    value: tagValue,
  }))
