import { flag, isRecord, optional, readFields, text, type Values } from '../../frame/fields'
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
  /** The newest message that the caller shows. Older apps don't tell it. */
  newestChatId: optional(text),
  ackToken: optional(text),
  supportsOperationOutcome: optional(flag),
  clientOperationId: optional(text),
  operationKind: optional(text),
}

/** What a caller sends to start a turn. */
export type TurnFrame = Values<typeof fields> & {
  /** From the page of a shared chat: open to guests, and it draws neither cards nor HTML. */
  isPlain?: true
}

export const readTurnFrame = (sent: Record<string, unknown>): TurnFrame => readFields(fields, sent)

export function kindOf(frame: TurnFrame): Exclude<OperationKind, 'backward'> {
  if (frame.rewrite)
    return frame.operationKind === 'retry_generation' ? 'retry_generation' : 'rewrite_response'
  return frame.contine && !frame.message?.trim() ? 'continue_response' : 'send'
}

/** What a socket said; nothing when it is no frame of ours. */
export function parseFrame(text: string): Record<string, unknown> {
  try {
    const sent: unknown = JSON.parse(text)
    if (isRecord(sent)) return sent
  } catch {
    // Not a frame of ours.
  }
  return {}
}
