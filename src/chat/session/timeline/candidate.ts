/*
 * Finds, removes and judges the row that a running turn fills, which carries the id of its reply
 * in operationBubbleId. The timeline passed in is never changed: each function that alters it
 * returns a new list.
 */
import { sameId } from '../fields'
import type { ChatMessage } from './message'
import { finishReasonOf, showsOutput } from './rows'

type Id = string | number | undefined

const notAdoptable = new Set(['empty_response', 'rewrite_below_threshold', 'server_error', 'error'])

export const isCandidate = (row: ChatMessage, aiBubbleId: Id) =>
  sameId(row.operationBubbleId, aiBubbleId)

/** The row that a running turn streams its reply into. */
export function findOperationCandidate(
  timeline: readonly ChatMessage[],
  aiBubbleId: Id,
): ChatMessage | null {
  // The row's own id counts too, so a row with id 7 is still found by 7 once its marker is
  // cleared. removeOperationCandidate goes by the marker alone and would leave that row standing.
  const found = timeline.find((row) => isCandidate(row, aiBubbleId) || sameId(row.id, aiBubbleId))
  return found ?? null
}

export function removeOperationCandidate(
  timeline: readonly ChatMessage[],
  aiBubbleId: Id,
): ChatMessage[] {
  return timeline.filter((row) => !isCandidate(row, aiBubbleId))
}

/** The candidate becomes an ordinary row. */
export function clearOperationCandidateMarker(
  timeline: readonly ChatMessage[],
  aiBubbleId: Id,
): ChatMessage[] {
  return timeline.map((row) => (isCandidate(row, aiBubbleId) ? withoutMarker(row) : row))
}

/**
 * Copies all other fields, so the row in the old list keeps its marker.
 */
export function withoutMarker({ operationBubbleId: _, ...row }: ChatMessage): ChatMessage {
  return row
}

export function hasOperationCandidateOutput(
  timeline: readonly ChatMessage[],
  aiBubbleId: Id,
): boolean {
  return showsOutput(findOperationCandidate(timeline, aiBubbleId) ?? undefined)
}

/** Whether the candidate is good enough to stand as a reply. */
export function isOperationCandidateAdoptable(
  timeline: readonly ChatMessage[],
  aiBubbleId: Id,
): boolean {
  const row = findOperationCandidate(timeline, aiBubbleId)
  // A row that is unfinished, shows no output or ended for one of the listed reasons is refused,
  // even if it has text.
  return !!row?.chatFinish && showsOutput(row) && !notAdoptable.has(finishReasonOf(row))
}

interface TurnRows {
  userBubbleId: Id
  aiBubbleId: Id
}

export function removeOwnedTurnBubbles(
  timeline: readonly ChatMessage[],
  { userBubbleId, aiBubbleId }: TurnRows,
): ChatMessage[] {
  // Takes out the question and the reply. The reply is matched by id as well as by marker, so it
  // also goes after its marker was cleared.
  return timeline.filter(
    (row) =>
      !sameId(row.id, userBubbleId) && !sameId(row.id, aiBubbleId) && !isCandidate(row, aiBubbleId),
  )
}
