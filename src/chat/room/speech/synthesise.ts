import { requestUrl } from '@/api/endpoints'
import { http } from '@/api/http'
import type { ChatRoom } from '../room'
import { cleanTextForTts, isTextSuitableForTts } from './cleanTextForTts'
import { roleVoice } from './voice'

declare module '@/api/answers' {
  interface Answers {
    'POST /ai/character/tts/v2': { url?: string }
    'POST /ai/character/tts': { url?: string }
  }
}

/** Voices of the library. All others were trained for one role. */
const libraryVoice = /^preset-|^[\da-f]{8}-(?:[\da-f]{4}-){3}[\da-f]{12}$/i

/** Has a text read by the role. Answers the address of the sound, or nothing. */
export async function synthesise(room: ChatRoom, text: string): Promise<string | undefined> {
  if (!isTextSuitableForTts(text)) return
  const voice = roleVoice(room)
  const { statusCode, data } = await http.post(requestUrl.characterTtsV2, {
    data: {
      text: cleanTextForTts(text),
      speechSpeed: room.settings.speechSpeed || room.role?.speechSpeed || 1,
      [libraryVoice.test(voice) ? 'voiceId' : 'speechId']: voice,
    },
    background: true,
  })
  return statusCode === 200 ? data?.url : undefined
}
