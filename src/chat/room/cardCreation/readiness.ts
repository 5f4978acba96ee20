import { load } from '@/api/load'
import { canGenerateCard } from '@/studio'
import type { ChatRoom } from '../room'

declare module '@/api/answers' {
  interface Answers {
    'GET /ai/character/conversation/readiness': CardReadiness
  }
}

/** How far a conversation is from being a card. */
export interface CardReadiness {
  ready: boolean
  /** From 0 to 100. */
  score: number
  /** What is still missing. */
  suggestion?: string
  /** Credits for making it. */
  price?: number
}

const asking = new WeakSet<ChatRoom>()

/** Asked after each completed reply. Without an answer the last one stands. */
export async function fetchCardReadiness(room: ChatRoom) {
  const { conversationId } = room
  if (!conversationId || asking.has(room)) return
  asking.add(room)
  try {
    const url = '/ai/character/conversation/readiness'
    const readiness = await load(url, { conversationId }, { timeout: 8000 })
    if (room.conversationId === conversationId) room.cardReadiness = readiness
  } catch (error) {
    console.warn('The readiness of the card is not known:', error)
  } finally {
    asking.delete(room)
  }
}

export const canGenerate = ({ timeline, cardReadiness: readiness }: ChatRoom) =>
  canGenerateCard({ readiness, userMessageCount: timeline.filter(({ type }) => type === 1).length })
