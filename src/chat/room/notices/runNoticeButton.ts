/*
 * Carries out a tap on a notice's button. Opening a page or reading the history anew is settled
 * first, as it needs no row. The rest has to pass isTerminalActionAllowed on the present timeline;
 * then a chat that is gone is replaced, a row with `allowedActions` follows its plan, and any
 * other is continued or regenerated. Where no way is left, it ends in
 * notifyTimelineMutationBlocked.
 */
import {
  chatIdOf,
  createRewriteSnapshot,
  isTerminalActionAllowed,
  isUserRow,
  retryModeForAI,
  type ChatMessage,
  type RetryAction,
} from '../../session'
import { continueReply } from '../actions/continueReply'
import { regenerate } from '../actions/regenerate'
import { notifyTimelineMutationBlocked } from '../actions/waitGuard'
import { replaceConversation } from '../conversation'
import { readAnew } from '../history'
import { openCheckin, openModelSelect, openVip } from '../openPages'
import type { ChatRoom } from '../room'
import { retryPlan, type ButtonAction } from './noticeButtons'

/** The timeline may have moved on since the button was drawn, so everything is looked at anew. */
export async function runNoticeButton(room: ChatRoom, action: ButtonAction, index: number) {
  switch (action) {
    case 'open_vip':
      return openVip()
    case 'open_checkin':
      return openCheckin()
    case 'refresh_history':
      return readAnew(room)
  }
  const { timeline } = room
  const row = timeline[index]
  if (!row || !isTerminalActionAllowed(timeline, index, action))
    return notifyTimelineMutationBlocked()
  if (action === 'switch_model') return openModelSelect(room)
  // Comes before the plan, since such a row may have `allowedActions` too and would otherwise be
  // sent into the old conversation.
  if (row.finishReason === 'chat_gone') return askAnew(room, row)
  if (row.allowedActions) return runPlan(room, retryPlan(timeline, index, action), index)
  // A tap on "retry" continues the reply as well, if retryModeForAI says so for this row.
  const isContinuing = action === 'continue' || retryModeForAI(timeline, index) === 'continue'
  if (isContinuing) continueReply(room, index)
  else regenerate(room, index)
}

/** A refused message is back in the composer. For any other turn, the last message is sent anew. */
async function askAnew(room: ChatRoom, { operationKind }: ChatMessage) {
  // Looked up before the conversation is replaced, as the timeline may not hold the message
  // afterwards.
  const message = operationKind === 'send' ? undefined : room.timeline.findLast(isUserRow)?.content
  if (await replaceConversation(room)) room.session.send({ kind: 'send', message })
}

function runPlan(room: ChatRoom, plan: RetryAction | null, index: number) {
  switch (plan?.mode) {
    case 'send':
      return room.session.send()
    case 'retry_generation':
      return retryGeneration(room, plan)
    case 'rewrite':
      return regenerate(room, plan.index)
    case 'continue':
      // The plan's index may differ from the row that was tapped, so both are handed on.
      return continueReply(room, plan.index, index)
    // A plan of null ends here too, since its `mode` is then undefined.
    default:
      notifyTimelineMutationBlocked()
  }
}

/** Asks again for a reply that never came. */
function retryGeneration(
  { session, timeline }: ChatRoom,
  { userIndex, terminalIndex, item }: Extract<RetryAction, { mode: 'retry_generation' }>,
) {
  const snapshot = createRewriteSnapshot(timeline, userIndex, terminalIndex)
  // Nothing is sent without a snapshot of the rows from the user's message to the failed end.
  if (!snapshot) return notifyTimelineMutationBlocked()
  const { content: message } = item
  session.send({ kind: 'retry_generation', chatId: chatIdOf(item), message, snapshot })
}
