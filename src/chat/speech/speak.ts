import { requestUrl } from '@/api/endpoints'
import { http, type CallOptions } from '@/api/http'
import { storedText } from '@/platform/storage'

declare module '@/api/answers' {
  interface Answers {
    'POST /ai/character/tts/v2': { url?: string }
    'POST /ai/character/tts': { url?: string }
  }
}

/** Voices of the library. All others were trained for one role. */
const libraryVoice = /^preset-|^[\da-f]{8}-(?:[\da-f]{4}-){3}[\da-f]{12}$/i

interface Speech {
  text: string
  voice: string
  /** The usual one when absent. */
  speechSpeed?: number
}

/** Has a text spoken in a voice. Answers the address of the sound, or nothing. */
export const speak = (speech: Speech, options?: CallOptions) =>
  ask(requestUrl.characterTtsV2, speech, options)

/** The same for a sample, which voices of one role give at an address of their own. */
export const speakSample = (speech: Speech, options?: CallOptions) =>
  ask(
    libraryVoice.test(speech.voice) ? requestUrl.characterTtsV2 : requestUrl.characterTts,
    speech,
    options,
  )

type SpeechUrl = typeof requestUrl.characterTtsV2 | typeof requestUrl.characterTts

async function ask(url: SpeechUrl, { voice, ...speech }: Speech, options?: CallOptions) {
  // Guests have a voice made only where a friend’s link has brought them.
  const inviteCode = storedText('inviteCode') || undefined
  const data = { ...speech, inviteCode, [libraryVoice.test(voice) ? 'voiceId' : 'speechId']: voice }
  const answer = await http.post(url, { data, ...options })
  return answer.statusCode === 200 ? answer.data.url : undefined
}
