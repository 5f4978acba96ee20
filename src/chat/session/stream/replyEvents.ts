import { commitPendingChatOperation } from '../ending/endings'
import { endInquiry, askRecord } from '../ending/reconciling'
import { fieldsOf, sameId, textOf, trimmed, type Fields } from '../fields'
import { outdatePages } from '../history/historyPage'
import { prepStepText } from '../multiPass/prepStep'
import {
  finishReplyRow,
  hasReply,
  removeResumeHistoryDuplicateByMessageAnchor,
  scheduleStreamingFlush,
  showPlaceholder,
} from '../progress/liveReply'
import { acknowledge, persistStreamState } from '../progress/turnProgress'
import { forgetMessage } from '../progress/undecided'
import { shouldRecoverTransientTurn } from '../state/pendingTurn'
import { emptyReply, type SessionState } from '../state/SessionState'
import { attachPassBlock } from '../timeline/passBlocks'

export function streamMeta(session: SessionState, data: Fields) {
  const { stream, turn, view } = session
  const streamId = trimmed(data.streamId)
  if (!streamId) return
  stream.id = streamId
  session.givenUpStream = undefined
  view.isStreamActive = true
  // Where records are kept, a stream alone doesn't prove that the turn was taken in.
  if (!turn) session.socket?.answered()
  else if (turn.followsRecord) persistStreamState(session)
  else acknowledge(session, turn)
  showPlaceholder(session)
}

export function messageMeta({ reply }: SessionState, data: Fields) {
  reply.isV3 = data.isV3 === true
  reply.namesHelp = data.namesHelp === true
  reply.hasLifeline = data.hasLifeline === true
}

/** Names the reply. When its events come late or again, the history may have shown it already. */
export function flowNodeStatus(session: SessionState, data: Fields) {
  const id = trimmed(data.name)
  if (!id) return
  removeResumeHistoryDuplicateByMessageAnchor(session, id)
  session.reply.id = id
}

const choiceOf = (data: Fields) =>
  fieldsOf(Array.isArray(data.choices) ? data.choices[0] : undefined)

export function thinking(session: SessionState, data: Fields) {
  const piece = textOf(fieldsOf(choiceOf(data).delta).reasoning_content)
  if (piece) take(session, 'thinking', piece)
}

export function answer(session: SessionState, data: Fields) {
  if (data.isEnd) return finishReply(session)
  const choice = choiceOf(data)
  const { reply } = session
  const finishReason = textOf(choice.finish_reason)
  if (finishReason && finishReason !== 'stop') reply.finishReason = finishReason
  const piece = textOf(fieldsOf(choice.delta).content)
  if (piece) take(session, 'content', piece)
}

function take(session: SessionState, part: 'content' | 'thinking', piece: string) {
  const isFirst = !hasReply(session)
  session.stream.reconnects = 0
  endInquiry(session)
  session.reply[part] += piece
  // Until the reply begins, the server may let go of the message when the user stops it.
  if (isFirst && hasReply(session) && !session.stream.beganElsewhere) forgetMessage(session)
  scheduleStreamingFlush(session)
}

/** How older servers end a reply, or what they add to its end. */
export function flowResponses(session: SessionState) {
  if (hasReply(session)) finishReply(session)
}

/** All of the reply is here. A recorded turn goes on until its record says how it ended. */
function finishReply(session: SessionState) {
  const { host, view, reply } = session
  // Some servers tell the end twice.
  const isShown = host.talkList.some((row) => row.chatFinish && sameId(row.id, reply.id))
  if (isShown && !hasReply(session)) return
  const row = finishReplyRow(session, reply.finishReason || 'stop')
  // Blocks of later passes go under this row.
  session.reply = { ...emptyReply(), id: row.id }
  view.multiPassUpdating = host.multiPassEffective
  if (session.turn) session.turn.isAnswered = true
  settleFinishedReply(session)
  host.onReplyFinished(row)
  host.scrollToBottom()
}

function settleFinishedReply(session: SessionState) {
  const { turn } = session
  if (!turn || askRecord(session, 'answer_done', () => settleFinishedReply(session))) return
  commitPendingChatOperation(session, turn)
  session.turn = null
  outdatePages(session)
}

export function passBlock(session: SessionState, data: Fields) {
  attachPassBlock(session.host.talkList, data, session.reply.id)
  session.view.multiPassUpdating = false
}

/** The server tells what it does before it writes. */
export function prepStep(session: SessionState, data: Fields) {
  const { view, host, turn } = session
  if (turn && shouldRecoverTransientTurn(turn)) acknowledge(session, turn)
  host.stopThinkingPhrases()
  if (trimmed(data.stage) === 'done') {
    if (view.prepSteps.length) view.pendingPrepTrail = view.prepSteps
    view.prepSteps = []
    return
  }
  view.pendingPrepTrail = []
  const line = prepStepText(data)
  if (!line || line === view.prepSteps.at(-1)) return
  view.prepSteps = [...view.prepSteps, line]
  host.scrollToBottom()
}
