import { locale } from '@/i18n'
import { defaultModel } from '../progress/reports'
import { findReturnedMessage } from '../progress/undecided'
import type { SessionState } from '../state/SessionState'
import { nextBubbleId } from '../timeline/bubbleId'
import type { RewriteSnapshot } from '../timeline/rewriteSnapshot'
import { newestStoredId } from '../timeline/rows'
import { createClientOperationId, prepareChatPayload, type ChatTurnPayload } from '../turn/payload'

/** What the user asks for. */
export type TurnRequest =
  /** A new message: the given text, else what stands in the composer. */
  | { kind: 'send'; message?: string; presetCmd?: string }
  | { kind: 'continue'; chatId: string }
  | {
      /** Asks again for a reply to this message: a new one, or one that never came. */
      kind: 'rewrite' | 'retry_generation'
      chatId: string
      message: string
      snapshot?: RewriteSnapshot | null
      resumeFromOperationId?: string
    }

export function messageOf({ host }: SessionState, request: TurnRequest): string {
  if (request.kind === 'send') return request.message ?? host.getInputContent()
  return request.kind === 'continue' ? '' : request.message
}

export function payloadOf(
  session: SessionState,
  request: TurnRequest,
  message: string,
): ChatTurnPayload {
  const { host, surroundings } = session
  const supportsOperationOutcome = surroundings.canFollowRecords()
  const isAgain = request.kind === 'rewrite' || request.kind === 'retry_generation'
  return prepareChatPayload({
    conversationId: host.conversationId,
    storyId: host.storyId,
    message,
    model: host.model || defaultModel,
    thinkingDepth: host.thinkingDepth,
    rewrite: isAgain,
    contine: request.kind === 'continue',
    presetCmd: request.kind === 'send' ? request.presetCmd : '',
    accountId: surroundings.accountId(),
    language: locale.value,
    ...(request.kind !== 'send' && {
      chatId: request.chatId,
      newestChatId: newestStoredId(host.talkList),
    }),
    resumeFromOperationId: isAgain ? request.resumeFromOperationId : '',
    supportsOperationOutcome,
    operationKind: request.kind,
    ...identityFor(session, request, message),
  }).payload
}

/**
 * A message that went back without a word from the server may have arrived. Sent again unchanged
 * it keeps its ids, so that the server knows it.
 */
function identityFor(session: SessionState, { kind }: TurnRequest, message: string) {
  const known = kind === 'send' && findReturnedMessage(session, message)?.payload
  if (known)
    return {
      clientTurnId: known.clientTurnId,
      clientOperationId: known.clientOperationId || createClientOperationId(),
    }
  const random = Math.random().toString(36).slice(2, 10)
  return {
    clientTurnId: `mobile-turn-${nextBubbleId()}-${random}`,
    clientOperationId: createClientOperationId(),
  }
}
