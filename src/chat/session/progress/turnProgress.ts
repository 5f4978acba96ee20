import { sameId } from '../fields'
import { operationOf, shouldRecoverTransientTurn, type PendingChatTurn } from '../state/pendingTurn'
import type { SessionState } from '../state/SessionState'
import type { ChatOperation } from '../turn/operation'
import {
  createPendingStreamEntry,
  markStreamEntryAccepted,
  mergeOperationStatusIntoStreamEntry,
  mergeStreamMetaIntoPendingEntry,
} from '../turn/streamEntry'
import { forgetMessage } from './undecided'

/** How often the position in a stream is stored: it only has to look recent. */
const storingPause = 1000

/** Writes a turn down before anything of it goes on the wire. False when the device refuses. */
export function persistPendingSend({ host, entries, surroundings }: SessionState, payload: object) {
  const entry = createPendingStreamEntry(payload, surroundings.clock.now())
  const agentTurn = host.multiPassEffective
  return entries.writeLsEntry(host.conversationId, { ...entry, agentTurn })
}

/** The server has the turn: it can't go back to the composer any more. */
export function acknowledge(session: SessionState, turn: PendingChatTurn, chatId = '') {
  if (shouldRecoverTransientTurn(turn)) turn.stage = { name: 'running' }
  session.socket?.answered()
  if (chatId) turn.chatId = chatId
  markUserRowAccepted(session, turn, chatId)
  persistStreamState(session)
}

function markUserRowAccepted({ host }: SessionState, turn: PendingChatTurn, chatId: string) {
  // A history page that came in between may hold the message already.
  const rows = chatId ? host.talkList.filter((row) => !sameId(row.id, chatId)) : host.talkList
  const index = rows.findIndex((row) => sameId(row.id, turn.userBubbleId))
  const row = rows[index]
  if (!row) return
  if (rows.length < host.talkList.length) host.talkList = rows
  host.talkList[index] = { ...row, transportTransient: false, ...(chatId && { chatId }) }
}

/** From here on the server's record of the turn is known. */
export function track(session: SessionState, turn: PendingChatTurn, operation: ChatOperation) {
  const isNews = shouldRecoverTransientTurn(turn)
  if (turn.stage.name !== 'tracked') forgetMessage(session)
  turn.stage = { name: 'tracked', operation }
  const isMessage = turn.operationKind === 'send'
  if (isNews) acknowledge(session, turn, isMessage ? operation.sourceChatId : '')
  else persistStreamState(session)
}

/** Keeps what finds the turn again after a restart. */
export function persistStreamState(session: SessionState) {
  const { host, entries, stream, turn } = session
  const now = session.surroundings.clock.now()
  const position = { streamId: stream.id, lastEventId: stream.lastEventId, now }
  stream.storedAt = now
  const stored = entries.readLsEntry(host.conversationId)
  const entry = { ...createPendingStreamEntry(turn?.payload, turn?.startedAt ?? now), ...stored }
  if (turn && shouldRecoverTransientTurn(turn)) {
    entries.writeLsEntry(host.conversationId, mergeStreamMetaIntoPendingEntry(entry, position))
    return
  }
  const accepted = markStreamEntryAccepted(
    { ...entry, clientOperationId: turn?.clientOperationId || entry.clientOperationId },
    position,
  )
  const operation = operationOf(turn)
  const known = operation ? mergeOperationStatusIntoStreamEntry(accepted, operation, now) : accepted
  // Without any of these only the payload can find the turn again, so it stays.
  if (known.streamId || known.operationId || known.clientOperationId)
    entries.writeLsEntry(host.conversationId, known)
}

export function noteStreamPosition(session: SessionState) {
  const { stream, surroundings, turn } = session
  // After a restart, a reply that was joined would count as one's own.
  const isJoined = !turn && stream.beganElsewhere
  if (stream.id && !isJoined && surroundings.clock.now() - stream.storedAt >= storingPause)
    persistStreamState(session)
}

/** A restart must not take a refused turn for a lost one. */
export function persistRefusal(session: SessionState, { stage }: PendingChatTurn) {
  const { host, entries, surroundings } = session
  const entry = entries.readLsEntry(host.conversationId)
  if (stage.name !== 'waiting' || !stage.refusal || !entry) return
  entries.writeLsEntry(host.conversationId, {
    ...createPendingStreamEntry(entry.pendingPayload),
    ...entry,
    preAdmissionFailure: { ...stage.refusal, emptyConfirmations: stage.emptyLookups },
    updatedAt: surroundings.clock.now(),
  })
}
