/*
 * Fetches what is needed to judge a role, its persona and its earlier reviews, and sends the
 * decision or a deletion. The reads turn missing fields into empty values, while the writes hand
 * their outcome to the caller.
 */
import { useSession } from '@/account'
import { deleteAt } from '@/api/afterLostAnswer'
import { requestUrl } from '@/api/endpoints'
import { load } from '@/api/load'
import { post } from '@/api/post'
import type { ReviewLog } from './reviewHistory'

declare module '@/api/answers' {
  interface Answers {
    'GET /ai/character/role/reviewPersona': { roleDetailDesc?: string }
    'GET /ai/character/role/reviewHistory': { total?: number; logs?: ReviewLog[] }
    'POST /ai/character/role/changeVisible': {
      requiresDistributionAcknowledgement?: boolean
      distributionWarning?: string
    }
  }
}

/**
 * A missing field and mere blanks both come out as '', so callers have one empty case to test.
 */
export const loadPersona = async (characterRoleId: string) =>
  (await load(requestUrl.roleReviewPersona, { characterRoleId })).roleDetailDesc?.trim() ?? ''

export const loadReviewHistory = async (characterRoleId: string) =>
  (await load(requestUrl.roleReviewHistory, { characterRoleId })).logs ?? []

export interface Decision {
  roleVisibility: 'public' | 'private'
  characterRoleId: string
  acknowledgeLimitedDistribution: boolean
  textContentRating: string
  imageContentRating: string
  reviewReasonCodes?: string[]
  reviewReasonText?: string
}

export const sendDecision = (decision: Decision) => post(requestUrl.changeRoleVisible, decision)

/** Readers lose what an administrator removes of others, and keep what its own author deletes. */
export function deleteRole(roleId: string, author?: string | number) {
  // The id may come as a number while the session's is text, hence String. Without an author it
  // becomes 'undefined', which doesn't match the signed-in account, so the role goes to
  // roleRootDelete.
  const isOwn = String(author) === useSession().accountId
  return deleteAt(isOwn ? requestUrl.roleDelete : requestUrl.roleRootDelete, { roleId })
}
