import {
  findOperationCandidate,
  isCandidate,
  isOperationCandidateAdoptable,
  removeOperationCandidate,
  withoutMarker,
} from './candidate'
import type { ChatMessage } from './message'
import { isReplyRow, isSameMessage, isUserRow, matchesId } from './rows'

/** The pair of rows that a rewrite would replace, kept until the new reply is certain. */
export interface RewriteSnapshot {
  userIndex: number
  aiIndex: number
  userBubble: ChatMessage
  aiBubble: ChatMessage
}

type Timeline = readonly ChatMessage[]
type Id = string | number | undefined

export function createRewriteSnapshot(
  timeline: Timeline,
  userIndex: number,
  aiIndex: number,
): RewriteSnapshot | null {
  const [userBubble, aiBubble] = [timeline[userIndex], timeline[aiIndex]]
  if (!isUserRow(userBubble) || !isReplyRow(aiBubble)) return null
  return { userIndex, aiIndex, userBubble: { ...userBubble }, aiBubble: { ...aiBubble } }
}

/** The user message before this reply, with the first reply to it. */
export function createRewriteSnapshotForAI(
  timeline: Timeline,
  aiIndex: number,
): RewriteSnapshot | null {
  if (!isReplyRow(timeline[aiIndex])) return null
  const userIndex = timeline.findLastIndex(
    (row, index) => index < aiIndex && isUserRow(row) && !row.isSummary,
  )
  if (userIndex < 0) return null
  const first = timeline.findIndex((row, index) => index > userIndex && isReplyRow(row))
  return createRewriteSnapshot(timeline, userIndex, first)
}

/** The user message with this id and the reply to it. */
export function createRewriteSnapshotForTarget(
  timeline: Timeline,
  chatId: Id,
): RewriteSnapshot | null {
  for (let userIndex = timeline.length - 1; userIndex >= 0; userIndex--) {
    const row = timeline[userIndex]
    if (!isUserRow(row) || !matchesId(row, chatId)) continue
    const next = timeline.findIndex((row, index) => index > userIndex && !row.isSummary)
    const snapshot = createRewriteSnapshot(timeline, userIndex, next)
    if (snapshot) return snapshot
  }
  return null
}

/** Takes the new reply away and puts back what it was to replace. */
export function restoreRewriteCandidate(
  timeline: Timeline,
  snapshot: RewriteSnapshot | null,
  aiBubbleId: Id,
): ChatMessage[] {
  const rows = removeOperationCandidate(timeline, aiBubbleId)
  if (!snapshot) return rows
  const { userBubble, aiBubble } = snapshot
  let userAt = rows.findIndex((row) => isSameMessage(row, userBubble))
  if (userAt < 0) {
    userAt = Math.min(snapshot.userIndex, rows.length)
    rows.splice(userAt, 0, { ...userBubble })
  }
  if (!rows.some((row) => isSameMessage(row, aiBubble)))
    rows.splice(Math.max(userAt + 1, snapshot.aiIndex), 0, { ...aiBubble })
  return rows
}

interface RewriteCommit {
  committed: boolean
  messages: ChatMessage[]
  reason?: 'ineligible_output'
}

/**
 * Puts the new reply in the place of the old one. Whatever followed the old one goes, but for the
 * recap that the new one has waited for: it stands behind the last message.
 */
export function commitRewriteCandidate(
  timeline: Timeline,
  snapshot: RewriteSnapshot | null,
  aiBubbleId: Id,
): RewriteCommit {
  const refused = { committed: false, messages: [...timeline] }
  const candidate = findOperationCandidate(timeline, aiBubbleId)
  if (!snapshot || !candidate?.chatFinish) return refused
  if (!isOperationCandidateAdoptable(timeline, aiBubbleId))
    return { ...refused, reason: 'ineligible_output' }
  const replacedAt = timeline.findIndex(
    (row) => !isCandidate(row, aiBubbleId) && isSameMessage(row, snapshot.aiBubble),
  )
  const end = replacedAt < 0 ? snapshot.aiIndex : replacedAt
  const last = timeline.findLastIndex((row) => !row.isSummary && row !== candidate)
  const before = timeline.filter((row, index) => index < end || (row.isSummary && index > last))
  const kept = removeOperationCandidate(before, aiBubbleId).filter((row) => row !== candidate)
  return { committed: true, messages: [...kept, withoutMarker(candidate)] }
}
