import { isRefusedForGood } from '@/api/afterLostAnswer'
import { t } from '@/i18n'
import { NovelError } from '../client'
import type { LoadAnswer, PlayerProfile, SessionAnswer } from '../records'
import type { Game } from './Game'
import { newGameState, readGameState } from './gameState'
import { findOpening } from './openings'
import type { Play } from './Play'

/** How the player was opened. */
export interface Start {
  isNew?: boolean
  saveId?: string
}

/** What is refused for good has a price, or says why. Whoever was signed out has to sign in. */
const hasReason = (error: unknown): error is NovelError =>
  error instanceof NovelError && error.statusCode !== 401 && isRefusedForGood(error)

/** Finds out which game is played: a new one, the running one or a saved one. */
export class Sessions {
  #start: Start
  /** A session that waits until the player has said who they are. */
  #waiting?: { answer: SessionAnswer; isNew: boolean }

  constructor(
    readonly game: Game,
    start: Start,
  ) {
    this.#start = start
  }

  async enter() {
    const { isNew, saveId } = this.#start
    if (saveId) return this.game.saves.loadAtStart(saveId)
    try {
      const { answer, isFresh } = await this.game.busy(() => this.#findSession(isNew))
      if (!answer.session) throw new Error('There is no session in the answer')
      await this.#meetPlayer(answer, isFresh)
    } catch (error) {
      if (error instanceof NovelError && error.statusCode === 401) return this.#openForGuest()
      const retry = () => this.enter()
      this.game.fail(t('galgame.player.error.sessionStartFailed'), retry)
      if (hasReason(error)) await this.game.askForCredits(error.body)
    }
  }

  /** A new session only when there is none: whatever else goes wrong, a running game stays. */
  async #findSession(isNew = false) {
    const { client } = this.game.surroundings
    if (!isNew)
      try {
        return { answer: await client.getActiveSession(this.game.projectId), isFresh: false }
      } catch (error) {
        if (!(error instanceof NovelError && error.statusCode === 404)) throw error
      }
    return { answer: await client.startSession(this.game.projectId), isFresh: true }
  }

  /** A later start goes on with the game, instead of beginning or loading it once more. */
  #forgetStart() {
    this.#start = {}
    this.game.surroundings.begun()
  }

  get needsProfile() {
    const { allowNameChange, allowGenderChoice, allowAppearance, allowPersonality } =
      this.game.view.customization
    return !!(allowNameChange || allowGenderChoice || allowAppearance || allowPersonality)
  }

  async #meetPlayer(answer: SessionAnswer, isNew: boolean) {
    this.#forgetStart()
    this.game.view.profile = answer.playerProfile
    if (!this.needsProfile || this.game.view.profile) return this.#goOn(answer, isNew)
    this.#waiting = { answer, isNew }
    this.game.view.layer = 'profile'
  }

  /** Without a profile, the protagonist is the author's own. */
  async introduce(profile?: PlayerProfile) {
    const waiting = this.#waiting
    if (!waiting) return
    this.#waiting = undefined
    this.game.view.layer = undefined
    if (profile) {
      this.game.view.profile = profile
      const { sessionId } = waiting.answer.session!
      await this.game
        .busy(() => this.game.surroundings.client.updatePlayerProfile(sessionId, profile))
        .catch((error) => console.warn('The profile was not kept:', error))
    }
    await this.#goOn(waiting.answer, waiting.isNew)
  }

  async #goOn(answer: SessionAnswer, isNew: boolean) {
    const { sessionId = '', currentTurn = 0, currentBackgroundId } = answer.session ?? {}
    const play = this.game.newPlay(sessionId, readGameState(answer.gameState))
    play.turns.lastSeen = currentTurn
    if (isNew || !currentTurn) return this.#playOpening(play, answer)
    await this.game
      .busy(() => this.#resume(play, currentBackgroundId))
      .catch((error) => {
        console.warn('The game did not go on:', error)
        const retry = () => this.#goOn(answer, isNew)
        this.game.fail(t('galgame.player.error.sessionResumeFailed'), retry)
      })
  }

  /** The last turn once more, in front of what stood there before it. */
  async #resume(play: Play, backgroundId?: string) {
    const rows = play.client.getChatHistory(play.sessionId, 2, 0)
    const [page] = await Promise.all([rows, play.log.loadFirst()])
    const [latest, before] = page?.chatHistory ?? []
    if (!latest) throw new Error('The game has no turns')
    await play.stage.moveTo(before?.aiBackgroundId || backgroundId, { atOnce: true })
    await play.replay(latest)
  }

  async #playOpening(play: Play, { openingDialogues, gameState }: SessionAnswer) {
    if (openingDialogues?.length) return play.open(openingDialogues)
    const chapterId = gameState?.currentChapterID
    const lines = chapterId
      ? await this.game.busy(() => findOpening(this.game, chapterId))
      : undefined
    if (play !== this.game.play) return
    if (lines?.length) play.open(lines)
    else await play.turns.request()
  }

  /** Guests may read how it begins. */
  async #openForGuest() {
    const start = await this.game
      .busy(() => this.game.surroundings.client.getStartChapter(this.game.projectId))
      .catch((error) => void console.warn('The opening did not load:', error))
    const lines = start?.openingDialogues ?? []
    if (!lines.length) return this.game.askToSignIn()
    const [first] = lines
    const locationId = first!.locationId || start?.chapterLocations?.[0]
    this.game.newPlay('', newGameState()).open([{ ...first!, locationId }, ...lines.slice(1)])
  }

  /** The running game makes room for a new one, as soon as there is one. */
  async restart() {
    if (!this.game.surroundings.isSignedIn()) return this.game.askToSignIn()
    const isWanted = await this.game.surroundings.ask({
      title: t('galgame.player.restart.title'),
      content: t('galgame.player.restart.content'),
      confirmText: t('galgame.player.confirm.ok'),
      cancelText: t('galgame.player.confirm.cancel'),
      dangerous: true,
    })
    if (!isWanted) return
    this.game.view.layer = undefined
    const answer = await this.game
      .busy(() => this.game.surroundings.client.startSession(this.game.projectId))
      .catch((error: Error) => error)
    if (hasReason(answer)) return this.game.askForCredits(answer.body)
    if (answer instanceof Error || !answer.session) {
      console.warn('No new game:', answer)
      return this.game.surroundings.toast(t('galgame.player.restart.failed'))
    }
    this.game.newPlay(answer.session.sessionId, readGameState(answer.gameState))
    this.game.surroundings.toast(t('galgame.player.restart.success'), 'success')
    // A new game asks anew who the player is.
    await this.#meetPlayer({ ...answer, playerProfile: undefined }, true)
  }

  /** Puts a saved game in place of the running one. */
  async restore(answer: LoadAnswer) {
    this.#forgetStart()
    const { session, gameState, lastChat, dialogueIndex = 0, prevBackgroundId } = answer
    if (!session) return this.game.surroundings.toast(t('galgame.player.error.sessionResumeFailed'))
    const play = this.game.newPlay(session.sessionId, readGameState(gameState))
    play.turns.lastSeen = session.currentTurn ?? 0
    await play.log.loadFirst().catch((error) => console.warn('No history:', error))
    if (!lastChat) return void play.turns.request()
    const background = prevBackgroundId || lastChat.aiBackgroundId || session.currentBackgroundId
    await play.stage.moveTo(background, { atOnce: true })
    await play.replay(lastChat, dialogueIndex)
  }
}
