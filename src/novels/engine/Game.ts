import { t, tify } from '@/i18n'
import { pause } from '@/platform/clock'
import { NovelError } from '../client'
import type { Customization, GameState, PlayerProfile, Project } from '../records'
import { newGameState } from './gameState'
import { Pictures } from './Pictures'
import { Play } from './Play'
import { Saves } from './Saves'
import { Sessions, type Start } from './Sessions'
import type { Slot } from './slots'
import type { Surroundings } from './surroundings'

/** What lies over the stage and takes its taps. */
export type Layer = 'history' | 'save' | 'load' | 'menu' | 'input' | 'profile'

export interface GameView {
  project?: Project
  customization: Customization
  /** Names by id. */
  characters: Record<string, string>
  profile?: PlayerProfile
  /** What the player waits for, when it isn't a turn. */
  busy?: string
  layer?: Layer
  /** 0 is off, 2 is twice as fast. */
  autoPlay: 0 | 1 | 2
  aiModel: string
  slots: Slot[]
}

const nextSpeed = { 0: 1, 1: 2, 2: 0 } as const
const commitWaits = [1000, 3000, 5000]

/** One novel in the player: its people and pictures, and whichever way through it is played. */
export class Game {
  readonly view: GameView
  readonly pictures: Pictures
  readonly saves = new Saves(this)
  readonly sessions: Sessions
  play: Play
  #isOver = false
  /** A guest has read all that guests may read. */
  isSignInDue = false

  constructor(
    readonly projectId: string,
    start: Start,
    readonly surroundings: Surroundings,
  ) {
    this.sessions = new Sessions(this, start)
    this.view = surroundings.watched<GameView>({
      customization: {},
      characters: {},
      autoPlay: 0,
      aiModel: '',
      slots: [],
    })
    this.pictures = new Pictures(projectId, surroundings)
    this.play = this.newPlay('', newGameState())
  }

  /** Whatever is played ends, and the stage is empty. */
  newPlay(sessionId: string, gameState: GameState): Play {
    this.play?.end()
    this.view.busy = undefined
    this.play = new Play(this, sessionId, gameState)
    this.surroundings.showPlay(this.play)
    return this.play
  }

  end() {
    this.#isOver = true
    this.play.end()
  }

  /** Whether something lies over the stage. */
  isCovered = () => !!this.view.layer || !!this.view.busy || !!this.play.view.stage.cg

  isProtagonist = (characterId: string) => {
    const { protagonistId, protagonistName } = this.view.project ?? {}
    return !!characterId && (characterId === protagonistId || characterId === protagonistName)
  }

  isUnseen = (characterId: string) =>
    this.isProtagonist(characterId) && this.view.project?.protagonistMode === 'firstPerson'

  open(layer: Layer) {
    const needsAccount = layer === 'save' || layer === 'load'
    if (needsAccount && !this.surroundings.isSignedIn()) return this.askToSignIn()
    this.view.layer = layer
  }

  /** Off, once as fast, twice as fast, off. */
  toggleAutoPlay() {
    this.view.autoPlay = nextSpeed[this.view.autoPlay]
    this.play.playback.readOnAlone()
  }

  /** How a speaker is called. */
  nameOf = (characterId: string, fallback = ''): string => {
    const { profile, project, characters } = this.view
    if (characterId === 'user') return t('galgame.player.user.name')
    const own = this.isProtagonist(characterId) && (profile?.name || project?.protagonistName)
    return (
      own ||
      characters[characterId] ||
      fallback ||
      characterId ||
      t('galgame.player.character.unknown')
    )
  }

  /** Runs behind the overlay. What ends after the page has gone goes no further. */
  async busy<Result>(work: () => Promise<Result>, text = t('galgame.player.loading.default')) {
    this.view.busy = text
    try {
      return await work()
    } finally {
      this.view.busy = undefined
      if (this.#isOver) await new Promise(() => {})
    }
  }

  /** Learns what is played, and begins or goes on. */
  async begin(): Promise<void> {
    this.isSignInDue = false
    try {
      await this.busy(() => this.#meet())
    } catch (error) {
      console.warn('The novel did not load:', error)
      return this.fail(t('galgame.player.loading.failed'), () => this.begin())
    }
    await this.sessions.enter()
  }

  async #meet() {
    const { client } = this.surroundings
    const [detail, cast] = await Promise.all([
      client.getProjectDetail(this.projectId),
      client.getCharacterList(this.projectId),
    ])
    this.view.project = detail?.project
    this.view.aiModel = detail?.project?.aiModel ?? ''
    this.view.customization = detail?.protagonistCustomization ?? {}
    for (const { characterId, name } of cast?.characters ?? [])
      this.view.characters[characterId] = name
  }

  /** Says what went wrong, and leaves it on the stage: the next tap tries again. */
  fail(sentence: string, retry: () => unknown) {
    this.surroundings.toast(sentence)
    const { view } = this.play
    view.line = { kind: 'narration', characterId: '', characterName: '', text: sentence }
    view.typed = sentence
    view.wait = { for: 'start', retry: () => void retry() }
  }

  askToSignIn() {
    this.isSignInDue = true
    this.surroundings.askToSignIn()
  }

  /** The ending was seen. There is nothing to do but to leave. */
  async finish() {
    const { view } = this.play
    if (view.wait.for !== 'ending') return
    const { text } = view.wait
    view.wait = { for: 'start', retry: () => void this.#sayGoodbye(text) }
    await this.#sayGoodbye(text)
  }

  #explain = (content: string) =>
    this.surroundings.ask({
      title: t('galgame.player.error.generateFailed'),
      content,
      confirmText: t('galgame.player.confirm.ok'),
    })

  async #sayGoodbye(text: string) {
    const hasRead = await this.surroundings.ask({
      title: t('galgame.player.end.title'),
      content: tify(text) || t('galgame.player.end.content'),
      confirmText: t('galgame.player.confirm.ok'),
    })
    if (hasRead) this.surroundings.leave()
  }

  async askForCredits(
    { error, currentScore = 0, requiredScore = 0 }: NovelError['body'],
    isSaved?: boolean,
  ) {
    const note = isSaved ? ['', t('galgame.player.save.autoSaveNote')] : []
    // Only a price comes with figures; whatever else forbids it has a sentence of its own.
    if (error && !requiredScore) return this.#explain([error, ...note].join('\n'))
    const figures = [
      `${t('galgame.player.error.currentCredits')}: ${currentScore}`,
      `${t('galgame.player.error.requiredCredits')}: ${requiredScore}`,
    ]
    const wantsMore = await this.surroundings.ask({
      title: t('galgame.player.error.insufficientCredits'),
      content: [...figures, ...note].join('\n'),
      confirmText: t('galgame.player.confirm.recharge'),
      cancelText: t(`galgame.player.confirm.${isSaved === undefined ? 'cancel' : 'later'}`),
    })
    if (wantsMore) this.surroundings.openShop()
  }

  /**
   * Has the service count a turn that was shown from a prefetch. False when it can't be told now.
   * This goes on when the game has ended: the turn was read.
   */
  async commit(sessionId: string, waits = commitWaits): Promise<boolean> {
    for (const wait of [...waits, undefined])
      try {
        await this.surroundings.client.commitPrefetch(sessionId)
        return true
      } catch (error) {
        // There is nothing left to count.
        if (error instanceof NovelError && error.statusCode === 404) return true
        console.warn('The turn is not counted yet:', error)
        if (wait !== undefined) await pause(this.surroundings.clock, wait)
      }
    return false
  }
}
