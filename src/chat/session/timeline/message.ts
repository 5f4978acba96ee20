import type { CardState } from '@/cards'
import type { PassBlock } from '../multiPass/passBlock'
import type { OperationKind } from '../turn/kind'
import type { ChatOperation } from '../turn/operation'

/**
 * One row of the timeline. Rows are never changed in place: a change puts a new row where the old
 * one stood, so that only that row is drawn again.
 */
export interface ChatMessage {
  id: string | number
  /** The server's id of a row that was made here, once it has one. */
  chatId?: string
  /** 0: a reply or a notice, 1: a message of the user. */
  type: 0 | 1
  content: string
  /** The whole text as the server has it, when not all of it is shown. */
  received?: string
  thinkingContent?: string
  thinkingCollapsed?: boolean
  pic?: string
  /** Known of stored messages only. */
  createTime?: string
  finishReason?: string
  isV3?: boolean
  /** The reply tells somebody who may not want to live where there is help. */
  namesHelp?: boolean
  /** Somebody was in despair in this chat, not merely asked: nothing is sold there. */
  hasLifeline?: boolean
  /** The message was there before the first turn. */
  isGreeting?: boolean
  embeddedState?: CardState | null
  isPinned?: boolean
  /** A recap of what came before. */
  isSummary?: boolean
  summaryExpanded?: boolean
  _isNewSummary?: boolean
  /** A notice without a bubble. */
  systemOnly?: boolean
  isApplicationError?: boolean
  /** A reply that waits for its first words. */
  chatLoading?: boolean
  /** Nothing more is written into the row. */
  chatFinish?: boolean
  /** The row was made here, and the server has not confirmed it yet. */
  transportTransient?: boolean
  waitingHint?: string
  prepTrail?: string[]
  prepTrailCollapsed?: boolean
  /** The reply broke off while it was prepared, and can be taken up again. */
  agentInterrupted?: boolean
  passBlocks?: PassBlock[]
  /** The sound of the reply, once it was read aloud. */
  src?: string
  aiImageUrls?: string

  /** On the row of a turn that isn't settled: the id that the turn knows it by. */
  operationBubbleId?: string | number
  /** The server's record of the turn that the row belongs to. */
  operation?: ChatOperation
  operationKind?: OperationKind
  /** Absent where the server sets no limits. */
  allowedActions?: string[]
  retryTarget?: RetryTarget | null
  /** The row stands for a record that left no reply. */
  operationVirtual?: boolean
  /** The row stands for a turn that the server turned away, and has no record of. */
  isRefused?: boolean
}

/** The rows that a retry or a continuation starts from. */
export interface RetryTarget {
  sourceUserBubbleId: string
  sourceUserChatId: string
  sourceAIBubbleId: string
  sourceAIChatId: string
}
