import { t } from '@/i18n'
import { readList, type StoryOpeningItem } from '../premise'
import {
  askForHistory,
  askForNews,
  isDeleted,
  loadStats,
  showHistory,
  showNews,
  takeStats,
  type History,
} from './history'
import { requireRecord, StartFailure } from './records'
import { isAnswering, type RunningTurn, type StoryState, type TurnRequest } from './state'
import { loadStory, takeStatSystems, type SentStatSystems } from './story'
import type { StorySurroundings } from './surroundings'
import { readerEntry, readItem, storyEntry, type Suggestion } from './timeline'
import { Turn } from './Turn'
import {
  bringBackUnanswered,
  forgetUnanswered,
  isTold,
  isUnanswered,
  keepUnanswered,
  markAnswered,
  requestFor,
  settleUnanswered,
  unansweredIn,
} from './unanswered'

/** A play-through as the service begins or finds it. */
interface Start extends SentStatSystems {
  conversationId: string
  currentTurn?: number
  writing?: RunningTurn
  characterStats?: unknown
  openingMessages?: (StoryOpeningItem & { suggestions?: Suggestion[] })[] | string
}

/** How long a reader can say nothing while another conversation is asked for, in milliseconds. */
const longestBeginning = 25_000

/** A reader's way through a story: from opening it, turn by turn, without a screen. */
export class StorySession {
  #turn?: Turn
  /** Changes with the conversation, so that what was asked for another one comes too late. */
  #visit = 0

  constructor(
    readonly state: StoryState,
    readonly around: StorySurroundings,
  ) {}

