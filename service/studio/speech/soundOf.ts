import { cleanTextForTts } from '@/chat/room/speech/cleanTextForTts'
import { withWords } from '@/platform/speech/words'
import type { Asker } from '../../frame/endpoint'
import { pitches, speakerOf, sumOf } from '../voices/presets'
import { voices } from '../voices/voice'
import { languageIn } from './languageIn'

interface Speech {
  text: string
  voice: string
  speechSpeed?: number
}

const slowest = 0.5
const fastest = 2

/** Where a text is heard. The listener’s device says it, and what that can’t say, hums. */
export function soundOf(reader: Asker, speech: Speech): string {
  const { text, voice, speechSpeed } = speech
  const { store, origin, language } = reader
  const speed = Math.min(fastest, Math.max(slowest, speechSpeed || 1))
  const hum = origin + humOf(text, voice, speed)
  const said = cleanTextForTts(text)
  if (!said) return hum
  const lang = languageIn(said, language)
  const recorded = store.get(voices, voice.toLowerCase())
  const { voiceId, gender } = speakerOf(voice, recorded?.gender)
  const words = { text: said, lang, gender, pitch: pitches[voiceId], speed }
  return withWords(hum, words)
}

const lowest = 110
const range = 160

/** The address says all about the sound, so nothing is kept. */
function humOf(text: string, voice: string, speed: number): string {
  const pitch = lowest + (sumOf(voice) % range)
  const syllables = Math.ceil([...text].length / 3 / speed)
  return `/sounds/speech/${pitch}-${Math.min(syllables, 99)}.wav`
}
