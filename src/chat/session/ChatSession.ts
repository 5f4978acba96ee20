import { tellError } from './ending/endings'
import { applyHistoryPage } from './ending/historyOutcome'
import { sendStop } from './ending/stopping'
import { askToRemove } from './history/askToRemove'
import { askForHistory, type HistoryPage } from './history/historyPage'
import { showHeldNews } from './history/news'
import {
  cancelModExpiryAcknowledgement,
  continueWithoutExpiredMods,
  refreshModExpiryAfterRenewal,
  renewExpiredMods,
} from './sending/modExpiry'
import { onActionBtnClick, send } from './sending/send'
import type { TurnRequest } from './sending/turnRequest'
import { SessionState } from './state/SessionState'
import { handlerMessage } from './stream/readingStream'
import { takeUpLostStream } from './stream/transport'
import type { ChatMessage } from './timeline/message'
import { joinReply } from './visits/joining'
import {
  leave,
  setRollbackAside,
  teardownStreamForConversationSwitch,
  type Teardown,
} from './visits/leaving'
import { resumePendingOperationOnForeground, tryResumeOnMount } from './visits/resuming'
import { loadConversation } from './visits/rollingBack'

/**
 * One conversation's turns, from the composer to the settled reply:
 *
 *     sending/ ──> stream/ ──> ending/ ──> history/
 *                    └─ lost: visits/ takes it up again, or the server's record of it decides
 *
 * They share the turn in flight, state/, and write down with progress/ how far it has come. What the
 * server and the device know of a turn stands in turn/, what becomes of its rows in timeline/.
 * Neither knows of the session.
 *
 * Some names are older than these words. `talkList` is the timeline, and a bubble one of its rows;
 * the candidate is the row that a reply streams into. An operation is a turn: its admission is that
 * the server has taken it in, and what is durable stands in the server's record. “Backward” is a
 * rollback.
 */
export class ChatSession extends SessionState {
  send = (request?: TurnRequest) => send(this, request)
  onActionBtnClick = () => onActionBtnClick(this)
  sendStop = () => sendStop(this)
  askToRemove = (first: ChatMessage, ask: () => Promise<boolean>) => askToRemove(this, first, ask)
  loadConversation = (chatId: string, newestChatId?: string) =>
    loadConversation(this, chatId, newestChatId)
  setRollbackAside = () => setRollbackAside(this)

  /** Called when the conversation is first known, and whenever the page comes to the front. */
  tryResumeOnMount = () => tryResumeOnMount(this)
  resumePendingOperationOnForeground = () => resumePendingOperationOnForeground(this)
  stopHeartbeat = () => this.socket?.stopHeartbeat()
  leave = () => leave(this)
  teardownStreamForConversationSwitch = (options?: Teardown) =>
    teardownStreamForConversationSwitch(this, options)

  /** Says below the timeline what has failed. */
  tellError = (errorType: string) => tellError(this, errorType)

  askForHistory = () => askForHistory(this)
  applyHistoryPage = (page: HistoryPage) => {
    applyHistoryPage(this, page)
    if (page.page === 1) joinReply(this)
  }
  /** Called when the reader is at the end of the timeline again. */
  showHeldNews = () => showHeldNews(this)

  continueWithoutExpiredMods = () => continueWithoutExpiredMods(this)
  cancelModExpiryAcknowledgement = () => cancelModExpiryAcknowledgement(this)
  renewExpiredMods = () => renewExpiredMods(this)
  refreshModExpiryAfterRenewal = () => refreshModExpiryAfterRenewal(this)

  handlerMessage = (text: string) => handlerMessage(this, text)
  takeUpLostStream = () => takeUpLostStream(this)
}
