import type { Clock } from '@/platform/clock'
import type { LocaleCode } from '@/i18n'
import type { RunningTurn } from '@/stories/session/state'
import { isCounted, type Account } from '../../frame/account'
import { noCredits } from '../../shop/texts'
import { EventStream } from '../../frame/eventStream'
import { fail } from '../../frame/failure'
import { giveBack, pay } from '../../shop/points'
import { ModelQueue, QueuedReply } from '../../model/ModelQueue'
import { mostRead } from '../../model/tokens'
import { priceOfStoryTurn } from '../../chat/settings/models'
import type { Store } from '../../store/store'
import type { Outcome, StoryPen, StoryWriter } from '../writer/storyWriter'
import { makeCurrent, playThroughs } from '../playThrough'
import { modelFor } from '../preferences'
import { findStory, requireLivingStory, type ReadPremise } from '../access'
import type { DeletedStory } from '../deletedStory'
import { premises, putPremise } from '../premise'
import { changesFor, statsFor } from '../stats'
import { notWritten, noPlayThrough, wentOnElsewhere } from '../texts'
import { loreOf } from './lore'
import { itemOf } from './messages'
import { afterTurn, applied } from './outcome'
import { penOf, type TurnStream } from './pen'
import { storyTurns, type StoryTurn } from '../turn'

/** All that the stories need from outside. Tests put their own in place. */
export interface StoryService {
  store: Store
  clock: Clock
  /** A new id, never given before. */
  newId: () => string
  writer: StoryWriter
}

export interface AskedTurn {
  conversationId: string
  userInput: string
  model: string
  key: string
  /** The last turn that the reader sees. Older apps don't tell it. */
  lastTurn?: number
}

interface Running {
  turnId: string
  key: string
  input: string
  stream: TurnStream
  stop: () => void
}

/** A writer that still thinks says so this often, in milliseconds. */
const signOfLife = 15_000

/** Writes the turns of all stories, each to its end, whether anybody still reads or not. */
export class StoryTurns {
  /** By conversation: each has one turn at a time. */
  readonly #running = new Map<string, Running>()
  readonly #queue = new ModelQueue()

  constructor(readonly service: StoryService) {
    this.#undoLostTurns()
  }

  /** The turn that is being written, for whoever opens the story meanwhile. */
  writing(conversationId: string): RunningTurn | undefined {
    const running = this.#running.get(conversationId)
    return running && { key: running.key, userInput: running.input }
  }

