import { withoutStateBlocks } from '@/cards'
import { t } from '@/i18n'
import { playSound as play } from '@/platform/audio'
import { toast } from '@/ui/dialogs/toast'
import { matchesId, type ChatMessage } from '../../session'
import { reportAction } from '../actions/reportAction'
import { changeRow, type ChatRoom } from '../room'
import { isTextSuitableForTts } from './cleanTextForTts'
import { synthesise } from './synthesise'
import { shouldShowChatVoiceControl } from './voice'

/** Ends the speech that is prepared or heard. There is one at a time in the whole app. */
let endCurrent = () => {}

/**
 * Reads a reply aloud, or stops doing so. What nobody tapped for fails quietly. `former` is an address
 * that has its sound no more, and still tells the words to a device.
 */
export async function playSound(
  room: ChatRoom,
  row: ChatMessage,
  { quietly = false, former = '' } = {},
) {
  if (!shouldShowChatVoiceControl(room, row)) return
  endCurrent()
  if (row.speech) return

  /** The row may get its server's id meanwhile. */
  const change = (fields: Partial<ChatMessage>) => {
    const { timeline } = room
    const now = timeline.find((one) => matchesId(one, row.id) || matchesId(one, row.chatId))
    if (now) changeRow(room, now.id, fields)
  }
  const report = (event: string, details = {}) => {
    const message_index = room.timeline.findIndex((one) => matchesId(one, row.id))
    reportAction(room, event, { message: row.content, message_index, ...details })
  }

  let isOver = false
  let stopSound = () => {}
  const end = () => {
    if (isOver) return
    isOver = true
    stopSound()
    change({ speech: undefined })
  }
  const fail = () => {
    if (!isOver && !quietly && isTextSuitableForTts(row.content)) toast(t('main.error'))
    end()
  }
  endCurrent = end
  report('chat_play_sound')
  change({ speech: 'loading' })

  const src =
    row.src ||
    (await synthesise(room, withoutStateBlocks(row.content)).catch(reportFailure)) ||
    former
  if (src) change({ src })
  if (!src || isOver) return fail()
  stopSound = play(src, {
    playing: () => change({ speech: 'playing' }),
    ended: end,
    gone() {
      change({ src: undefined })
      if (!row.src) return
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
