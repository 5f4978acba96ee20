/*
 * Sets the share panel with the room's rows and background, once loginCheck passes.
 */
import { loginCheck } from '@/account'
import type { ChatRoom } from '../room'

export function openShareDialog(room: ChatRoom) {
  const { timeline: rows, settings } = room
  if (loginCheck()) room.panel = { name: 'share', rows, background: settings.backgroundUrl }
}
