import { findReplyElsewhere } from '../history/news'
import { awaitReply } from '../progress/liveReply'
import type { SessionState } from '../state/SessionState'
import { resumeStream } from '../stream/transport'
import { nextBubbleId } from '../timeline/bubbleId'

/** Lets a reply stream in that is written for another device. Here it is no turn, and leaves no entry. */
export function joinReply(session: SessionState) {
  const operation = findReplyElsewhere(session, session.view.knownOperations)
  if (!operation || session.isOver || session.isTimelineMutationBlocked) return
  session.joinedOperationId = operation.operationId
  awaitReply(session, nextBubbleId())
  resumeStream(session)
}
