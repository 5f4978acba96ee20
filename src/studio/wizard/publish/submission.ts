import { requestUrl } from '@/api/endpoints'
import { NoAnswerError } from '@/platform/transfer'
import { ModerationTaskError, submitWithPolling, type ModerationResult } from '@/review'
import { changeDraft, roleDraft, type RoleDraft } from '../../draft'
import { settleUnsent } from '../../unsent'
import { markWorksChanged } from '../../works'
import { contentIn, requestOf, type PublishRequest } from './request'

export const isAccepted = ({ moderation }: ModerationResult) =>
  !!moderation && ['published', 'to_human_review', 'skipped'].includes(moderation)

/** Hands the role in the making to the service. Rejects with what the moderation rejects with. */
export async function submitRole(
  consent: Pick<PublishRequest, 'acknowledgeLimitedDistribution'> = {},
): Promise<ModerationResult> {
  const { draftId } = roleDraft()
  await learnRoleId(roleDraft())
  const draft = roleDraft()
  if (draft.draftId !== draftId) throw new Error('Another role took its place')
  const data = { ...requestOf(draft), ...consent }
  if (!data.characterRoleId) changeDraft({ unanswered: data }, draftId)
  return submit(requestUrl.createRole, data, draft)
}

/** Gives the role the rating for adults, which its author has agreed to. */
export const promoteRole = (roleId: string) =>
  submit(`/ai/character/role/${roleId}/promote-r18`, {}, roleDraft())

/**
 * A new role whose answer was lost may exist all the same. The same request once more leads to that
 * one, where a changed one would make a second.
 */
async function learnRoleId(draft: RoleDraft) {
  const { unanswered, characterRoleId } = draft
  if (!unanswered || characterRoleId) return
  if (JSON.stringify(unanswered) === JSON.stringify(requestOf(draft))) return
  try {
    await submit(requestUrl.createRole, unanswered, { ...unanswered, draftId: draft.draftId })
  } catch (error) {
    if (!isRefusal(error)) throw error
  }
}

/** `sent` is the draft whose content the service gets. */
async function submit(url: string, data: object, sent: RoleDraft): Promise<ModerationResult> {
  const ask = () => submitWithPolling(url, { data, background: true })
  try {
    const verdict = await ask().catch((error: unknown) =>
      isLost(error) ? ask() : Promise.reject(error),
    )
    if (!isVerdict(verdict)) throw new ModerationTaskError('SERVER_RESPONSE_INVALID')
    take(verdict, sent)
    return verdict
  } catch (error) {
    if (isRefusal(error)) take(error.data, sent)
    throw error
  }
}

/** The request may have arrived. The same one again finds out, and makes no second role. */
const isLost = (error: unknown) => error instanceof NoAnswerError && error.reason !== 'abort'

/** A gateway in between answers with a page, or with nothing. */
const isVerdict = (answer?: ModerationResult) =>
  !!(answer?.moderation || answer?.requiresDistributionAcknowledgement || answer?.canPublishAsNSFW)

/** The service has decided, so nothing of what was sent is still under way. */
const isRefusal = (error: unknown): error is ModerationTaskError =>
  error instanceof ModerationTaskError && error.code === 'SUBMIT_ERROR' && error.statusCode! < 500

/** The draft learns its role's id before anything else can happen to it. */
function take(verdict: ModerationResult | undefined, sent: RoleDraft) {
  const known = verdict?.roleId ? { characterRoleId: String(verdict.roleId) } : {}
  changeDraft({ ...known, unanswered: undefined }, sent.draftId)
  // A new role that was rejected is there, too.
  if (verdict) markWorksChanged()
  if (!verdict || !isAccepted(verdict)) return
  settleUnsent({ ...sent, ...known })
  changeDraft({ stored: contentIn(sent), aiTexts: undefined }, sent.draftId)
}
