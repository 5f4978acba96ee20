import { t } from '@/i18n'
import { readCast } from '../cast'
import type { StoryConversation } from '../conversation'
import {
  readList,
  type StoryOpeningItem,
  type StoryPremise,
  type StoryStatSystem,
} from '../premise'
import { askFor, askForHistory } from './records'
import { isAnswering, type StoryState, type TurnRequest } from './state'
import { readStats } from './stats'
import type { StorySurroundings } from './surroundings'
import {
  readerEntry,
  readItem,
  storyEntry,
  timesSaid,
  type Entry,
  type Suggestion,
} from './timeline'
import { Turn } from './Turn'
import { forgetUnanswered, keepUnanswered, unansweredIn } from './unanswered'

/** A play-through as the service begins or finds it. */
interface Start {
  conversationId?: string
  currentTurn?: number
  characterStats?: unknown
  openingMessages?: (StoryOpeningItem & { suggestions?: Suggestion[] })[] | string
  statSystems?: StoryStatSystem[] | string
  statName?: string
}

/** What ends a start: a step that got no good answer, in words for the reader. */
class StartFailure extends Error {}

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
      if (!state.premise) await this.#loadPremise()
      if (!state.cast.length) await this.#loadCast()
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

  /** Sends what the reader says or does. False when the story can't take it now. */
  send(input: string): boolean {
    const { state } = this
    if (state.start !== 'done' || isAnswering(state)) return false
    state.timeline.push(readerEntry(input))
    void this.#ask(this.#requestFor(input))
    return true
  }

  /** Asks again for the turn that failed. */
  retry() {
    const { answering } = this.state
    if (answering.state !== 'failed') return
    this.#turn?.answer.drop()
    const { input, times, key } = answering
    void this.#ask({ input, times, key })
  }

  /**
   * Takes the failed message out of the story; returns it to be written anew. The turn may have come
   * about all the same: then it stays, with its answer.
   */
  async takeBack(): Promise<string> {
    const { state, around } = this
    const { answering: failed } = state
    if (failed.state !== 'failed') return ''
    const visit = this.#visit
    state.answering = { state: 'waiting', isThinking: false }
    const stored = await askForHistory(around, state)
    if (visit !== this.#visit) return ''
    if (!stored) {
      state.answering = failed
      around.tell(t('sp.loadHistoryFailed'))
      return ''
    }
    this.#turn?.answer.drop()
    state.answering = { state: 'none' }
    forgetUnanswered(around.storage, state.conversationId)
    if (timesSaid(stored, failed.input) < failed.times) {
      state.timeline.pop()
      return failed.input
    }
    if (this.#showHistory(stored)) void this.#loadStats()
    return ''
  }

  /** The old conversation stays until there is a new one. */
  async beginAnew() {
    const { premiseId } = this.state
    const visit = this.#visit
    const start = await askFor<Start>(this.around, 'POST', '/story/conversation/start', {
      premiseId,
      forceNew: true,
    })
    if (visit !== this.#visit) return
    if (!start?.conversationId) return this.around.tell(t('sp.newChatFailed'))
    this.#show('', {})
    this.#take(start)
    this.state.start = 'done'
  }

  /** Goes to another conversation with the same story. */
  async switchTo(conversationId: string, characterStats: unknown) {
    if (conversationId === this.state.conversationId) return
    this.#show(conversationId, characterStats)
    await this.open()
  }

  /** The page is gone. A turn that has begun is finished by the service. */
  leave() {
    this.#visit++
    this.#turn?.leave()
  }

  #show(conversationId: string, characterStats: unknown) {
    const { state } = this
    this.leave()
    this.#turn = undefined
    state.conversationId = conversationId
    state.timeline = []
    state.answering = { state: 'none' }
    state.isGoalShown = false
    state.start = 'idle'
    this.#takeStats(characterStats)
  }

  #takeStats(sent: unknown) {
    const { state } = this
    state.stats = readStats(sent) ?? {}
    state.earlierStats = state.stats
  }

  async #loadPremise() {
    const { state } = this
    const { premiseId } = state
    const premise = await askFor<StoryPremise>(this.around, 'GET', '/story/premise/detail', {
      premiseId,
    })
    if (!premise) throw new StartFailure(t('sp.loadFailed'))
    state.premise = premise
    this.#takeStatSystems(premise)
  }

  async #loadCast() {
    const { premiseId } = this.state
    const roles = await askFor(this.around, 'GET', '/story/premise/role/list', { premiseId })
    if (!roles) throw new StartFailure(t('sp.loadRolesFailed'))
    this.state.cast = readCast(roles)
  }

  async #begin() {
    const visit = this.#visit
    const { premiseId } = this.state
    const start = await askFor<Start>(this.around, 'POST', '/story/conversation/start', {
      premiseId,
    })
    if (visit !== this.#visit) return
    if (!start?.conversationId) throw new StartFailure(t('sp.startStoryFailed'))
    if (!start.currentTurn) return this.#take(start)
    this.state.conversationId = start.conversationId
    this.#takeStats(start.characterStats)
    await this.#loadHistory()
  }

  /** Shows a conversation that nobody has played yet. */
  #take(start: Start) {
    const { state } = this
    state.conversationId = start.conversationId!
    this.#takeStatSystems(start)
    this.#takeStats(start.characterStats)
    const opening = readList(start.openingMessages) ?? []
    if (!opening.length) return void this.#ask(this.#requestFor(''))
    const items = opening.map(({ suggestions: _, ...item }) => readItem(item, state.cast))
    state.timeline.push(storyEntry(items, opening.at(-1)!.suggestions))
    this.#bringBackUnanswered()
  }

  #takeStatSystems({ statSystems, statName }: Pick<Start, 'statSystems' | 'statName'>) {
    const { state } = this
    state.statSystems = readList(statSystems) ?? state.statSystems
    state.statName = statName || state.statName
  }

  async #loadHistory() {
    const visit = this.#visit
    const stored = await askForHistory(this.around, this.state)
    if (visit !== this.#visit) return
    if (!stored) throw new StartFailure(t('sp.loadHistoryFailed'))
    if (!this.#showHistory(stored)) return
    this.#bringBackUnanswered()
    if (!Object.keys(this.state.stats).length) void this.#loadStats()
  }

  /** False when the reader left before the story had begun: then it begins now. */
  #showHistory(stored: Entry[]): boolean {
    this.state.timeline = stored
    if (!stored.length) void this.#ask(this.#requestFor(''))
    return stored.length > 0
  }

  /** The conversation was opened from elsewhere, or went on without this page. */
  async #loadStats() {
    const { state } = this
    const { premiseId, conversationId, stats: known } = state
    const visit = this.#visit
    const rows = await askFor<StoryConversation[]>(this.around, 'GET', '/story/conversation/list', {
      premiseId,
    })
    const row = rows?.find?.((one) => one.conversationId === conversationId)
    const stored = readStats(row?.characterStats)
    if (visit !== this.#visit || !stored) return
    if (!Object.keys(known).length) state.earlierStats = stored
    // A turn that was quicker knows better.
    if (state.stats === known) state.stats = stored
  }

  #bringBackUnanswered() {
    const { state, around } = this
    const request = unansweredIn(around.storage, state.conversationId)
    if (!request) return
    if (timesSaid(state.timeline, request.input) >= request.times)
      return forgetUnanswered(around.storage, state.conversationId)
    state.timeline.push(readerEntry(request.input))
    state.answering = { state: 'failed', text: t('sp.connectionError'), ...request }
  }

  /** What the reader wrote stands in the timeline already. */
  #requestFor(input: string): TurnRequest {
    return { input, times: timesSaid(this.state.timeline, input), key: this.around.newKey() }
  }

  async #ask(request: TurnRequest) {
    const { state, around } = this
    const { conversationId } = state
    const turn = new Turn(request, state, around)
    this.#turn?.leave()
    this.#turn = turn
    keepUnanswered(around.storage, conversationId, request)
    await turn.run()
    if (turn !== this.#turn) return
    if (turn.failure) state.answering = { state: 'failed', text: turn.failure, ...request }
    else {
      state.answering = { state: 'none' }
      forgetUnanswered(around.storage, conversationId)
    }
  }
}
