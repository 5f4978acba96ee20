import { storage, storedText } from '@/platform/storage'
import { StoredEntries } from '../surroundings/storedEntries'
import { nextBubbleId } from '../timeline/bubbleId'
import { createPendingStreamEntry } from '../turn/streamEntry'

/** Who signs in while a role answers its guest reads the rest in the room, which finds the turn here. */
export function leaveGuestTurn(conversationId: string, message: string) {
  const accountId = storedText('accountId')
  const clientTurnId = `guest-turn-${nextBubbleId()}`
  const payload = { conversationId, message, accountId, clientTurnId }
  new StoredEntries(storage).writeLsEntry(conversationId, createPendingStreamEntry(payload))
}
