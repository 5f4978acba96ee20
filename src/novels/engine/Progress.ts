/*
 * Drives the loading display in the play's view: an overlay with a bar and changing phrases, or
 * phrases alone in view.writing. After begin, a timer moves the bar every half second towards a
 * target made from the time passed and from what hear was told. Both displays share one phrase
 * rotation, so starting either stops the one before. The end method clears the timers, the view
 * and the reported values, and begin calls it first.
 */
import { pickPhrase, rotatePhrases, t } from '@/i18n'
import type { Play } from './Play'

const tick = 500
const usualTime = 40_000
/** Time alone moves the bar this far; the rest is told by the service. */
const farthestAlone = 50
const farthest = 95

/** Shows that a turn is being written: over the stage until it begins, then in a corner. */
export class Progress {
  /**
   * The highest progress reported so far; a lower report later doesn't pull the bar back.
   */
  #told = 0
  #since = 0
  #estimate = usualTime
  #stop = () => {}
  #stopPhrases = () => {}

  constructor(readonly play: Play) {}

  begin() {
    this.end()
    const overlay = { text: '', isChanging: true, progress: 1 }
    this.play.view.overlay = overlay
    this.#rotate((phrase) => {
      if (this.play.view.overlay) this.play.view.overlay.text = phrase
    })
    this.#since = this.play.clock.now()
    this.#move()
  }

  #rotate(show: (phrase: string) => void) {
    this.#stopPhrases()
    const compose = () => composePhrase(this.play.surroundings.random)
    this.#stopPhrases = rotatePhrases(compose, show, this.play.clock)
  }

  /** One text in place of the changing ones. */
  say(text: string) {
    this.#stopPhrases()
    const { overlay } = this.play.view
    // The bar keeps its place, and its timer goes on if it was running.
    this.play.view.overlay = { text, isChanging: false, progress: overlay?.progress ?? 1 }
    this.play.view.writing = undefined
  }

  hear(progress: number, message = '', estimate = 0) {
    this.#told = Math.max(this.#told, progress)
    if (estimate > 0) this.#estimate = estimate
    // The service has begun anew.
    if (progress === farthestAlone && message.includes('重試')) this.#since = this.play.clock.now()
  }

  #move() {
    this.#stop = this.play.clock.after(tick, () => {
      // Read anew at each tick, since say() puts another object in its place. Without an overlay
      // the ticking stops by itself.
      const { overlay } = this.play.view
      if (!overlay) return
      const time = this.play.clock.now() - this.#since
      overlay.progress = nextProgress(overlay.progress, time, this.#estimate, this.#told)
      this.#move()
    })
  }

  /** The player reads, or waits for little. */
  showWriting() {
    this.#stop()
    this.play.view.overlay = undefined
    this.#rotate((phrase) => (this.play.view.writing = phrase))
  }

  end() {
    this.#stop()
    this.#stopPhrases()
    this.#told = 0
    this.#estimate = usualTime
    this.play.view.overlay = undefined
    this.play.view.writing = undefined
  }
}

/**
 * Goes about a third of the way to the target per tick, rounded up, without passing it. At 1,
 * after 8 of 40 seconds and with nothing told, the target is 10 and the bar moves by 3 to 4. At
 * 50, with 80 told, it moves by 10 to 60. From 95 on it stands still.
 */
export function nextProgress(shown: number, time: number, estimate: number, told: number): number {
  if (shown >= farthest) return shown
  const alone = Math.min(farthestAlone, (time / estimate) * farthestAlone)
  const target = Math.min(farthest, Math.max(alone, told))
  if (target > shown) return Math.min(target, shown + Math.max(1, Math.ceil((target - shown) / 3)))
  if (shown < farthestAlone && time > estimate)
    return Math.min(farthestAlone, shown + Math.max(0.3, 0.01 * (farthestAlone - shown)))
  return shown
}

const composePhrase = (random: () => number) =>
  t('galgame.player.loading.funTemplate', {
    A: pickPhrase('galgame.player.loading.funPoolA', random),
    B: pickPhrase('galgame.player.loading.funPoolB', random),
    C: pickPhrase('galgame.player.loading.funPoolC', random),
    D: pickPhrase('galgame.player.loading.funPoolD', random),
  })
