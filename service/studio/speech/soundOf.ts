import { cleanTextForTts } from '@/chat/room/speech/cleanTextForTts'
import { withWords } from '@/platform/speech/words'
import { accounts } from '../../frame/account'
import type { Asker } from '../../frame/endpoint'
import { configuredServer } from '../../model/server'
import { memory } from '../../store/memory'
import { pitches, speakerOf, sumOf } from '../voices/presets'
import { voices } from '../voices/voice'
import { languageIn } from './languageIn'
import { SoundMaker, type Wish } from './server/SoundMaker'

interface Speech {
  text: string
  voice: string
  speechSpeed?: number
  /** Whose link has brought a guest here. */
  inviteCode?: string
}

const slowest = 0.5
const fastest = 2

export const soundMaker = memory(() => new SoundMaker())

/**
 * Where a text is heard. The speech server says it; what that can’t say, the listener’s device does,
 * and what that can’t say, hums.
 */
export async function soundOf(reader: Asker, speech: Speech): Promise<string> {
  const { text, voice, speechSpeed, inviteCode = '' } = speech
  const { store, origin, language } = reader
  const speed = Math.min(fastest, Math.max(slowest, speechSpeed || 1))
  const hum = origin + humOf(text, voice, speed)
  const said = cleanTextForTts(text)
  if (!said) return hum
  const lang = languageIn(said, language)
  const recorded = store.get(voices, voice.toLowerCase())
  const { voiceId, gender } = speakerOf(voice, recorded?.gender)
  const words = { text: said, lang, gender, pitch: pitches[voiceId], speed }
  const wish = { text: said, speaker: voiceId, lang, speed }
  const made = await madeFor(reader, wish, inviteCode)
  return made
    ? withWords(`${origin}/sounds/speech/${made}.mp3`, { ...words, hum })
    : withWords(hum, words)
}

/** The name of what the speech server says. Strangers have nothing made. */
async function madeFor({ store, account }: Asker, wish: Wish, inviteCode: string) {
  const server = configuredServer('SPEECH')
  if (server && (account || store.has(accounts, inviteCode)))
    return soundMaker(store).make(server, account?.accountId ?? '', wish)
}

const lowest = 110
const range = 160

/** The address says all about the sound, so nothing is kept. */
function humOf(text: string, voice: string, speed: number): string {
  const pitch = lowest + (sumOf(voice) % range)
  const syllables = Math.ceil([...text].length / 3 / speed)
  return `/sounds/speech/${pitch}-${Math.min(syllables, 99)}.wav`
}
