/*
 * Merges a loaded history page with the rows that must outlive it. A request notes the turn of its
 * moment, and the arriving answer is weighed against the session's present turn to see what it can
 * speak for. The newest page may end that turn, so this happens before the rows to keep are
 * chosen. Outcomes and the prep trail are laid over the merged rows at the end.
 */
import { t } from '@/i18n'
import type { ChatSession } from './ChatSession'
import { clearStreamState } from './endings'
import { fieldsOf, sameId } from './fields'
import { carryPrepTrailAcrossHistoryRebuild } from './multiPass/prepTrail'
import { settleOwedText } from './owedText'
import { recordDecides } from './reconciling'
import { projectOperationOutcomesOntoHistory } from './timeline/historyProjection'
import type { ChatMessage } from './timeline/message'
import { isUnfinishedReply, matchesId } from './timeline/rows'
import { normalizeChatOperationStatus } from './turn/operation'
import { authoritativePendingOperationDisposition, operationsIn } from './turn/operationList'
import { identityOf, shouldRecoverTransientTurn, type PendingChatTurn } from './turn/pendingTurn'

/** What stood when a page of the history was asked for. */
export interface HistoryRequest {
  generation: number
  turn: PendingChatTurn | null
  /** The server had the turn already, so its records must know it. */
  isTurnAccepted: boolean
}

/**
 * Acceptance is fixed at the time of asking. If the server takes the turn while the request is
 * under way, its absence from the answer proves nothing and must not end it.
 */
export const askForHistory = ({ turn, conversationGeneration }: ChatSession): HistoryRequest => ({
  generation: conversationGeneration,
  turn,
  isTurnAccepted: !!turn && !shouldRecoverTransientTurn(turn),
})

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
export function applyHistoryPage(session: ChatSession, { asked, page, rows, answer }: HistoryPage) {
  const { host, view } = session
  // Held from before the changes below, because the projection and the prep trail both need the
  // rows that were shown.
  const previous = host.talkList
  if (page === 1) {
    // The turn must be the very object that was asked about; one begun since then can't be ended
    // by this answer.
    if (session.turn && session.turn === asked.turn && asked.isTurnAccepted) {
      const outcome = authoritativePendingOperationDisposition(answer, identityOf(session.turn))
      if (outcome === 'terminal' || outcome === 'absent') clearStreamState(session)
    }
    session.isBehind = false
    settleOwedText(session, rows, answer)
  }
  const kept = retainedTimelineForHistoryResponse(session, asked, page)
  // While a reply is unfinished, its live row wins over the stored one with the same id, which may
  // hold less text. For other rows the stored version wins.
  const isLive = (row: ChatMessage) =>
    kept.some((live) => isUnfinishedReply(live) && sameId(live.id, row.id))
  const stored = rows.filter((row) => !isLive(row))
  // A kept row can be known by its own `id` or by its `chatId`, so both are tried; otherwise a
  // message could stand twice.
  const isStored = (row: ChatMessage) =>
    stored.some((other) => matchesId(other, row.id) || matchesId(other, row.chatId))
  const merged = [...stored, ...kept.filter((row) => !isStored(row))]

  view.knownOperations = (operationsIn(answer) ?? []).flatMap(
    (operation) => normalizeChatOperationStatus(operation) ?? [],
  )
  const projected = projectOperationOutcomesOntoHistory(merged, answer, {
    conversationId: host.conversationId,
    pic: host.pic,
    lastKnownMessages: previous,
    t,
  })
  host.talkList = carryPrepTrailAcrossHistoryRebuild(projected, previous)
  if (operationsIn(answer) && fieldsOf(answer).operationStatusAvailable === false)
    recordDecides(session, 'history_projection_unavailable', () => {})
}

/** The rows that a page of the history doesn't replace. */
function retainedTimelineForHistoryResponse(
  { host, turn, view }: ChatSession,
  asked: HistoryRequest,
  page: number,
): ChatMessage[] {
  if (page !== 1) return host.talkList
  // With the turn unchanged, the whole list stays while a reply streams or a turn is pending. With
  // neither, nothing is kept and the page replaces the timeline.
  if (!turn || turn === asked.turn) return view.isStreamActive || turn ? host.talkList : []
  // The turn began after the request, so the page can't contain it. Its question and reply stay,
  // and other rows give way to the page.
  return host.talkList.filter((row) =>
    [row.id, row.operationBubbleId].some(
      (id) => sameId(id, turn.userBubbleId) || sameId(id, turn.aiBubbleId),
    ),
  )
}
