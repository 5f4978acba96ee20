/*
 * Turns a recorded turn into the finish reason and the marks that its row carries. The checks run
 * from the specific to the general and the first match wins, so their order decides whenever a
 * record fits several of them.
 */
import { trimmed } from '../fields'
import { operationKindFromServer } from '../turn/kind'
import { resolveChatErrorPresentation } from '../turn/errors'
import type { ChatOperation } from '../turn/operation'
import { AGENT_PROGRESS_PRESERVED } from './interruptedAgent'
import type { ChatMessage } from './message'

/** How the model or its host failed, each with words of its own. */
const modelFailures = [
  'service_unavailable',
  'timeout',
  'rate_limit',
  'content_filter',
  'model_refused',
]

/** How the row of a recorded turn ended. */
export function finishReasonForOperationProjection(
  operation: ChatOperation,
  row?: ChatMessage | null,
): string {
  const { state, reasonCode = '', outputDisposition, assistantChatId } = operation
  const hasNoAnswer = reasonCode === 'no_final_answer'
  // A completed turn keeps the reason its row already has; an empty or absent one becomes 'stop'.
  if (state === 'completed') return row?.finishReason || 'stop'
  if (reasonCode === 'no_final_answer_timeout') return 'reasoning_only_timeout'
  if (outputDisposition === 'reasoning_only') return 'reasoning_only'
  if (hasNoAnswer && trimmed(row?.thinkingContent)) return 'reasoning_only'
  if (modelFailures.includes(reasonCode))
    return resolveChatErrorPresentation(reasonCode).finishReason
  const isRewrite = operationKindFromServer(operation.kind) === 'rewrite'
  const isStopped = state === 'stopped'
  // Stands before the checks for empty and interrupted turns, so an interrupted rewrite with
  // disposition 'none' and no reply id still ends as below the threshold. A stopped rewrite passes
  // on to the checks below.
  if (isRewrite && !isStopped && outputDisposition === 'none' && !assistantChatId)
    return 'rewrite_below_threshold'
  if (hasNoAnswer || reasonCode === 'empty_response') return 'empty_response'
  // The state outranks the reason code here: an interrupted turn with preserved progress is
  // reported as 'interrupted'.
  if (state === 'interrupted') return 'interrupted'
  if (reasonCode === AGENT_PROGRESS_PRESERVED) return AGENT_PROGRESS_PRESERVED
  return isStopped ? 'user_stop' : 'server_error'
}

/** What a row takes over from the record of its turn. */
export const operationMarksOf = (operation: ChatOperation) => ({
  operation,
  operationKind: operationKindFromServer(operation.kind),
  allowedActions: operation.allowedActions,
})
