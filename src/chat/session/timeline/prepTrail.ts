import type { Fields } from '../fields'
import { prepTrailFromServerSteps } from '../multiPass/prepStep'
import type { ChatOperation } from '../turn/operation'
import { AGENT_PROGRESS_PRESERVED, interruptedAgentMarks } from './interruptedAgent'
import type { ChatMessage } from './message'
import { isSameMessage, isUnfinishedReply, matchesId } from './rows'

type Timeline = readonly ChatMessage[]

/**
 * Rows that were built anew from the history lack what only this device saw: the steps before the
 * reply and the blocks after it. They take it from the rows that they replace.
 */
export function carryPrepTrailAcrossHistoryRebuild(next: ChatMessage[], previous: Timeline) {
  const sources = previous.filter((row) => row.prepTrail?.length || row.passBlocks?.length)
  if (!sources.length) return next
  return next.map((row) => {
    const source = sources.find((source) => isSameMessage(source, row))
    return source ? withTrailOf(source, row) : row
  })
}

function withTrailOf(source: ChatMessage, row: ChatMessage): ChatMessage {
  const carried = { ...row }
  if (!row.passBlocks?.length && source.passBlocks) carried.passBlocks = source.passBlocks
  if (row.prepTrail?.length || !source.prepTrail?.length) return carried
  carried.prepTrail = source.prepTrail
  carried.prepTrailCollapsed = source.prepTrailCollapsed !== false
  const isCutOff = row.finishReason === AGENT_PROGRESS_PRESERVED && !row.agentInterrupted
  return isCutOff ? { ...carried, ...interruptedAgentMarks } : carried
}

/** A trail that the user unfolded stays open while its reply is written. */
export function resolvePendingPrepTrailCollapsed(timeline: Timeline): boolean {
  const live = timeline.at(-1)
  return !(isUnfinishedReply(live) && live.prepTrailCollapsed === false)
}

/** Gives rows the trails that the server recorded. */
export function applyServerPrepTraces(
  timeline: ChatMessage[],
  operations: ChatOperation[],
  traces: Fields,
): ChatMessage[] {
  const trails = operations.flatMap(({ operationId, assistantChatId, sourceChatId }) => {
    const trail = prepTrailFromServerSteps(traces[operationId])
    return trail.length ? [{ chatId: assistantChatId || sourceChatId, trail }] : []
  })
  if (!trails.length) return timeline
  return timeline.map((row) => {
    const found = trails.find(({ chatId }) => matchesId(row, chatId))
    if (!found || row.prepTrail?.length) return row
    return { ...row, prepTrail: found.trail, prepTrailCollapsed: true }
  })
}
