import type { Clock } from '@/platform/clock'
import { NovelError, type NovelClient } from '../client'
import type { Line, Turn, TurnMetadata } from '../records'

export interface TurnRequest {
  sessionId: string
  /** The text of the chosen option. */
  userChoice: string
  /** The player's own words. */
  userMessage: string
  /** The last turn that the player has got. */
  lastSeenTurn: number
  /** Written ahead of need: it counts only once it is committed. */
  prefetch: boolean
}

/** Hears how a turn comes along, in the order in which it is written. */
export interface TurnListener {
  progress?(progress: number, message: string): void
  status?(progress: number, message: string, estimatedMs?: number): void
  compression?(status: string, message: string): void
  metadata?(metadata: TurnMetadata): void
  lines?(lines: Line[]): void
}

const longestTurn = 360_000
const longestSilence = 30_000
const mostBadLines = 3

interface Surroundings {
  client: Pick<NovelClient, 'openTurn'>
  clock: Clock
  signal?: AbortSignal
}

/** Has the service write a turn. Resolves with the whole of it; everything else rejects. */
export async function readTurn(
  request: TurnRequest,
  listener: TurnListener,
  { client, clock, signal }: Surroundings,
): Promise<Turn> {
  if (signal?.aborted) throw new DOMException('Aborted', 'AbortError')
  const own = new AbortController()
  const abort = () => own.abort()
  signal?.addEventListener('abort', abort, { once: true })
  const stopTotal = clock.after(longestTurn, abort)
  let stopSilence = () => {}
  const listen = () => {
    stopSilence()
    stopSilence = clock.after(longestSilence, abort)
  }
  try {
    const answer = await client.openTurn(request, own.signal)
    if (answer.statusCode < 200 || answer.statusCode > 299)
      throw new NovelError(answer.statusCode, parsed(await answer.text()) ?? {})
    listen()
    const read = eventReader(listener)
    for await (const line of answer.lines()) {
      listen()
      const turn = read(line)
      if (turn) return turn
    }
    throw new Error('SSE stream ended unexpectedly without completion')
  } finally {
    stopTotal()
    stopSilence()
    signal?.removeEventListener('abort', abort)
  }
}

interface Payload {
  progress?: number
  message?: string
  estimatedMs?: number
  status?: string
  error?: string
  dialogues?: Line[]
  turnNumber?: number
}

/** Takes the stream line by line; answers the turn when it is complete. */
function eventReader(listener: TurnListener) {
  let event = ''
  let badLines = 0

  return (line: string): Turn | undefined => {
    if (line.startsWith('event:')) event = line.slice(6).trim()
    if (!line.startsWith('data:')) return undefined
    const payload = parsed<Payload>(line.slice(5))
    if (!payload) {
      if (++badLines >= mostBadLines) throw new Error(`${badLines} unreadable lines in a row`)
      return undefined
    }
    badLines = 0
    const { progress, message = '', estimatedMs, status = '', error, dialogues = [] } = payload
    if (event === 'compression') listener.compression?.(status, message)
    else if (event === 'metadata') listener.metadata?.(payload as TurnMetadata)
    else if (event === 'dialogue_batch') listener.lines?.(dialogues)
    else if (progress !== undefined)
      if (event === 'status') listener.status?.(progress, message, estimatedMs)
      else listener.progress?.(progress, message)
    else if (error) throw new Error(error)
    else if (payload.turnNumber !== undefined) return payload as Turn
    return undefined
  }
}

function parsed<Value extends object>(text: string): Value | undefined {
  try {
    const value: unknown = JSON.parse(text)
    return typeof value === 'object' && value !== null ? (value as Value) : undefined
  } catch {
    return undefined
  }
}
