import { requestUrl } from '@/api/endpoints'
import { clearStreamState } from '../ending/endings'
import { removeOrphanPlaceholder } from '../progress/liveReply'
import { shouldRecoverTransientTurn } from '../state/pendingTurn'
import type { SessionState } from '../state/SessionState'

export interface Teardown {
  /** Answers about the timeline that are still on their way no longer count. */
  invalidateHistory?: boolean
  /** A turn that the server still settles is found again at the next visit. */
  preserveDurableOperation?: boolean
  /** The server is asked to stop writing. */
  isStopped?: boolean
}

/** Lets go of the turn in flight, because its page or its conversation goes away. */
export function teardownStreamForConversationSwitch(
  session: SessionState,
  { invalidateHistory, preserveDurableOperation, isStopped }: Teardown = {},
) {
  const { turn } = session
  // A message that may not have arrived stands nowhere else.
  const mayBeLost = !!turn && shouldRecoverTransientTurn(turn)
  const isRecorded = !!preserveDurableOperation && !!turn?.followsRecord
  removeOrphanPlaceholder(session)
  clearStreamState(session, { keepEntry: mayBeLost || isRecorded, isStopped })
  // What could be taken up again belongs to the conversation as it was.
  session.view.knownOperations = []
  session.view.modExpiry = null
  session.isBehind = false
  session.cancelCatchUp()
  if (invalidateHistory) session.conversationGeneration += 1
}

/** Forgets the rollback here. If it is not over, the next visit of its conversation asks again. */
export function setRollbackAside(session: SessionState) {
  session.cancelRollbackRetry()
  session.rollback = null
  session.view.rollbackPending = false
}

/**
 * The room is gone. A reply that is prepared in several passes goes on without it, and so does one
 * that is written for another device.
 */
export function leave(session: SessionState) {
  const { host, surroundings, turn, stream, givenUpStream } = session
  const own = turn ? stream : givenUpStream
  const isStopped = !!own && !!surroundings.accountId() && !host.multiPassEffective
  if (isStopped) void chatStop(session, own.id)
  teardownStreamForConversationSwitch(session, {
    preserveDurableOperation: true,
    invalidateHistory: true,
    isStopped,
  })
  setRollbackAside(session)
  session.cancelStop()
  session.isOver = true
}

/** Asks the server to stop writing in this conversation. The user has left, and isn't told. */
async function chatStop({ host, surroundings }: SessionState, streamId?: string) {
  try {
    const { conversationId } = host
    // The stream is named, since a turn that is sent right after coming back has to go on.
    const body = { conversationId, ...(streamId && { streamId }) }
    const { statusCode } = await surroundings.post(requestUrl.chatStop, body)
    if (statusCode !== 200) console.warn('The reply was not stopped:', statusCode)
  } catch (error) {
    console.warn('The reply could not be stopped:', error)
  }
}
