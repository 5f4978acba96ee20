import { chatIdOf, type ChatMessage, type TurnRequest } from '@/chat/session'
import { latestCanonicalAIIndex } from '@/chat/session/timeline/latestReply'
import { createRewriteSnapshotForAI } from '@/chat/session/timeline/rewriteSnapshot'

/** Asks for another reply in place of the latest. */
export function rewriteOf(timeline: ChatMessage[]): TurnRequest | undefined {
  const snapshot = createRewriteSnapshotForAI(timeline, latestCanonicalAIIndex(timeline))
  if (!snapshot) return undefined
  const { userBubble } = snapshot
  return { kind: 'rewrite', chatId: chatIdOf(userBubble), message: userBubble.content, snapshot }
}

/** Asks for more of the latest reply. */
export function continuationOf(timeline: ChatMessage[]): TurnRequest | undefined {
  const reply = timeline[latestCanonicalAIIndex(timeline)]
  return reply && { kind: 'continue', chatId: chatIdOf(reply) }
}
