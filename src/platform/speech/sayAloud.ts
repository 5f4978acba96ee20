import type { SoundEvents } from '../audio'
import { findVoice } from './deviceVoices'
import { piecesOf } from './piecesOf'
import type { Words } from './words'

/** Some devices take words, and never say any. */
const longestSilence = 5000

/** Kept here, since browsers drop a speech that nothing refers to, and never tell its end. */
let held: SpeechSynthesisUtterance[] = []

/** The device speaks, until the signal says that it is enough. */
export async function sayAloud(words: Words, events: SoundEvents, signal: AbortSignal) {
  const voice = await findVoice(words)
  if (signal.aborted) return
  if (!voice) return events.failed(new Error(`The device has no voice for ${words.lang}`))
  held = piecesOf(words.text).map((text) => {
    const { pitch, speed: rate, lang } = words
    return Object.assign(new SpeechSynthesisUtterance(text), { voice, lang, pitch, rate })
  })
  const silence = setTimeout(
    () => events.failed(new Error('The device says nothing')),
    longestSilence,
  )
  signal.addEventListener('abort', () => {
    clearTimeout(silence)
    speechSynthesis.cancel()
  })
  // Some browsers go on after a reload.
  addEventListener('pagehide', events.ended, { signal })
  let hasBegun = false
  held[0]!.onstart = () => {
    hasBegun = true
    clearTimeout(silence)
    events.playing()
  }
  held.at(-1)!.onend = events.ended
  for (const piece of held) {
    piece.onerror = ({ error }) => (hasBegun ? events.ended() : events.failed(new Error(error)))
    speechSynthesis.speak(piece)
  }
}
