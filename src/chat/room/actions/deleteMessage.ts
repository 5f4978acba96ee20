import { requestUrl } from '@/api/endpoints'
import { http } from '@/api/http'
import { t } from '@/i18n'
import { askDialog, modal } from '@/ui/dialogs/dialog'
import { chatIdOf, type ChatMessage } from '../../session'
import { readAnew } from '../history'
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
  if (!mayChangeTimeline(room)) return
  const { conversationId } = room
  reportAction(room, 'chat_delete_message', { message_id: chatId })
  try {
    const { statusCode, data } = await http.post(requestUrl.chatDelete, {
      data: { conversationId, chatId },
      showLoading: false,
    })
    // One that isn't there was deleted elsewhere, or by a tap whose answer was lost.
    if (![200, 404].includes(statusCode)) return void (await modal.alert(data.error))
  } catch (error) {
    console.warn('Nobody told whether the message was deleted:', error)
  }
  await readAnew(room)
}
