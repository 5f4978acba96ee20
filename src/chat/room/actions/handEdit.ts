import { watch } from 'vue'
import { useSession } from '@/account'
import { isRefusedForGood } from '@/api/afterLostAnswer'
import { requestUrl } from '@/api/endpoints'
import { http } from '@/api/http'
import { t } from '@/i18n'
import { navigateTo } from '@/platform/pages'
import { askDialog, modal } from '@/ui/dialogs/dialog'
import { loadingManager } from '@/ui/dialogs/loading'
import { forgetReplyEdit } from '../../history'
import {
  chatIdOf,
  claimManualEditRequest,
  isLatestCanonicalAIId,
  isStored,
  matchesId,
  replaceLatestCanonicalAI,
  resolveChatErrorTypeFromFailure,
  type ChatMessage,
  type ManualEditRequest,
} from '../../session'
import { startConversation } from '../conversation'
import { adoptStoredGreeting } from '../history'
import { changeRow, type ChatRoom } from '../room'
import { reportAction } from './reportAction'
import { mayChangeTimeline } from './waitGuard'

const saving = new WeakSet<ChatRoom>()

/** Opens the latest reply in the editor. To a turn, "rewrite" means a new reply by the role. */
export async function doRewrite(room: ChatRoom, shown: ChatMessage) {
  if (!mayChangeTimeline(room)) return
  const isPending = shown.isGreeting && !isStored(shown)
  const row = isPending ? await storedGreeting(room, shown.id) : shown
  if (!room.isActive) return
  if (!row) return modal.alert(t('common.networkError'))
  if (!isLatestCanonicalAIId(room.timeline, row.id)) return modal.alert(t('chat.editLatestAIOnly'))
  const message_index = room.timeline.indexOf(row)
  reportAction(room, 'chat_rewrite', { message: row.content, message_index })
  const id = chatIdOf(row)
  useSession().setTempParam({ ...row, id })
  await navigateTo(`/pages/chat/rewrite?chatId=${encodeURIComponent(String(id))}`)
}

/** The editor keeps what is written there by the id that the service has given. */
async function storedGreeting(room: ChatRoom, id: ChatMessage['id']) {
  const find = () => room.timeline.find((row) => row.id === id && isStored(row))
  const wait = loadingManager.show(t('common.loading'))
  await room.greeting
  // The answer may have been lost.
  if (!find()) await adoptStoredGreeting(room, id)
  loadingManager.hide(wait)
  return find()
}

/** Saves what comes back from the editor. What is refused waits there until the reply is opened anew. */
export async function takeHandEdit(room: ChatRoom, edit: ManualEditRequest) {
  if (!claimManualEditRequest(edit) || saving.has(room)) return
  await settledHistory(room)
  if (!mayChangeTimeline(room)) return
  if (!isLatestCanonicalAIId(room.timeline, edit.chatId))
    return modal.alert(t('chat.editLatestAIOnly'))
  saving.add(room)
  try {
    while (!(await saveEdit(room, edit)) && (await wantsToRetry(room))) continue
  } finally {
    saving.delete(room)
  }
}

/** False when trying again may help. A notice can't offer that: its "Retry" is a new reply. */
async function saveEdit(room: ChatRoom, { chatId, reWriteContent: content }: ManualEditRequest) {
  try {
    const data = { chatId, content }
    const answer = await http.post(requestUrl.rewriteChat, { data, background: true })
    const { error, errorCode } = answer.data
    if (isRefusedForGood(answer) && !errorCode) {
      await modal.alert(error)
      return true
    }
    if (answer.statusCode !== 200) throw answer
    forgetReplyEdit(chatId)
    showEdit(room, chatId, content)
  } catch (failure) {
    const errorType = resolveChatErrorTypeFromFailure(failure)
    if (['connection_error', 'timeout', 'server_error'].includes(errorType)) return false
    await room.session.tellError(errorType)
  }
  return true
}

async function wantsToRetry(room: ChatRoom) {
  // The editor may still be closing, and would take the question along.
  if (!room.isActive) await nextChange(() => room.isActive)
  const answer = await askDialog({
    title: t('systemMsg.networkError'),
    content: t('systemMsg.networkErrorSub'),
    confirmText: t('chat.retry'),
  })
  return answer === 'confirmed'
}

const nextChange = (value: () => unknown) =>
  new Promise<void>((changed) => watch(value, () => changed(), { once: true }))

/** After a reload the room is new, and doesn't know the reply yet. */
async function settledHistory(room: ChatRoom) {
  await startConversation(room)
  if (room.history.load === 'loading') await nextChange(() => room.history.load)
  await room.greeting
}

function showEdit(room: ChatRoom, chatId: string, content: string) {
  const { session, timeline } = room
  const edited = { content, received: undefined, src: '' }
  const { updated, messages } = replaceLatestCanonicalAI(timeline, chatId, edited)
  if (updated && !session.isTimelineMutationBlocked) {
    session.teardownStreamForConversationSwitch({ invalidateHistory: true })
    room.timeline = messages
    return
  }
  // What was said since stands, and a reply that is being written goes on.
  const row = timeline.find((row) => matchesId(row, chatId))
  if (row) changeRow(room, row.id, edited)
}
