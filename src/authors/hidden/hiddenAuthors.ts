/*
 * Reads and changes the list of authors kept out of the recommendations. These endpoints report
 * success twice, by the HTTP status and by a `code` of 0 in the body, and both are checked.
 * Loading rejects on failure, while hiding and restoring answer false.
 */
import { requestUrl } from '@/api/endpoints'
import { http } from '@/api/http'
import { load, RefusedError } from '@/api/load'

/** An author whose roles are no longer recommended to the user. */
export interface HiddenAuthor {
  accountId: string
  nickName?: string
  avatar?: string
  authorDesc?: string
}

declare module '@/api/answers' {
  interface Answers {
    'GET /ai/character/recommend/author-blocks': { code: number; data?: HiddenAuthor[] }
    'POST /ai/character/recommend/author-block': { code: number }
    'DELETE /ai/character/recommend/author-block/:accountId': { code: number }
  }
}

export async function loadHiddenAuthors(): Promise<HiddenAuthor[]> {
  const { code, data = [] } = await load(requestUrl.blockedRecommendAuthors)
  // The HTTP call itself succeeded, hence the 200. No sentence is passed, so the error's message
  // is empty.
  if (code !== 0) throw new RefusedError(200)
  return data
}

export const isAuthorBlocked = (list: readonly HiddenAuthor[], accountId?: string): boolean =>
  !!accountId && list.some((author) => author.accountId === accountId)

/** Answers whether the service has done it. */
export const hideAuthor = (authorAccountId: string) =>
  isDone({ url: requestUrl.blockRecommendAuthor, data: { authorAccountId } })

/**
 * The id is part of the path here, and encoding keeps a slash in it from starting another segment.
 */
export const restoreAuthor = (accountId: string) =>
  isDone({
    url: `${requestUrl.unblockRecommendAuthor}/${encodeURIComponent(accountId)}`,
    method: 'DELETE',
  })

async function isDone(call: { url: string; method?: string; data?: object }): Promise<boolean> {
  try {
    const { statusCode, data } = await http.request({ ...call, background: true })
    // An answer without a body throws here and so ends as false too.
    return statusCode === 200 && (data as { code?: number }).code === 0
  } catch (error) {
    console.warn('The recommendations could not be changed', error)
    return false
  }
}
