import { t, type TextKey } from '@/i18n'
import type { ChatRoom } from './room'

const period = 5000
const draws = 6

const rotations = new WeakMap<ChatRoom, ReturnType<typeof setInterval>>()

/** Shows a phrase that changes, so that a long wait looks alive. */
export function startThinkingPhrases(room: ChatRoom) {
  if (rotations.has(room)) return
  const next = () => (room.thinkingPhrase = otherThan(room.thinkingPhrase))
  next()
  rotations.set(room, setInterval(next, period))
}

export function stopThinkingPhrases(room: ChatRoom) {
  clearInterval(rotations.get(room))
  rotations.delete(room)
  room.thinkingPhrase = ''
}

function otherThan(shown: string): string {
  let phrase = shown
  for (let draw = 0; draw < draws && phrase === shown; draw++) phrase = composeThinkingPhrase()
  return phrase
}

const composeThinkingPhrase = () =>
  t('chat.thinkingTemplate', { A: pick('chat.thinkingPoolA'), B: pick('chat.thinkingPoolB') })

function pick(pool: TextKey): string {
  const phrases = t(pool).split('|').filter(Boolean)
  return phrases[Math.floor(Math.random() * phrases.length)] ?? ''
}
