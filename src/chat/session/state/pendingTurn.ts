import type { RewriteSnapshot } from '../timeline/rewriteSnapshot'
import type { OperationKind } from '../turn/kind'
import type { ChatOperation } from '../turn/operation'
import type { TurnIdentity } from '../turn/operationList'
import type { ChatTurnPayload } from '../turn/payload'
import type { PreAdmissionFailure } from '../turn/preAdmission'

/**
 * How far a turn has come, as far as this device knows:
 *
 *     local ── sent ──> waiting ── accepted ──> running ── on record ──> tracked
 *       └── never sent ──┴── unknown to the server: back to the composer
 */
export type TurnStage =
  /** The turn is written down here, but has not gone out. */
  | { name: 'local' }
  /** The turn is sent. Until the server says that it has it, its text may have to go back. */
  | { name: 'waiting'; refusal: PreAdmissionFailure | null; emptyLookups: number }
  /** The server has the turn. */
  | { name: 'running' }
  /** The server's record of the turn is known. */
  | { name: 'tracked'; operation: ChatOperation }

/** The one turn in flight. */
export interface PendingChatTurn {
  readonly operationKind: OperationKind
  /** The row of the user's message; empty when the turn adds none. */
  readonly userBubbleId: string
  /** The row that the reply goes into, whatever id the server gives it. */
  readonly aiBubbleId: string
  /** What goes back to the composer should the turn never arrive. */
  readonly draft: string
  /** Absent when the turn was taken up again after the server had it. */
  readonly payload: ChatTurnPayload | null
  readonly clientOperationId: string
  readonly rewriteSnapshot: RewriteSnapshot | null
  readonly startedAt: number
  /** The newest message that the server had before this one. */
  readonly previousUserId: string
  /** The server's record decides how the turn ends; else the stream does. */
  followsRecord: boolean
  wasSentAgain: boolean
  /** All of the reply has come. */
  isAnswered?: true
  /** The server has seen the turn's ids before, so they are of no more use. */
  isConsumed: boolean
  /** The server's id of the message that the reply answers or continues. */
  chatId: string
  stage: TurnStage
}

/** Whether the server may never have heard of the turn. Only such a turn is given back. */
export const shouldRecoverTransientTurn = ({ stage }: PendingChatTurn): boolean =>
  stage.name === 'local' || stage.name === 'waiting'

export const operationOf = (turn: PendingChatTurn | null): ChatOperation | undefined =>
  turn?.stage.name === 'tracked' ? turn.stage.operation : undefined

export const identityOf = (turn: PendingChatTurn): TurnIdentity => ({
  operationId: operationOf(turn)?.operationId,
  clientOperationId: turn.clientOperationId,
  accepted: !shouldRecoverTransientTurn(turn),
  payload: turn.payload,
})

/** A question to the server's records, asked again until it is answered. */
export interface Inquiry {
  turn: PendingChatTurn
  reason: string
  isUnderWay: boolean
  /** When an answer last knew nothing of the turn. */
  emptyAt: number
  /** Run when it turns out that the server keeps no record of the turn. */
  whenUnrecorded: (() => void)[]
}
