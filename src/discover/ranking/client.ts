/*
 * Asks the service for rankings and stories and brings its differing answers into one shape with
 * `rows`. The path of a ranking is the prefix of its entry followed by the endpoint of the chosen
 * ranking. Callers also learn whether a campaign is still open, in which case the order of its
 * rows means nothing.
 */
import { requestUrl } from '@/api/endpoints'
import { load } from '@/api/load'
import type { RoleCard } from '@/roles'
import type { RankedAuthor } from './rankedAuthor'
import type { RankingEntry, RankingSubMeta } from './subRankings'

/** Rankings hold roles, those of authors hold people. */
export type Ranked = RoleCard & RankedAuthor & { finalScore?: number | string }

interface RankingAnswer {
  /** "in_progress" while a campaign runs. */
  stage?: string
  rankings?: Ranked[]
  cards?: Ranked[]
  roleList?: Ranked[]
  results?: Ranked[]
}

declare module '@/api/answers' {
  interface Answers {
    [ranking: `GET /ai/character/ranking/v2/${string}`]: RankingAnswer
    [campaign: `GET /ai/character/campaign/v2/ranking${string}`]: RankingAnswer
    'GET /story/premise/list': { list?: Story[]; data?: { list?: Story[] } }
  }
}

export interface Story {
  premiseId?: string | number
  coverImage?: string
  toneStyle?: string
  title?: string
  playCount?: number
}

/**
 * `satisfies` demands a prefix for each entry, while `as const` keeps the literal paths by which
 * the declared answers are matched.
 */
export const ENTRY_PREFIX_MAP = {
  hot: requestUrl.rankingV2HotPrefix,
  newcard: requestUrl.rankingV2NewCardPrefix,
  author: requestUrl.rankingV2AuthorPrefix,
  campaign: requestUrl.campaignV2Endpoint,
  galgame: requestUrl.rankingV2GalgamePrefix,
} as const satisfies Record<RankingEntry, string>

interface Part {
  offset: number
  limit: number
  zone: string
}

export async function loadRanking(entry: RankingEntry, { endpoint }: RankingSubMeta, part: Part) {
  const answer = await load(`${ENTRY_PREFIX_MAP[entry]}${endpoint}`, part)
  // The list may come under any of four names. The first one present wins even if it is empty,
  // since `??` passes over nothing but null and undefined.
  const { stage, rankings, cards, roleList, results } = answer
  return {
    rows: rankings ?? cards ?? roleList ?? results ?? [],
    /** A running campaign has no places yet. */
    isOpen: stage === 'in_progress' && !Array.isArray(rankings),
  }
}

export async function loadStories(withAdultOnes: boolean) {
  const { list, data } = await load('/story/premise/list', {
    page: 1,
    pageSize: 20,
    includeR18: withAdultOnes ? '1' : '0',
  })
  // Just the first page of up to 20 is asked for, so there is never more to load.
  return { rows: list ?? data?.list ?? [], more: false }
}
