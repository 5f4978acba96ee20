import { t, tify } from '@/i18n'
import { copyText as putOnClipboard } from '@/platform/clipboard'
import { toast } from '@/ui/dialogs/toast'
import type { ChatMessage } from '../../session'
import type { ChatRoom } from '../room'
import { plainText } from '../../text'
import { reportAction } from './reportAction'

/** In the reader's script, markup included. */
export async function copyText(room: ChatRoom, text: string) {
  reportAction(room, 'chat_copy_text', { message: text })
  toast(t((await putOnClipboard(tify(text))) ? 'chat.copiedToClipboard' : 'chat.copyFailed'))
}

/** The words alone. */
export async function copyMessage(room: ChatRoom, { content }: ChatMessage) {
  if (content) await copyText(room, plainText(content))
}
