/*
 * Deletes one message after a confirmation. The service goes first; only when it has deleted the
 * message, or doesn't have it, is the row taken out here and the history loaded anew.
 */
import { deleteAt } from '@/api/afterLostAnswer'
import { requestUrl } from '@/api/endpoints'
import { t } from '@/i18n'
import { askDialog, modal } from '@/ui/dialogs/dialog'
import { chatIdOf, type ChatMessage } from '../../session'
import { reloadHistory } from '../history'
import type { ChatRoom } from '../room'
import { reportAction } from './reportAction'
import { mayChangeTimeline } from './waitGuard'

export async function confirmDelete(room: ChatRoom, row: ChatMessage) {
  const answer = await askDialog({
    title: t('chat.tip'),
    content: t('chat.deleteConfirmation'),
    dangerous: true,
    maskClosable: true,
  })
  if (answer === 'confirmed') await chatDelete(room, chatIdOf(row))
}

async function chatDelete(room: ChatRoom, chatId: string) {
  // Asked after the dialog, as the room may have changed while that was open.
  if (!mayChangeTimeline(room)) return
  const { conversationId } = room
  reportAction(room, 'chat_delete_message', { message_id: chatId })
  const { ok, statusCode, data } = await deleteAt(requestUrl.chatDelete, { conversationId, chatId })
  // One that isn't there was deleted elsewhere.
  if (!ok && statusCode !== 404)
    return void (await modal.alert(data?.error || t('common.networkError')))
  // Filters the timeline as it is now, so that rows which came during the request stay.
  room.timeline = room.timeline.filter((row) => chatIdOf(row) !== chatId)
  await reloadHistory(room)
}
