import { fieldsOf, sameId } from '../fields'
import { decidableMessages, decideMessages } from '../progress/undecided'
import { shouldRecoverTransientTurn, type PendingChatTurn } from '../state/pendingTurn'
import type { SessionState } from '../state/SessionState'
import { projectOperationOutcomesOntoHistory } from '../timeline/historyProjection'
import {
  keepOwnFields,
  mergeHistoryPage,
  rowsBeforePage,
  withoutGoneRows,
} from '../timeline/mergeHistory'
import type { ChatMessage } from '../timeline/message'
import { applyServerPrepTraces, carryPrepTrailAcrossHistoryRebuild } from '../timeline/prepTrail'
import { isUnfinishedReply } from '../timeline/rows'
import { recordsIn } from '../turn/operationList'

/** What stood when a page of the history was asked for. */
interface HistoryRequest {
  generation: number
  turn: PendingChatTurn | null
  /** The rows of the timeline, by id. */
  shown: ReadonlySet<ChatMessage['id']>
  /** The server had the turn already, so its records must know it. */
  isTurnAccepted: boolean
  /** The session only wants to catch up, so older pages stay. */
  isCatchingUp: boolean
  /** The messages that the answer decides about. */
  decidable: string[]
}

export function askForHistory(session: SessionState): HistoryRequest {
  session.awaitsHistory = true
  return {
    generation: session.conversationGeneration,
    turn: session.turn,
    shown: new Set(session.host.talkList.map((row) => row.id)),
    isTurnAccepted: !!session.turn && !shouldRecoverTransientTurn(session.turn),
    isCatchingUp: session.isBehind,
    decidable: decidableMessages(session),
  }
}

/** Drops pages still on their way: they lack the new reply, or bring back what it replaced. */
export function outdatePages(session: SessionState) {
  if (!session.awaitsHistory) return
  session.conversationGeneration += 1
  session.isBehind = true
}

export interface HistoryPage {
  asked: HistoryRequest
  /** 1 is the newest. */
  page: number
  /** Oldest first. */
  rows: ChatMessage[]
  /** The server's whole answer. */
  answer: unknown
}

/** Puts a page of the history on the timeline, around what is live there. */
export function showHistoryPage(session: SessionState, historyPage: HistoryPage) {
  const { host, view } = session
  const { asked, page, rows, answer } = historyPage
  const shown = host.talkList
  session.awaitsHistory = false
  if (page === 1) {
    session.isBehind = false
    session.stoppedTurn = null
    decideMessages(session, asked.decidable, rows, answer)
    // Older pages may tell of older turns only, and the newest decides how the chat goes on.
    view.knownOperations = recordsIn(answer)
  }
  const timeline = mergePage(session, historyPage, shown)
  host.talkList = tellOutcomes(session, timeline, answer, shown)
  if (page === 1) finishOwedReply(session, shown)
}

/** Tells the room of a reply whose last words were missed, such as while the socket was gone. */
function finishOwedReply(session: SessionState, shown: readonly ChatMessage[]) {
  const { host, owesReply } = session
  session.owesReply = false
  const last = host.talkList.at(-1)
  if (!owesReply || last?.type !== 0 || last.finishReason !== 'stop') return
  const isKnown = shown.some((row) => row.chatFinish && row.content === last.content)
  if (!isKnown) host.onReplyFinished(last)
}

function mergePage(session: SessionState, historyPage: HistoryPage, shown: ChatMessage[]) {
  const { asked, page, rows } = historyPage
  const kept = retainedTimelineForHistoryResponse(session, historyPage)
  const older = page === 1 && asked.isCatchingUp ? rowsBeforePage(shown, rows) : []
  // A turn that is over grows no more, and the stored reply is the whole one.
  const isUnderWay = !!session.turn || session.view.isStreamActive
  const isLive = (row: ChatMessage) =>
    isUnderWay && kept.some((live) => isUnfinishedReply(live) && sameId(live.id, row.id))
  const stored = keepOwnFields(rows, shown).filter((row) => !isLive(row))
  return [...older.filter((row) => !kept.includes(row)), ...mergeHistoryPage(kept, stored)]
}

/** Adds how the replies were prepared and how their turns ended. */
function tellOutcomes(
  { host: { conversationId, pic } }: SessionState,
  timeline: ChatMessage[],
  answer: unknown,
  shown: ChatMessage[],
): ChatMessage[] {
  const options = { conversationId, pic, lastKnownMessages: shown }
  const projected = projectOperationOutcomesOntoHistory(timeline, answer, options)
  return applyServerPrepTraces(
    carryPrepTrailAcrossHistoryRebuild(projected, shown),
    recordsIn(answer),
    fieldsOf(fieldsOf(answer).agentPrepTraces),
  )
}

/** The rows that a page of the history doesn't replace: older pages, what is live, what came since. */
function retainedTimelineForHistoryResponse(
  { host, turn, view }: SessionState,
  { asked, page, rows }: HistoryPage,
): ChatMessage[] {
  const { talkList } = host
  if (page !== 1 || (!turn && view.isStreamActive)) return talkList
  const isTurns = (id: unknown) => sameId(id, turn?.userBubbleId) || sameId(id, turn?.aiBubbleId)
  const isOfTurn = (row: ChatMessage) => isTurns(row.id) || isTurns(row.operationBubbleId)
  const others = turn && turn === asked.turn ? withoutGoneRows(talkList, rows) : []
  return talkList.filter((row) => isOfTurn(row) || !asked.shown.has(row.id) || others.includes(row))
}
