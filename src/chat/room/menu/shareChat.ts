import { loginCheck } from '@/account'
import type { ChatRoom } from '../room'

export function openShareDialog(room: ChatRoom) {
  if (loginCheck()) room.panel = { name: 'share', rows: room.timeline }
}
