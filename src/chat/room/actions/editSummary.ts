import { navigateTo } from '@/platform/pages'
import { storage } from '@/platform/storage'
import type { ChatMessage } from '../../session'
import { changeRow, type ChatRoom } from '../room'

/** The summary editor reads and removes the first record, and leaves the second. */
const payloadKey = 'velmora_summary_edit_payload'
const resultKey = 'velmora_summary_edit_result'

const SUMMARY_MAX_LENGTH = 10_000

export async function startEditSummary({ id, content }: ChatMessage) {
  try {
    storage.set(payloadKey, { chatId: id, content, maxLength: SUMMARY_MAX_LENGTH })
  } catch (error) {
    console.warn('The recap could not be handed over:', error)
  }
  await navigateTo(`/pages/chat/summaryEdit?chatId=${encodeURIComponent(id)}`)
}

/** Takes over a recap that was edited while the room was covered. */
export function applySummaryEditResult(room: ChatRoom) {
  const result = storage.get(resultKey) as { chatId?: string; content?: string } | undefined
  if (!result) return
  storage.remove(resultKey)
  if (result.chatId && result.content !== undefined)
    changeRow(room, result.chatId, { content: result.content })
}
