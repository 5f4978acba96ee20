import { longestWait } from '@/api/patience'
import {
  closeWebSocket,
  leaveToHistory,
  recoverPendingChatTurnBeforeAccepted,
} from '../ending/endings'
import { interruptReply } from '../ending/failures'
import { askRecord } from '../ending/reconciling'
import { fieldsOf, textOf } from '../fields'
import { catchUp } from '../history/catchUp'
import { reportChatEvent } from '../progress/reports'
import { acknowledge } from '../progress/turnProgress'
import { shouldRecoverTransientTurn } from '../state/pendingTurn'
import { emptyReply, type SessionState } from '../state/SessionState'
import { TurnSocket, type SocketLoss, type SocketPurpose } from '../surroundings/turnSocket'

/** Before each new attempt; the last one holds for all that follow. */
const RECONNECT_DELAYS = [1000, 2000, 5000]
/** A reply that the server writes is looked for as long as the app waits for one. */
const mostReconnects = longestWait / RECONNECT_DELAYS.at(-1)!

/** Opens the one socket of the session. What the one before it still says is not heard. */
function openSocket(session: SessionState, purpose: SocketPurpose) {
  session.socket?.close('next_turn')
  session.socket = new TurnSocket(purpose, session.surroundings, {
    turnSent: () => turnSent(session),
    turnNotSent: (error) => reportUnsentTurn(session, error),
    frame: (text) => session.handlerMessage(text),
    unanswered: () =>
      purpose.kind === 'turn' ? turnUnanswered(session) : resumeUnanswered(session),
    dropped(loss) {
      session.socket = null
      handleOwnedSocketTermination(session, loss)
    },
  })
}

/** Sends the turn in flight, on a socket of its own. */
export function sendWebSocketMessage(session: SessionState) {
  const payload = session.turn?.payload
  if (!payload) return
  session.stream.lastEventId = 0
  openSocket(session, { kind: 'turn', payload })
}

function turnSent(session: SessionState) {
  const { turn, socket } = session
  if (!turn) return
  if (turn.followsRecord || turn.operationKind === 'send') {
    turn.stage = { name: 'waiting', refusal: null, emptyLookups: 0 }
  } else {
    // Without a record the server confirms messages only.
    turn.stage = { name: 'running' }
    socket?.answered()
  }
}

function reportUnsentTurn(session: SessionState, error: unknown) {
  console.warn('The turn could not be sent:', error)
  const { message, code } = fieldsOf(error)
  reportChatEvent(session, 'chat_error_websocket_send_failed', {
    error_message: `WebSocket send failed: ${textOf(message) || 'unknown_error'}`,
    error_code: textOf(code) || 'unknown_code',
    event_label: 'websocket_send_failed',
  })
}

/** Goes on with the reply from where it broke off, else from its start. */
export function resumeStream(session: SessionState) {
  const { stream, host } = session
  if (stream.id) {
    const { id: streamId, lastEventId } = stream
    return openSocket(session, { kind: 'stream', streamId, lastEventId })
  }
  stream.lastEventId = 0
  stream.beganElsewhere = true
  session.reply = emptyReply()
  openSocket(session, { kind: 'conversation', conversationId: host.conversationId })
}

/** The network may be back: a reply that the server writes goes on at once. */
export function takeUpStream(session: SessionState) {
  const { turn, socket, stream, view } = session
  const isWritten = turn ? !shouldRecoverTransientTurn(turn) : view.isStreamActive
  if (!isWritten || (socket && !socket.isSilent)) return
  stream.cancelReconnect?.()
  stream.cancelReconnect = null
  stream.reconnects = 0
  resumeStream(session)
}

/**
 * Looks for a lost reply when a call got through, but only once all pauses are used up: a socket
 * may go on failing while calls succeed.
 */
export function takeUpLostStream(session: SessionState) {
  if (session.stream.reconnects >= RECONNECT_DELAYS.length) takeUpStream(session)
}

/** The server has not said that it has the turn. */
function turnUnanswered(session: SessionState) {
  if (askRecord(session, 'durable_ack_timeout', () => turnUnanswered(session))) return
  if (session.turn && session.stream.id) return acknowledge(session, session.turn)
  closeWebSocket(session)
  handleOwnedSocketTermination(session, 'close')
}

/** The server has not said whether a reply is under way. */
function resumeUnanswered(session: SessionState) {
  closeWebSocket(session)
  const giveUp = () => void leaveToHistory(session)
  if (!askRecord(session, 'resume_response_timeout', giveUp)) return giveUp()
  session.host.startThinkingPhrases()
}

/** The socket is gone before the reply was complete. */
function handleOwnedSocketTermination(session: SessionState, loss: SocketLoss) {
  const { turn, stream, view } = session
  if (session.socket || stream.cancelReconnect || !(turn || view.isStreamActive)) return
  if (turn?.stage.name === 'local') {
    recoverPendingChatTurnBeforeAccepted(session)
    // An earlier try may have arrived, which the history will tell.
    return void catchUp(session)
  }
  const isAsked = askRecord(session, `socket_${loss}`, () =>
    handleOwnedSocketTermination(session, loss),
  )
  // Of a turn that may never have arrived there is no stream to go on with.
  const isOnlyOnRecord = isAsked && !!turn && shouldRecoverTransientTurn(turn)
  if (!isOnlyOnRecord) attemptReconnectWithResume(session, loss)
}

function attemptReconnectWithResume(session: SessionState, loss: SocketLoss) {
  const { stream, turn } = session
  const mayBeLost = !!turn && shouldRecoverTransientTurn(turn)
  if (stream.reconnects >= (mayBeLost ? RECONNECT_DELAYS.length : mostReconnects)) {
    if (!session.inquiry) interruptReply(session, loss)
    return
  }
  const delay = RECONNECT_DELAYS[stream.reconnects] ?? RECONNECT_DELAYS.at(-1)!
  stream.reconnects += 1
  stream.cancelReconnect = session.surroundings.clock.after(delay, () => {
    stream.cancelReconnect = null
    resumeStream(session)
  })
}
