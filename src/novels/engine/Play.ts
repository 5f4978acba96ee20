import { t } from '@/i18n'
import { mortalClock, pause } from '@/platform/clock'
import type { NovelClient } from '../client'
import type { Choice, GameState, HistoryRow, Line } from '../records'
import { isChoiceAvailable } from './choice'
import type { Game } from './Game'
import { applyStateChanges } from './gameState'
import { cutLines } from './lines'
import { entryOf, Log } from './Log'
import { Playback } from './Playback'
import { Prefetch } from './Prefetch'
import { Progress } from './Progress'
import { Stage } from './Stage'
import { Turns } from './Turns'
import { readTurn, type TurnListener, type TurnRequest } from './turnStream'
import { newPlayView, type PlayView } from './view'

/**
 * One way through a novel. A new game or a save begins another one: whatever still arrives for the
 * old one then reaches nobody.
 */
export class Play {
  readonly view: PlayView
  readonly clock
  readonly client: NovelClient
  readonly stage: Stage
  readonly log: Log
  readonly playback = new Playback(this)
  readonly progress = new Progress(this)
  readonly turns = new Turns(this)
  readonly prefetch = new Prefetch(this)
  /** What the player can answer when the turn has been read. */
  choices: Choice[] = []
  readonly #end = new AbortController()

  constructor(
    readonly game: Game,
    readonly sessionId: string,
    gameState: GameState,
  ) {
    const { clock, client, watched } = game.surroundings
    this.clock = mortalClock(clock)
    this.client = this.#whileAlive(client)
    this.view = watched(newPlayView(gameState))
    this.log = new Log(this.view.log, this.client, sessionId)
    this.stage = new Stage({
      view: this.view.stage,
      gameState: this.view.gameState,
      pictures: game.pictures,
      clock: this.clock,
      isUnseen: game.isUnseen,
    })
  }

  get surroundings() {
    return this.game.surroundings
  }

  /** Whether there are turns that another game would take the place of. */
  get isRunning() {
    return !!this.sessionId && this.view.wait.for !== 'ending'
  }

  /** Ends the running turn and the prefetch too. */
  end() {
    this.playback.stop()
    this.prefetch.drop()
    this.prefetch.cancelCompression()
    this.#end.abort()
    this.clock.stop()
  }

  /** An answer that comes after the end never comes. */
  alive = <Answer>(answer: Promise<Answer>): Promise<Answer> =>
    new Promise((resolve, reject) => {
      answer.then(
        (value) => this.#end.signal.aborted || resolve(value),
        (error) => this.#end.signal.aborted || reject(error),
      )
    })

  #whileAlive(client: NovelClient): NovelClient {
    type Call = (...given: unknown[]) => Promise<unknown>
    const calls = Object.entries(client as unknown as Record<string, Call>).map(
      ([name, call]) => [name, (...given: unknown[]) => this.alive(call(...given))] as const,
    )
    return Object.fromEntries(calls) as unknown as NovelClient
  }

  readTurn(request: TurnRequest, listener: TurnListener, own?: AbortSignal) {
    const { client, clock } = this
    const signal = own ?? this.#end.signal
    return this.alive(readTurn(request, listener, { client, clock, signal }))
  }

  changeState = (changes?: Partial<GameState>) => applyStateChanges(this.view.gameState, changes)

  /** Lines from before the first turn. */
  open(lines: Line[]) {
    this.playback.begin({ kind: 'opening', lines })
    void this.playback.show(0)
  }

  /** A text without a speaker, line by line. Nothing tells one yet. */
  narrate(text: string) {
    this.playback.begin({ kind: 'plain', lines: cutLines(text).map((text) => ({ text })) })
    void this.playback.show(0)
  }

  /** Plays by itself, always with the first choice, to look at a novel quickly. */
  async skipAhead(steps = 10, interval = 1500) {
    for (let step = 0; step < steps; step++) {
      if (this.view.wait.for === 'typing') this.playback.finishLine()
      if (this.choices[0] && this.view.wait.for === 'choice') this.choose(this.choices[0])
      else this.tap()
      await pause(this.clock, interval)
    }
  }

  /** A stored turn, from one of its lines on. */
  async replay(row: HistoryRow, from = 0) {
    const { playback } = this
    playback.begin({ kind: 'turn', lines: [] }, row.turnNumber)
    await this.turns.restore(row)
    const { lines } = playback.script
    const start = Math.max(0, Math.min(from, lines.length - 1))
    // It stands in front of whatever the lines before it have brought.
    const scene = lines.slice(0, start + 1).findLast(({ backgroundUrl }) => backgroundUrl)
    if (start && scene) this.stage.setBackground(scene.backgroundUrl!)
    if (start && playback.script.kind === 'turn')
      this.log.add(row.turnNumber, ...lines.slice(0, start).map(entryOf))
    await playback.show(start)
  }

  /** A tap on the stage. */
  tap() {
    const { wait } = this.view
    if (this.game.isCovered()) return
    if (wait.for === 'start') wait.retry?.()
    else if (wait.for === 'typing') this.playback.finishLine()
    else if (wait.for !== 'tap') return
    else if (this.turns.wish) void this.turns.request(this.turns.wish)
    else void this.playback.next()
  }

  choose(choice: Choice) {
    if (this.view.wait.for !== 'choice') return
    if (!isChoiceAvailable(choice, this.view.gameState))
      return this.surroundings.toast(t('galgame.player.choice.conditionNotMet'))
    const { text } = choice
    this.log.addAnswer(this.turns.lastSeen, t('galgame.player.history.userChoice', { text }))
    void this.turns.request({ choice: text })
  }

  /** The player's own words in place of a choice. False when there are none. */
  say(words: string, answered?: () => void): boolean {
    const text = words.trim()
    if (!text) this.surroundings.toast(t('galgame.player.error.inputRequired'))
    if (!text || this.view.wait.for !== 'choice') return false
    this.log.addAnswer(this.turns.lastSeen, t('galgame.player.history.userCustom', { text }))
    void this.turns.request({ message: text, answered })
    return true
  }
}
