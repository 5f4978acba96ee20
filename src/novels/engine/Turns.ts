import { isRefusedForGood } from '@/api/afterLostAnswer'
import { t } from '@/i18n'
import { pause } from '@/platform/clock'
import { NovelError } from '../client'
import type { HistoryRow, Line, Turn, TurnMetadata } from '../records'
import { readList, scriptOf, scriptOfRow } from './lines'
import type { Play } from './Play'

/** What the next turn answers: a choice, the player's own words, or nothing. */
export interface Wish {
  choice?: string
  message?: string
  /** Its turn has come: nobody has to keep the words any more. */
  answered?(): void
}

const busyWaits = [500, 1500, 3000]
const failureWaits = [1000, 5000]
const mostAttempts = failureWaits.length + 1

/** Has the service write the next turn, and brings it to the stage while it is written. */
export class Turns {
  /** The last turn that was received. */
  lastSeen = 0
  /** A turn that was shown from a prefetch, and that the service may not count yet. */
  uncommitted = 0
  /** What the player answered, until its turn has come. The next tap sends it again. */
  wish?: Wish
  isWriting = false

  constructor(readonly play: Play) {}

  /** The next turn, in the ordinary way: it is written now, and the player waits for it. */
  async request(wish: Wish = {}) {
    const { play } = this
    if (!play.surroundings.isSignedIn()) return play.game.askToSignIn()
    if (this.isWriting) return
    play.prefetch.drop()
    play.prefetch.cancelCompression()
    const isSentAgain = this.wish === wish
    this.wish = wish
    this.isWriting = true
    play.view.wait = { for: 'turn' }
    this.play.progress.begin()
    const hasCome = (isSentAgain && (await this.#recover())) || (await this.#pursue(wish))
    this.isWriting = false
    this.play.progress.end()
    if (hasCome) {
      wish.answered?.()
      this.wish = undefined
      play.prefetch.start()
    }
    if (!play.playback.isWaiting) return
    if (hasCome) play.playback.next()
    else play.view.wait = { for: 'tap' }
  }

  /** Tries until the turn has come, or the player lets it be. */
  async #pursue(wish: Wish): Promise<boolean> {
    const { clock, surroundings } = this.play
    let refusals = 0
    let failures = 0
    for (;;) {
      try {
        if (await this.#attempt(wish)) return true
      } catch (error) {
        const status = error instanceof NovelError ? error.statusCode : 0
        if (status === 401 || !surroundings.isSignedIn()) return this.#dropLines()
        if (status === 403) return this.#askForCredits(error as NovelError)
        if (status === 409) {
          const wait = busyWaits[refusals++]
          if (wait === undefined) return this.#giveUp()
          this.play.progress.say(t('galgame.player.loading.generating'))
          await pause(clock, wait)
          continue
        }
        console.warn('The turn failed:', error)
        const hasCome = await this.#recover()
        if (hasCome) return true
        if (error instanceof NovelError && isRefusedForGood(error))
          return this.#askForCredits(error)
        const wait = failureWaits[failures++]
        if (wait === undefined) {
          const isWanted = await this.#askToRetry()
          if (!isWanted) {
            const isGivenUp = isWanted === false && (wish.choice || wish.message)
            // Its words may be what fails each time. Nothing came of them: the player can answer anew.
            if (isGivenUp && hasCome === false) void this.play.game.sessions.enter()
            return this.#dropLines()
          }
          failures = 0
          continue
        }
        const count = { current: failures, max: mostAttempts }
        this.play.progress.say(t('galgame.player.loading.retrying', count))
        await pause(clock, wait)
      }
    }
  }

  /** False for a turn that was shown before: the next one has to be asked for. */
  async #attempt({ choice = '', message = '' }: Wish): Promise<boolean> {
    const { play, uncommitted } = this
    const next = this.lastSeen + 1
    play.log.forget(next)
    play.playback.begin({ kind: 'turn', lines: [] }, next)
    play.choices = []
    play.view.wait = { for: 'turn' }
    this.play.progress.begin()
    // Until its number is known, a turn could be the one that was shown already.
    const held: TurnMetadata[] = []
    const turn = await play.readTurn(
      {
        sessionId: play.sessionId,
        userChoice: choice,
        userMessage: message,
        lastSeenTurn: this.lastSeen,
        prefetch: false,
      },
      {
        progress: (progress) => this.play.progress.hear(progress),
        status: (progress, message, estimate) =>
          this.play.progress.hear(progress, message, estimate),
        metadata: (metadata) => (uncommitted ? held.push(metadata) : this.announce(metadata)),
        lines: (lines) => void (uncommitted || this.#read(lines)),
      },
    )
    this.uncommitted = 0
    if (uncommitted && turn.turnNumber === uncommitted) return false
    for (const metadata of held) this.announce(metadata)
    this.take(turn)
    return true
  }

  #read(lines: Line[]) {
    if (this.play.playback.at < 0 && lines.length) this.play.progress.showWriting()
    void this.play.playback.add(lines)
  }

  /** What a turn does to the story, told before its lines. */
  announce(metadata: TurnMetadata) {
    this.play.changeState(metadata.stateChanges)
    void this.play.stage.moveTo(metadata.locationId)
    if (metadata.isEnding) this.play.playback.ending = metadata
  }

  /** A turn that is complete. Lines that came before it are not told again. */
  take(turn: Turn) {
    const { play } = this
    const { playback } = play
    if (turn.turnNumber) this.lastSeen = playback.turn = turn.turnNumber
    if (turn.cg)
      playback.pendingCG = { cgUrl: turn.cg, cgId: turn.cgId ?? '', cgName: turn.cgName ?? '' }
    play.changeState(turn.gameState)
    play.choices = turn.choices ?? []
    if (play.choices.length) play.prefetch.compress()
    if (turn.isEnding) playback.ending = { ...playback.ending, ...turn }
    const script = scriptOf(turn)
    playback.script.kind = script.kind
    void playback.add(script.lines.slice(playback.script.lines.length))
  }

  /** The service may have finished a turn whose stream broke. Undefined when it can't be asked. */
  async #recover(): Promise<boolean | undefined> {
    const { play } = this
    try {
      const page = await play.client.getChatHistory(play.sessionId, 1, 0)
      const row = page?.chatHistory?.[0]
      if (row?.role !== 'assistant' || !((row.turnNumber ?? 0) > this.lastSeen)) return false
      if (!readList(row.aiDialogues).length) return false
      await this.restore(row)
      return true
    } catch (error) {
      console.warn('The turn was not found again:', error)
      return undefined
    }
  }

