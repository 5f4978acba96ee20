/*
 * Loads a designed page for review, checks the ratings chosen for it and sends the decision. Both
 * decisions build on one body of role, version and ratings, to which a rejection adds its
 * normalized reason. The approval check is separate from the sending, so a caller has to ask for
 * it first. For a document that can't be drawn, its texts are gathered by walking the node tree.
 */
import { requestUrl } from '@/api/endpoints'
import { load } from '@/api/load'
import { post } from '@/api/post'
import type { TextKey } from '@/i18n'
import { normalizeContentRating, stricterRating } from './contentRating'
import { buildReviewRejectPayload } from './reasons'

/** How AI rated a designed page. */
export interface PreviewRating {
  verdict?: string
  aiSuggestion?: string
  textContentRating?: string
  imageContentRating?: string
  contentRating?: string
  reason?: string
  /** What the author declared. */
  declaredR18?: boolean | null
  images?: { url?: string; level?: string; contentRating?: string; reason?: string }[]
}

export interface PreviewDetail {
  roleName?: string
  doc?: unknown
  version?: number
  reviewVersion?: number
  skinId?: string
  isR18?: boolean
  textContentRating?: string
  imageContentRating?: string
  aiModeration?: PreviewRating
}

export interface QueuedPreview {
  roleId: string
  roleName?: string
  roleDesc?: string
  roleAvatar?: string
  authorNickName?: string
  roleVisibility?: string
  newlyExposed?: boolean
  version?: number
  /** Bytes of the document. */
  docLen?: number
}

declare module '@/api/answers' {
  interface Answers {
    'GET /ai/character/role/previewPage/reviewQueue': {
      previewList?: QueuedPreview[]
      total?: number
      hasNextPage?: boolean
    }
    'GET /ai/character/role/previewPage/reviewDetail': PreviewDetail
    'POST /ai/character/role/previewPage/review/approve': { hint?: string }
    'POST /ai/character/role/previewPage/review/reject': { hint?: string }
  }
}

export const loadPreviewDetail = (roleId: string) =>
  load(requestUrl.previewReviewDetail, { roleId })

/** Why a page can't be approved with these ratings, if it can't. */
export function previewApprovalFault(
  textRating: string,
  imageRating: string,
  roleIsR18 = false,
): TextKey | undefined {
  // Normalizing lets " r18 " pass as a rating, while an empty or unknown one such as "NC17" counts
  // as missing.
  if (!normalizeContentRating(textRating) || !normalizeContentRating(imageRating))
    return 'previewReview.ratingRequired'
  // One adult part is enough: text PG with image R18 makes R18, which needs an adult role. A
  // caller that leaves out roleIsR18 gets the strict answer.
  const isAdult = stricterRating(textRating, imageRating) === 'R18'
  return isAdult && !roleIsR18 ? 'previewReview.r18RequiresAdultRole' : undefined
}

interface Ratings {
  text: string
  image: string
}

/**
 * The ratings go out as they were given, without being normalized.
 */
const bodyOf = (roleId: string, version: number, ratings: Ratings) => ({
  roleId,
  version,
  textContentRating: ratings.text,
  imageContentRating: ratings.image,
})

export const approvePreview = (roleId: string, version: number, ratings: Ratings) =>
  post(requestUrl.previewReviewApprove, bodyOf(roleId, version, ratings))

/**
 * Unknown and repeated codes are dropped on the way: " other", "spam", "other" are sent as "other"
 * alone.
 */
export const rejectPreview = (
  roleId: string,
  version: number,
  ratings: Ratings,
  reason: { codes: string[]; text: string },
) =>
  post(requestUrl.previewReviewReject, {
    ...bodyOf(roleId, version, ratings),
    ...buildReviewRejectPayload(reason),
  })

/** All texts of a document that can't be drawn, in their order. */
export function textsIn(node: unknown): string[] {
  // Missing content ends the walk with an empty list, as does any other value that is no object.
  if (Array.isArray(node)) return node.flatMap(textsIn)
  if (typeof node !== 'object' || node === null) return []
  const { type, text, attrs, content } = node as Record<string, unknown>
  const fields = (attrs ?? {}) as Record<string, unknown>
  const rows = Array.isArray(fields.rows) ? fields.rows : []
  // The named fields come in this fixed order, whatever their order in the document. Empty rows
  // are skipped.
  const own = [
    type === 'text' ? text : undefined,
    ...['name', 'title', 'subtitle', 'desc', 'label'].map((name) => fields[name]),
    ...rows.flatMap((row) => (row ? [row.k, row.v] : [])),
    ...(Array.isArray(fields.tags) ? fields.tags : []),
  ]
  // Null and undefined go first, since String would turn them into words. A number stays, even 0.
  const said = own.flatMap((value) =>
    value === undefined || value === null ? [] : [String(value)],
  )
  // A node's own texts precede those of its children: the title " Tea ", a row of Age and 20, and
  // a child text "Hi" give Tea, Age, 20, Hi.
  return [...said.map((value) => value.trim()).filter(Boolean), ...textsIn(content)]
}
