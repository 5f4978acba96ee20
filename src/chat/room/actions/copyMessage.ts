/*
 * Puts a message on the clipboard and tells by toast whether that worked. `copyMessage` strips the
 * markup and hands a changed copy of the row to `copyText`, which reports it and converts the
 * script.
 */
import { inReadersScript, t } from '@/i18n'
import { copyText as putOnClipboard } from '@/platform/clipboard'
import { toast } from '@/ui/dialogs/toast'
import type { ChatMessage } from '../../session'
import type { ChatRoom } from '../room'
import { plainText } from '../../text'
import { reportAction } from './reportAction'

/** With its markup. What the user wrote stays as typed. */
export async function copyText(room: ChatRoom, { type, content }: ChatMessage) {
  reportAction(room, 'chat_copy_text', { message: content })
  const text = type === 1 ? content : inReadersScript(content)
  toast(t((await putOnClipboard(text)) ? 'chat.copiedToClipboard' : 'chat.copyFailed'))
}

/** The words alone. */
export async function copyMessage(room: ChatRoom, row: ChatMessage) {
  // An empty message is neither copied nor reported.
  if (row.content) await copyText(room, { ...row, content: plainText(row.content) })
}
