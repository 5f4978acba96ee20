import { draftManager } from '@/ui/drafts/draftManager'

/** The user's own wording of a reply, from the first letter until it is saved or given up. */
export interface ReplyEdit {
  chatId: string
  /** The reply as it was. Another text under the same id is not what was edited. */
  original: string
  text: string
}

const keyOf = (chatId: string) => `chatReplyEdit:${chatId}`

export const forgetReplyEdit = (chatId: string) => draftManager.clearDraft(keyOf(chatId))

export function keepReplyEdit(edit: ReplyEdit) {
  if (edit.text === edit.original) forgetReplyEdit(edit.chatId)
  else draftManager.saveDraft(keyOf(edit.chatId), edit)
}

/** The edit to go on with. After a reload only the id of the reply is known. */
export function openReplyEdit(reply: { id?: unknown; content?: unknown }): ReplyEdit | undefined {
  const chatId = String(reply.id)
  draftManager.renameDraft<ReplyEdit>('chatReplyEdit', (edit) => keyOf(edit.chatId!))
  const kept = draftManager.loadDraft<ReplyEdit>(keyOf(chatId)) as ReplyEdit | undefined
  if (typeof reply.content !== 'string') return kept
  const { content } = reply
  return kept?.original === content ? kept : { chatId, original: content, text: content }
}
