import { t } from '@/i18n'
import { askDialog } from '@/ui/dialogs/dialog'
import {
  chatIdOf,
  createRewriteSnapshotForAI,
  isSameMessage,
  type ChatMessage,
} from '../../session'
import type { ChatRoom } from '../room'
import { reportAction } from './reportAction'
import { mayChangeTimeline } from './waitGuard'

/** A greeting answers nothing that could be answered anew. */
export const canRegenerate = (room: ChatRoom, reply: ChatMessage) =>
  !!createRewriteSnapshotForAI(room.timeline, indexOf(room, reply))

/** It may have moved since it was drawn, when older messages came on top. */
const indexOf = ({ timeline }: ChatRoom, reply: ChatMessage) =>
  timeline.findIndex((row) => isSameMessage(row, reply))

export async function confirmReiteration(room: ChatRoom, reply: ChatMessage) {
  // Whatever followed an older reply goes with it.
  const isLast = !room.timeline.slice(indexOf(room, reply)).some(({ type }) => type === 1)
  const content = t(isLast ? 'chat.regenerateConfirmation' : 'chat.tracebackConfirmation')
  const question = {
    title: t('chat.tip'),
    content,
    dangerous: !isLast,
    maskClosable: true,
    isFinal: true,
  }
  const ask = async () => (await askDialog(question)) === 'confirmed'
  if (await room.session.askToRemove(reply, ask)) regenerate(room, indexOf(room, reply))
}

/** Lets the role answer the same message anew. What the user is typing stays where it is. */
export function regenerate(room: ChatRoom, index: number) {
  if (!mayChangeTimeline(room)) return
  const snapshot = createRewriteSnapshotForAI(room.timeline, index)
  if (!snapshot) return
  const { userBubble, userIndex, aiIndex } = snapshot
  const { content: message } = userBubble
  reportAction(room, 'chat_reiteration', { message, message_index: aiIndex - 1 })
  if (userBubble.transportTransient && !userBubble.chatId) {
    // The server never had the message, so it goes out as a new one.
    room.timeline.splice(userIndex, 2)
    room.session.send({ kind: 'send', message })
  } else {
    const chatId = chatIdOf(userBubble)
    room.session.send({ kind: 'rewrite', chatId, message, snapshot })
  }
}
