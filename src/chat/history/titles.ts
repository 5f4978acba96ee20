import { post } from '@/api/post'
import { storedText } from '@/platform/storage'

/** Counted as people do: an emoji is one. */
export const CONVERSATION_TITLE_MAX_LENGTH = 100

/** One of the user's conversations with a role. */
export interface PastConversation {
  conversationId: string
  /** The user's own note. */
  conversationTitle?: string
  createTime?: string | number
  lastUpdateTime?: string | number
  lastChat?: string
}

export const normalizeConversationTitle = (title: unknown) =>
  [...String(title ?? '')].slice(0, CONVERSATION_TITLE_MAX_LENGTH).join('')

/** The note, or else when it began. */
export const conversationDisplayTitle = (
  { conversationTitle, createTime }: PastConversation,
  locale: string,
  now?: Date,
) => conversationTitle?.trim() || formatConversationStartTime(createTime, locale, now)

const months = 'Jan Feb Mar Apr May Jun Jul Aug Sep Oct Nov Dec'.split(' ')
const two = (part: number) => String(part).padStart(2, '0')

/** As short as it is clear: the year only when it is another one. */
export function formatConversationStartTime(
  time: PastConversation['createTime'],
  locale: string,
  now = new Date(),
): string {
  const start = new Date(time || NaN)
  if (Number.isNaN(start.getTime())) return ''
  const year = start.getFullYear()
  const isThisYear = year === now.getFullYear()
  const month = start.getMonth() + 1
  const day = start.getDate()
  const clock = `${two(start.getHours())}:${two(start.getMinutes())}`
  const language = locale.toLowerCase()
  if (language.startsWith('en'))
    return `${months[month - 1]} ${day}, ${isThisYear ? '' : `${year}, `}${clock}`
  if (language.startsWith('ko'))
    return `${isThisYear ? '' : `${year}년 `}${month}월 ${day}일 ${clock}`
  return `${isThisYear ? '' : `${year}年`}${month}月${day}日 ${clock}`
}

/** Names the conversation, or with an empty text no longer. Throws when that isn't kept. */
export async function saveConversationTitle(conversation: PastConversation, input: string) {
  const { conversationId } = conversation
  const title = normalizeConversationTitle(input).trim()
  const header = { accountId: storedText('accountId') }
  const saved = await post(
    '/ai/character/conversation/title',
    { conversationId, title },
    { header },
  )
  if (saved.ok) conversation.conversationTitle = title
  return saved
}
