import { requestUrl } from '@/api/endpoints'
import { http } from '@/api/http'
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
  if (!mayChangeTimeline(room)) return
  const { conversationId, session } = room
  reportAction(room, 'chat_delete_message', { message_id: chatId })
  try {
    const { statusCode, data } = await http.post(requestUrl.chatDelete, {
      data: { conversationId, chatId },
      showLoading: false,
    })
    if (statusCode !== 200) return void (await modal.alert(data.error))
    session.teardownStreamForConversationSwitch({ invalidateHistory: true })
    await reloadHistory(room)
  } catch (error) {
    console.warn('The message was not deleted:', error)
  }
}
