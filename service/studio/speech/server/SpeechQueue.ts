import { EventEmitter, once } from 'node:events'
import type { MadeSound } from './MadeSound'

/**
 * One more sound is begun only while each of the others is made this many times faster than it is
 * heard.
 */
const leastSpeed = 2
/** Whoever would wait longer hears their device. */
const longestWait = 10_000
/** For all guests together. */
const mostForGuests = 4

/** Who has the speech server next, so that nobody who is listening has to wait for a word. */
export class SpeechQueue {
  readonly #waiting = new Set<MadeSound>()
  readonly #making = new Set<MadeSound>()
  readonly #news = new EventEmitter().setMaxListeners(Infinity)

  /** Each account hears one sound at a time: its newest wish goes before those that it had. */
  overtake(sound: MadeSound) {
    for (const other of [...this.#waiting, ...this.#making])
      if (sound.accountId && other.accountId === sound.accountId) other.isOvertaken = true
    sound.isOvertaken = false
    this.changed()
  }

  /** Whether its turn came in time. */
  async wait(sound: MadeSound): Promise<boolean> {
    const isGuest = ({ accountId }: MadeSound) => !accountId
    const guests = [...this.#waiting, ...this.#making].filter(isGuest)
    if (isGuest(sound) && guests.length >= mostForGuests) return false
    this.#waiting.add(sound)
    let isLate = false
    const clock = setTimeout(() => {
      isLate = true
      this.changed()
    }, longestWait)
    while (!isLate && !sound.isOvertaken && !this.#isFreeFor(sound)) await once(this.#news, 'news')
    clearTimeout(clock)
    this.#waiting.delete(sound)
    if (isLate || sound.isOvertaken) return false
    this.#making.add(sound)
    return true
  }

  /** An overtaken sound counts until the server is done with what it was asked. */
  #isFreeFor = ({ accountId }: MadeSound) =>
    [...this.#making].every(
      (other) => other.speed >= leastSpeed && !(accountId && other.accountId === accountId),
    )

  changed = () => void this.#news.emit('news')

  end(sound: MadeSound) {
    this.#making.delete(sound)
    this.changed()
  }
}
