import { noteUse } from '../../mods/roleMod'
import type { Store } from '../../store/store'
import { conversations } from '../../roles/conversation'
import { takeBackAfter } from '../memory'
import { addMessage, messages, type NewMessage } from '../message'
import { outcomeOf } from './outcome'
import { endTurn, type Turn } from './turn'

const isRewrite = ({ operation: { kind } }: Turn) =>
  kind === 'rewrite_response' || kind === 'retry_generation'

/**
 * Puts a reply into its conversation, unless that was deleted meanwhile. One that answers anew
 * takes the place of all that followed.
 */
export function storeReply(store: Store, turn: Turn, reply: NewMessage): boolean {
  const source = store.get(messages, turn.operation.sourceChatId)
  const conversation = store.get(conversations, reply.conversationId)
  if (!source || !conversation) return false
  if (isRewrite(turn)) takeBackAfter(store, source)
  addMessage(store, reply)
  if (reply.finishReason === 'stop') noteUse(store, conversation.accountId, conversation.roleId)
  return true
}

/**
 * Ends a turn that the service can't go on with. What was shown of its reply stays, but never
 * replaces a whole one.
 */
export function interruptTurn(store: Store, turn: Turn, now: number): Turn {
  const { draft, prepSteps, operation } = turn
  const { chatMessage: text = '', contentThinking = '' } = draft ?? {}
  const hasOutput = (text + contentThinking).trim() !== ''
  // The whole reply was stored already. Only passes over it were missing.
  const isWhole = !!draft && !!store.get(messages, draft.chatId)
  const isStored =
    isWhole ||
    (!!draft &&
      hasOutput &&
      !isRewrite(turn) &&
      storeReply(store, turn, { ...draft, finishReason: 'interrupted' }))
  const outcome = outcomeOf({
    kind: operation.kind,
    state: isWhole ? 'completed' : 'interrupted',
    chatId: isStored ? draft?.chatId : undefined,
    text,
    reasonCode: prepSteps.length > 0 && !hasOutput ? 'agent_progress_preserved' : undefined,
  })
  return endTurn(store, turn, outcome, now)
}
