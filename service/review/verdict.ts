import type { LocaleCode } from '@/i18n'
import type { ModerationResult } from '@/review/moderationTask'
import { published, type Role } from '../roles/role'
import { wordsIn } from '../frame/words'
import { adultContent, fewReaders, notPassed } from './texts'

interface Judged {
  role: Role
  result: ModerationResult
}

/**
 * What becomes of a role that its author wants to publish. Nothing here reads it as a moderator
 * would: a sign in the description leads people and tests to each verdict.
 */
export function judge(
  role: Role,
  language: LocaleCode,
  { acceptsFewReaders, wasRejected }: { acceptsFewReaders: boolean; wasRejected: boolean },
): Judged {
  const { characterRoleId: roleId } = role
  const has = (sign: string) => wordsIn(language, role.roleDesc).includes(`[${sign}]`)
  const judged = (change: Partial<Role>, result: ModerationResult): Judged => ({
    role: { ...role, reviewStatus: undefined, reviewReason: '', ...change },
    result: { roleId, ...result },
  })
  if (has('review') || wasRejected)
    return judged({ roleVisibility: 'waitReview' }, { moderation: 'to_human_review' })
  if (has('reject')) {
    const reviewReason = `v1|codes=text_policy|note=${notPassed[language]}`
    return judged(
      { roleVisibility: 'private', reviewStatus: 'rejected', reviewReason },
      { moderation: 'rejected', error: notPassed[language] },
    )
  }
  if (has('adult') && role.contentRating !== 'R18')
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
