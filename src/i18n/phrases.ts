import { pause, realClock, type Clock } from '@/platform/clock'
import type { TextKey } from './keys'
import { textList } from './lookup'

const period = 5000
const mostDraws = 6

/** One phrase of a text that holds several. */
export function pickPhrase(pool: TextKey, random = Math.random): string {
  const phrases = textList(pool)
  return phrases[Math.floor(random() * phrases.length)] ?? ''
}

/**
 * Shows a phrase that changes every few seconds, so that a long wait looks alive. Returns what
 * ends it.
 */
export function rotatePhrases(
  compose: () => string,
  show: (phrase: string) => void,
  clock: Clock = realClock,
): () => void {
  let isOver = false
  let shown = ''
  async function rotate() {
    while (!isOver) {
      let phrase = compose()
      for (let draw = 1; draw < mostDraws && phrase === shown; draw++) phrase = compose()
      show((shown = phrase))
      await pause(clock, period)
    }
  }
  void rotate()
  return () => void (isOver = true)
}
