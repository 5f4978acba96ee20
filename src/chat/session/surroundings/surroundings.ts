import { canUseChatOperationOutcome } from '@/api/accountToken'
import { reportEndedSession } from '@/api/endedSession'
import { http } from '@/api/http'
import { ga4Events } from '@/analytics/events'
import type { Socket, SocketEvents } from '@/platform/socket'
import { storage, storedText, type KeyValueStorage } from '@/platform/storage'
import { realClock, type Clock } from '@/platform/clock'
import { openChatSocket } from './chatSocket'

interface Answer {
  statusCode: number
  data: unknown
}

/** All that a session needs of the world around the chat room. */
export interface Surroundings {
  clock: Clock
  /** Does the work before one of the next drawings. Returns what cancels it. */
  nextFrame(work: () => void): () => void
  storage: KeyValueStorage
  openSocket(query: string, events: SocketEvents): Socket
  /** What one socket has found out about the service holds for all that follow. */
  service: { answersPings: boolean }
  /** Answers of every status resolve; only a call without an answer rejects. */
  get(path: string, query?: object): Promise<Answer>
  post(path: string, body: object): Promise<Answer>
  accountId(): string
  /** Whether the server's records of turns can be read. */
  canFollowRecords(): boolean
  /** The server no longer knows who is signed in. */
  sessionEnded(): void
  report(event: string, params: Record<string, unknown>, email?: string): void
}

export const appSurroundings: Surroundings = {
  clock: realClock,
  nextFrame(work) {
    // Text that grows in every other frame looks the same, and is half the work for a slow phone.
    let frame = requestAnimationFrame(() => (frame = requestAnimationFrame(work)))
    return () => cancelAnimationFrame(frame)
  },
  storage,
  openSocket: (query, events) => openChatSocket(events, `?${query}`),
  service: { answersPings: false },
  get: (path, data) => http.get(path, { data, background: true }),
  post: (path, data) => http.post(path, { data, background: true }),
  accountId: () => storedText('accountId'),
  canFollowRecords: () => canUseChatOperationOutcome(),
  sessionEnded: () => reportEndedSession(),
  report: (event, params, email) =>
    ga4Events.reportCustomEventWithStandardParams(event, params, email),
}
