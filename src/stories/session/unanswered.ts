import { storedText, type KeyValueStorage } from '@/platform/storage'
import type { TurnRequest } from './state'

const keyOf = (conversationId: string) => `story_unanswered_${conversationId}`

/** Keeps what the reader wrote until the story has answered it: the line or the page may go. */
export function keepUnanswered(
  storage: KeyValueStorage,
  conversationId: string,
  request: TurnRequest,
) {
  if (!request.input) return
  try {
    storage.set(keyOf(conversationId), { ...request, accountId: storedText('accountId', storage) })
  } catch (error) {
    console.warn('A message is only kept while the page is open', error)
  }
}

export const forgetUnanswered = (storage: KeyValueStorage, conversationId: string) =>
  storage.remove(keyOf(conversationId))

export function unansweredIn(
  storage: KeyValueStorage,
  conversationId: string,
): TurnRequest | undefined {
  const kept = storage.get(keyOf(conversationId)) as TurnRequest | undefined
  // Devices may still hold one from before the times were counted.
  return kept && { input: kept.input, key: kept.key, times: kept.times || 1 }
}
