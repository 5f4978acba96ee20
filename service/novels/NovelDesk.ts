import type { Clock } from '@/platform/clock'
import type { LocaleCode } from '@/i18n'
import { fail } from '../frame/failure'
import { badFields } from '../frame/texts'
import { ModelQueue, QueuedReply } from '../model/ModelQueue'
import { mostRead } from '../model/tokens'
import { giveBack, type Payment } from '../shop/points'
import { defineKind } from '../store/kind'
import type { Store } from '../store/store'
import type { NovelPen, NovelWriter } from './writer/novelWriter'
import type { Novel } from '../content/novels/novel'
import { chosenModel } from './models'
import { checkCredits, payForTurn, requireNovelToGoOn } from './prices'
import {
  addTurn,
  novelSessions,
  novelTurns,
  type Draft,
  type NovelSession,
  type NovelTurn,
} from './session'
import { busy, isReplaced, isTold, nothingToCommit } from './texts'

/** What the reader of a turn is told while it is written. */
export interface Listener {
  progress(percent: number): void
  open(scene: Omit<Draft, 'lines' | 'choices'>): void
  write(lines: Draft['lines'], index: number): void
  finish(turn: NovelTurn): void
  fail(): void
}

export interface Wish {
  choice: string
  message: string
  /** The last turn that the reader has got. */
  lastSeen: number
  /** The reader hasn't asked for it yet. */
  isAhead: boolean
  language: LocaleCode
}

/** A turn that was written ahead of need. It is neither paid for nor part of the game. */
const keptTurns = defineKind<NovelTurn>({
  name: 'keptNovelTurn',
  id: (turn) => turn.sessionId,
  owner: { kind: 'novelSession', id: ({ sessionId }) => sessionId },
})

/** A turn that was paid for and isn't there yet. */
const unfinished = defineKind<{ sessionId: string; payment: Payment }>({
  name: 'unfinishedNovelTurn',
  id: ({ sessionId }) => sessionId,
  owner: { kind: 'novelSession', id: ({ sessionId }) => sessionId },
})

/** A game begins with its first turn, as soon as that is paid for. */
export const isBegun = (store: Store, sessionId: string) =>
  store.list(novelTurns, { owner: sessionId, limit: 1 }).length > 0 ||
  store.has(unfinished, sessionId)

/** Newest first. */
const toldIn = (store: Store, sessionId: string) =>
  store.list(novelTurns, { owner: sessionId, letters: mostRead })

const newsTime = 5000

interface Writing {
  isAhead: boolean
  /** Resolves when nothing is written any more. */
  ended: Promise<void>
  cancel(): void
}

interface Surroundings {
  store: Store
  clock: Clock
  writer: NovelWriter
}

/** Where the turns of all visual novels are written, one at a time for each game. */
export class NovelDesk {
  readonly #writings = new Map<string, Writing>()
  readonly #queue = new ModelQueue()

  constructor(readonly surroundings: Surroundings) {
    // The service ended while it wrote them.
    const { store } = surroundings
    for (const { sessionId } of store.list(unfinished)) this.#giveBack(sessionId)
  }

  /** Resolves when an ordinary turn that is being written stands in the game, or has failed. */
  async settled(sessionId: string) {
    const writing = this.#writings.get(sessionId)
    if (writing && !writing.isAhead) await writing.ended
  }

  /**
   * Has the next turn written, or tells the one that the reader has missed. Returns what is called
   * when the reader has gone.
   */
  write(session: NovelSession, novel: Novel, wish: Wish, listener: Listener): () => void {
    const { store } = this.surroundings
    const { sessionId, accountId, projectId } = session
    if (this.#writings.has(sessionId)) fail(409, busy)
    const kept = store.get(keptTurns, sessionId)
    // The reader has seen the turn that was written ahead, so it counts now.
    if (kept?.turnNumber === wish.lastSeen) this.commit(session)
    const told = toldIn(store, sessionId)
    const latest = told[0]?.turnNumber ?? 0
    const missed = told.find(({ turnNumber }) => turnNumber === wish.lastSeen + 1)
    if (missed) return this.#tellAgain(missed, listener)
    if (told[0]?.ending) fail(400, isTold)
    requireNovelToGoOn(store, projectId)
    // Another game has taken its place, and no page would open this one again.
    if (session.isOver) fail(403, isReplaced)

    const isAnswer = !!wish.choice || !!wish.message
    // Whoever answers has asked for the turn, and pays for it.
    if (wish.isAhead && isAnswer) fail(400, badFields)
    if (kept && kept.turnNumber === latest + 1 && !isAnswer) {
      if (!wish.isAhead) this.commit(session)
      return this.#tellAgain(kept, listener)
    }
    this.#giveBack(sessionId)
    store.delete(keptTurns, sessionId)
    if (wish.isAhead) checkCredits(store, accountId, projectId)
    else
      store.transaction(() =>
        store.put(unfinished, { sessionId, payment: payForTurn(store, accountId, projectId) }),
      )
    return this.#begin(session, novel, wish, latest, listener)
  }

  #tellAgain(turn: NovelTurn, listener: Listener) {
    listener.open(turn)
    listener.write(turn.lines, 0)
    listener.finish(turn)
    return () => {}
  }

