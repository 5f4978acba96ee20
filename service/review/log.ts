/*
 * Records what reviewers decide about roles and passes decisions on to authors. logReview files
 * each entry under its role; wasRejectedByHand later lists that role's entries and lets the first
 * 'manual' one decide, skipping other types such as 'preview_human'. tellAuthor works apart from
 * the log, so a caller that wants both must call both.
 */
import { randomUUID } from 'node:crypto'
import type { ReviewLog } from '@/review/reviewHistory'
import type { Ratings } from '@/review/storedReason'
import { tell } from '../activity/tell'
import type { Role } from '../roles/role'
import type { Account } from '../frame/account'
import { defineKind } from '../store/kind'
import type { Store } from '../store/store'

type Log = ReviewLog & { id: string; characterRoleId: string; createTime: string }

export const reviewLogs = defineKind<Log>({
  name: 'reviewLog',
  id: ({ id }) => id,
  owner: { kind: 'role', id: ({ characterRoleId }) => characterRoleId },
  time: ({ createTime }) => Date.parse(createTime),
})

export function logReview(
  store: Store,
  { characterRoleId }: Role,
  reviewer: Account,
  review: Omit<ReviewLog, 'id' | 'createTime' | 'reviewer' | 'reviewerName'>,
) {
  // The caller's fields are spread first, so the id, the role, the reviewer and the time set here
  // win over whatever it passes.
  store.put(reviewLogs, {
    ...review,
    id: randomUUID(),
    characterRoleId,
    reviewer: reviewer.accountId,
    reviewerName: reviewer.nickName,
    createTime: new Date().toISOString(),
  })
}

/** An administrator said no last: only an administrator may let it be public again. */
export const wasRejectedByHand = (store: Store, { characterRoleId }: Role): boolean =>
  store
    .list(reviewLogs, { owner: characterRoleId })
    .find(({ reviewType }) => reviewType === 'manual')?.isPass === false

/** The author learns of a decision on the Activity tab. */
export function tellAuthor(
  store: Store,
  { accountId, characterRoleId }: Role,
  decision: { isPass: boolean; codes?: string[]; note?: string; ratings?: Ratings },
) {
  // Missing codes, note and ratings become an empty list or empty text, so the JSON below has the
  // same keys for every decision.
  const { isPass, codes = [], note = '', ratings } = decision
  tell(store, accountId, {
    type: 'system',
    subType: isPass ? 'role_review_approved' : 'role_review_rejected',
    characterRoleId,
    content: JSON.stringify({
      decision: isPass ? 'approved' : 'rejected',
      codes,
      note,
      textRating: ratings?.text ?? '',
      imageRating: ratings?.image ?? '',
      overallRating: ratings?.overall ?? '',
    }),
  })
}
