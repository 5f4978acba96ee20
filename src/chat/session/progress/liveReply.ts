import { sameId } from '../fields'
import type { SessionState } from '../state/SessionState'
import { nextBubbleId } from '../timeline/bubbleId'
import { keepInterruptedAgentBubble } from '../timeline/interruptedAgent'
import type { ChatMessage } from '../timeline/message'
import { resolvePendingPrepTrailCollapsed } from '../timeline/prepTrail'
import { hasRenderableAssistantOutput, isUnfinishedReply, showsOutput } from '../timeline/rows'

export const hasReply = ({ reply }: SessionState): boolean =>
  hasRenderableAssistantOutput(reply.content, reply.thinking)

/** However many pieces arrive before the next drawing, the row is replaced once. */
export function scheduleStreamingFlush(session: SessionState) {
  if (session.cancelFlush || !session.host.isPageActive) return
  session.cancelFlush = session.surroundings.nextFrame(() => {
    session.cancelFlush = null
    if (!session.host.isPageActive || !hasReply(session)) return
    upsertPendingAIBubble(session)
    session.host.scrollToBottom()
  })
}

export function cancelStreamingFlush(session: SessionState) {
  session.cancelFlush?.()
  session.cancelFlush = null
}

/** Closes the row of the reply with what it holds. */
export function finishReplyRow(session: SessionState, finishReason: string): ChatMessage {
  cancelStreamingFlush(session)
  return upsertPendingAIBubble(session, finishReason)
}

/** An empty row that waits for the reply. */
export function placeholderRow(session: SessionState, id: string | number): ChatMessage {
  return {
    id,
    operationBubbleId: id,
    type: 0,
    content: '',
    pic: session.host.pic,
    chatLoading: true,
  }
}

/** Shows that a reply is under way, where it has no row yet. */
export function showPlaceholder(session: SessionState) {
  const { host, turn } = session
  if (liveIndex(session) >= 0) return
  host.talkList.push(placeholderRow(session, turn?.aiBubbleId || nextBubbleId()))
  host.scrollToBottom()
}

/** Shows that a reply is under way which this session has not asked for. */
export function awaitReply(session: SessionState, id: string | number) {
  const { view, stream, host } = session
  view.isStreamActive = true
  stream.beganElsewhere = true
  host.talkList.push(placeholderRow(session, id))
  host.scrollToBottom()
}

/** Puts the reply as far as it has come into its row, or at the end when it has none. */
function upsertPendingAIBubble(session: SessionState, finishReason = ''): ChatMessage {
  const { reply, turn, view, host } = session
  const { talkList, pic } = host
  const index = liveIndex(session)
  const old = talkList[index]
  const trail = view.pendingPrepTrail
  reply.id ||= turn?.aiBubbleId || nextBubbleId()
  const row: ChatMessage = {
    id: reply.id,
    ...(turn && { operationBubbleId: turn.aiBubbleId }),
    type: 0,
    content: reply.content,
    thinkingContent: reply.thinking || old?.thinkingContent,
    thinkingCollapsed: !isThinkingUnfolded(talkList),
    prepTrail: trail.length ? trail : old?.prepTrail,
    prepTrailCollapsed: resolvePendingPrepTrailCollapsed(talkList),
    pic,
    isV3: reply.isV3 || old?.isV3,
    namesHelp: reply.namesHelp || old?.namesHelp,
    hasLifeline: reply.hasLifeline || !!old?.hasLifeline,
    finishReason: finishReason || old?.finishReason,
    // Only a finished reply shows its state, and looking for it takes time.
    ...(finishReason && {
      chatFinish: true,
      embeddedState: host.extractLastStateBlock(reply.content),
    }),
  }
  if (old) talkList[index] = row
  else talkList.push(row)
  return row
}

function liveIndex({ host, turn }: SessionState): number {
  const owned = host.talkList.findLastIndex(
    (row) =>
      row.type === 0 &&
      (sameId(row.operationBubbleId, turn?.aiBubbleId) || sameId(row.id, turn?.aiBubbleId)),
  )
  if (owned >= 0) return owned
  return isUnfinishedReply(host.talkList.at(-1)) ? host.talkList.length - 1 : -1
}

function isThinkingUnfolded(timeline: readonly ChatMessage[]): boolean {
  const live = timeline.at(-1)
  return isUnfinishedReply(live) && live.thinkingCollapsed === false
}

/** Takes an empty reply away, unless it shows a preparation that can be taken up again. */
export function removeOrphanPlaceholder({ host, view }: SessionState) {
  const row = host.talkList.at(-1)
  if (!isUnfinishedReply(row) || showsOutput(row) || row.agentInterrupted) return
  const kept = keepInterruptedAgentBubble(row, view.prepSteps)
  if (kept) host.talkList[host.talkList.length - 1] = kept
  else host.talkList.pop()
}

export function removeResumeHistoryDuplicateByMessageAnchor({ host }: SessionState, id: unknown) {
  const index = host.talkList.findIndex(
    (row) => row.type === 0 && row.chatFinish && sameId(row.id, id),
  )
  if (index >= 0) host.talkList.splice(index, 1)
}
