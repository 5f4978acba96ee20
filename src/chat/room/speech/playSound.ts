import { shallowRef, watch } from 'vue'
import { useSession } from '@/account'
import { withoutStateBlocks } from '@/cards'
import { t } from '@/i18n'
import { playSound as play } from '@/platform/audio'
import { pageEventBus } from '@/platform/events'
import { toast } from '@/ui/dialogs/toast'
import { isSameMessage, type ChatMessage } from '../../session'
import { reportAction } from '../actions/reportAction'
import { changeRow, type ChatRoom } from '../room'
import { isTextSuitableForTts } from './cleanTextForTts'
import { synthesise } from './synthesise'
import { shouldShowChatVoiceControl } from './voice'

interface Speech {
  /** The message as it stood last: it may get its server's id meanwhile. */
  row: ChatMessage
  state: 'loading' | 'playing'
  end(): void
}

/** What is read aloud, or about to be: there is one in the whole app, whichever rooms come and go. */
const speech = shallowRef<Speech>()

const isRead = (row: ChatMessage) => !!speech.value && isSameMessage(speech.value.row, row)

export const speechOf = (row: ChatMessage) => (isRead(row) ? speech.value!.state : undefined)

/** A reply that stood in the room and doesn't any more falls silent. One that isn't there yet may come. */
export function silenceWhatIsGone(room: ChatRoom) {
  watch(
    () => speech.value && room.timeline.find(isRead),
    (row, before) => {
      if (row) speech.value = { ...speech.value!, row }
      else if (before && isRead(before)) speech.value!.end()
    },
  )
}

/**
 * Reads a reply aloud, or stops doing so. What nobody tapped for fails quietly. `former` is an
 * address whose sound is gone: it still holds the words, which the device can say.
 */
export async function playSound(
  room: ChatRoom,
  row: ChatMessage,
  { quietly = false, former = '' } = {},
) {
  if (!shouldShowChatVoiceControl(room, row)) return
  const isStop = isRead(row)
  speech.value?.end()
  if (isStop) return

  const keep = (src?: string) => {
    const now = room.timeline.find((one) => isSameMessage(one, row))
    if (now) changeRow(room, now.id, { src })
  }
  const report = (event: string, details = {}) => {
    const message_index = room.timeline.findIndex((one) => isSameMessage(one, row))
    reportAction(room, event, { message: row.content, message_index, ...details })
  }

  let isOver = false
  let stopSound = () => {}
  const end = () => {
    if (isOver) return
    isOver = true
    speech.value = undefined
    stopWatching()
    pageEventBus.off('conversationDeleted', hearDeletion)
    stopSound()
  }
  // Whoever signs in next hears nothing of it.
  const stopWatching = watch(() => useSession().epoch, end, { flush: 'sync' })
  const { conversationId } = room
  const hearDeletion = (gone: { conversationId?: string }) =>
    gone.conversationId === conversationId && end()
  pageEventBus.on('conversationDeleted', hearDeletion)
  const fail = () => {
    if (!isOver && !quietly && isTextSuitableForTts(row.content)) toast(t('main.error'))
    end()
  }
  report('chat_play_sound')
  speech.value = { row, state: 'loading', end }

  const src =
    row.src ||
    (await synthesise(room, withoutStateBlocks(row.content)).catch(reportFailure)) ||
    former
  if (src) keep(src)
  if (!src || isOver) return fail()
  stopSound = play(src, {
    playing() {
      if (!isOver) speech.value = { ...speech.value!, state: 'playing' }
    },
    ended: end,
    gone(wasHeard) {
      keep(undefined)
      if (!row.src || wasHeard) return
      end()
      void playSound(room, { ...row, src: undefined }, { quietly, former: row.src })
    },
    failed(error) {
      const { message = 'unknown_error', code = 'unknown_code' } = (error ?? {}) as MediaError
      const failure = { error_message: `AudioPlayError: ${message}`, error_code: code }
      report('chat_play_sound_error', failure)
      fail()
    },
  })

  function reportFailure(error: unknown) {
    const { message, code = 'tts_error' } = error as { message?: string; code?: string }
    report('chat_play_sound_error', {
      error_message: `TTS generation failed${message ? `: ${message}` : ''}`,
      error_code: code,
      error_type: 'tts_generation',
    })
  }
}
