/*
 * Turns a failed call into an error type, and an error type into a message for the user and an
 * ending for the row. The table of types joins the two steps: both the server's own codes and the
 * types derived from a status are looked up there. A type that the table lacks still gets a
 * message and can be retried, so new server codes need no change here to be shown.
 */
import { t, type TextKey } from '@/i18n'
import { fieldsOf, trimmed } from '../fields'

/**
 * Without either flag the error can be retried.
 */
interface ErrorWords {
  message: TextKey
  /** Goes on the row; the chat room draws its notice and its button from it. */
  finishReason: string
  /** The same message would be refused again. */
  isFinal?: true
  /** The conversation went on elsewhere: what the user asked for may no longer be what they want. */
  isOutdated?: true
}

/**
 * Shared by the server's own code and by http_402, so both forms of the same refusal look alike.
 */
const outOfCredits: ErrorWords = {
  message: 'chat.point_no_tips',
  finishReason: 'insufficient_credits',
  isFinal: true,
}
/**
 * The finishReason here is also the name of an error type with another meaning: the type
 * conversation_stale ends a row with chat_gone. Endings must therefore not be fed back in as
 * types.
 */
const notGenerated: ErrorWords = {
  message: 'error.replyNotGenerated',
  finishReason: 'conversation_stale',
  isOutdated: true,
}
const stillChanging: ErrorWords = {
  message: 'chat.rollbackInProgressNotice',
  finishReason: 'mutation_in_progress',
}
/**
 * Serves as an entry of its own and as the message for types that the table lacks.
 */
const connectionError: ErrorWords = {
  message: 'error.connectionError',
  finishReason: 'network_error',
}

/**
 * A Map finds just the keys put in, where a plain object would also answer to inherited names such
 * as "constructor".
 */
const errors = new Map<string, ErrorWords>(
  Object.entries({
    service_unavailable: { message: 'error.serviceUnavailable', finishReason: 'error' },
    rate_limit: { message: 'error.rateLimit', finishReason: 'rate_limit' },
    model_refused: { message: 'error.modelRefused', finishReason: 'refusal' },
    empty_response: { message: 'error.emptyResponse', finishReason: 'empty_response' },
    server_error: { message: 'error.serverError', finishReason: 'server_error' },
    server_busy: { message: 'error.serverError', finishReason: 'server_error' },
    timeout: { message: 'error.timeout', finishReason: 'error' },
    connection_error: connectionError,
    insufficient_credits: outOfCredits,
    http_402: outOfCredits,
    quota_exhausted: {
      message: 'chat.freeQuotaExhaustedTitle',
      finishReason: 'quota_exhausted',
      isFinal: true,
    },
    account_banned: {
      message: 'chat.accountBanned',
      finishReason: 'account_banned',
      isFinal: true,
    },
    message_invalid: {
      message: 'error.messageTooLong',
      finishReason: 'message_invalid',
      isFinal: true,
    },
    compact_retryable: { message: 'error.compactRetryable', finishReason: 'compact_retryable' },
    operation_in_progress: {
      message: 'chat.operationPending',
      finishReason: 'operation_in_progress',
    },
    mutation_in_progress: stillChanging,
    conversation_history_mutation_pending: stillChanging,
    rewrite_target_not_persisted: notGenerated,
    rewrite_target_not_latest: {
      message: 'chat.editLatestAIOnly',
      finishReason: 'rewrite_target_not_latest',
      isOutdated: true,
    },
    rewrite_target_invalid: {
      message: 'chat.rewriteTargetChanged',
      finishReason: 'rewrite_target_invalid',
      isOutdated: true,
    },
    continue_target_invalid: notGenerated,
    conversation_stale: { message: 'error.chatGone', finishReason: 'chat_gone' },
    // The room asks what is to become of the message instead.
    mod_expiry_ack_required: { message: 'error.modsExpired', finishReason: 'error' },
    role_deleted: { message: 'chat.roleDeleted', finishReason: 'role_deleted', isFinal: true },
    content_filter: { message: 'error.contentFilter', finishReason: 'content_filter_input' },
  } satisfies Record<string, ErrorWords>),
)

/**
 * Outdated errors can't be retried either; isOutdated lets a caller tell them from final ones.
 */
interface ChatErrorPresentation {
  finishReason: string
  canRetry: boolean
  isOutdated: boolean
}

/**
 * The type is looked up as given, without trimming. An unknown one gets the connection message,
 * though its row ends with "error" and not "network_error".
 */
export function resolveChatErrorMessage(errorType: string): string {
  return t((errors.get(errorType) ?? connectionError).message)
}

export function resolveChatErrorPresentation(errorType: string | undefined): ChatErrorPresentation {
  // The default applies before trimming: undefined and an empty text become connection_error,
  // while blanks become an empty text that no entry matches.
  const type = (errorType || 'connection_error').trim()
  const { finishReason = 'error', isFinal = false, isOutdated = false } = errors.get(type) ?? {}
  return { finishReason, canRetry: !isFinal && !isOutdated, isOutdated }
}

/** The error type of a failed call: the server's own word, else what its status means. */
export function resolveChatErrorTypeFromFailure(failure: unknown): string {
  const outer = fieldsOf(failure)
  // The status and body may sit on a nested response or on the failure itself; the nested ones are
  // preferred.
  const response = fieldsOf(outer.response ?? outer)
  const body = fieldsOf(response.data ?? outer.data)
  // Codes that aren't text are passed over, so a numeric code in the body can't hide the status.
  const code = [body.errorCode, body.code, outer.errorCode].find((code) => typeof code === 'string')
  if (trimmed(code)) return trimmed(code)
  // A failure without a status counts as 0 and ends as connection_error: no answer came. A 404
  // gives server_error.
  const status = Number(
    response.statusCode ?? response.status ?? outer.statusCode ?? outer.status ?? 0,
  )
  if (status === 402) return 'insufficient_credits'
  if (status === 408) return 'timeout'
  if (status === 429) return 'rate_limit'
  return status >= 400 ? 'server_error' : 'connection_error'
}
