import { watch } from 'vue'
import { useSession } from '@/account'
import { requestUrl } from '@/api/endpoints'
import { http } from '@/api/http'
import { t } from '@/i18n'
import { navigateTo } from '@/platform/pages'
import { modal } from '@/ui/dialog'
import { forgetReplyEdit } from '../../history'
import {
  chatIdOf,
  claimManualEditRequest,
  isLatestCanonicalAIId,
  replaceLatestCanonicalAI,
  resolveChatErrorTypeFromFailure,
  type ChatMessage,
  type ManualEditRequest,
} from '../../session'
import { startConversation } from '../conversation'
import type { ChatRoom } from '../room'
import { reportAction } from './reportAction'
import { mayChangeTimeline } from './waitGuard'

const saving = new WeakSet<ChatRoom>()

/** Opens the latest reply in the editor. To a turn, "rewrite" means a new reply by the role. */
export async function doRewrite(room: ChatRoom, row: ChatMessage) {
  if (!mayChangeTimeline(room)) return
  if (!isLatestCanonicalAIId(room.timeline, row.id)) return modal.alert(t('chat.editLatestAIOnly'))
  const message_index = room.timeline.indexOf(row)
  reportAction(room, 'chat_rewrite', { message: row.content, message_index })
  useSession().setTempParam({ ...row, id: chatIdOf(row) })
  await navigateTo('/pages/chat/rewrite')
}

/** Saves what comes back from the editor. What is refused waits there until the reply is opened anew. */
export async function takeHandEdit(room: ChatRoom, edit: ManualEditRequest) {
  if (!claimManualEditRequest(edit) || saving.has(room)) return
  await settledHistory(room)
  if (!mayChangeTimeline(room)) return
  const { chatId, reWriteContent: content } = edit
  if (!isLatestCanonicalAIId(room.timeline, chatId)) return modal.alert(t('chat.editLatestAIOnly'))
  saving.add(room)
  try {
    const answer = await http.post(requestUrl.rewriteChat, {
      data: { chatId, content },
      showLoading: false,
    })
    if (answer.statusCode !== 200) throw answer
    forgetReplyEdit()
    await showEdit(room, chatId, content)
  } catch (failure) {
    room.session.appendChatErrorBubble(resolveChatErrorTypeFromFailure(failure))
  } finally {
    saving.delete(room)
  }
}

/** After a reload the room is new, and doesn't know the reply yet. */
async function settledHistory(room: ChatRoom) {
  await startConversation(room)
  if (room.history.load !== 'loading') return
  await new Promise<void>((settled) =>
    watch(
      () => room.history.load,
      () => settled(),
      { once: true },
    ),
  )
}

async function showEdit(room: ChatRoom, chatId: string, content: string) {
  room.session.teardownStreamForConversationSwitch({ invalidateHistory: true })
  const { updated, messages } = replaceLatestCanonicalAI(room.timeline, chatId, {
    content,
    received: undefined,
    src: '',
  })
  if (updated) room.timeline = messages
  else await modal.alert(t('chat.editLatestAIOnly'))
}
