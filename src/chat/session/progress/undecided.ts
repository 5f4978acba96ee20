import { sameId } from '../fields'
import type { PendingChatTurn } from '../state/pendingTurn'
import type { SessionState } from '../state/SessionState'
import type { ChatMessage } from '../timeline/message'
import { chatIdOf, isStored, isUserRow } from '../timeline/rows'
import { recordsIn } from '../turn/operationList'
import type { UndecidedMessage } from '../turn/undecidedMessage'

const messagesOf = ({ entries, host }: SessionState) =>
  entries.readUndecidedMessages(host.conversationId)

const keep = ({ entries, host }: SessionState, messages: UndecidedMessage[]) =>
  entries.writeUndecidedMessages(host.conversationId, messages)

const idOf = ({ payload }: UndecidedMessage) => payload.clientTurnId

/** Writes the message of the turn in flight down. False when the device refuses. */
export function keepMessage(session: SessionState): boolean {
  const { turn } = session
  if (!turn?.payload || turn.operationKind !== 'send') return true
  const { payload } = turn
  const messages = messagesOf(session)
  const known = messages.find((message) => idOf(message) === payload.clientTurnId)
  // The first try may have arrived. So what came before the message is kept as it was then.
  const { previousUserId } = known ?? turn
  const others = messages.filter((message) => message !== known)
  return keep(session, [...others, { payload, previousUserId, place: 'turn', isConsumed: false }])
}

/** Whether the message is that of the turn here: another tab may have one on its way, too. */
const isOwn = ({ turn }: SessionState, { place, payload }: UndecidedMessage) =>
  place === 'turn' &&
  (!turn?.clientOperationId || turn.clientOperationId === payload.clientOperationId)

/** The server has the message of the turn in flight, and won't take it back. */
export function forgetMessage(session: SessionState) {
  const messages = messagesOf(session)
  const others = messages.filter((one) => !isOwn(session, one))
  if (others.length < messages.length) keep(session, others)
}

/** The turn in flight is over, and nothing has told what became of its message. */
export function leaveMessageOpen(session: SessionState) {
  const isConsumed = session.turn?.isConsumed ?? false
  const messages = messagesOf(session)
  if (messages.some((one) => isOwn(session, one)))
    keep(
      session,
      messages.map((one) => (isOwn(session, one) ? { ...one, place: 'nowhere', isConsumed } : one)),
    )
}

/**
 * Nobody can say what became of these messages, so they go back until somebody can. One that the
 * timeline shows as stored stands there: in the composer, too, the next tap would send it again.
 */
export function returnOpenMessages(session: SessionState, gone: string[] = []) {
  const { host } = session
  const messages = messagesOf(session)
  const open = messages.filter(({ place }) => place === 'nowhere')
  const unsure = open.filter((one) => !gone.includes(idOf(one)))
  const shown = heldMessages(unsure, host.talkList.filter(isStored))
  const returned = open.filter((one) => !shown.includes(one))
  if (!returned.length) return
  keep(
    session,
    messages.map((one) => (returned.includes(one) ? { ...one, place: 'composer' } : one)),
  )
  const texts = returned.map(({ payload }) => payload.message)
  host.talkList = host.talkList.filter(
    (row) => !row.transportTransient || !texts.includes(row.content),
  )
  returnToComposer(session, texts.join('\n'))
}

/** Gives the message of this turn back, also when the device has refused to store it. */
export function returnMessageOf(session: SessionState, { payload, draft }: PendingChatTurn) {
  returnOpenMessages(session)
  const isStored = messagesOf(session).some((one) => idOf(one) === payload?.clientTurnId)
  if (!isStored) returnToComposer(session, draft)
}

export const hasOpenMessages = (session: SessionState) =>
  messagesOf(session).some(({ place }) => place === 'nowhere')

/** A message that went back unanswered keeps its ids when it is sent again unchanged. */
export const findReturnedMessage = (session: SessionState, text: string) =>
  messagesOf(session).find(
    ({ place, isConsumed, payload }) =>
      place === 'composer' && !isConsumed && payload.message === text,
  )

/**
 * Whether the text holds a returned message among other words. The server may have that message,
 * and wouldn't recognise it there.
 */
export const mayRepeatMessage = (session: SessionState, text: string) =>
  !findReturnedMessage(session, text) &&
  messagesOf(session).some(
    ({ place, payload }) => place === 'composer' && text.includes(payload.message),
  )

/**
 * The messages that a page of the history may decide about when it is asked for now. While a stop is
 * on its way the server may still take a message back.
 */
export function decidableMessages(session: SessionState): string[] {
  const { entries, host } = session
  if (entries.readPendingStopSettlement(host.conversationId)) return []
  return messagesOf(session)
    .filter(({ place }) => place !== 'turn')
    .map(idOf)
}

/** Each message stands once: in the newest page of the history, or in the composer. */
export function decideMessages(
  session: SessionState,
  decidable: string[],
  rows: ChatMessage[],
  answer: unknown,
) {
  if (!decidable.length) return
  const messages = messagesOf(session)
  const asked = messages.filter((one) => one.place !== 'turn' && decidable.includes(idOf(one)))
  const held = heldMessages(asked, rows, answer)
  for (const { place, payload } of held)
    if (place === 'composer') takeFromComposer(session, payload.message)
  const gone = asked.filter((one) => one.place === 'composer' && !stands(session, one))
  keep(
    session,
    messages.filter((one) => !held.includes(one) && !gone.includes(one)),
  )
  const isHeld = (id: string) => held.some((one) => idOf(one) === id)
  returnOpenMessages(
    session,
    decidable.filter((id) => !isHeld(id)),
  )
}

const stands = ({ host }: SessionState, { payload }: UndecidedMessage) =>
  host.getInputContent().includes(payload.message)

/** People say "ok" more than once, so no row stands for two messages. */
function heldMessages(messages: UndecidedMessage[], rows: ChatMessage[], answer?: unknown) {
  const left = new Set(rows.filter(isUserRow))
  return messages.filter(({ payload, previousUserId }) => {
    const { clientOperationId, message } = payload
    const record = recordsIn(answer).find(
      (operation) => !!clientOperationId && operation.clientOperationId === clientOperationId,
    )
    const known = rows.findIndex((row) => sameId(chatIdOf(row), previousUserId))
    const row = [...left].find(
      (row) =>
        sameId(chatIdOf(row), record?.sourceChatId) ||
        (rows.indexOf(row) > known && row.content.trim() === message.trim()),
    )
    if (row) left.delete(row)
    return !!row || !!record
  })
}

/** Text of a message is never lost: what was typed since then stands below it. */
export function returnToComposer({ host }: SessionState, text: string) {
  const typed = host.getInputContent()
  if (text) host.setInputContent(typed.trim() ? `${text}\n${typed}` : text)
}

/** What the user has typed beside the message stays. */
export function takeFromComposer({ host }: SessionState, text: string) {
  const lines = `\n${host.getInputContent()}\n`
  if (text && lines.includes(`\n${text}\n`))
    host.setInputContent(lines.replace(`\n${text}\n`, () => '\n').slice(1, -1))
}
