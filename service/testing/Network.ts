/*
 * Carries calls from a page to a service in the same test and makes them late, lost, refused or
 * broken on the way. Plain calls and streams both go through #send, which asks for the trouble,
 * waits for the way there, calls the service and waits for the way back. All waiting is done by
 * the given clock, so with a test clock nothing arrives until time is advanced.
 */
import type { Line } from '@/novels/client'
import type { Clock } from '@/platform/clock'
import type { HeaderMap } from '@/platform/transfer'

/**
 * In milliseconds and for one way: an untroubled call takes 40 on the road.
 */
const latency = 20

/** A service within the test itself. */
interface Service {
  call(method: string, path: string, data: object, header?: HeaderMap): Promise<unknown>
}

/** What can happen to a call on its way. */
export type Trouble =
  /** It never arrives. */
  | { kind: 'lost' }
  /** It arrives, and its answer doesn't. */
  | { kind: 'unanswered' }
  /** Its answer takes this much longer, in milliseconds. */
  | { kind: 'late'; by: number }
  | { kind: 'refused'; status: number }
  /** The line breaks after so many events of a stream. */
  | { kind: 'cut'; after: number }

/** The way between one page and the service. */
export class Network implements Line {
  /**
   * Looked at on arrival, so a call already on its way fails too if the line has gone by then.
   */
  isOffline = false
  /** Says what happens to the next call. */
  trouble: (path: string) => Trouble | undefined = () => undefined
  /** Called after each event of a stream. */
  onEvent?: () => void
  /**
   * One function for each answer or stream being waited for. A call that is merely travelling has
   * none, so cut() doesn't reach it.
   */
  #breaks = new Set<() => void>()

  constructor(
    readonly service: Service,
    readonly clock: Clock,
  ) {}

  /** Every connection breaks. */
  cut() {
    for (const end of this.#breaks) end()
  }

  #travel = (lateness = 0) =>
    new Promise<void>((arrived, fail) => {
      const arrive = () => (this.isOffline ? fail(new Error('offline')) : arrived())
      this.clock.after(latency + lateness, arrive)
    })

  /**
   * The executor runs at once, so the function added to the set is the one that rejects. Losing
   * the race doesn't stop the service: its work goes on unseen.
   */
  #unlessCut<Answer>(answer: Promise<Answer>) {
    let end = () => {}
    const broken = new Promise<never>((_, fail) => (end = () => fail(new Error('cut'))))
    this.#breaks.add(end)
    return Promise.race([answer, broken]).finally(() => this.#breaks.delete(end))
  }

  async #send(method: string, path: string, data: object, header?: HeaderMap) {
    // Settled on departure: changing trouble later doesn't affect this call.
    const trouble = this.trouble(path)
    await this.#travel()
    if (trouble?.kind === 'lost') throw new Error('lost')
    if (trouble?.kind === 'refused')
      return { trouble, answer: { statusCode: trouble.status, data: { error: 'Refused' } } }
    const answer = await this.#unlessCut(this.service.call(method, path, data, header))
    await this.#travel(trouble?.kind === 'late' ? trouble.by : 0)
    return { trouble, answer: answer as { statusCode: number; data: unknown } }
  }

  async call(
    method: string,
    path: string,
    data: object,
    _signal?: AbortSignal,
    header?: HeaderMap,
  ) {
    const { trouble, answer } = await this.#send(method, path, data, header)
    // By now the service has done its work; the page just doesn't learn of it.
    if (trouble?.kind === 'unanswered') throw new Error('unanswered')
    return answer
  }

  async stream(path: string, data: object, signal: AbortSignal, header?: HeaderMap) {
    const { trouble, answer } = await this.#send('POST', path, data, header)
    const body = answer.data instanceof Response ? answer.data.body! : undefined
    if (signal.aborted || trouble?.kind === 'unanswered') {
      // Nobody will read this body, so it is cancelled rather than left open.
      await body?.cancel()
      throw new DOMException('Aborted', 'AbortError')
    }
    const cutAfter = trouble?.kind === 'cut' ? trouble.after : Infinity
    return {
      statusCode: answer.statusCode,
      header: {},
      text: async () => JSON.stringify(answer.data),
      lines: () => this.#lines(body!, signal, cutAfter),
    }
  }

  async *#lines(body: ReadableStream<Uint8Array>, signal: AbortSignal, cutAfter: number) {
    const reader = body.getReader()
    let isBroken = false
    const end = () => {
      // Cancelling makes a waiting read end with done, just like a complete stream. This flag
      // tells the two apart.
      isBroken = true
      void reader.cancel().catch(() => {})
    }
    signal.addEventListener('abort', end)
    this.#breaks.add(end)
    let events = 0
    try {
      for (;;) {
        // Checked before reading: with after at 2, two chunks get through and the third is never
        // read.
        if (events >= cutAfter) throw new Error('cut')
        const { done, value } = await reader.read()
        if (isBroken) throw new Error('cut')
        if (done) return
        // One chunk counts as one event. Nothing is carried over to the next, so a chunk has to
        // hold whole lines.
        yield* new TextDecoder().decode(value).split('\n')
        events += 1
        this.onEvent?.()
      }
    } finally {
      signal.removeEventListener('abort', end)
      this.#breaks.delete(end)
      // Also reached when the page stops reading early, so the service's stream is closed then,
      // too.
      await reader.cancel().catch(() => {})
    }
  }
}
