import { createNovelClient } from '@/novels/client'
import { Game } from '@/novels/engine/Game'
import type { Play } from '@/novels/engine/Play'
import { mortalClock } from '@/platform/clock'
import { memoryStorage } from '@/platform/storage'
import type { TestClock } from '../TestService'
import { Network } from '../Network'
import type { TestNovels } from './TestNovels'

const projectId = 'summer-platform'

/** A phone whose player taps at a steady pace, and takes the first choice that is allowed. */
export class Reader {
  readonly storage = memoryStorage()
  /** The turns that stood on the stage, in their order. A game that is opened shows the last one again. */
  readonly shown: number[][] = []
  /** What was answered, by the turn it answers. */
  readonly answers = new Map<number, string[]>()
  network!: Network
  game!: Game
  play!: Play
  #clock!: ReturnType<typeof mortalClock>
  /** To whatever the player can refuse. */
  agrees = false
  /** The player sees the end of the story. */
  hasEnded = false

  constructor(
    readonly service: TestNovels,
    readonly clock: TestClock,
    /** Milliseconds between two taps. */
    readonly pace: number,
  ) {
    this.openPage()
  }

  openPage() {
    const clock = (this.#clock = mortalClock(this.clock))
    this.network = new Network(this.service, clock)
    this.game = new Game(
      projectId,
      {},
      {
        client: createNovelClient(this.network),
        clock,
        random: () => 0.5,
        storage: this.storage,
        watched: (state) => state,
        showPlay: (play) => {
          this.play = play
          this.shown.push([])
        },
        preloadPicture: async () => {},
        isSignedIn: () => true,
        askToSignIn() {},
        ask: async ({ cancelText }) => !cancelText || this.agrees,
        toast() {},
        openShop() {},
        begun() {},
        leave: () => void (this.hasEnded = true),
      },
    )
    void this.game.begin()
  }

  /**
   * The page is gone without a word, and a new one opens. An ending that the service hasn't heard of
   * by then is read once more.
   */
  reload() {
    this.hasEnded = false
    this.#clock.stop()
    this.network.cut()
    this.game.end()
    this.openPage()
  }

  /** Lets time pass, with room for answers in between. */
  async wait(milliseconds: number, step = 20) {
    for (let passed = 0; passed < milliseconds; passed += step) {
      this.clock.advance(step)
      await new Promise(setImmediate)
      this.#look()
    }
  }

  #look() {
    const { wait } = this.play.view
    const { turn } = this.play.playback
    const turns = this.shown.at(-1)!
    const isRead = wait.for === 'typing' || wait.for === 'tap'
    if (isRead && this.play.playback.at >= 0 && turn && turns.at(-1) !== turn) turns.push(turn)
  }

  async tap() {
    const { view } = this.game
    if (view.layer === 'profile') void this.game.sessions.introduce()
    const { wait, stage } = this.play.view
    if (stage.cg) this.play.stage.closeCG()
    if (wait.for === 'choice') this.#choose()
    else if (wait.for === 'ending') void this.game.finish()
    else this.play.tap()
    await this.wait(this.pace)
  }

  #choose() {
    const { wait } = this.play.view
    const { lastSeen } = this.play.turns
    if (wait.for !== 'choice') return
    const [choice] = wait.choices
    this.play.choose(choice!)
    this.answers.set(lastSeen, [...(this.answers.get(lastSeen) ?? []), choice!.text])
  }
}
