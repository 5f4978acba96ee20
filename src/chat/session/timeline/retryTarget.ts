/*
 * Works out which user message and which reply a retry or a continuation starts from. A refused
 * turn is resolved from its rewrite snapshot or the id it aimed at, a recorded one from the ids in
 * its record. Both end in the same set of ids, and null means that there is nothing usable to
 * start from.
 */
import { operationKindFromServer, type OperationKind } from '../turn/kind'
import type { ChatOperation } from '../turn/operation'
import type { ChatMessage, RetryTarget } from './message'
import type { RewriteSnapshot } from './rewriteSnapshot'
import { isReplyRow, isUserRow, matchesId } from './rows'

/** Names the rows in every way in which they may be found later. */
export function retryTargetOf(user?: ChatMessage, reply?: ChatMessage): RetryTarget {
  // A missing row or id becomes an empty string: a user row with id 17, no chatId and no reply
  // gives '17' and three empty strings.
  return {
    sourceUserBubbleId: String(user?.id ?? ''),
    sourceUserChatId: user?.chatId ?? '',
    sourceAIBubbleId: String(reply?.id ?? ''),
    sourceAIChatId: reply?.chatId ?? '',
  }
}

interface RefusedTurn {
  operationKind: OperationKind
  rewriteSnapshot: RewriteSnapshot | null
  chatId: string
  payload: { chatId: string } | null
}

/** The target of a turn that was turned away. A message needs none: it is simply sent again. */
export function createPreAdmissionRetryTarget(
  timeline: readonly ChatMessage[],
  { operationKind, rewriteSnapshot, chatId, payload }: RefusedTurn,
): RetryTarget | null {
  if (operationKind === 'rewrite' || operationKind === 'retry_generation')
    return rewriteSnapshot && retryTargetOf(rewriteSnapshot.userBubble, rewriteSnapshot.aiBubble)
  if (operationKind !== 'continue') return null
  const target = chatId || payload?.chatId
  const index = timeline.findLastIndex((row) => isReplyRow(row) && matchesId(row, target))
  if (index < 0) return null
  return retryTargetOf(timeline.slice(0, index).findLast(isUserRow), timeline[index])
}

/** The target of a turn on record. Null when the rows don't hold what it started from. */
export function findRetryTarget(
  rows: ChatMessage[],
  operation: ChatOperation,
  replyAt: number,
): RetryTarget | null {
  const userBefore = (index: number) =>
    rows.slice(0, index).findLast((row) => isUserRow(row) && !row.isSummary)
  const reply = rows[replyAt]
  const sourceAt = rows.findIndex((row) => matchesId(row, operation.sourceChatId))
  const source = rows[sourceAt]
  let pair: [user?: ChatMessage, reply?: ChatMessage] = []
  // The source may be the reply itself, which is then paired with the user message before it. For
  // a user source, the recorded reply goes before the one found by position.
  if (source?.type === 0) pair = [userBefore(sourceAt), source]
  else if (source) pair = [source, reply ?? replyTo(rows, sourceAt)]
  else if (reply) pair = [userBefore(replyAt), reply]

  const kind = operationKindFromServer(operation.kind)
  const startsFromUser = kind === 'send' || kind === 'retry_generation'
  // With u3 as the last row and source, a send is usable without a reply, while a rewrite gives
  // null.
  const isUsable = startsFromUser ? pair[0] : isReplyRow(pair[1])
  return isUsable ? retryTargetOf(...pair) : null
}

function replyTo(rows: ChatMessage[], userAt: number): ChatMessage | undefined {
  // Only the first row that isn't a recap counts: in u1 u2 a3, u1 has no reply, since a3 answers
  // u2.
  const next = rows.slice(userAt + 1).find((row) => !row.isSummary)
  return isReplyRow(next) ? next : undefined
}
