import { requestUrl } from '@/api/endpoints'
import { ModerationTaskError, submitWithPolling, type ModerationResult } from '@/review'
import { changeDraft, dropFormDraft, roleDraft, type RoleDraft } from '../../draft'
import { markWorksChanged } from '../../works'
import { contentOf, requestOf, type PublishRequest } from './request'

export const isAccepted = ({ moderation }: ModerationResult) =>
  !!moderation && ['published', 'to_human_review', 'skipped'].includes(moderation)

/** Hands the role in the making to the service. Rejects with what the moderation rejects with. */
export async function submitRole(
  consent: Pick<PublishRequest, 'acknowledgeLimitedDistribution'> = {},
): Promise<ModerationResult> {
  const draft = roleDraft()
  await learnRoleId(draft)
  const data = { ...requestOf(roleDraft()), ...consent }
  if (!data.characterRoleId) changeDraft({ unanswered: data }, draft.draftId)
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
    await submit(requestUrl.createRole, unanswered, draft)
  } catch (error) {
    if (!isRefusal(error)) throw error
  }
}

async function submit(url: string, data: object, draft: RoleDraft): Promise<ModerationResult> {
  try {
    const verdict = await submitWithPolling(url, { data, background: true })
    if (!isVerdict(verdict)) throw new ModerationTaskError('SERVER_RESPONSE_INVALID')
    take(verdict, draft)
    return verdict
  } catch (error) {
    if (isRefusal(error)) take(error.data, draft)
    throw error
  }
}

/** A gateway in between answers with a page, or with nothing. */
const isVerdict = (answer?: ModerationResult) =>
  !!(answer?.moderation || answer?.requiresDistributionAcknowledgement || answer?.canPublishAsNSFW)

/** The service has decided, so nothing of what was sent is still under way. */
const isRefusal = (error: unknown): error is ModerationTaskError =>
  error instanceof ModerationTaskError && error.code === 'SUBMIT_ERROR' && error.statusCode! < 500

/** The draft learns its role's id before anything else can happen to it. */
function take(verdict: ModerationResult | undefined, draft: RoleDraft) {
  const characterRoleId = verdict?.roleId ? String(verdict.roleId) : roleDraft().characterRoleId
  changeDraft({ characterRoleId, unanswered: undefined }, draft.draftId)
  if (!verdict || !isAccepted(verdict)) return
  markWorksChanged()
  const isSame =
    roleDraft().draftId === draft.draftId && contentOf(roleDraft()) === contentOf(draft)
  if (isSame) dropFormDraft()
}
