import { watch } from 'vue'
import { fetchVoices } from '@/platform/speech/deviceVoices'
import { changeRow, type ChatRoom } from '../room'
import { playSound, silenceWhatIsGone } from './playSound'
import { roleVoice } from './voice'

/** Reads each new reply aloud, for users who want that. */
export function useAutoSpeech(room: ChatRoom) {
  void fetchVoices()
  silenceWhatIsGone(room)
  watch(
    () => room.finishedReply,
    (reply) => {
      if (reply && room.settings.autoAudio) void playSound(room, reply, { quietly: true })
    },
  )
  // What was read before would be heard in the former voice.
  watch(
    () => roleVoice(room),
    (_, former) => {
      for (const { id, src } of former ? room.timeline : [])
        if (src) changeRow(room, id, { src: undefined })
    },
  )
}
