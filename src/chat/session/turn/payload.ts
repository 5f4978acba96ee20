import { fieldsOf, textOf, trimmed, type Fields } from '../fields'
import { wireOperationKindForChatPayload, type WireOperationKind } from './kind'

/** The one turn frame of a chat socket, as it goes over the wire. */
export interface ChatTurnPayload {
  conversationId: string
  storyId: string
  message: string
  model: string
  thinkingDepth: string
  rewrite: boolean
  /** Spelled so on the wire. */
  contine: boolean
  presetCmd: string
  accountId: string
  language: string
  /** The user message to rewrite, or the reply to continue. */
  chatId: string
  /** Whatever came after this message, the user has not seen, and the turn must not remove. */
  newestChatId?: string
  clientTurnId: string
  ackToken: string
  supportsPassBlock: true
  resumeFromOperationId?: string
  supportsOperationOutcome?: true
  clientOperationId?: string
  operationKind?: WireOperationKind
}

type PayloadInput = { [Key in keyof ChatTurnPayload]?: unknown }

interface PreparedPayload {
  ok: boolean
  payload: ChatTurnPayload
  missingFields: (keyof ChatTurnPayload)[]
}

/** Gives a payload its form on the wire and says what it lacks to be sent. */
export function prepareChatPayload(given: PayloadInput | unknown): PreparedPayload {
  const input = fieldsOf(given)
  const resumeFromOperationId = trimmed(input.resumeFromOperationId)
  const newestChatId = textOf(input.newestChatId)
  const payload: ChatTurnPayload = {
    conversationId: typeof input.conversationId === 'string' ? input.conversationId : '',
    storyId: textOf(input.storyId),
    message: textOf(input.message),
    model: textOf(input.model),
    thinkingDepth: textOf(input.thinkingDepth),
    rewrite: input.rewrite === true,
    contine: input.contine === true,
    presetCmd: textOf(input.presetCmd),
    accountId: textOf(input.accountId),
    language: textOf(input.language),
    chatId: textOf(input.chatId),
    clientTurnId: textOf(input.clientTurnId),
    ackToken: textOf(input.ackToken),
    supportsPassBlock: true,
    ...(newestChatId && { newestChatId }),
    ...(resumeFromOperationId && { resumeFromOperationId }),
    ...outcomeFields(input),
  }
  const missingFields = (['accountId', 'conversationId', 'clientTurnId'] as const).filter(
    (key) => !payload[key],
  ) as PreparedPayload['missingFields']
  if (payload.rewrite && !payload.chatId) missingFields.push('chatId')
  if (payload.clientOperationId === '') missingFields.push('clientOperationId')
  return { ok: missingFields.length === 0, payload, missingFields }
}

function outcomeFields(input: Fields) {
  if (input.supportsOperationOutcome !== true) return {}
  return {
    supportsOperationOutcome: true,
    clientOperationId: trimmed(input.clientOperationId),
    operationKind: wireOperationKindForChatPayload(input),
  } as const
}

/** `crypto.randomUUID` is missing where the app is served without https. */
export function createClientOperationId(now = Date.now()): string {
  const random = () => Math.random().toString(36).slice(2, 10)
  return `mobile-op-${now}-${random()}${random()}`
}
