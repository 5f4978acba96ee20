import { chatIdOf, isTerminalActionAllowed } from '../../session'
import type { ChatRoom } from '../room'
import { reportAction } from './reportAction'
import { mayChangeTimeline, notifyTimelineMutationBlocked } from './waitGuard'

/** Lets the role write on where this reply ends. The notice about its end may stand elsewhere. */
export function continueReply(room: ChatRoom, index: number, noticeIndex = index) {
  if (!mayChangeTimeline(room)) return
  const { timeline, session } = room
  const isAllowed = ['continue', 'retry'].some((action) =>
    isTerminalActionAllowed(timeline, noticeIndex, action),
  )
  if (!isAllowed) return void notifyTimelineMutationBlocked()
  const reply = timeline[index]!
  const { content: message } = reply
  reportAction(room, 'chat_continue', { message, message_index: timeline.length - 1 })
  session.send({ kind: 'continue', chatId: chatIdOf(reply) })
}
