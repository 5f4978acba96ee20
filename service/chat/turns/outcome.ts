import type { WritingError } from '../../model/languageModel'
import type { OperationKind, Outcome } from './turn'

/** Finish reasons of replies that an error ended. */
export const finishReasons: Record<WritingError, string> = {
  service_unavailable: 'error',
  rate_limit: 'rate_limit',
  model_refused: 'refusal',
  empty_response: 'empty_response',
  server_error: 'server_error',
  timeout: 'error',
  connection_error: 'network_error',
  content_filter: 'content_filter_input',
}

export const finalErrors: WritingError[] = ['model_refused', 'content_filter']

/** A stopped rewrite shorter than this isn't worth the reply that it would replace. */
const shortestRewrite = 5

/** Counts characters as people do. Each one found holds a copy of the text: its start has to do. */
export const isWorthReplacing = (text: string) =>
  [...new Intl.Segmenter().segment(text.trim().slice(0, 200))].length >= shortestRewrite

interface Ending {
  kind: OperationKind
  state: Outcome['state']
  /** The stored reply, when there is one. */
  chatId?: string
  text: string
  reasonCode?: string
}

export function outcomeOf({ kind, state, chatId, text, reasonCode }: Ending): Outcome {
  const retryable = state === 'failed_retryable' || state === 'interrupted'
  const reason = reasonCode && { reasonCode }
  if (!chatId)
    return {
      state,
      outputDisposition: 'none',
      ...reason,
      allowedActions: [retryActionOf(kind)],
      retryable,
    }
  const onlyThought = !text.trim()
  return {
    state,
    assistantChatId: chatId,
    outputDisposition: onlyThought ? 'reasoning_only' : 'full',
    ...(onlyThought ? { reasonCode: 'no_final_answer' } : reason),
    allowedActions: ['rewrite', 'continue'],
    retryable,
  }
}

function retryActionOf(kind: OperationKind) {
  if (kind === 'rewrite_response') return 'retry_rewrite'
  return kind === 'continue_response' ? 'retry_continue' : 'retry'
}
