/*
 * Carries one turn from request to outcome. `run` first follows a stream whose events go through a
 * `LiveAnswer` into the shared story state; if that ends without 'done' or 'error', the whole
 * answer is requested by a plain POST with the same key. The outcome isn't returned: the caller
 * reads `failure` and `refusal` once `run` resolves, and sets the closing `answering` state.
 * `leave` sets a flag that is checked before an event or a whole answer is applied.
 */
import { t } from '@/i18n'
import { eventsOf, type TurnEvent } from './events'
import { LiveAnswer } from './LiveAnswer'
import type { StoryState, TurnRequest } from './state'
import { withChanges } from './stats'
import { longestWriting, type ServiceAnswer, type StorySurroundings } from './surroundings'
import { changesIn, entryOf, type StoryEntry, type StoryRow } from './timeline'

/** A stream that says nothing for this long has been lost, in milliseconds. */
const longestSilence = 60_000

type Refusal = 'deleted' | 'outdated' | 'removed'

/**
 * Any other status leaves `refusal` undefined, and the session then keeps the turn as failed, open
 * to a retry.
 */
const refusals: Partial<Record<number, Refusal>> = {
  404: 'deleted',
  409: 'outdated',
  410: 'removed',
}

/** Asks for one turn, and for the same once more when its stream breaks. */
export class Turn {
  readonly answer: LiveAnswer
  /** Why there is no answer, in words for the reader. */
  failure?: string
  /** Set where no other try ends differently. */
  refusal?: Refusal
  #isOver = false
  #isLeft = false
  #isFrameAsked = false

  constructor(
    readonly request: TurnRequest,
    readonly state: StoryState,
    readonly around: StorySurroundings,
  ) {
    this.answer = new LiveAnswer(state)
  }

  /** The reader has turned to something else. What comes changes nothing any more. */
  leave() {
    this.#isLeft = true
  }

  /** Resolves when the turn has come to its end, one way or another. */
  async run() {
    this.state.answering = { state: 'waiting', isThinking: false }
    // A broken stream is only logged, because `#isOver` is still false and leads to the second
    // try.
    await this.#follow().catch((error) => console.warn('The stream of a story broke', error))
    if (this.#isLeft) return
    // The last words may still be waiting for a frame that hasn't come.
    this.answer.show()
    if (!this.#isOver) await this.#askAgain()
  }

  async #follow() {
    const silence = new AbortController()
    let cancel = () => {}
    // Each sign of life replaces the running timer, so the limit applies to a pause, not to the
    // length of the whole stream.
    const heard = () => {
      cancel()
      cancel = this.around.clock.after(longestSilence, () => silence.abort())
    }
    heard()
    try {
      const { statusCode, lines } = await this.around.stream(
        '/story/generate/stream',
        this.#body(),
        {
          header: this.#header,
          signal: silence.signal,
        },
      )
      // Leaves `#isOver` false, so a refused stream also gets the second try, whose status then
      // decides the failure.
      if (statusCode < 200 || statusCode > 299) return
      for await (const event of eventsOf(lines(), heard)) {
        if (this.#isLeft) return
        this.#take(event)
      }
    } finally {
      cancel()
    }
  }

  #take({ name, data }: TurnEvent) {
    const { answer, state } = this
    if (name === 'message-text') {
      answer.write(data.index, data.text)
      return this.#showWithNextFrame()
    }
    // Text held back for the next frame has to stand in the timeline before another event adds to
    // it or ends the turn.
    answer.show()
    if (name === 'message-start') answer.begin(data)
    else if (name === 'message') answer.add(data)
    else if (name === 'suggestions') answer.suggest(data.suggestions)
    else if (name === 'stats') answer.changeStats(data)
    else if (name === 'goal-achieved') answer.reachGoal()
    else if (name === 'done') {
      state.conversationId = data.conversationId || state.conversationId
      // An older service doesn't number it here.
      state.lastTurn = data.turnNumber ?? state.lastTurn + 1
      this.#isOver = true
    } else if (name === 'error') {
      this.#fail(data.message, data.statusCode)
      this.#isOver = true
    }
    if (!answer.isEmpty) state.answering = { state: 'writing' }
    else if (name === 'progress' || name === 'thinking')
      state.answering = { state: 'waiting', isThinking: true }
  }

  #showWithNextFrame() {
    if (this.#isFrameAsked) return
    // Many pieces of text within one frame lead to a single `show`.
    this.#isFrameAsked = true
    this.around.nextFrame(() => {
      this.#isFrameAsked = false
      if (!this.#isLeft) this.answer.show()
    })
  }

  async #askAgain() {
    this.state.answering = { state: 'waiting', isThinking: true }
    try {
      const answer = await this.around.post('/story/generate', this.#body(), {
        header: this.#header,
        // It answers only when the whole turn is written.
        timeout: longestWriting,
      })
      // `#fail` inside `#takeWhole` records a refusal; the catch below leaves `refusal` unset, so
      // a lost connection can be retried.
      if (!this.#isLeft) this.#takeWhole(answer)
    } catch (error) {
      console.warn('The second try of a turn got no answer', error)
      this.failure = t('sp.connectionError')
    }
  }

  #takeWhole({ statusCode, data }: ServiceAnswer) {
    // The row may come wrapped as `{ data: row }` or bare; without an inner `data` field, the body
    // itself is taken as the row.
    const { error, data: row = data } = (data ?? {}) as { error?: string; data?: unknown }
    if (statusCode !== 200 || typeof row !== 'object' || !row) {
      return this.#fail(error, statusCode)
    }
    const { goalAchieved, ...written } = row as StoryRow & { goalAchieved?: boolean }
    const items = written.messages ?? written.messageItems
    const whole = { ...written, messageItems: items, role: 'assistant' }
    const entry = entryOf(whole, this.state.cast) as StoryEntry
    // Must come before the stats are changed: `replace` drops the partial answer and puts back the
    // stats from before it. If the stream had already raised a value from 3 to 5, the changes
    // below start from 3 again.
    this.answer.replace(entry)
    this.state.lastTurn = written.turnNumber ?? this.state.lastTurn
    this.state.stats = withChanges(this.state.stats, changesIn([entry]))
    if (goalAchieved) this.answer.reachGoal()
  }

  #fail(reason?: string, statusCode = 0) {
    this.failure = reason || t('sp.somethingWentWrong')
    this.refusal = refusals[statusCode]
  }

  get #header() {
    // Both tries, and a later retry by the session, carry the same key, which marks them as one
    // turn.
    return { 'Idempotency-Key': this.request.key }
  }

  /**
   * Built anew for each try, so the second one takes the model selected by then.
   */
  #body() {
    const { conversationId, premiseId, lastTurn } = this.state
    const { input: userInput } = this.request
    return { conversationId, premiseId, userInput, model: this.around.model(), lastTurn }
  }
}
