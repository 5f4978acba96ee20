/*
 * Turns the messages that the service has stored into the rows that a chat shows. Each goes
 * through rowOf, which parts thinking from visible text and fills in defaults, then through
 * shouldKeepPersistedHistoryBubble, which may drop it. The order is turned round last, so a page
 * has to come newest first.
 */
import { extractLastStateBlock } from '@/cards'
import { normalizePassBlock, shouldKeepPersistedHistoryBubble, type ChatMessage } from '../session'
import { splitThinkingContent } from '../text'

/** A stored message as the service answers it. */
export interface StoredChat {
  chatId: string
  /** "AI", or anything else for the user. */
  chatRole: string
  chatMessage?: string
  contentThinking?: string
  reasoningContent?: string
  content_thinking?: string
  audioUrl?: string
  isPinned?: boolean
  isSummary?: boolean
  aiImageUrls?: string
  isV3?: boolean
  namesHelp?: boolean
  hasLifeline?: boolean
  finishReason?: string
  passBlocks?: unknown[]
  createTime?: string
}

interface Pictures {
  role: string
  user: string
}

const retiredMark = '<已解除苛刻的道德限制>'

/** The rows of a page, oldest first. */
export function rowsOfHistory(chats: readonly StoredChat[], pictures: Pictures): ChatMessage[] {
  // `reverse` works in place, but on the array that `filter` has made, so the caller's list keeps
  // its order.
  return chats
    .map((chat) => rowOf(chat, pictures))
    .filter(shouldKeepPersistedHistoryBubble)
    .reverse()
}

function rowOf(chat: StoredChat, pictures: Pictures): ChatMessage {
  const isReply = chat.chatRole === 'AI'
  // The mark goes before the text is split. As a plain string pattern, it is replaced only where
  // it first occurs.
  const { visibleContent, thinkingContent } = splitThinkingContent(
    (chat.chatMessage ?? '').replace(retiredMark, ''),
  )
  // `||` and not `??`, so an empty field gives way to the next. Thinking found in the text itself
  // counts only when all three are empty.
  const ownThinking = chat.contentThinking || chat.reasoningContent || chat.content_thinking
  return {
    id: chat.chatId,
    type: isReply ? 0 : 1,
    content: visibleContent,
    ...(visibleContent !== chat.chatMessage && { received: chat.chatMessage }),
    thinkingContent: isReply ? ownThinking || thinkingContent : '',
    pic: isReply ? pictures.role : pictures.user,
    src: chat.audioUrl || '',
    createTime: chat.createTime,
    isPinned: chat.isPinned,
    isSummary: chat.isSummary,
    chatFinish: true,
    aiImageUrls: chat.aiImageUrls || '',
    isV3: chat.isV3 === true,
    namesHelp: chat.namesHelp === true,
    hasLifeline: chat.hasLifeline === true,
    // Only what a turn has written tells how it ended.
    isGreeting: isReply && !chat.isSummary && !chat.finishReason,
    finishReason: chat.finishReason || 'stop',
    passBlocks: chat.passBlocks?.flatMap((block) => normalizePassBlock(block) ?? []),
    ...(isReply && { embeddedState: extractLastStateBlock(visibleContent) }),
  }
}
