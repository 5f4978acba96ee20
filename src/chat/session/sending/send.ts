import { t } from '@/i18n'
import { sendStop } from '../ending/stopping'
import { reportChatEvent } from '../progress/reports'
import type { SessionState } from '../state/SessionState'
import { findResumableAgentOperation, resolveAgentResumeTarget } from '../timeline/interruptedAgent'
import { resolveChatActionButtonState } from './actionButton'
import { reopenModExpirySheet } from './modExpiry'
import { startTurn } from './startTurn'
import { messageOf, payloadOf, type TurnRequest } from './turnRequest'

/** Starts a turn. It is written down before anything goes on the wire. */
export function send(session: SessionState, request: TurnRequest = { kind: 'send' }) {
  const { host, view } = session
  if (!host.loginCheck()) return
  if (session.isTimelineMutationBlocked) return host.toast(t('chat.operationPending'))
  const message = messageOf(session, request)
  if (request.kind === 'send') {
    if (!message.trim() || reopenModExpirySheet(session, message)) return
    if (request.message === undefined) host.setInputContent('')
  }
  view.prepSteps = []
  view.pendingPrepTrail = []
  const payload = payloadOf(session, request, message)
  const snapshot = 'snapshot' in request ? request.snapshot : undefined
  startTurn(session, payload, snapshot)
  if (session.turn) reportSending(session)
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
