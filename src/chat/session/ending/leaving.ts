import { requestUrl } from '@/api/endpoints'
import type { ChatSession } from '../ChatSession'
import { removeOrphanPlaceholder } from '../liveReply'
import { shouldRecoverTransientTurn } from '../turn/pendingTurn'
import { clearStreamState } from './endings'

export interface Teardown {
  /** Answers about the timeline that are still on their way no longer count. */
  invalidateHistory?: boolean
  /** A turn that the server still settles is found again at the next visit. */
  preserveDurableOperation?: boolean
}

/** Lets go of the turn in flight, because its page or its conversation goes away. */
export function teardownStreamForConversationSwitch(
  session: ChatSession,
  { invalidateHistory, preserveDurableOperation }: Teardown = {},
) {
  const turn = session.turn ?? session.owedTurn
  // A message that may not have arrived stands nowhere else.
  const mayBeLost = !!turn && shouldRecoverTransientTurn(turn)
  const isRecorded = !!preserveDurableOperation && !!turn?.followsRecord
  removeOrphanPlaceholder(session)
  clearStreamState(session, { keepEntry: mayBeLost || isRecorded })
  // What could be taken up again belongs to the conversation as it was.
  session.view.knownOperations = []
  session.view.modExpiry = null
  session.owedTurn = null
  session.isBehind = false
  session.cancelCatchUp()
  if (invalidateHistory) session.conversationGeneration += 1
}

/** Asks the server to stop writing in this conversation. The user has left, and isn't told. */
export async function chatStop({ host, surroundings }: ChatSession) {
  try {
    const body = { conversationId: host.conversationId }
    const { statusCode } = await surroundings.post(requestUrl.chatStop, body)
    if (statusCode !== 200) console.warn('The reply was not stopped:', statusCode)
  } catch (error) {
    console.warn('The reply could not be stopped:', error)
  }
}

/** A reply that is prepared in several passes goes on without its page. */
export const shouldStopGenerationOnPageUnload = ({ agentTurn }: { agentTurn: boolean }) =>
  !agentTurn
