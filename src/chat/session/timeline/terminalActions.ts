/*
 * Finds the last finished reply, tells which actions it may offer, and turns a retry into row
 * indexes. Offers go by position: a row other than the last finished one gets none. Retries go by
 * the ids in the row's record, looked up afresh in the timeline passed in, and give null when the
 * needed rows are gone. The indexes hold for that timeline alone, so a caller must use them before
 * rows are added or removed.
 */
import type { OperationKind } from '../turn/kind'
import type { ChatMessage, RetryTarget } from './message'
import { isOfOperation, isUserRow, matchesId } from './rows'

type Timeline = readonly ChatMessage[]

/** What a terminal row may offer; the server names those that it accepts. */
const shownActions = [
  'retry',
  'retry_rewrite',
  'retry_continue',
  'rewrite',
  'continue',
  'switch_model',
] as const
export type TerminalAction = (typeof shownActions)[number]

/**
 * The item is the user's message for retry_generation, but the reply itself for rewrite and
 * continue.
 */
export type RetryAction =
  | { mode: 'retry_generation'; userIndex: number; terminalIndex: number; item: ChatMessage }
  | { mode: 'rewrite' | 'continue'; index: number; item: ChatMessage }
  | { mode: 'send' }

/** The last row of a conversation whose turn is over, or -1. */
export function latestTerminalAIIndex(timeline: Timeline): number {
  // Recaps and compact_no_input notices may follow a reply without hiding it. Any other row at the
  // end, such as a new user message, does hide it, as the search stops there and doesn't look
  // further back.
  const index = timeline.findLastIndex(
    (row) => !row.isSummary && row.finishReason !== 'compact_no_input',
  )
  const row = timeline[index]
  const isOver = row?.type === 0 && !row.operationBubbleId && row.chatFinish && !row.chatLoading
  return isOver ? index : -1
}

/**
 * Keeps the server's order, drops names that aren't known here and repeats. A row without a list
 * shows nothing, although terminalServerActionFor lets a wanted action through on such a row.
 */
export function terminalUIActionsFromAllowedActions(row: ChatMessage): TerminalAction[] {
  const shown = (row.allowedActions ?? []).flatMap(
    (action) => shownActions.find((known) => known === action) ?? [],
  )
  return [...new Set(shown)]
}

/** What the server calls the wanted action on this row. False when the row isn't the last one. */
export function terminalServerActionFor(
  timeline: Timeline,
  index: number,
  action: string,
): string | false {
  if (index < 0 || index !== latestTerminalAIIndex(timeline)) return false
  const { allowedActions: allowed, operationKind: kind } = timeline[index]!
  // No list means no limit, so the action goes out under its own name; an empty list refuses it.
  if (!allowed || allowed.includes(action)) return action
  // A plain retry may be listed under the name of the turn's kind: on a rewrite with
  // ["retry_rewrite"], "retry" becomes "retry_rewrite". On a send the same list gives an empty
  // text.
  const isRetryOfReply = action === 'retry' && (kind === 'rewrite' || kind === 'continue')
  return isRetryOfReply && allowed.includes(`retry_${kind}`) ? `retry_${kind}` : ''
}

export function isTerminalActionAllowed(timeline: Timeline, index: number, action: string) {
  return !!terminalServerActionFor(timeline, index, action)
}

/** How to retry a reply that carries no record. */
export function retryModeForAI(timeline: Timeline, index: number): 'rewrite' | 'continue' | '' {
  if (index < 0 || index !== latestTerminalAIIndex(timeline)) return ''
  const kind = timeline[index]!.operationKind
  if (kind === 'rewrite' || kind === 'continue') return kind
  // Recaps are passed over, so a reply that answers a message is rewritten even when a recap
  // stands between them.
  const before = timeline.slice(0, index).findLast((row) => !row.isSummary)
  return isUserRow(before) ? 'rewrite' : 'continue'
}

/**
 * Gives the first row in timeline order that fits one of the ids, whichever id that is. The type
 * keeps a message from being taken for a reply.
 */
const findIndexOf = (timeline: Timeline, type: 0 | 1, ...ids: unknown[]) =>
  timeline.findIndex((row) => row.type === type && ids.some((id) => matchesId(row, id)))

export function resolveOperationRetryAction(
  timeline: Timeline,
  row: ChatMessage,
  action = 'retry',
): RetryAction | null {
  const wanted = action.toLowerCase()
  // Continuing needs no retry record as long as the reply itself is found; otherwise the record
  // decides below.
  if (wanted === 'continue') {
    const index = findIndexOf(timeline, 0, row.operation?.assistantChatId || row.chatId)
    if (index >= 0) return { mode: 'continue', index, item: timeline[index]! }
  }
  const target = row.retryTarget
  if (!target) return null
  const kind = kindOfRetry(row, wanted)
  if (!kind) return null
  return kind === 'rewrite' || kind === 'continue'
    ? retryOfReply(timeline, target, kind)
    : retryOfGeneration(timeline, target, row)
}

/**
 * An action that names its kind wins over the kind of the row's own turn. A plain retry repeats
 * that turn, and gives undefined if the row has no kind.
 */
function kindOfRetry(row: ChatMessage, action: string): OperationKind | undefined {
  if (action === 'retry_rewrite') return 'rewrite'
  return action === 'retry_continue' || action === 'continue' ? 'continue' : row.operationKind
}

function retryOfGeneration(
  timeline: Timeline,
  target: RetryTarget,
  row: ChatMessage,
): RetryAction | null {
  const userIndex = findIndexOf(timeline, 1, target.sourceUserBubbleId, target.sourceUserChatId)
  // The failed row may be the very object passed in or another row of the same operation; the
  // first one found counts.
  const terminalIndex = timeline.findIndex(
    (other) => other === row || isOfOperation(other, row.operation),
  )
  if (userIndex < 0 || terminalIndex < 0) return null
  return { mode: 'retry_generation', userIndex, terminalIndex, item: timeline[userIndex]! }
}

function retryOfReply(
  timeline: Timeline,
  target: RetryTarget,
  mode: 'rewrite' | 'continue',
): RetryAction | null {
  const index = findIndexOf(timeline, 0, target.sourceAIBubbleId, target.sourceAIChatId)
  if (index < 0) return null
  const userIndex = findIndexOf(timeline, 1, target.sourceUserBubbleId, target.sourceUserChatId)
  // A rewrite answers the message right before the reply: with the reply at 3 the message must be
  // at 2. A continue goes on from the reply and doesn't look at this.
  if (mode === 'rewrite' && userIndex !== index - 1) return null
  return { mode, index, item: timeline[index]! }
}

/** A refused message is simply sent again; anything else needs the rows that it started from. */
export function resolvePreAdmissionRetryAction(
  timeline: Timeline,
  row: ChatMessage,
): RetryAction | null {
  // A send that does carry a record takes the other path and ends as retry_generation, so its
  // message isn't added twice.
  if (row.operationKind === 'send' && !row.retryTarget) return { mode: 'send' }
  return resolveOperationRetryAction(timeline, row, 'retry')
}
