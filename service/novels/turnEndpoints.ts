import { endpoint } from '../frame/endpoint'
import { eventStream } from '../frame/eventStream'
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
    return streamEvents((send, end) => {
      let gameState = {} as Parameters<typeof liveLines>[2]
      return deskOf(store).write(session, novel, wish, {
        progress: (progress) => send('status', { progress, message: '', estimatedMs: usualTime }),
        open(scene) {
          gameState = scene.gameState
          const { locationId, ending } = scene
          send('metadata', {
            stateChanges: gameState,
            locationId,
            ...endingOf(novel, ending, to),
          })
        },
        write: (lines, batchIndex) =>
          send('dialogue_batch', {
            batchIndex,
            dialogues: liveLines(novel, lines, gameState, to),
            hasMore: true,
          }),
        finish(turn) {
          send('result', turnFor(novel, turn, to))
          end()
        },
        fail() {
          send('error', { error: turnFailed[to.language] })
          end()
        },
      })
    })
  },
)

type Send = (event: string, data: object) => void

/** An answer that is written event by event. What `begin` returns is called when nobody reads on. */
function streamEvents(begin: (send: Send, end: () => void) => () => void): Response {
  const encoder = new TextEncoder()
  const early: Uint8Array[] = []
  let isOver = false
  let put: (piece: Uint8Array) => void = (piece) => early.push(piece)
  let close = () => {}
  // A refusal is thrown here, while it can still become the status of the answer.
  const leave = begin(
    (event, data) => {
      if (!isOver) put(encoder.encode(`event: ${event}\ndata: ${JSON.stringify(data)}\n\n`))
    },
    () => {
      if (!isOver) close()
      isOver = true
    },
  )
  const body = new ReadableStream<Uint8Array>({
    start(controller) {
      for (const piece of early) controller.enqueue(piece)
      if (isOver) controller.close()
      put = (piece) => void controller.enqueue(piece)
      close = () => controller.close()
    },
    cancel() {
      isOver = true
      leave()
    },
  })
  return new Response(body, { headers: eventStream })
}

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
    ownSession(store, sessionId, account.accountId)
    return { compressed: false }
  },
)

export const turnEndpoints = [generate, commit, compress]
