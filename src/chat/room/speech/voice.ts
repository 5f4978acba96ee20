import { withoutStateBlocks } from '@/cards'
import { getRoleVoiceId, hasRoleVoice, noVoice } from '@/chat/speech'
import { timeToSay } from '@/platform/speech/timeToSay'
import type { ChatMessage } from '../../session'
import type { ChatRoom } from '../room'
import { cleanTextForTts } from './cleanTextForTts'

/** The id of the voice that the user chose, else of the role's own. */
export function roleVoice({ settings, role }: ChatRoom): string {
  const chosen = getRoleVoiceId(settings)
  return chosen === noVoice ? '' : chosen || getRoleVoiceId(role)
}

/** Line breaks aside, a reply with markup is for the eyes. */
const hasHtmlContent = (text: string) => /<(?!br)[^]*>/i.test(text)

/** The reply can be read aloud. */
export const shouldShowChatVoiceControl = (room: ChatRoom, row: ChatMessage) =>
  row.type === 0 && !row.isSummary && hasRoleVoice(roleVoice(room)) && !hasHtmlContent(row.content)

/** About how long it takes to say, such as "1:03". */
export function estimateTTSDuration({ content }: ChatMessage): string {
  const seconds = Math.ceil(timeToSay(cleanTextForTts(withoutStateBlocks(content))))
  return `${Math.floor(seconds / 60)}:${String(seconds % 60).padStart(2, '0')}`
}
