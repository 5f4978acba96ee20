import { flag, optional, readFields, text, type Values } from '../../frame/fields'
import type { OperationKind } from './turn'

const fields = {
  conversationId: text,
  clientTurnId: text,
  message: optional(text),
  model: optional(text),
  rewrite: optional(flag),
  /** Spelled so by every caller. */
  contine: optional(flag),
  language: optional(text),
  chatId: optional(text),
  ackToken: optional(text),
  supportsOperationOutcome: optional(flag),
  clientOperationId: optional(text),
  operationKind: optional(text),
}

/** What a caller sends to start a turn. */
export type TurnFrame = Values<typeof fields>

export const readTurnFrame = (sent: Record<string, unknown>): TurnFrame => readFields(fields, sent)

export function kindOf(frame: TurnFrame): Exclude<OperationKind, 'backward'> {
  if (frame.rewrite)
    return frame.operationKind === 'retry_generation' ? 'retry_generation' : 'rewrite_response'
  return frame.contine && !frame.message?.trim() ? 'continue_response' : 'send'
}
