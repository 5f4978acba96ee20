import { sameId } from '../fields'
import type { ChatOperation } from '../turn/operation'
import type { ChatMessage } from './message'

export const isUserRow = (row: ChatMessage | undefined): row is ChatMessage => row?.type === 1

/** A reply or a notice, but no recap. */
export const isReplyRow = (row: ChatMessage | undefined): row is ChatMessage =>
  row?.type === 0 && !row.isSummary

export const isUnfinishedReply = (row: ChatMessage | undefined): row is ChatMessage =>
  row?.type === 0 && !row.chatFinish

/** Rows made here are found by their own id and by the one that the server gave them. */
export const matchesId = (row: ChatMessage | undefined, id: unknown): row is ChatMessage =>
  !!row && (sameId(row.id, id) || sameId(row.chatId, id))

/** What the server calls a message. */
export const chatIdOf = ({ id, chatId }: Pick<ChatMessage, 'id' | 'chatId'>) => String(chatId || id)

/** Says how a turn failed that left neither a reply nor a record. */
export const isFailureNotice = ({ isApplicationError, operation, finishReason }: ChatMessage) =>
  !!isApplicationError && !operation && finishReason !== 'history_load_error'

/** The server has told the id of the message. */
export const isStored = ({ id, chatId }: ChatMessage) => typeof id === 'string' || !!chatId

/** A row that was made here and the stored one may stand for the same message. */
export const isSameMessage = (one: ChatMessage, other: ChatMessage) =>
  matchesId(one, other.id) || matchesId(one, other.chatId)

export const isOfOperation = ({ operation }: ChatMessage, other: ChatOperation | undefined) =>
  !!operation && operation.operationId === other?.operationId

/** Whether a reply holds anything that a reader would see. */
export function hasRenderableAssistantOutput(content?: string, thinking?: string): boolean {
  return /\S/.test(content ?? '') || /\S/.test(thinking ?? '')
}

export const showsOutput = (row: ChatMessage | undefined) =>
  hasRenderableAssistantOutput(row?.content, row?.thinkingContent)

/** A message that the server has and the timeline shows. */
export const isSaid = (row: ChatMessage) => isStored(row) && (isUserRow(row) || showsOutput(row))

/** The id by which a device tells how much it has seen. Recaps don't count: they come and go. */
export function newestStoredId(rows: readonly ChatMessage[]): string {
  const newest = rows.findLast((row) => isSaid(row) && !row.isSummary)
  return newest ? chatIdOf(newest) : ''
}

export const finishReasonOf = (row: ChatMessage) => (row.finishReason ?? '').trim().toLowerCase()
