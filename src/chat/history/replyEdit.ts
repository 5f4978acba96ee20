import { draftManager } from '@/ui/drafts/draftManager'

/** The user's own wording of a reply, from the first letter until it is saved or given up. */
export interface ReplyEdit {
  chatId: string
  /** The reply as it was. Another text under the same id is not what was edited. */
  original: string
  text: string
}

const key = 'chatReplyEdit'

export const keepReplyEdit = (edit: ReplyEdit) => draftManager.saveDraft(key, edit)
export const forgetReplyEdit = () => draftManager.clearDraft(key)

/** The edit to go on with: of this reply, or after a reload of whichever it was. */
export function openReplyEdit(reply?: { id?: unknown; content?: unknown }): ReplyEdit | undefined {
  const kept = draftManager.loadDraft<ReplyEdit>(key) as ReplyEdit | undefined
  if (typeof reply?.content !== 'string') return kept
  const { content } = reply
  const chatId = String(reply.id)
  const isKept = kept?.chatId === chatId && kept.original === content
  return isKept ? kept : { chatId, original: content, text: content }
}
