import { t } from '@/i18n'
import { repeatStop, sendStop } from '../ending/stopping'
import { catchUp } from '../history/catchUp'
import { reportChatEvent } from '../progress/reports'
import { mayRepeatMessage } from '../progress/undecided'
import type { SessionState } from '../state/SessionState'
import { findResumableAgentOperation, resolveAgentResumeTarget } from '../timeline/interruptedAgent'
import { resolveChatActionButtonState } from './actionButton'
import { reopenModExpirySheet } from './modExpiry'
import { startTurn } from './startTurn'
import { messageOf, payloadOf, type TurnRequest } from './turnRequest'

/** Starts a turn. It is written down before anything goes on the wire. */
export function send(session: SessionState, request: TurnRequest = { kind: 'send' }) {
  const { host } = session
  // A tap waits for the conversation to start. Whoever has left by then has their text in the next room.
  if (session.isOver || !host.loginCheck()) return
  if (session.isTimelineMutationBlocked) return host.toast(t('chat.operationPending'))
  const message = messageOf(session, request)
  if (request.kind === 'send') {
    if (!message.trim() || reopenModExpirySheet(session, message)) return
    const isTyped = request.message === undefined
    if (isTyped && mayRepeatMessage(session, message)) return void sendWhatIsLeft(session, message)
    if (isTyped) host.setInputContent('')
  }
  begin(session, request, message)
}

function begin(session: SessionState, request: TurnRequest, message: string) {
  session.view.prepSteps = []
  session.view.pendingPrepTrail = []
  const payload = payloadOf(session, request, message)
  const snapshot = 'snapshot' in request ? request.snapshot : undefined
  startTurn(session, payload, snapshot)
  if (session.turn) reportSending(session)
}

/** The history takes what has arrived out of the composer. The rest goes out, unless it was changed. */
async function sendWhatIsLeft(session: SessionState, typed: string) {
  const { host, entries } = session
  const { conversationId } = host
  host.toast(t('chat.operationPending'))
  // Until the server knows of a stop, it may take its message back.
  if (entries.readPendingStopSettlement(conversationId)) return repeatStop(session)
  await catchUp(session)
  const isElsewhere = session.isOver || host.conversationId !== conversationId
  if (isElsewhere || session.isBehind || session.isTimelineMutationBlocked) return
  const left = host.getInputContent()
  const lines = typed.split('\n')
  if (!left.trim() || !left.split('\n').every((line) => lines.includes(line))) return
  host.setInputContent('')
  begin(session, { kind: 'send' }, left)
}

/** The one button of the composer. */
export function onActionBtnClick(session: SessionState) {
  const { host, view } = session
  const hasContent = host.getInputContent() !== ''
  switch (resolveChatActionButtonState(view, hasContent)) {
    case 'stop':
      return sendStop(session)
    case 'send':
      return send(session)
    case 'continue': {
      const operation = findResumableAgentOperation(view.knownOperations)
      const target = resolveAgentResumeTarget(operation, host.talkList)
      if (!target) return
      const { operationId: resumeFromOperationId, chatId, message } = target
      return send(session, { kind: 'retry_generation', chatId, message, resumeFromOperationId })
    }
  }
}

function reportSending(session: SessionState) {
  const isContinuing = session.turn?.operationKind === 'continue'
  const params = {
    ...(isContinuing && { message: 'continued_conversation' }),
    is_first_message: false,
    event_category: 'chat',
    event_label: 'chat_send_message',
  }
  reportChatEvent(session, 'chat_send_message', params, session.host.email)
}