  /** Opens the story, or goes on from the step that failed. */
  async open() {
    const { state, around } = this
    if (state.start === 'running' || state.start === 'done') return
    const visit = this.#visit
    state.start = 'running'
    try {
      await loadStory(state, around)
      if (visit !== this.#visit) return
      if (!around.mayPlay()) throw new StartFailure()
      if (state.conversationId) await this.#loadHistory()
      else await this.#begin()
      if (visit === this.#visit) state.start = 'done'
    } catch (error) {
      if (visit !== this.#visit) return
      state.start = 'failed'
      if (!(error instanceof StartFailure)) throw error
      around.tell(error.message)
    }
  }

  /**
   * Sends what the reader says or does, once it is known what became of a failed message. Until then
   * it waits in the composer.
   */
  async send(input: string) {
    const { state, around } = this
    const { composer } = around
    if (state.start !== 'done' || isAnswering(state)) return
    const typed = composer.value.trim()
    const rest = typed === input ? '' : typed
    if (state.answering.state === 'failed') {
      composer.value = joined(input, rest)
      const unsaid = await this.#settle()
      if (unsaid === undefined) return
      composer.value = joined(unsaid, rest)
    } else composer.value = rest
    state.timeline.push(readerEntry(input))
    void this.#ask(this.#requestFor(input))
  }

  /** Asks again for the turn that failed, unless the service has it all the same. */
  async retry() {
    const { state, around } = this
    const { answering: failed } = state
    if (failed.state !== 'failed') return
    const visit = this.#visit
    state.answering = { state: 'waiting', isThinking: false }
    const history = await askForHistory(around, state, failed.after)
    if (visit !== this.#visit) return
    if (history && this.#find(failed, history)) return
    this.#turn?.answer.drop()
    const { input, times, after, key, isFromElsewhere } = failed
    void this.#ask({ input, times, after, key, isFromElsewhere })
  }

  /**
   * The reader or the network is back. What the service lacks is sent anew only when the reader wants
   * that.
   */
  async lookAgain() {
    const { state, around } = this
    const { answering: failed } = state
    if (failed.state === 'none' && state.start === 'done') return this.#lookForNews()
    if (failed.state !== 'failed') return
    const history = await askForHistory(around, state, failed.after)
    if (history && state.answering === failed) this.#find(failed, history)
  }

  /** The story may have gone on elsewhere, or does so just now. */
  async #lookForNews() {
    const { state, around } = this
    const { answering, lastTurn } = state
    const visit = this.#visit
    const news = await askForNews(around, state)
    // A turn that was begun meanwhile tells more.
    const isOutdated = state.answering !== answering || state.lastTurn !== lastTurn
    if (!news || visit !== this.#visit || isOutdated) return
    showNews(state, news.stored)
    void loadStats(state, around)
    if (news.writing) await this.#join(news.writing)
  }

  /**
   * Shows a failed message as the service has it, told or still being written. The same words may
   * have been sent from another device, and would be paid for twice.
   */
  #find(failed: TurnRequest, { stored, writing }: History): boolean {
    const { state, around } = this
    const sent = writing ? [...stored, readerEntry(writing.userInput)] : stored
    if (!isTold(sent, failed)) return false
    this.#turn?.answer.drop()
    if (failed.input) state.timeline.pop()
    state.answering = { state: 'none' }
    showHistory(state, stored)
    void loadStats(state, around)
    this.#goOnFrom(writing)
    return true
  }

  /**
   * Takes the failed message out of the story and into the composer, to be written anew. The turn may
   * have come about all the same: then it stays, with its answer.
   */
  async takeBack() {
    if (await this.#giveBack()) this.#goOn()
  }

  async #giveBack(): Promise<boolean> {
    const { composer } = this.around
    const unsaid = await this.#settle()
    if (unsaid) composer.value = joined(unsaid, composer.value.trim())
    return unsaid !== undefined
  }

  /** The words of the failed message, if the story lacks them. Undefined when nobody can tell. */
  async #settle(): Promise<string | undefined> {
    const { state, around } = this
    const { answering: failed } = state
    if (failed.state !== 'failed') return undefined
    const visit = this.#visit
    state.answering = { state: 'waiting', isThinking: false }
    const history = await askForHistory(around, state, failed.after, { settled: true })
    if (visit !== this.#visit) return undefined
    if (!history) {
      state.answering = failed
      around.tell(t('sp.loadHistoryFailed'))
      return undefined
    }
    this.#turn?.answer.drop()
    return settleUnanswered(state, around, failed, history.stored)
  }

  /** The old conversation stays until there is a new one. */
  async beginAnew() {
    const { state } = this
    if (state.isBeginningAnew) return
    const visit = this.#visit
    state.isBeginningAnew = true
    const start = await this.#askForStart(t('sp.newChatFailed'), { forceNew: true }).catch(
      (failure: StartFailure) => failure,
    )
    if (visit !== this.#visit) return
    state.isBeginningAnew = false
    if (start instanceof StartFailure) return this.around.tell(start.message)
    this.#show('', {})
    this.#take(start)
    state.start = 'done'
  }

  /** Leaves a conversation that was deleted for the one that the story has now, or for a new one. */
  async leaveDeleted() {
    this.#show('', {})
    await this.open()
  }

  /** Goes to another conversation with the same story. */
  async switchTo(conversationId: string, characterStats: unknown) {
    if (conversationId === this.state.conversationId) return
    this.#show(conversationId, characterStats)
    await this.open()
  }

  /** The page is gone. A turn that has begun is finished by the service; the next visit shows it. */
  leave() {
    this.#visit++
    this.#turn?.leave()
    this.#turn = undefined
  }

  #show(conversationId: string, characterStats: unknown) {
    const { state } = this
    this.leave()
    state.conversationId = conversationId
    state.timeline = []
    state.lastTurn = 0
    state.answering = { state: 'none' }
    state.isGoalShown = false
    state.isBeginningAnew = false
    state.start = 'idle'
    takeStats(state, characterStats)
  }

  async #begin() {
    const { state } = this
    const visit = this.#visit
    const start = await this.#askForStart(t('sp.startStoryFailed'))
    if (visit !== this.#visit) return
    if (!start.currentTurn && !start.writing) return this.#take(start)
    state.conversationId = start.conversationId
    takeStats(state, start.characterStats)
    await this.#loadHistory({ isThere: true })
  }

  async #askForStart(failed: string, options: { forceNew?: true } = {}) {
    const path = '/story/conversation/start'
    const data = { premiseId: this.state.premiseId, ...options }
    const limit = options.forceNew && { timeout: longestBeginning }
    const start = await requireRecord<Partial<Start>>(
      failed,
      this.around,
      'POST',
      path,
      data,
      limit,
    )
    const { conversationId } = start
    if (!conversationId) throw new StartFailure(failed)
    return { ...start, conversationId }
  }

  /** Shows a conversation that nobody has played yet. */
  #take(start: Start) {
    const { state } = this
    state.conversationId = start.conversationId
    takeStatSystems(state, start)
    takeStats(state, start.characterStats)
    const opening = readList(start.openingMessages) ?? []
    if (opening.length) {
      const items = opening.map(({ suggestions: _, ...item }) => readItem(item, state.cast))
      state.timeline.push(storyEntry(items, opening.at(-1)!.suggestions))
    }
    this.#goOn()
  }

  /** What the service has just given isn't asked for anew: that could go on without an end. */
  async #loadHistory({ isThere = false } = {}) {
    const { state, around } = this
    const visit = this.#visit
    const unanswered = unansweredIn(around.storage, state.conversationId)
    const since = Math.min(...unanswered.map(({ after }) => after))
    const history = await askForHistory(around, state, since)
    if (visit !== this.#visit) return
    if (!history) {
      const isGone = !isThere && (await isDeleted(state, around))
      if (visit !== this.#visit) return
      if (!isGone) throw new StartFailure(t('sp.loadHistoryFailed'))
      state.conversationId = ''
      return this.#begin()
    }
    const hasStats = Object.keys(state.stats).length > 0
    showHistory(state, history.stored)
    state.earlierStats = state.stats
    if (!hasStats) void loadStats(state, around)
    this.#goOnFrom(history.writing)
  }

  #goOnFrom(writing?: RunningTurn) {
    if (writing) void this.#join(writing)
    else this.#goOn()
  }

  /** Follows the turn that is being written, whichever page or device has asked for it. */
  async #join({ key, userInput }: RunningTurn) {
    const { state, around } = this
    const visit = this.#visit
    const isFromElsewhere = !isUnanswered(around.storage, state.conversationId, key)
    if (userInput) state.timeline.push(readerEntry(userInput))
    await this.#ask({ ...requestFor(state.timeline, userInput, key), isFromElsewhere })
    if (visit !== this.#visit) return
    // A turn that changes none doesn't bring them, and those that came before its end weren't taken.
    void loadStats(state, around)
    // What came to nothing is asked for again where it was written.
    if (isFromElsewhere && userInput) await this.#settle()
    if (visit === this.#visit && state.answering.state === 'none') this.#goOn()
  }

  /** A story without a word begins. */
  #goOn() {
    const { state, around } = this
    if (!bringBackUnanswered(state, around) && !state.timeline.length)
      void this.#ask(this.#requestFor(''))
  }

  /** What the reader wrote stands in the timeline already. */
  #requestFor = (input: string) => requestFor(this.state.timeline, input, this.around.newKey())

  async #ask(request: TurnRequest) {
    const { state, around } = this
    const { conversationId } = state
    const turn = new Turn(request, state, around)
    this.#turn?.leave()
    this.#turn = turn
    keepUnanswered(around.storage, conversationId, request)
    await turn.run()
    if (turn !== this.#turn) return
    if (turn.failure) {
      if (turn.refusal === 'deleted') return this.#giveUp(turn.failure, request)
      state.answering = { state: 'failed', text: turn.failure, ...request }
      if (!turn.refusal) return
      around.tell(turn.failure)
      await this.#giveBack()
    } else {
      // Its answer stays, whatever fails later.
      this.#turn = undefined
      state.answering = { state: 'none' }
      const last = state.timeline.at(-1)
      if (last?.author === 'story') state.newest = last
      markAnswered(around.storage, conversationId, request)
    }
  }

  /** The conversation was deleted elsewhere. What its reader wrote waits for the next one. */
  #giveUp(text: string, request: TurnRequest) {
    const { state, around } = this
    const { input, isFromElsewhere } = request
    this.#turn?.answer.drop()
    if (input) state.timeline.pop()
    if (!isFromElsewhere) around.composer.value = joined(input, around.composer.value.trim())
    forgetUnanswered(around.storage, state.conversationId, request)
    state.answering = { state: 'gone', text }
  }
}

const joined = (...texts: string[]) => texts.filter(Boolean).join('\n')