  /** Takes a stored turn onto the stage, in place of what came of it before. */
  async restore(row: HistoryRow) {
    const { play } = this
    const { playback } = play
    const script = scriptOfRow(row)
    const lines = await play.game.pictures.enrich(script.lines, play.view.gameState)
    playback.script = { ...script, lines }
    playback.turn = row.turnNumber
    this.lastSeen = Math.max(this.lastSeen, row.turnNumber ?? 0)
    play.changeState(row.gameState)
    if (row.isEnding) playback.ending = row
    play.choices = readList(row.aiChoices)
    if (play.choices.length) play.prefetch.compress()
  }

  #giveUp() {
    const max = mostAttempts
    this.play.surroundings.toast(t('galgame.player.error.generateFailedUnsaved', { max }))
    return this.#dropLines()
  }

  /** What was read of a turn that never came leads nowhere. */
  #dropLines() {
    const { playback } = this.play
    playback.script.lines.length = playback.at + 1
    return false
  }

  async #askForCredits({ body }: NovelError) {
    const isSaved = await this.play.game.saves.saveAlone(this.play)
    await this.play.game.askForCredits(body, isSaved)
    return this.#dropLines()
  }

  async #askToRetry() {
    const isSaved = await this.play.game.saves.saveAlone(this.play)
    return this.play.surroundings.ask({
      title: t('galgame.player.error.generateFailed'),
      content: isSaved
        ? t('galgame.player.error.generateFailedRetry', { max: mostAttempts })
        : t('galgame.player.error.generateFailedUnsaved', { max: mostAttempts }),
      confirmText: t('galgame.player.confirm.retry'),
      cancelText: t('galgame.player.confirm.later'),
      isFinal: true,
    })
  }
}
