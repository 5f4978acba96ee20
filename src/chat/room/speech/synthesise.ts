import { speak } from '../../speech'
import type { ChatRoom } from '../room'
import { cleanTextForTts, isTextSuitableForTts } from './cleanTextForTts'
import { roleVoice } from './voice'

/** Has a text read by the role. Answers the address of the sound, or nothing. */
export async function synthesise(room: ChatRoom, text: string): Promise<string | undefined> {
  if (!isTextSuitableForTts(text)) return
  const speechSpeed = room.settings.speechSpeed || room.role?.speechSpeed || 1
  const speech = { text: cleanTextForTts(text), voice: roleVoice(room), speechSpeed }
  return speak(speech, { background: true })
}
