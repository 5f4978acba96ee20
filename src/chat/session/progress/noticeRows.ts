/*
 * Adds rows to the end of the timeline that tell how a turn ended: a stream state with its text,
 * an error, or an outcome that is still open. They share one helper, which clears away an empty
 * waiting reply, adds a finished row and scrolls down to it.
 */
import type { SessionState } from '../state/SessionState'
import { nextBubbleId } from '../timeline/bubbleId'
import type { ChatMessage } from '../timeline/message'
import { showsOutput } from '../timeline/rows'
import { resolveChatErrorPresentation } from '../turn/errors'
import { removeOrphanPlaceholder } from './liveReply'

/** A row that says how a turn ended. The room draws its notice from the finish reason. */
function appendNotice(
  session: SessionState,
  finishReason: string,
  more: Partial<ChatMessage> = {},
) {
  // This has to run before the push, because it looks at the last row only.
  removeOrphanPlaceholder(session)
  session.host.talkList.push({
    id: nextBubbleId(),
    type: 0,
    content: '',
    pic: session.host.pic,
    chatFinish: true,
    finishReason,
    ...more,
  })
  session.host.scrollToBottom()
}

export function appendStreamStateMessage(
  session: SessionState,
  text: string,
  finishReason: string,
) {
  appendNotice(session, finishReason, { content: text })
}

export function appendChatErrorBubble(
  session: SessionState,
  errorType: string,
  more: Partial<ChatMessage> = {},
) {
  const { finishReason, isOutdated } = resolveChatErrorPresentation(errorType)
  // The order of the spreads matters: for an outdated error the empty action list replaces the one
  // the caller passed.
  appendNotice(session, finishReason, {
    ...more,
    ...(isOutdated && { allowedActions: [] }),
    isApplicationError: true,
    systemOnly: true,
  })
}

/** The reply may still come; the user can look for it. */
export function announceOutcomeUnconfirmed(session: SessionState) {
  // A last reply that already shows output gets no notice; a user's row or an empty reply at the
  // end does.
  const last = session.host.talkList.at(-1)
  if (last?.type === 0 && showsOutput(last)) return
  appendNotice(session, 'outcome_unconfirmed', { systemOnly: true })
}
