/*
 * Tells by its finish reason how a reply ended: a kind, a label, perhaps a second line and one way
 * on. Texts that several reasons share are constants, spread into the table, where the keys after
 * the spread add to them. noticeOf first rules out the ends that need no word, then looks into the
 * table and falls back to the plain model error. An action given here is only a proposal, which
 * noticeButtons may still withhold.
 */
import type { TextKey } from '@/i18n'
import type { ChatMessage } from '../../session'

/**
 * A kind is coarser than a reason: "account_banned" and "message_invalid" are both "filtered", and
 * only their labels tell them apart.
 */
export type NoticeKind =
  | 'model-error'
  | 'network-error'
  | 'server-error'
  | 'rate-limit'
  | 'filtered'
  | 'compact-retryable'
  | 'quota'
  | 'stopped'
  | 'length-cap'
  | 'outcome-unconfirmed'

/**
 * noticeButtons treats these in three ways: "retry" and "continue" have to be possible in the
 * timeline, the two that begin with "open_" depend on mayOffer, and "refresh_history" passes
 * without either check.
 */
export type NoticeAction = 'retry' | 'continue' | 'refresh_history' | 'open_vip' | 'open_checkin'

/**
 * Only `kind` and `label` are required. "role_deleted" has no more than these, so its notice
 * brings no button.
 */
interface Notice {
  kind: NoticeKind
  label: TextKey
  sub?: TextKey
  /** "retry" and "continue" stand only where the row can take them. */
  action?: NoticeAction
}

/**
 * `as const` keeps the literal types. Widened to `string`, the kind and the label would no longer
 * satisfy `Notice` in the table.
 */
const filtered = { kind: 'filtered', label: 'systemMsg.filtered' } as const
const lengthCap = {
  kind: 'length-cap',
  label: 'systemMsg.lengthCap',
  sub: 'systemMsg.lengthCapSub',
  action: 'continue',
} as const
/**
 * Takes over the kind and the action of `lengthCap`, so "interrupted" and "incomplete" offer
 * "continue" as well and differ only in their two texts.
 */
const interrupted = {
  ...lengthCap,
  label: 'chat.turnInterrupted',
  sub: 'chat.turnRetryable',
} as const
const stopped = {
  kind: 'stopped',
  label: 'systemMsg.stopped',
  sub: 'systemMsg.stoppedSub',
  action: 'continue',
} as const
/**
 * Has no action, because its two users part there: "network_error" is tried again,
 * "history_load_error" reads the history anew.
 */
const networkError = {
  kind: 'network-error',
  label: 'systemMsg.networkError',
  sub: 'systemMsg.networkErrorSub',
} as const
/**
 * Serves twice: with a second line and "retry" for "error", and bare as the fallback for unknown
 * reasons.
 */
const modelError = { kind: 'model-error', label: 'systemMsg.modelError' } as const
/**
 * Isn't a whole notice, as it lacks a label. Both reasons that spread it have to bring their own.
 */
const targetChanged = {
  kind: 'model-error',
  sub: 'chat.rewriteTargetChangedSub',
  action: 'refresh_history',
} as const

/** How a turn that didn't simply end is told, by its finish reason. */
const notices = new Map<string, Notice>(
  Object.entries({
    content_filter: { ...filtered, sub: 'systemMsg.filteredSub', action: 'retry' },
    content_filter_input: { ...filtered, sub: 'error.contentFilter' },
    refusal: { ...filtered, sub: 'systemMsg.filteredSub', action: 'retry' },
    length: lengthCap,
    context_overflow: lengthCap,
    interrupted,
    incomplete: interrupted,
    reasoning_only: {
      kind: 'model-error',
      label: 'chat.noFinalAnswer',
      sub: 'chat.turnRetryable',
      action: 'retry',
    },
    reasoning_only_timeout: {
      kind: 'model-error',
      label: 'chat.noFinalAnswerTimeout',
      sub: 'chat.turnRetryable',
      action: 'retry',
    },
    empty_response: {
      kind: 'model-error',
      label: 'error.emptyResponse',
      sub: 'chat.turnRetryable',
      action: 'retry',
    },
    rewrite_below_threshold: {
      kind: 'model-error',
      label: 'chat.rewriteBelowThreshold',
      sub: 'chat.turnRetryable',
      action: 'retry',
    },
    error: { ...modelError, sub: 'systemMsg.modelErrorSub', action: 'retry' },
    pause_turn: stopped,
    user_stop: stopped,
    agent_progress_preserved: {
      kind: 'model-error',
      label: 'multiPass.interruptedNotice',
      sub: 'multiPass.interruptedNoticeSub',
    },
    outcome_unconfirmed: {
      kind: 'outcome-unconfirmed',
      label: 'chat.operationStatusUnavailable',
      sub: 'chat.operationStatusUnavailableSub',
      action: 'refresh_history',
    },
    rate_limit: {
      kind: 'rate-limit',
      label: 'systemMsg.rateLimit',
      sub: 'systemMsg.rateLimitSub',
      action: 'retry',
    },
    service_unavailable: { kind: 'server-error', label: 'error.serviceUnavailable' },
    server_error: {
      kind: 'server-error',
      label: 'systemMsg.serverError',
      sub: 'systemMsg.serverErrorSub',
      action: 'retry',
    },
    network_error: { ...networkError, action: 'retry' },
    history_load_error: { ...networkError, action: 'refresh_history' },
    insufficient_credits: { kind: 'quota', label: 'chat.point_no_tips', action: 'open_vip' },
    quota_exhausted: {
      kind: 'quota',
      label: 'chat.freeQuotaExhaustedTitle',
      sub: 'chat.freeQuotaExhaustedDesc',
      action: 'open_checkin',
    },
    compact_retryable: {
      kind: 'compact-retryable',
      label: 'chat.compactFailed',
      sub: 'error.compactRetryable',
      action: 'retry',
    },
    conversation_stale: {
      kind: 'model-error',
      label: 'error.replyNotGenerated',
      action: 'retry',
    },
    role_deleted: { kind: 'model-error', label: 'chat.roleDeleted' },
    chat_gone: {
      kind: 'model-error',
      label: 'error.chatGone',
      sub: 'error.chatGoneSub',
      action: 'retry',
    },
    account_banned: {
      kind: 'filtered',
      label: 'chat.accountBanned',
      sub: 'error.accountBannedSub',
    },
    message_invalid: { kind: 'filtered', label: 'error.messageTooLong' },
    operation_in_progress: { kind: 'model-error', label: 'chat.operationPending' },
    mutation_in_progress: { kind: 'model-error', label: 'chat.rollbackInProgressNotice' },
    rewrite_target_not_latest: { ...targetChanged, label: 'chat.editLatestAIOnly' },
    rewrite_target_invalid: { ...targetChanged, label: 'chat.rewriteTargetChanged' },
  } satisfies Record<string, Notice>),
)

/**
 * Ends that pass in silence; the empty string stands for a row without a reason. A new reason that
 * needs no word belongs here, since without an entry it would be told as a model error.
 */
const untold = ['', 'stop', 'resume_unavailable', 'compact_no_input']

/** What is to be said about the end of this reply, if anything. */
export function noticeOf(row: ChatMessage): Notice | undefined {
  const reason = row.finishReason ?? ''
  // A row that is still being written says nothing, whatever its reason. An interrupted agent is
  // silent as well, even where the table has an entry for the reason.
  if (!row.chatFinish || row.agentInterrupted || untold.includes(reason)) return undefined
  // "odd" isn't in the table, so it gets the bare model error, which has no action and thus no
  // button of its own.
  return notices.get(reason) ?? modelError
}
