/*
 * Passes a recap to its editor page and takes the edited text back. The text travels through the
 * handover in `history`, while the URL carries just the id.
 */
import { navigateTo } from '@/platform/pages'
import { handOverRecap, takeEditedRecap } from '../../history'
import type { ChatMessage } from '../../session'
import { changeRow, type ChatRoom } from '../room'

const SUMMARY_MAX_LENGTH = 10_000

export async function startEditSummary({ id, content }: ChatMessage) {
  handOverRecap({ chatId: String(id), content, maxLength: SUMMARY_MAX_LENGTH })
  await navigateTo(`/pages/chat/summaryEdit?chatId=${encodeURIComponent(id)}`)
}

/** Takes over a recap that was edited while the room was covered. */
export function applySummaryEditResult(room: ChatRoom) {
  const { chatId, content } = takeEditedRecap() ?? {}
  // Emptied text is an edit too, hence the test for `undefined`.
  if (chatId && content !== undefined) changeRow(room, chatId, { content })
}
