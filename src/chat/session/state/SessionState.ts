import type { ChatRoomHost } from '../surroundings/host'
import { createOperationStatusPollScheduler } from '../surroundings/pollScheduler'
import { StoredEntries } from '../surroundings/storedEntries'
import { appSurroundings, type Surroundings } from '../surroundings/surroundings'
import type { TurnSocket } from '../surroundings/turnSocket'
import type { BackwardOperationEntry } from '../turn/rollbackEntry'
import type { Inquiry, PendingChatTurn } from './pendingTurn'
import { createSessionView, type SessionView } from './view'

/** The state of the turn in flight, which all steps of a turn read and change. */
export abstract class SessionState {
  turn: PendingChatTurn | null = null
  socket: TurnSocket | null = null
  /** The events that carry the reply. */
  stream = newStream()
  /** The reply as far as it has come. */
  reply = emptyReply()
  /** A question to the server's records that has no final answer yet. */
  inquiry: Inquiry | null = null
  /** The rollback that this session carries on. */
  rollback: BackwardOperationEntry | null = null
  /** The room is gone, while answers to it may still come. */
  isOver = false
  /** The timeline lacks something that the history holds. */
  isBehind = false
  /** A turn is over whose reply, if it has one, comes with the history. */
  owesReply = false
  /** A turn that the user has stopped. The history has not told yet what stands of it. */
  stoppedTurn: PendingChatTurn | null = null
  /**
   * The stream of a reply that was asked for here and took too long. The server may still write it,
   * until the next one begins.
   */
  givenUpStream?: { id: string }
  /** More was said elsewhere than joins on, and the reader has scrolled up. */
  holdsNews = false
  /** The record of the last reply that was joined: one that can't be followed isn't tried again. */
  joinedOperationId = ''
  /** Another conversation is asked for. What is said until then would vanish with this one. */
  nextConversation?: Promise<unknown>
  /** A page of the history is on its way. */
  awaitsHistory = false
  /** Moves on whenever answers about the timeline that are still on their way have grown stale. */
  conversationGeneration = 0

  readonly entries: StoredEntries
  readonly polls: ReturnType<typeof createOperationStatusPollScheduler>
  cancelFlush: (() => void) | null = null
  cancelCatchUp: () => void = () => {}
  cancelCompactWatchdog = () => {}
  cancelRollbackRetry = () => {}
  cancelStop = () => {}

  constructor(
    readonly host: ChatRoomHost,
    readonly view: SessionView = createSessionView(),
    readonly surroundings: Surroundings = appSurroundings,
  ) {
    this.entries = new StoredEntries(surroundings.storage)
    this.polls = createOperationStatusPollScheduler(surroundings.clock)
  }

  /** While a turn or another change is under way, nothing else may change the timeline. */
  get isTimelineMutationBlocked(): boolean {
    const { isStreamActive, compactStatus, rollbackPending } = this.view
    const isBusy = !!this.turn || isStreamActive || !!this.nextConversation
    return isBusy || compactStatus === 'compacting' || rollbackPending
  }

  // The only steps that lead back to the stream. ChatSession knows them.
  /** The socket has heard something. */
  abstract readonly handlerMessage: (text: string) => void
  /** The server answers again, so a reply that was cut off may go on. */
  abstract readonly takeUpLostStream: () => void
}

export const newStream = () => ({
  id: '',
  /** The last event that was applied. */
  lastEventId: 0,
  /** The stream began before a restart or elsewhere: only the history tells whose reply it was. */
  beganElsewhere: false,
  reconnects: 0,
  cancelReconnect: null as (() => void) | null,
  storedAt: 0,
})

/** The reply that arrives. Its row on the timeline follows it once a frame. */
export const emptyReply = () => ({
  /** The row's id: the server's as soon as it is known. */
  id: '' as string | number,
  content: '',
  thinking: '',
  /** Why the reply ended, when it didn't simply end. */
  finishReason: '',
  isV3: false,
  namesHelp: false,
  hasLifeline: false,
})
