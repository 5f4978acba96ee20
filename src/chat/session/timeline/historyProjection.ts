/*
 * Lays the server's turn records over a page of history rows. The records are first reduced to one
 * per operation, then applied one after another, so each step works on the rows that the step
 * before returned. A record either marks the reply it names or, when the turn has ended without
 * one, adds a virtual notice to the turn it started from. When the answer says that the records
 * are unavailable, those on the rows shown before are used instead.
 */
import { fieldsOf, type Fields } from '../fields'
import { prepTrailFromServerSteps } from '../multiPass/prepStep'
import {
  isChatOperationTerminal,
  normalizeChatOperationStatus,
  shouldApplyChatOperationStatus,
  type ChatOperation,
} from '../turn/operation'
import { operationsIn } from '../turn/operationList'
import { AGENT_PROGRESS_PRESERVED, interruptedAgentMarks } from './interruptedAgent'
import type { ChatMessage } from './message'
import { finishReasonForOperationProjection, operationMarksOf } from './operationOutcome'
import { findRetryTarget } from './retryTarget'
import { isOfOperation, isSameMessage, isUserRow, matchesId } from './rows'

interface ProjectionOptions {
  conversationId?: string
  pic?: string
  /** The rows shown before, for when the server can't read its records. */
  lastKnownMessages?: readonly ChatMessage[]
  /** How the turns were prepared, by operation: as the server recorded it, else as it was seen. */
  agentPrepTraces?: Fields
  agentPrepTrail?: readonly string[]
}

/** Shows on the rows of a history page how their turns ended, as the server's records tell. */
export function projectOperationOutcomesOntoHistory(
  timeline: ChatMessage[],
  answer: unknown,
  options: ProjectionOptions = {},
): ChatMessage[] {
  const sent = operationsIn(answer)
  if (!sent) return timeline
  const { operationStatusAvailable, agentPrepTraces } = fieldsOf(answer)
  if (operationStatusAvailable === false) return projectLastKnown(timeline, options)
  return project(timeline, sent, { ...options, agentPrepTraces: fieldsOf(agentPrepTraces) })
}

function projectLastKnown(timeline: ChatMessage[], options: ProjectionOptions): ChatMessage[] {
  const { conversationId, pic, lastKnownMessages = [] } = options
  const known = lastKnownMessages.map((row) => row.operation)
  const rows = project(timeline, known, { conversationId, pic })
  const unconfirmed = lastKnownMessages.filter(
    (row) => row.operationBubbleId || row.transportTransient || row.operationVirtual,
  )
  // A row that the page holds neither by operation nor by id would vanish on a reload, so it is
  // added at the end as a copy.
  const missing = unconfirmed.filter(
    (row) =>
      !rows.some((shown) => isOfOperation(shown, row.operation) || isSameMessage(shown, row)),
  )
  return [...rows, ...missing.map((row) => ({ ...row }))]
}

function project(timeline: ChatMessage[], sent: unknown[], options: ProjectionOptions) {
  return newestOf(sent, options.conversationId)
    .filter((operation) => operation.kind !== 'backward')
    .reduce((rows, operation) => projectOne(rows, operation, options), timeline)
}

/** One record for each operation, in the order in which they were first named. */
function newestOf(sent: unknown[], conversationId = ''): ChatOperation[] {
  const known = new Map<string, ChatOperation>()
  for (const raw of sent) {
    const operation = normalizeChatOperationStatus(raw)
    if (!operation?.conversationId) continue
    if (conversationId && operation.conversationId !== conversationId) continue
    // Setting a known key again keeps its first place in the map: A1, B1, A2 comes out as A2, B1
    // when A2 supersedes A1.
    if (shouldApplyChatOperationStatus(known.get(operation.operationId), operation))
      known.set(operation.operationId, operation)
  }
  return [...known.values()]
}

function projectOne(
  timeline: ChatMessage[],
  operation: ChatOperation,
  options: ProjectionOptions,
): ChatMessage[] {
  const marked = timeline.find((row) => isOfOperation(row, operation))
  if (marked && !shouldApplyChatOperationStatus(marked.operation, operation)) return timeline
  // Drops the notice of an earlier run, which is built again below if it is still due. The filter
  // also gives a new array, so the writes below leave the caller's timeline alone.
  const rows = timeline.filter((row) => !(row.operationVirtual && isOfOperation(row, operation)))
  const replyAt = rows.findIndex(
    (row) => row.type === 0 && matchesId(row, operation.assistantChatId),
  )
  const reply = rows[replyAt]
  // The retry target is looked up by index, so this has to happen before the splice moves any
  // rows.
  const marks = {
    ...operationMarksOf(operation),
    retryTarget: findRetryTarget(rows, operation, replyAt),
    finishReason: finishReasonForOperationProjection(operation, reply),
  }
  const sourceAt = rows.findIndex((row) => matchesId(row, operation.sourceChatId))
  // In the notice the later spreads win: the trail comes last because its marks turn off
  // systemOnly and isApplicationError, which noticeOf sets. A turn that isn't terminal, or whose
  // source isn't among the rows, gets no notice.
  if (reply) rows[replyAt] = { ...reply, ...marks }
  else if (sourceAt >= 0 && isChatOperationTerminal(operation))
    rows.splice(endOfTurn(rows, sourceAt), 0, {
      ...noticeOf(operation, options),
      ...marks,
      ...trailOf(operation, options),
    })
  return rows
}

/** The lines of a preparation that broke off, and can be taken up again. */
function trailOf(
  { operationId, reasonCode }: ChatOperation,
  { agentPrepTraces, agentPrepTrail = [] }: ProjectionOptions,
): Partial<ChatMessage> {
  if (reasonCode !== AGENT_PROGRESS_PRESERVED) return {}
  const recorded = prepTrailFromServerSteps(agentPrepTraces?.[operationId])
  const prepTrail = recorded.length ? recorded : [...agentPrepTrail]
  return prepTrail.length ? { prepTrail, prepTrailCollapsed: true, ...interruptedAgentMarks } : {}
}

/** A notice goes behind a reply that was to be replaced: there it can offer another try. */
function endOfTurn(rows: ChatMessage[], sourceAt: number): number {
  // For u1 a2 u3 with source u1, the next user row is at 2, so the notice lands between a2 and u3.
  // Without a later user row it goes to the end.
  const next = rows.findIndex((row, index) => index > sourceAt && isUserRow(row))
  return next < 0 ? rows.length : next
}

/**
 * The id is derived from the operation, so a notice that is built again keeps it.
 */
const noticeOf = (operation: ChatOperation, { pic = '' }: ProjectionOptions): ChatMessage => ({
  id: `operation-status-${operation.operationId}`,
  type: 0,
  content: '',
  pic,
  chatFinish: true,
  systemOnly: true,
  isApplicationError: true,
  operationVirtual: true,
})
