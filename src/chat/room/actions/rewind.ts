/*
 * Reloads the conversation, by the chat id of the row, only once `askToRemove` has resolved to
 * something truthy.
 */
import { askToRewind } from '../../history'
import { chatIdOf, type ChatMessage } from '../../session'
import type { ChatRoom } from '../room'

export async function confirmRewind({ session }: ChatRoom, row: ChatMessage) {
  if (await session.askToRemove(row, askToRewind)) session.loadConversation(chatIdOf(row))
}
