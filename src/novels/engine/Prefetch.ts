/*
 * Fetches the following turn in the background and hands it to the playback when the player gets
 * there. The state goes from idle to loading to ready, and back to idle once the turn is shown.
 * Showing a turn commits it, and a successful commit starts the next fetch, which keeps the chain
 * going until a choice or an ending stops it. If nothing was prefetched, proceed falls back on an
 * ordinary request through turns.
 */
import { NovelError } from '../client'
import type { Turn, TurnMetadata } from '../records'
import type { Play } from './Play'

type State =
  | { is: 'idle' }
  | { is: 'loading'; request: AbortController }
  | { is: 'ready'; turn: Turn; metadata?: TurnMetadata }

const retryTime = 800
const longestCompression = 60_000

/** Has the next turn written while this one is read. It counts once it is committed. */
export class Prefetch {
  state: State = { is: 'idle' }
  #cancelRetry = () => {}
  #compression?: AbortController
  /** Resolves when the service counts every turn that was shown, or can't be told. */
  #commitment: Promise<unknown> = Promise.resolve()

  constructor(readonly play: Play) {}

  start() {
    const { choices, playback, surroundings, turns } = this.play
    // With choices open the next turn depends on the answer, after an ending there is none, and a
    // turn still being written must be complete first.
    const isAsked = choices.length > 0 || playback.ending?.isEnding || turns.isWriting
    if (this.state.is === 'idle' && !isAsked && surroundings.isSignedIn()) void this.#fetch()
  }

  async #fetch() {
    const { play } = this
    const request = new AbortController()
    this.state = { is: 'loading', request }
    // The controller serves as the identity of this fetch. After drop() or a newer fetch, a late
    // answer or error no longer matches and is ignored.
    const isCurrent = () => this.state.is === 'loading' && this.state.request === request
    let metadata: TurnMetadata | undefined
    try {
      const turn = await play.readTurn(
        {
          sessionId: play.sessionId,
          userChoice: '',
          userMessage: '',
          lastSeenTurn: play.turns.lastSeen,
          prefetch: true,
        },
        { metadata: (told) => (metadata = told) },
        request.signal,
      )
      if (!isCurrent()) return
      this.state = { is: 'ready', turn, metadata }
      void play.game.pictures.warm(turn.dialogues ?? [])
      // The player has already read to the end and is waiting, so the turn is shown without
      // another tap.
      if (this.#isAwaited) this.#show(turn, metadata)
    } catch (error) {
      if (!isCurrent()) return
      this.state = { is: 'idle' }
      // On a conflict the fetch is tried again after 800 ms, through start() so that its
      // conditions are checked anew. A waiting player goes on waiting. After other errors a
      // waiting player gets an ordinary request instead.
      if (error instanceof NovelError && error.statusCode === 409)
        this.#cancelRetry = play.clock.after(retryTime, () => this.start())
      else if (this.#isAwaited) {
        this.play.progress.end()
        void play.turns.request()
      }
    }
  }

  get #isAwaited() {
    return this.play.view.wait.for === 'prefetch'
  }

  /** A turn without a choice has been read. */
  proceed() {
    const { state, play } = this
    if (state.is === 'ready') this.#show(state.turn, state.metadata)
    else if (state.is === 'loading') {
      play.view.wait = { for: 'prefetch' }
      this.play.progress.showWriting()
    } else void play.turns.request()
  }

  #show(turn: Turn, metadata?: TurnMetadata) {
    const { playback, turns, view } = this.play
    this.play.progress.end()
    this.state = { is: 'idle' }
    playback.begin({ kind: 'turn', lines: [] }, turn.turnNumber)
    this.play.choices = []
    // In this state the playback counts as waiting, so lines added to the empty script are shown
    // at once.
    view.wait = { for: 'turn' }
    if (metadata) turns.announce(metadata)
    turns.take(turn)
    // Still "turn" means that no line was shown, so next() decides how to go on.
    if (view.wait.for === 'turn') playback.next()
    this.#commitment = this.#commit(turns.lastSeen)
  }

  async #commit(turnNumber: number) {
    const { play } = this
    const isCounted = await play.alive(play.game.commit(play.sessionId))
    // A failure is noted only if no later turn has been seen since.
    if (isCounted) this.start()
    else if (play.turns.lastSeen === turnNumber) play.turns.uncommitted = turnNumber
  }

  /** Whether the service counts every turn that was shown. A save needs that. */
  async isCounted(): Promise<boolean> {
    const { play } = this
    await this.#commitment
    // A commit that failed before gets one more try here. Zero means that nothing is left
    // uncommitted.
    if (play.turns.uncommitted && (await play.game.commit(play.sessionId, [])))
      play.turns.uncommitted = 0
    return !play.turns.uncommitted
  }

  /**
   * Puts the state back to idle as well as aborting, so that a fetch which settles anyway finds
   * itself outdated.
   */
  drop() {
    this.#cancelRetry()
    if (this.state.is === 'loading') this.state.request.abort()
    this.state = { is: 'idle' }
    this.play.progress.end()
  }

  /** While the player thinks, the service can sum up what came before. */
  compress() {
    if (!this.play.surroundings.isSignedIn()) return
    // At most one compression runs at a time; the older one is aborted.
    this.cancelCompression()
    const request = (this.#compression = new AbortController())
    // Aborts a compression that takes longer than a minute. The timer is cancelled as soon as the
    // request settles, and an aborted request isn't logged.
    const stopWaiting = this.play.clock.after(longestCompression, () => request.abort())
    this.play.client
      .preCompress(this.play.sessionId, request.signal)
      .catch((error) => request.signal.aborted || console.warn('Nothing was summed up:', error))
      .finally(stopWaiting)
  }

  cancelCompression = () => this.#compression?.abort()
}
