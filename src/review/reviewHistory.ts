import { t, type TextKey } from '@/i18n'
import {
  buildRoleReviewReasonSummary,
  normalizeReviewReasonCodes,
  normalizeReviewReasonText,
} from './reasons'
import { parseManualReviewLogReason, type Ratings } from './storedReason'

/** One review in the log of a role, as the service answers it. */
export interface ReviewLog {
  id: string | number
  reviewType?: string
  /** Account number; empty when no person reviewed. */
  reviewer?: string | number
  reviewerName?: string
  isPass?: boolean
  reason?: string
  /** Codes, separated by commas. */
  violationType?: string
  aiModel?: string
  createTime?: string
}

const typeLabels: Record<string, TextKey> = {
  ai_auto: 'roleReview.historyTypeAi',
  manual: 'roleReview.historyTypeManual',
  preview_human: 'roleReview.historyTypePreviewHuman',
}

export const reviewHistoryTypeLabelKey = (type = ''): TextKey =>
  Object.hasOwn(typeLabels, type) ? typeLabels[type]! : 'roleReview.historyTypeUnknown'

/** What a list of reviews says about one of them. */
export function describeReviewHistoryEntry(log: ReviewLog) {
  const { id, reviewType, aiModel = '', createTime = '' } = log
  return {
    id,
    label: t(reviewHistoryTypeLabelKey(reviewType)),
    isPass: Boolean(log.isPass),
    reviewer: buildReviewerLabel(log),
    aiModel,
    createTime,
    ...verdictOf(log),
  }
}

function verdictOf({ reviewType, reason, violationType }: ReviewLog): {
  reasonText: string
  ratings: Ratings | null
} {
  if (reviewType === 'manual') {
    const { ratings, ...given } = parseManualReviewLogReason(reason)
    return { reasonText: buildRoleReviewReasonSummary(given), ratings }
  }
  if (reviewType !== 'preview_human')
    return { reasonText: normalizeReviewReasonText(reason), ratings: null }
  const codes = normalizeReviewReasonCodes(violationType?.split(','))
  return { reasonText: buildRoleReviewReasonSummary({ codes, note: reason }), ratings: null }
}

function buildReviewerLabel({ reviewer, reviewerName }: ReviewLog): string {
  if (!reviewer) return ''
  const prefix = t('roleReview.historyReviewerPrefix')
  return reviewerName ? `${prefix} ${reviewerName} #${reviewer}` : `${prefix} ${reviewer}`
}

/** Whether the author's word and the rating by AI contradict each other. */
export const authorDeclaredRatingMismatch = (declaredR18: unknown, aiOverallRating: string) =>
  typeof declaredR18 === 'boolean' &&
  !!aiOverallRating &&
  declaredR18 !== (aiOverallRating === 'R18')
