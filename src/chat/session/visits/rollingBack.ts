/*
 * Asks the server to roll a conversation back and repeats the request until there is a verdict or
 * the time is up. The entry is stored before the first request, so an interrupted rollback goes on
 * under the same operation id. Each answer is classified and then finishes the rollback, fails it,
 * switches to the short form or schedules another attempt. session.rollback holds the entry of the
 * current attempt and also serves to recognize answers that come too late.
 */
import { isRefusedForGood } from '@/api/afterLostAnswer'
import { requestUrl } from '@/api/endpoints'
import { reasonOr } from '@/api/post'
import { t } from '@/i18n'
import { fieldsOf, firstText } from '../fields'
import { catchUp } from '../history/catchUp'
import { defaultModel } from '../progress/reports'
import type { SessionState } from '../state/SessionState'
import { newestStoredId } from '../timeline/rows'
import { isChatOperationVisibleOutcomeExpired } from '../turn/deadline'
import { createBackwardOperationEntry, type BackwardOperationEntry } from '../turn/rollbackEntry'
import { setRollbackAside, teardownStreamForConversationSwitch } from './leaving'

/** Seconds before each new attempt; the last one holds for all that follow. */
const retryDelays = [2, 5, 10, 20, 30, 60]

/**
 * Both 'pending' and 'retry' lead to another attempt later, while 'legacy_fallback' asks again at
 * once.
 */
type Verdict = 'success' | 'pending' | 'terminal_failure' | 'legacy_fallback' | 'retry'

/**
 * Rolls the conversation back to this message, which becomes the last one. What follows is removed up
 * to the newest one that the user has seen.
 */
export function loadConversation(
  session: SessionState,
  targetChatId: string,
  newestChatId = newestStoredId(session.host.talkList),
) {
  const { host, entries, surroundings } = session
  if (session.isTimelineMutationBlocked) return host.toast(t('chat.rollbackPending'))
  // A stored rollback is finished first, and the target chosen now is not used.
  if (resumePendingBackwardOperation(session)) return
  const now = surroundings.clock.now()
  const entry = createBackwardOperationEntry(host.conversationId, targetChatId, newestChatId, now)
  // Nothing is sent unless the entry is stored, because after a restart the operation could not be
  // repeated under its id.
  if (!entries.writePendingBackwardOperation(entry)) return host.toast(t('chat.rollbackFailed'))
  surroundings.report('chat_traceback', {
    model_name: host.model || defaultModel,
    role_id: host.roleId,
    conversation_id: host.conversationId,
    traceback_message_id: targetChatId,
  })
  void postPendingBackwardOperation(session, entry)
}

/** Goes on with a rollback that this conversation left unfinished. False when there is none. */
export function resumePendingBackwardOperation(session: SessionState): boolean {
  const entry = session.entries.readPendingBackwardOperation(session.host.conversationId)
  if (!entry) return false
  void postPendingBackwardOperation(session, entry)
  return true
}

/** Old servers know only the short form of this call. */
async function postPendingBackwardOperation(
  session: SessionState,
  entry: BackwardOperationEntry,
  isLegacy = false,
) {
  // Stops a waiting timer, so that a resumed rollback and its scheduled retry don't both send.
  session.cancelRollbackRetry()
  session.rollback = entry
  session.view.rollbackPending = true
  const { verdict, reason } = await askToRollBack(session, {
    conversationId: entry.conversationId,
    chatId: entry.targetChatId,
    ...(entry.newestChatId && { newestChatId: entry.newestChatId }),
    ...(!isLegacy && { rollbackMutationCapability: 'v1', clientOperationID: entry.operationId }),
  })
  // Compared by identity: leaving sets the field to null and a later attempt puts its own entry
  // there, so this answer no longer counts.
  if (session.rollback !== entry) return
  if (verdict === 'success') return finish(session, entry)
  // The short form is tried once. If it is turned down in the same way, the rollback fails below
  // instead of looping.
  if (verdict === 'legacy_fallback' && !isLegacy)
    return postPendingBackwardOperation(session, entry, true)
  if (verdict === 'terminal_failure' || verdict === 'legacy_fallback')
    return fail(session, entry, reason)
  if (verdict === 'pending' && isLegacy) session.host.toast(t('chat.rollbackRepairPending'))
  // The legacy flag lives only in the timer's callback; a rollback resumed from storage starts
  // with the full form again.
  scheduleRetry(session, entry, isLegacy)
}

