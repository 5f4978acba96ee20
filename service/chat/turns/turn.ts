import { giveBack, type Payment } from '../../shop/points'
import { defineKind } from '../../store/kind'
import type { Store } from '../../store/store'
import type { PrepStep } from '../writer/writer'
import { conversations } from '../../roles/conversation'
import { isBegun, messages, type NewMessage } from '../message'

export type OperationKind =
  'send' | 'rewrite_response' | 'continue_response' | 'retry_generation' | 'backward'

type EndState = 'completed' | 'interrupted' | 'stopped' | 'failed_retryable' | 'failed_terminal'

type Action = 'retry' | 'retry_rewrite' | 'retry_continue' | 'rewrite' | 'continue' | 'switch_model'

/** What became of an operation, as callers read it. */
export interface Outcome {
  state: EndState
  /** The stored reply; absent when nothing was stored. */
  assistantChatId?: string
  outputDisposition: 'none' | 'reasoning_only' | 'full'
  reasonCode?: string
  allowedActions: Action[]
  retryable: boolean
}

/** What became of one admitted turn, or of one rollback, as callers read it. */
export interface Operation extends Omit<Partial<Outcome>, 'state'> {
  operationId: string
  clientOperationId: string
  conversationId: string
  kind: OperationKind
  state: 'generating' | EndState
  /** Rises with every change. */
  version: number
  acceptedAt: string
  terminalAt?: string
  lastUpdateTime: string
  agentTurn: boolean
  /** The message that the reply answers or continues. */
  sourceChatId: string
}

/** What the service keeps of an admitted turn. */
export interface Turn {
  operation: Operation
  /** The caller's name for it, by which a repeated turn is known. */
  clientTurnId: string
  /** Callers that don't follow records never see the operation. */
  followed: boolean
  /** From the page of a shared chat. */
  isPlain?: true
  /** Whom its new message went to, unless to a role of the writer's own. */
  wroteTo?: { roleId: string; isMember: boolean }
  /** What it cost. Absent when that went back. */
  payment?: Payment
  /** The reply as far as it was written a second ago at most, until the turn ends. */
  draft?: NewMessage
  prepSteps: PrepStep[]
}

/** A conversation's turns, newest first. Rankings go by the messages of each day. */
export const turns = defineKind<Turn>({
  name: 'turn',
  id: ({ operation }) => operation.operationId,
  owner: { kind: 'conversation', id: ({ operation }) => operation.conversationId },
  time: ({ operation }) => Date.parse(operation.acceptedAt),
  indexes: [
    'operation.state',
    'operation.clientOperationId',
    'operation.assistantChatId',
    'clientTurnId',
  ],
  countsFor: ({ operation, wroteTo }) => {
    if (!wroteTo) return []
    const day = operation.acceptedAt.slice(0, 10)
    const { roleId, isMember } = wroteTo
    return [`${day} ${roleId}`, ...(isMember ? [`${day} member ${roleId}`] : [])]
  },
})

type Name = 'operation.clientOperationId' | 'operation.assistantChatId' | 'clientTurnId'

/** The turns with this `value`. A long conversation has thousands of others, which aren't read. */
export const turnsCalled = (store: Store, conversationId: string, name: Name, value: string) =>
  store
    .list(turns, { where: { [name]: value } })
    .filter(({ operation }) => operation.conversationId === conversationId)

/** The newest turns that callers may see. */
export const followedTurns = (store: Store, conversationId: string, limit: number): Turn[] =>
  store.list(turns, { owner: conversationId, where: { followed: 1 }, limit })

/** A turn that was deleted with its account meanwhile doesn't come back. */
export const updateTurn = (store: Store, turn: Turn): Turn =>
  store.get(turns, turn.operation.operationId) ? store.put(turns, turn) : turn

/** Removes a turn with its message, whose text is back in the composer. */
export function undoAdmission(store: Store, { operation }: Turn) {
  const { conversationId } = operation
  store.delete(messages, operation.sourceChatId)
  store.delete(turns, operation.operationId)
  const conversation = store.get(conversations, conversationId)
  if (conversation?.isChat && !isBegun(store, conversationId))
    store.put(conversations, { ...conversation, isChat: undefined })
}

/**
 * Ends a turn: call it in one transaction with the storing of the reply. A turn without a whole
 * answer is free, unless its user stopped it. In a shared chat, a message without an answer is
 * removed: its page would take it for one that is still being answered.
 */
export function endTurn(store: Store, turn: Turn, outcome: Outcome, now: number): Turn {
  const time = new Date(now).toISOString()
  const { version } = turn.operation
  const isPaid =
    outcome.outputDisposition === 'full' && ['completed', 'stopped'].includes(outcome.state)
  if (turn.payment && !isPaid) giveBack(store, turn.payment)
  const ended = updateTurn(store, {
    ...turn,
    payment: isPaid ? turn.payment : undefined,
    draft: undefined,
    operation: {
      ...turn.operation,
      ...outcome,
      version: version + 1,
      terminalAt: time,
      lastUpdateTime: time,
    },
  })
  if (turn.isPlain && outcome.outputDisposition === 'none') undoAdmission(store, ended)
  return ended
}