  #begin(session: NovelSession, novel: Novel, wish: Wish, latest: number, listener: Listener) {
    const { store, clock, writer } = this.surroundings
    const { sessionId, playerProfile: profile } = session
    const { isAhead, language, choice, message } = wish
    const model = chosenModel(store, session.accountId, session.projectId)
    let draft: Omit<Draft, 'choices'> | undefined
    let batches = 0
    let percent = 5
    let stopTelling = () => {}
    // Silence would look like a line that is down.
    const tell = () => {
      listener.progress(percent)
      percent += (40 - percent) / 4
      stopTelling = clock.after(newsTime, tell)
    }
    let free = () => {}
    const ended = new Promise<void>((done) => (free = done))
    const reply = new QueuedReply(() => giveUp())
    const end = () => {
      reply.ends()
      stopTelling()
      this.#writings.delete(sessionId)
      free()
    }
    const giveUp = (settle = () => this.#giveBack(sessionId)) => {
      end()
      listener.fail()
      try {
        settle()
      } catch (error) {
        console.error('What a turn cost is given back before the next one', error)
      }
    }
    const task = { novel, language, choice, message, profile, model }
    const pen: NovelPen = {
      open(scene) {
        reply.begins()
        draft = { ...scene, lines: [] }
        listener.open(scene)
      },
      write(lines) {
        draft!.lines.push(...lines)
        listener.write(lines, batches++)
      },
      finish: (choices) => {
        if (!draft?.lines.length) return giveUp()
        const answer = choice || message
        const turn = { ...draft, choices, sessionId, turnNumber: latest + 1, answer }
        try {
          store.transaction(() => {
            // The player's account may have been deleted meanwhile.
            if (isAhead) return store.get(novelSessions, sessionId) && store.put(keptTurns, turn)
            addTurn(store, turn, clock.now())
            store.delete(unfinished, sessionId)
          })
        } catch (error) {
          console.error('The turn was not stored', error)
          return giveUp()
        }
        end()
        listener.finish(turn)
      },
      fail: () => giveUp(),
    }
    // Only now: there is no room for all long games that wait for the model.
    const write = () => writer({ ...task, told: toldIn(store, sessionId) }, pen)
    const stop = this.#queue.write(session.accountId, reply, write)
    const cancel = () => {
      if (this.#writings.get(sessionId)?.ended !== ended) return
      stop()
      // What the reader has seen of it stays paid for.
      giveUp(batches ? () => store.delete(unfinished, sessionId) : undefined)
    }
    this.#writings.set(sessionId, { isAhead, ended, cancel })
    tell()
    // Once its reader has gone, only a turn that they asked for is written to its end.
    return () => isAhead && cancel()
  }

  #giveBack(sessionId: string) {
    const { store } = this.surroundings
    store.transaction(() => {
      const paid = store.get(unfinished, sessionId)
      if (paid) giveBack(store, paid.payment)
      store.delete(unfinished, sessionId)
    })
  }

  /** The turn that was written ahead was read: it is paid for, and part of the game. */
  commit(session: NovelSession): number {
    const { store, clock } = this.surroundings
    return store.transaction(() => {
      const kept = store.get(keptTurns, session.sessionId) ?? fail(404, nothingToCommit)
      payForTurn(store, session.accountId, session.projectId)
      addTurn(store, kept, clock.now())
      store.delete(keptTurns, session.sessionId)
      return kept.turnNumber
    })
  }

  /** The game has ended: nobody waits for its next turn. */
  abandon(sessionId: string) {
    this.#writings.get(sessionId)?.cancel()
    this.#giveBack(sessionId)
    this.surroundings.store.delete(keptTurns, sessionId)
  }
}
