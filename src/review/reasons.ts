import { t, type TextKey } from '@/i18n'

/** A reviewer's reason for a rejection: codes in the order of their choice, and a note. */
export interface ReviewReason {
  codes: string[]
  note: string
}

/** In the order of the chips on every review page. */
export const REVIEW_REASON_OPTIONS = [
  { code: 'text_policy', labelKey: 'roleReview.reasonTextPolicy' },
  { code: 'image_policy', labelKey: 'roleReview.reasonImagePolicy' },
  { code: 'incomplete_card', labelKey: 'roleReview.reasonIncompleteCard' },
  { code: 'copyright_or_duplicate', labelKey: 'roleReview.reasonCopyrightOrDuplicate' },
  { code: 'misleading_metadata', labelKey: 'roleReview.reasonMisleadingMetadata' },
  { code: 'other', labelKey: 'roleReview.reasonOther' },
] as const satisfies readonly { code: string; labelKey: TextKey }[]

/** Code points. */
export const MAX_REVIEW_REASON_TEXT_LENGTH = 1000

/** One line, without the sign that separates the parts of a stored reason. */
export const normalizeReviewReasonText = (text: unknown): string =>
  inOneLine(text).replaceAll('|', '/')

export const inOneLine = (text: unknown): string =>
  String(text || '')
    .replace(/\s+/g, ' ')
    .trim()

export function normalizeReviewReasonCodes(codes: unknown): string[] {
  if (!Array.isArray(codes)) return []
  const known = codes.map((code) => String(code || '').trim()).filter(labelKeyOf)
  return [...new Set(known)]
}

const labelKeyOf = (code: string) =>
  REVIEW_REASON_OPTIONS.find((option) => option.code === code)?.labelKey

interface TypedReason {
  codes?: unknown
  text?: unknown
}

/** What is wrong with a reason, if anything is. */
export function reviewReasonFault({ codes, text }: TypedReason): TextKey | undefined {
  const chosen = normalizeReviewReasonCodes(codes)
  const note = normalizeReviewReasonText(text)
  if ([...note].length > MAX_REVIEW_REASON_TEXT_LENGTH) return 'roleReview.reasonTooLong'
  if (!chosen.length && !note) return 'roleReview.reasonRequired'
  return chosen.includes('other') && !note ? 'roleReview.otherRequiresText' : undefined
}

/** The fields that carry a reason in a call that rejects something. */
export const buildReviewRejectPayload = ({ codes, text }: TypedReason) => ({
  reviewReasonCodes: normalizeReviewReasonCodes(codes),
  reviewReasonText: normalizeReviewReasonText(text),
})

/** A reason on one line, as its author reads it. */
export function buildRoleReviewReasonSummary({
  localizedReason = '',
  codes,
  note,
}: Partial<ReviewReason> & { localizedReason?: string }): string {
  const written = normalizeReviewReasonText(localizedReason)
  const labels = (codes ?? []).flatMap((code) => labelKeyOf(code) ?? []).map((key) => t(key))
  const parts = written ? [written] : labels
  const said = normalizeReviewReasonText(note)
  return [...parts, ...(said && !parts.includes(said) ? [said] : [])].join(' / ')
}