  /** Resolves when nothing is written in the conversation. */
  async settled(conversationId: string) {
    for (let running; (running = this.#running.get(conversationId));) await running.stream.ended
  }

  /**
   * The turn of a key is written once, and so is the beginning of a story, whichever tab asks for it.
   * Asked for again, it is told again, or joined.
   */
  async ask(account: Account, language: LocaleCode, asked: AskedTurn) {
    const { conversationId, key, userInput } = asked
    ownPlayThrough(this.service.store, account, conversationId)
    const isSame = (turn: { key: string; input: string }) =>
      turn.key === key || (!turn.input && !userInput)
    for (let running; (running = this.#running.get(conversationId));) {
      if (isSame(running)) return running
      await running.stream.ended
    }
    this.#undoLostTurns(conversationId)
    const told = this.#turnsOf(conversationId).find(isSame)
    if (told) return { turnId: told.turnId, stream: this.#tellAgain(told, account, language) }
    return this.#begin(account, language, asked)
  }

  /** Whoever deletes a story waits for no more of it, and doesn't pay for what they won't read. */
  drop(conversationId: string) {
    const running = this.#running.get(conversationId)
    running?.stop()
    this.#running.delete(conversationId)
    running?.stream.end()
    this.#undoLostTurns(conversationId)
  }

  /** Leaves what is being written for the next start, which gives back what was paid. */
  close() {
    for (const { stop, stream } of this.#running.values()) {
      stop()
      stream.end()
    }
    this.#running.clear()
  }

  /** Oldest first. */
  #turnsOf = (conversationId: string) =>
    this.service.store.list(storyTurns, { owner: conversationId, letters: mostRead }).reverse()

  #begin(account: Account, language: LocaleCode, asked: AskedTurn): Running {
    const { store, clock, newId, writer } = this.service
    const { conversationId, userInput: input, key } = asked
    const playThrough = ownPlayThrough(store, account, conversationId)
    const premise = requireLivingStory({ store, account }, playThrough.premiseId)
    const [{ number = 0 } = {}] = store.list(storyTurns, { owner: conversationId, limit: 1 })
    if (number > (asked.lastTurn ?? number)) fail(409, wentOnElsewhere)
    const model = modelFor(store, account.accountId, premise.premiseId, asked.model)
    const turn = store.transaction(() => {
      const price = priceOfStoryTurn(account, model)
      const payment = pay(store, account.accountId, price, 'story') ?? fail(402, noCredits)
      if (playThrough.isArchived) makeCurrent(store, playThrough)
      return store.put<StoryTurn>(storyTurns, {
        turnId: newId(),
        conversationId,
        key,
        number: number + 1,
        input,
        state: 'writing',
        payment,
        items: [],
        changes: [],
        suggestions: [],
        isGoalReached: false,
      })
    })
    const stream: TurnStream = new EventStream()
    const running: Running = { turnId: turn.turnId, key, input, stream, stop: () => {} }
    this.#running.set(conversationId, running)
    stream.tell('progress')

    let cancelSign = () => {}
    const giveSign = () => {
      cancelSign = clock.after(signOfLife, () => {
        stream.tell('progress')
        giveSign()
      })
    }
    giveSign()
    const reply = new QueuedReply(() => pen.fail())
    const end = () => {
      reply.ends()
      cancelSign()
      this.#running.delete(conversationId)
      stream.end()
    }
    const pen: StoryPen = {
      ...penOf(turn, stream, reply),
      finish: (outcome) => {
        try {
          this.#store(turn, premise, outcome)
        } catch (error) {
          console.error('A turn of a story was not stored', error)
          return pen.fail()
        }
        this.#tellOutcome(turn, premise, language, stream)
        end()
      },
      fail: () => {
        stream.tell('error', { message: notWritten[language] })
        end()
        try {
          this.#undo(turn)
        } catch (error) {
          console.error('A turn of a story is undone before the next one', error)
        }
      },
    }
    const stats = playThrough.stats ?? {}
    const variation = turn.turnId
    const stop = this.#queue.write(account.accountId, reply, () => {
      // Only now: there is no room for all long stories that wait for the model.
      const told = this.#turnsOf(conversationId)
      const lore = loreOf(store, premise, told)
      const earlier = told.slice(0, -1)
      return writer({ language, premise, stats, lore, earlier, model, input, variation }, pen)
    })
    running.stop = () => {
      stop()
      cancelSign()
    }
    return running
  }

  #store(turn: StoryTurn, premise: ReadPremise, outcome: Outcome) {
    const { store } = this.service
    const { conversationId, input } = turn
    store.transaction(() => {
      if (outcome.isFree) giveBack(store, turn.payment)
      const playThrough = store.get(playThroughs, conversationId)
      const { stats, changes } = applied(outcome, premise, playThrough?.stats)
      Object.assign(turn, { ...outcome, changes, state: 'told' })
      // The reader may have deleted the conversation meanwhile.
      if (!playThrough) return
      store.put(storyTurns, turn)
      store.put(playThroughs, afterTurn(playThrough, turn, stats, input))
      const current = store.get(premises, premise.premiseId)
      if (outcome.isGoalReached && current && isCounted(playThrough.accountId, current.accountId))
        putPremise(store, { ...current, goalAchievedCount: current.goalAchievedCount + 1 })
    })
  }

  #tellOutcome(turn: StoryTurn, story: DeletedStory, language: LocaleCode, stream: TurnStream) {
    const { conversationId, number, suggestions, changes, isGoalReached } = turn
    const playThrough = this.service.store.get(playThroughs, conversationId)
    stream.tell('suggestions', { suggestions })
    if (changes.length)
      stream.tell('stats', {
        characterStats: statsFor(language, story, playThrough?.stats, playThrough?.memories),
        statDeltas: changesFor(language, story, changes).map(({ delta: _, stage, ...change }) => ({
          ...change,
          newStage: stage,
        })),
      })
    if (isGoalReached) stream.tell('goal-achieved')
    stream.tell('done', { conversationId, turnNumber: number })
  }

  #tellAgain(turn: StoryTurn, account: Account, language: LocaleCode): TurnStream {
    const { store } = this.service
    const stream: TurnStream = new EventStream()
    turn.items.forEach((item, index) => {
      if (item.type !== 'narration' && item.type !== 'dialogue')
        return stream.tell('message', itemOf(item))
      const { text, ...begun } = itemOf(item)
      stream.tell('message-start', { index, ...begun })
      stream.tell('message-text', { index, text })
      stream.tell('message-end', { index })
    })
    const premiseId = store.get(playThroughs, turn.conversationId)?.premiseId ?? ''
    const story = findStory({ store, account }, premiseId)
    if (story) this.#tellOutcome(turn, story, language, stream)
    stream.end()
    return stream
  }

  /** The turn never was, and costs nothing. */
  #undo(turn: StoryTurn) {
    const { store } = this.service
    store.transaction(() => {
      store.delete(storyTurns, turn.turnId)
      giveBack(store, turn.payment)
    })
  }

  /** Turns that the service left unfinished when it last ended, or that a full disk didn’t let go. */
  #undoLostTurns(owner?: string) {
    const lost = this.service.store.list(storyTurns, { owner, where: { state: 'writing' } })
    for (const turn of lost) this.#undo(turn)
  }
}

export function ownPlayThrough(store: Store, account: Account, conversationId: string) {
  const playThrough = store.get(playThroughs, conversationId)
  return playThrough?.accountId === account.accountId ? playThrough : fail(404, noPlayThrough)
}
