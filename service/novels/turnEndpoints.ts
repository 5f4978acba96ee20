/*
 * Streams the next turn of a game while it is written, and commits one that was written ahead.
 * generate hands the desk the player's wish and a set of callbacks, each of which becomes an event
 * on one stream: status, metadata, batches of lines, and at last a result or an error, which ends
 * it. Each endpoint first looks the game up through ownSession.
 */
import { endpoint } from '../frame/endpoint'
import { EventStream } from '../frame/eventStream'
import { flag, number, text } from '../frame/fields'
import { deskOf } from './desk'
import { novelOf } from './projectEndpoints'
import { ownSession } from './sessionEndpoints'
import { turnFailed } from './texts'
import { endingOf, liveLines, turnFor } from './wire'

const usualTime = 8000

const generate = endpoint(
  'POST',
  '/galgame/ai/generate',
  {
    account: 'required',
    code: 200,
    fields: {
      sessionId: text,
      userChoice: text,
      userMessage: text,
      lastSeenTurn: number,
      prefetch: flag,
    },
  },
  ({ fields, store, account, ...to }) => {
    const session = ownSession(store, fields.sessionId, account.accountId)
    const novel = novelOf(session.projectId)
    const wish = {
      choice: fields.userChoice,
      message: fields.userMessage,
      lastSeen: fields.lastSeenTurn,
      isAhead: fields.prefetch,
      language: to.language,
    }
    const stream = new EventStream()
    // Filled by open and read by write, which needs the time of day for its backgrounds. A batch
    // written before open would find no time and get the morning pictures.
    let gameState = {} as Parameters<typeof liveLines>[2]
    // A refusal is thrown here, while it can still become the status of the answer.
    const leave = deskOf(store).write(session, novel, wish, {
      // The estimate is the same 8000 with each event, whatever the progress.
      progress: (progress) =>
        stream.tell('status', { progress, message: '', estimatedMs: usualTime }),
      open(scene) {
        gameState = scene.gameState
        const { locationId, ending } = scene
        stream.tell('metadata', {
          stateChanges: gameState,
          locationId,
          ...endingOf(novel, ending, to),
        })
      },
      // hasMore stays true even for the last batch; the result or error event marks the end.
      write: (lines, batchIndex) =>
        stream.tell('dialogue_batch', {
          batchIndex,
          dialogues: liveLines(novel, lines, gameState, to),
          hasMore: true,
        }),
      // The result repeats the whole turn and adds its choices and number, which no batch carries.
      finish(turn) {
        stream.tell('result', turnFor(novel, turn, to))
        stream.end()
      },
      fail() {
        stream.tell('error', { error: turnFailed[to.language] })
        stream.end()
      },
    })
    return stream.answer(leave)
  },
)

const commit = endpoint(
  'POST',
  '/galgame/ai/prefetch/commit',
  { account: 'required', code: 200, fields: { sessionId: text } },
  ({ fields: { sessionId }, store, account }) => ({
    turnNumber: deskOf(store).commit(ownSession(store, sessionId, account.accountId)),
  }),
)

/** The writers here read only what they need, so that there is nothing to sum up. */
const compress = endpoint(
  'POST',
  '/galgame/ai/compress',
  { account: 'required', fields: { sessionId: text } },
  ({ fields: { sessionId }, store, account }) => {
    // Called only for its 404; the session itself isn't needed.
    ownSession(store, sessionId, account.accountId)
    return { compressed: false }
  },
)

export const turnEndpoints = [generate, commit, compress]
