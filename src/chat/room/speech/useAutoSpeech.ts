import { watch } from 'vue'
import { fetchVoices } from '@/platform/speech/deviceVoices'
import type { ChatRoom } from '../room'
import { playSound } from './playSound'

/** Reads each new reply aloud, for users who want that. */
export function useAutoSpeech(room: ChatRoom) {
  void fetchVoices()
  watch(
    () => room.finishedReply,
    (reply) => {
      if (reply && room.settings.autoAudio) void playSound(room, reply, { quietly: true })
    },
  )
}
