/*
 * Keeps a changing phrase in the room from start to stop, with no more than one rotation for each
 * room.
 */
import { pickPhrase, rotatePhrases, t } from '@/i18n'
import type { ChatRoom } from './room'

/**
 * What ends each room's rotation. The weak keys let a forgotten room be collected.
 */
const rotations = new WeakMap<ChatRoom, () => void>()

/** Shows a phrase that changes, so that a long wait looks alive. */
export function startThinkingPhrases(room: ChatRoom) {
  if (rotations.has(room)) return
  const show = (phrase: string) => (room.thinkingPhrase = phrase)
  rotations.set(room, rotatePhrases(composeThinkingPhrase, show))
}

export function stopThinkingPhrases(room: ChatRoom) {
  // Stops the rotation before the phrase is emptied. A room without one is merely emptied.
  rotations.get(room)?.()
  rotations.delete(room)
  room.thinkingPhrase = ''
}

const composeThinkingPhrase = () =>
  t('chat.thinkingTemplate', {
    A: pickPhrase('chat.thinkingPoolA'),
    B: pickPhrase('chat.thinkingPoolB'),
  })