async function askToRollBack({ surroundings }: SessionState, body: object) {
  const failed = t('chat.rollbackFailed')
  try {
    const { statusCode, data } = await surroundings.post(requestUrl.loadConversation, body)
    const verdict = classifyBackwardOperationResponse(statusCode, data)
    const isForGood = verdict === 'terminal_failure'
    return { verdict, reason: isForGood ? reasonOr(failed, fieldsOf(data)) : failed }
  } catch (error) {
    console.warn('The rollback got no answer and will be asked for again:', error)
    // A lost answer does not tell whether the rollback was done, so it is asked for again and not
    // reported as failed.
    return { verdict: 'retry', reason: failed } as const
  }
}

/**
 * The body is read before the status: 200 with status 'failed' is a failure, and 200 with an empty
 * body a success. Only when neither state nor code decides does the status count, so 202 is
 * pending and 502 is retried.
 */
export function classifyBackwardOperationResponse(statusCode: number, answer: unknown): Verdict {
  const body = fieldsOf(answer)
  const code = firstText(body.errorCode, body.error)
  const state = firstText(fieldsOf(body.operation).state, body.state, body.status)
  if (code === 'rollback_client_unsupported') return 'legacy_fallback'
  if (['completed', 'success'].includes(state)) return 'success'
  if (['accepted', 'generating', 'pending', 'repair_pending'].includes(state)) return 'pending'
  if (['mutation_in_progress', 'conversation_history_mutation_pending'].includes(code))
    return 'pending'
  // Even 'failed_retryable' ends this operation; another try needs a new rollback with its own id.
  if (['failed_retryable', 'failed_terminal', 'failed'].includes(state)) return 'terminal_failure'
  if (statusCode === 200) return 'success'
  if (statusCode === 202) return 'pending'
  return isRefusedForGood({ statusCode }) ? 'terminal_failure' : 'retry'
}

function scheduleRetry(session: SessionState, entry: BackwardOperationEntry, isLegacy: boolean) {
  const { host, entries, surroundings } = session
  const now = surroundings.clock.now()
  const isExpired = isChatOperationVisibleOutcomeExpired({
    agentTurn: host.multiPassEffective,
    now,
    localStartedAt: entry.createdAt,
  })
  // Counted from createdAt, which retries leave alone, so they can't put off the end.
  if (isExpired) return fail(session, entry, t('chat.rollbackTimedOut'))
  // Attempt 0 waits 2 seconds and attempt 5 waits 60; attempt 6 is past the list and takes the
  // last value, 60.
  const delay = retryDelays[entry.attempt] ?? retryDelays.at(-1)!
  const next = { ...entry, attempt: entry.attempt + 1, updatedAt: now }
  // If storing fails, the old entry is used again with its old count, so the same delay repeats
  // until the time limit.
  const stored = entries.writePendingBackwardOperation(next) ? next : entry
  session.cancelRollbackRetry = surroundings.clock.after(
    delay * 1000,
    () => void postPendingBackwardOperation(session, stored, isLegacy),
  )
}

async function finish(session: SessionState, entry: BackwardOperationEntry) {
  // Cleared first, so that a restart during the catch-up does not ask for a finished rollback
  // again.
  session.entries.clearPendingBackwardOperation(entry)
  teardownStreamForConversationSwitch(session, { invalidateHistory: true })
  // Until the timeline is new, a turn could start from a message that is gone.
  await catchUp(session)
  // The session may have been left or have begun another rollback during the catch-up, and that
  // state must stay.
  if (session.rollback === entry) setRollbackAside(session)
}

/** The history shows what stands, so that the room isn't left blank. */
async function fail(session: SessionState, entry: BackwardOperationEntry, notice: string) {
  session.entries.clearPendingBackwardOperation(entry)
  // Unlike after a success, the timeline is released before the catch-up.
  setRollbackAside(session)
  session.host.toast(notice)
  await catchUp(session)
}
