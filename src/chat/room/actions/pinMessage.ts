/*
 * Pins or unpins a message at the service, and marks the row only once that has worked.
 * `togglePin` holds the check for membership; `pinChat` does the work and doesn't ask about it.
 */
import { hasMembership, useSession } from '@/account'
import { requestUrl } from '@/api/endpoints'
import { http } from '@/api/http'
import { t } from '@/i18n'
import { modal } from '@/ui/dialogs/dialog'
import { chatIdOf, type ChatMessage } from '../../session'
import { reloadHistory } from '../history'
import { changeRow, type ChatRoom } from '../room'
import { reportAction } from './reportAction'

/** Remembers a message, or forgets it. For members only. */
export async function togglePin(room: ChatRoom, row: ChatMessage) {
  if (!hasMembership(useSession().userInfo)) return modal.alert(t('chat.rememberRequiresMember'))
  await pinChat(room, row)
}

export async function pinChat(room: ChatRoom, row: ChatMessage) {
  // The wanted state is sent, not a wish to flip it: two quick calls for an unpinned row both ask
  // for `true`.
  const isPinned = !row.isPinned
  const chatId = chatIdOf(row)
  const action = isPinned ? 'pin' : 'unpin'
  reportAction(room, 'chat_pin_message', { message: row.content, message_id: chatId, action })
  try {
    const { statusCode, data } = await http.post(requestUrl.pinChat, {
      data: { chatId, isPinned, conversationId: room.conversationId },
      showLoading: false,
    })
    // The service goes by `chatId`, the timeline by the row's own `id`.
    if (statusCode === 200) return changeRow(room, row.id, { isPinned })
    await modal.alert(data.error)
    // Behind a gateway’s error, the service may have made the change all the same.
    if (statusCode === 404 || statusCode >= 500) await reloadHistory(room)
  } catch (error) {
    // A request that throws ends here without a dialog, and the row keeps its old state.
    console.warn('The message was not remembered:', error)
  }
}
