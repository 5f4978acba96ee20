/*
 * Turns a role and what is known about it into the role to store and the answer for its author,
 * without writing anything itself. The first matching case wins: doubt, rejection, undeclared
 * adult content, limited reach, and publication when nothing else applied.
 */
import type { LocaleCode } from '@/i18n'
import type { ModerationResult } from '@/review/moderationTask'
import { published, type Role } from '../roles/role'
import { wordsIn } from '../frame/words'
import type { Opinion } from './opinion'
import { adultContent, fewReaders, notPassed } from './texts'

interface Judged {
  role: Role
  result: ModerationResult
}

/**
 * With an opinion the signs in the description do not count; without one they alone stand for the
 * model's view.
 */
interface Known {
  acceptsFewReaders: boolean
  wasRejected: boolean
  opinion?: Opinion
}

/**
 * What becomes of a role that its author wants to publish. A model that doubts leads to a person. Where
 * none reads it, a sign in the description leads people and tests to each verdict.
 */
export function judge(
  role: Role,
  language: LocaleCode,
  { acceptsFewReaders, wasRejected, opinion }: Known,
): Judged {
  const { characterRoleId: roleId } = role
  // False for every sign once there is an opinion, so the cases for reject and limited arise only
  // without a model.
  const has = (sign: string) => !opinion && wordsIn(language, role.roleDesc).includes(`[${sign}]`)
  const isDoubted = opinion ? !opinion.isPass : has('review')
  const isForAdults = opinion ? opinion.suggestedRating === 'R18' : has('adult')
  const isUndeclared = isForAdults && role.contentRating !== 'R18'
  // Records what the opinion alone would lead to. The role can still go to a person for another
  // reason, so action and outcome may differ.
  const aiModeration = opinion && {
    action: isDoubted ? 'toHumanReview' : isUndeclared ? 'suggestR18' : 'publish',
    textContentRating: opinion.suggestedRating,
    contentRating: opinion.suggestedRating,
    textModels: [opinion],
  }
  // The change is spread last, since the lines before it clear the verdict of an earlier round.
  const judged = (change: Partial<Role>, result: ModerationResult): Judged => ({
    role: {
      ...role,
      reviewStatus: undefined,
      reviewReason: '',
      ...(aiModeration && { aiModeration }),
      ...change,
    },
    result: { roleId, ...result },
  })
  // The role is marked as rated for adults, yet now declares a milder rating. A person has to
  // settle that.
  const isContested = role.isRatedAdult && role.contentRating !== 'R18'
  // Comes before publication, so a role that was rejected before goes to a person even when the
  // model finds nothing.
  if (isDoubted || wasRejected || isContested)
    return judged({ roleVisibility: 'waitReview' }, { moderation: 'to_human_review' })
  if (has('reject')) {
    const reviewReason = `v1|codes=text_policy|note=${notPassed[language]}`
    return judged(
      { roleVisibility: 'private', reviewStatus: 'rejected', reviewReason },
      { moderation: 'rejected', error: notPassed[language] },
    )
  }
  if (isUndeclared)
    return judged(
      { roleVisibility: 'private', reviewStatus: 'suggest_r18' },
      { moderation: 'rejected', canPublishAsNSFW: true, error: adultContent[language] },
    )
  if (has('limited') && !acceptsFewReaders)
    return judged(
      { roleVisibility: 'private' },
      { requiresDistributionAcknowledgement: true, distributionWarning: fewReaders[language] },
    )
  // Whoever has told more of the character since finds all readers again.
  const usual = role.recommendStatus === 'demoted' ? 'normal' : role.recommendStatus
  return judged(
    {
      ...published(role),
      reviewStatus: 'passed',
      recommendStatus: has('limited') ? 'demoted' : usual,
    },
    { moderation: 'published' },
  )
}
