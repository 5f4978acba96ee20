import type { CardState } from '@/cards'
import type { ChatMessage } from '../timeline/message'

/** The chat room, as the session sees it: its timeline, its composer and its notices. */
export interface ChatRoomHost {
  /**
   * Oldest first, and the only timeline there is. The session puts rows into it or puts a new list
   * in its place; it never changes a row, so a list that is reactive at its surface will do.
   */
  talkList: ChatMessage[]

  readonly conversationId: string
  readonly storyId: string
  readonly roleId: string
  /** The role's picture, shown beside its replies. */
  readonly pic: string
  readonly userAvatar: string
  readonly email?: string
  /** Chosen in the role's chat settings; may be empty. */
  readonly model: string
  readonly thinkingDepth: string
  /** The next reply is prepared in several passes. */
  readonly multiPassEffective: boolean
  readonly isPageActive: boolean
  /** The reader has scrolled up, and reads what was said before. */
  readonly isReadingBack: boolean

  getInputContent(): string
  setInputContent(text: string): void
  /** False for a guest, who is then asked to sign in. */
  loginCheck(): boolean

  toast(text: string, milliseconds?: number): void
  showQuotaToast(kind: 'free' | 'temp'): void
  /** A changing phrase for a wait without news. */
  startThinkingPhrases(): void
  stopThinkingPhrases(): void

  /** After the next drawing, unless the reader has scrolled away. */
  scrollToBottom(): void
  /** Follows the newest row again, wherever the reader was. */
  finishStreaming(): void

  /**
   * Loads the first page of the history and hands it to the session. Resolves when that is done,
   * or has failed.
   */
  reloadHistory(): Promise<void>
  loadEnabledModIds(): Promise<void>

  /** The state of the role-play that a reply carries. The cards read it. */
  extractLastStateBlock(reply: string): CardState | null
  /** A reply stands complete: the room may speak it and look what has changed with it. */
  onReplyFinished(row: ChatMessage): void
}
