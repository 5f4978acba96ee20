import type { ChatMessage } from '../../session'
import { loginCheck } from '@/account'
import type { ChatRoom } from '../room'

/** A reply makes sense with the message that it answers. */
export function shareMessage(room: ChatRoom, row: ChatMessage) {
  if (!loginCheck()) return
  const before = room.timeline[room.timeline.indexOf(row) - 1]
  room.panel = { name: 'share', rows: before?.type === 1 ? [before, row] : [row] }
}
