import type { Inquiry } from './ending/reconciling'
import { sendStop } from './ending/stopping'
import { applyHistoryPage, askForHistory, type HistoryPage } from './history/historyPage'
import { emptyReply } from './progress/liveReply'
import { appendChatErrorBubble } from './progress/noticeRows'
import {
  cancelModExpiryAcknowledgement,
  continueWithoutExpiredMods,
  refreshModExpiryAfterRenewal,
  renewExpiredMods,
} from './sending/modExpiry'
import { onActionBtnClick, send } from './sending/send'
import type { TurnRequest } from './sending/turnRequest'
import type { PendingChatTurn } from './state/pendingTurn'
import { createSessionView, type SessionView } from './state/view'
import type { ChatRoomHost } from './surroundings/host'
import { createOperationStatusPollScheduler } from './surroundings/pollScheduler'
import { StoredEntries } from './surroundings/storedEntries'
import { appSurroundings, type Surroundings } from './surroundings/surroundings'
import type { TurnSocket } from './surroundings/turnSocket'
import type { BackwardOperationEntry } from './turn/rollbackEntry'
import { leave, teardownStreamForConversationSwitch, type Teardown } from './visits/leaving'
import { resumePendingOperationOnForeground, tryResumeOnMount } from './visits/resuming'
import { loadConversation, setRollbackAside } from './visits/rollingBack'

/**
 * One conversation's turns, from the composer to the settled reply:
 *
 *     sending/ ──> stream/ ──> ending/ ──> history
 *                    └─ lost: resuming, or the server's record of the turn decides
 *
 * The fields are the state of the turn in flight. What the server and the device know of a turn
 * stands in turn/, what becomes of its rows in timeline/. Neither knows of the session.
 */
export class ChatSession {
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

  /** While it is, nothing else may change the timeline. */
  get isTimelineMutationBlocked(): boolean {
    const { isStreamActive, compactStatus, rollbackPending } = this.view
    return !!this.turn || isStreamActive || compactStatus === 'compacting' || rollbackPending
  }

  send = (request?: TurnRequest) => send(this, request)
  onActionBtnClick = () => onActionBtnClick(this)
  sendStop = () => sendStop(this)
  loadConversation = (chatId: string) => loadConversation(this, chatId)
  setRollbackAside = () => setRollbackAside(this)

  /** When the conversation is first known, and whenever the page comes to the front. */
  tryResumeOnMount = () => tryResumeOnMount(this)
  resumePendingOperationOnForeground = () => resumePendingOperationOnForeground(this)
  stopHeartbeat = () => this.socket?.stopHeartbeat()
  leave = () => leave(this)
  teardownStreamForConversationSwitch = (options?: Teardown) =>
    teardownStreamForConversationSwitch(this, options)

  /** Says below the timeline what has failed. */
  appendChatErrorBubble = (errorType: string) => appendChatErrorBubble(this, errorType)

  askForHistory = () => askForHistory(this)
  applyHistoryPage = (page: HistoryPage) => applyHistoryPage(this, page)

  continueWithoutExpiredMods = () => continueWithoutExpiredMods(this)
  cancelModExpiryAcknowledgement = () => cancelModExpiryAcknowledgement(this)
  renewExpiredMods = () => renewExpiredMods(this)
  refreshModExpiryAfterRenewal = () => refreshModExpiryAfterRenewal(this)
}

export const newStream = () => ({
  id: '',
  /** The last event that was applied. */
  lastEventId: 0,
  /** Found after a restart or by its conversation: only the history tells whose reply it was. */
  beganElsewhere: false,
  reconnects: 0,
  cancelReconnect: null as (() => void) | null,
  storedAt: 0,
})
