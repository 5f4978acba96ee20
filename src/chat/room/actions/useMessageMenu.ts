/*
 * Turns a long press on a message into the menu panel of the room, once the login check has passed
 * and the press is reported. A short tap does nothing here.
 */
import { loginCheck } from '@/account'
import { useLongPress } from '@/ui/taps/useLongPress'
import type { ChatMessage } from '../../session'
import { useRoom, type ChatRoom } from '../room'
import { reportAction } from './reportAction'

/** Listeners for the part of a message that opens its menu when it is held down. */
export function useMessageMenu(row: () => ChatMessage) {
  const room = useRoom()
  // The row is read at the press, not at setup, so the menu gets the one that stands there by
  // then.
  return useLongPress(
    () => {},
    (at) => openMessageMenu(room, row(), at),
  )
}

export function openMessageMenu(room: ChatRoom, row: ChatMessage, at: { x: number; y: number }) {
  if (!loginCheck()) return
  const { content: message, type, isPinned } = row
  reportAction(room, 'chat_longpress', {
    message,
    message_index: room.timeline.indexOf(row),
    message_type: type === 0 ? 'ai' : 'user',
    is_pinned: !!isPinned,
  })
  room.panel = { name: 'menu', row, at }
}
