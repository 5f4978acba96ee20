import { requestUrl } from '@/api/endpoints'
import { http } from '@/api/http'
import type { ChatRoom } from '../room'
import { cleanTextForTts, isTextSuitableForTts } from './cleanTextForTts'
import { roleVoice } from './voice'

/** Voices of the library. All others were trained for one role. */
const libraryVoice = /^preset-|^[\da-f]{8}-(?:[\da-f]{4}-){3}[\da-f]{12}$/i

/** Has a text read by the role. Answers the address of the sound, or nothing. */
export async function synthesise(room: ChatRoom, text: string): Promise<string | undefined> {
  if (!isTextSuitableForTts(text)) return
  const voice = roleVoice(room)
  const { statusCode, data } = await http.post<{ url?: string }>(requestUrl.characterTtsV2, {
    data: {
      text: cleanTextForTts(text),
      speechSpeed: room.settings.speechSpeed || room.role?.speechSpeed || 1,
      [libraryVoice.test(voice) ? 'voiceId' : 'speechId']: voice,
    },
    background: true,
  })
  return statusCode === 200 ? data?.url : undefined
}
