import { t } from '@/i18n'
import { buildRoleReviewReasonSummary, inOneLine } from './reasons'
import { parsePersistedRoleReviewReason } from './storedReason'

/** What the Activity tab knows of a notice. */
export interface ReviewNotice {
  type?: string
  subType?: string
  roleName?: string
  /** A record or its JSON text. */
  content?: unknown
}

const texts = [
  'decision',
  'note',
  'textRating',
  'imageRating',
  'overallRating',
  'localizedLanguage',
  'localizedReason',
  'localizedDescription',
] as const

/** What a notice about a review says; empty fields for content that can't be read. */
export function parseRoleReviewMessageContent({ content }: ReviewNotice) {
  const said = recordIn(content)
  const textOf = (name: string) => (typeof said[name] === 'string' ? said[name] : '')
  const codes = Array.isArray(said.codes) ? said.codes : []
  return {
    ...(Object.fromEntries(texts.map((name) => [name, textOf(name)])) as Record<
      (typeof texts)[number],
      string
    >),
    codes: codes.filter((code): code is string => typeof code === 'string'),
  }
}

function recordIn(content: unknown): Record<string, unknown> {
  try {
    const read: unknown = typeof content === 'string' ? JSON.parse(content || '{}') : content
    return typeof read === 'object' && read !== null ? (read as Record<string, unknown>) : {}
  } catch {
    return {}
  }
}

const isRejection = ({ subType }: ReviewNotice) => subType === 'role_review_rejected'
const isRoleReview = (notice: ReviewNotice) =>
  notice.type === 'system' && (isRejection(notice) || notice.subType === 'role_review_approved')

/** A system notice on one line. */
export function buildRoleReviewNotificationDescription(notice: ReviewNotice): string {
  if (notice.type !== 'system') return ''
  if (!isRoleReview(notice)) return t('interaction.systemMessage')
  const said = parseRoleReviewMessageContent(notice)
  const whole = inOneLine(said.localizedDescription)
  if (whole) return whole
  const reason = isRejection(notice) ? buildRoleReviewReasonSummary(said) : ''
  if (!reason) return titleOf(notice)
  const { roleName = '' } = notice
  return t('interaction.systemRoleReviewRejectedWithReason', { roleName, reason })
}

/** The parts of a notice about a review; nothing for any other notice. */
export function buildRoleReviewNotificationDetail(notice: ReviewNotice) {
  if (!isRoleReview(notice)) return
  const isRejected = isRejection(notice)
  return {
    isRejected,
    title: titleOf(notice),
    description: buildRoleReviewNotificationDescription(notice),
    reason: isRejected ? buildRoleReviewReasonSummary(parseRoleReviewMessageContent(notice)) : '',
  }
}

const titleOf = (notice: ReviewNotice) =>
  t(
    isRejection(notice)
      ? 'interaction.systemRoleReviewRejected'
      : 'interaction.systemRoleReviewApproved',
    { roleName: notice.roleName ?? '' },
  )

/** Why a role was rejected last, for its author to read while editing it; empty when it wasn't. */
export function lastRejectionOf(role?: { reviewStatus?: string; reviewReason?: string }): string {
  if (role?.reviewStatus !== 'rejected') return ''
  const { raw, ...reason } = parsePersistedRoleReviewReason(role.reviewReason)
  return raw || buildRoleReviewReasonSummary(reason)
}
