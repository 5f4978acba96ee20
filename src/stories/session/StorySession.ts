import { t } from '@/i18n'
import { readCast } from '../cast'
import type { StoryConversation } from '../conversation'
import {
  readList,
  type StoryOpeningItem,
  type StoryPremise,
  type StoryStatSystem,
} from '../premise'
import { isAnswering, type StoryState } from './state'
import { readStats } from './stats'
import type { StorySurroundings } from './surroundings'
import {
  entryOf,
  isStartRow,
  readerEntry,
  readItem,
  storyEntry,
  type Suggestion,
  type StoryRow,
} from './timeline'
import { Turn, type TurnRequest } from './Turn'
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
    const { state, around } = this
    if (state.start !== 'done' || isAnswering(state)) return false
    state.timeline.push(readerEntry(input))
    void this.#ask({ input, key: around.newKey() })
    return true
  }

  /** Asks again for the turn that failed. */
  retry() {
    const { answering } = this.state
    if (answering.state !== 'failed') return
    this.#turn?.answer.drop()
    void this.#ask({ input: answering.input, key: answering.key })
  }

  /** Takes the failed message out of the story; returns it to be written anew. */
  takeBack(): string {
    const { state } = this
    if (state.answering.state !== 'failed') return ''
    const { input } = state.answering
    this.#turn?.answer.drop()
    if (input && state.timeline.at(-1)?.author === 'reader') state.timeline.pop()
    state.answering = { state: 'none' }
    return input
  }

  /** The old conversation stays until there is a new one. */
  async beginAnew() {
    const { premiseId } = this.state
    const visit = this.#visit
    const start = await this.#askFor<Start>('POST', '/story/conversation/start', {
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
    const premise = await this.#askFor<StoryPremise>('GET', '/story/premise/detail', { premiseId })
    if (!premise) throw new StartFailure(t('sp.loadFailed'))
    state.premise = premise
    this.#takeStatSystems(premise)
  }

  async #loadCast() {
    const { premiseId } = this.state
    const roles = await this.#askFor('GET', '/story/premise/role/list', { premiseId })
    if (!roles) throw new StartFailure(t('sp.loadRolesFailed'))
    this.state.cast = readCast(roles)
  }

  async #begin() {
    const visit = this.#visit
    const { premiseId } = this.state
    const start = await this.#askFor<Start>('POST', '/story/conversation/start', { premiseId })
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
    if (!opening.length) return void this.#ask({ input: '', key: this.around.newKey() })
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
    const { state } = this
    const visit = this.#visit
    const { conversationId } = state
    const page = { conversationId, page: 1, pageSize: 50 }
    const answer = await this.#askFor<History>('GET', '/story/chat/history', page)
    if (visit !== this.#visit) return
    const rows = Array.isArray(answer) ? answer : (answer?.list ?? answer?.messages)
    if (!rows) throw new StartFailure(t('sp.loadHistoryFailed'))
    state.timeline = rows.filter((row) => !isStartRow(row)).map((row) => entryOf(row, state.cast))
    // The reader left before the story had begun.
    if (!state.timeline.length) return void this.#ask({ input: '', key: this.around.newKey() })
    this.#bringBackUnanswered()
    if (!Object.keys(state.stats).length) void this.#loadStats()
  }

  /** A conversation that was opened from elsewhere came without them. */
  async #loadStats() {
    const { premiseId, conversationId } = this.state
    const visit = this.#visit
    const rows = await this.#askFor<StoryConversation[]>('GET', '/story/conversation/list', {
      premiseId,
    })
    const row = rows?.find?.((one) => one.conversationId === conversationId)
    if (visit !== this.#visit || !row) return
    const before = this.state.stats
    this.#takeStats(row.characterStats)
    // A turn that was quicker knows better.
    if (Object.keys(before).length) this.state.stats = before
  }

  #bringBackUnanswered() {
    const { state, around } = this
    const request = unansweredIn(around.storage, state.conversationId)
    if (!request) return
    const last = state.timeline.findLast(({ author }) => author === 'reader')
    if (last?.author === 'reader' && last.text === request.input)
      return forgetUnanswered(around.storage, state.conversationId)
    state.timeline.push(readerEntry(request.input))
    state.answering = { state: 'failed', text: t('sp.connectionError'), ...request }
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

  /** The record of a successful answer. */
  async #askFor<Body>(method: 'GET' | 'POST', path: string, data: object) {
    try {
      const call = method === 'GET' ? this.around.get : this.around.post
      const { statusCode, data: body } = await call(path, data)
      if (statusCode !== 200 || typeof body !== 'object' || !body) return undefined
      const { data: record = body } = body as { data?: object }
      return (Array.isArray(record) ? record : { ...body, ...record }) as Body
    } catch (error) {
      console.warn(`${path} got no answer`, error)
      return undefined
    }
  }
}

type History = StoryRow[] | { list?: StoryRow[]; messages?: StoryRow[] }
