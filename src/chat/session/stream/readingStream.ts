/*
 * Turns the text of a socket frame into calls on the session. Each event is looked up by name,
 * checked against the last applied id and handed to its handler with its data parsed; afterwards
 * the position in the stream is noted, so that a resumed stream can go on from there.
 */
import { t } from '@/i18n'
import { fieldsOf, textOf, type Fields } from '../fields'
import { compactDone, compactFailed, compacting, compactSkipped } from '../history/compaction'
import { noteStreamPosition } from '../progress/turnProgress'
import type { SessionState } from '../state/SessionState'
import { readFrame, type StreamEvent } from './frame'
import * as notice from './noticeEvents'
import * as reply from './replyEvents'
import * as turn from './turnEvents'

type Handler = (session: SessionState, data: Fields) => void

const handlers = new Map<string, Handler>(
  Object.entries({
    accepted: turn.accepted,
    operationStatus: turn.operationStatus,
    streamMeta: reply.streamMeta,
    messageMeta: reply.messageMeta,
    prepStep: reply.prepStep,
    flowNodeStatus: reply.flowNodeStatus,
    thinking: reply.thinking,
    answer: reply.answer,
    message: reply.answer,
    flowResponses: reply.flowResponses,
    passBlock: reply.passBlock,
    waiting: notice.waiting,
    retrying: notice.retrying,
    done: turn.done,
    error: turn.error,
    turn_already_consumed: turn.alreadyConsumed,
    sessionExpired: turn.sessionExpired,
    noActiveStream: turn.noActiveStream,
    resumeUnavailable: turn.resumeUnavailable,
    hasRecentReply: turn.hasRecentReply,
    compacting,
    compactDone,
    compactFailed,
    compactSkipped,
    quotaExhausted: notice.quotaExhausted,
  }),
)

/** What a socket is told about itself. These events belong to no stream, whatever id they carry. */
const socketAnswers = new Set([
  'turn_already_consumed',
  'sessionExpired',
  'noActiveStream',
  'resumeUnavailable',
  'hasRecentReply',
])

/** Reads one frame of the chat socket. An event may close the socket, and ends its frame then. */
export function handlerMessage(session: SessionState, text: string) {
  // This notice comes as bare text with no event line, so readFrame would find nothing in it.
  if (text.trim() === t('chat.insufficientPoints')) return turn.outOfCredits(session)
  const { socket } = session
  for (const event of readFrame(text)) {
    // A handler may have closed or replaced the socket, and the rest of the frame must not act on
    // the new state.
    if (session.socket !== socket) return
    const handle = handlers.get(event.name)
    // The name is checked first, so an event without a handler doesn't move lastEventId.
    if (!handle || wasApplied(session, event)) continue
    handle(session, dataOf(event))
    if (session.socket) noteStreamPosition(session)
  }
}

function dataOf({ name, data }: StreamEvent): Fields {
  if (data === '[DONE]') return { isEnd: true }
  try {
    return fieldsOf(JSON.parse(data))
  } catch (error) {
    console.warn(`The data of "${name}" can't be read:`, data.slice(0, 80), error)
    // The handler still runs, with no fields, so handlers must cope with missing data.
    return {}
  }
}

/** Ids rise within a stream, so that an event that comes twice is known by its id. */
function wasApplied({ stream }: SessionState, event: StreamEvent): boolean {
  if (event.id === undefined || socketAnswers.has(event.name)) return false
  if (event.name === 'streamMeta' && stream.id) {
    const isOther = textOf(dataOf(event).streamId) !== stream.id
    // Another stream counts afresh: after event 40 of the old one, its event 1 would otherwise
    // pass for a repeat.
    if (isOther) stream.lastEventId = 0
  }
  // With lastEventId at 7, a second 7 is dropped and 8 is applied.
  if (event.id <= stream.lastEventId) return true
  stream.lastEventId = event.id
  return false
}
