import { restAfter } from './speech/piecesOf'
import { sayAloud } from './speech/sayAloud'
import { partsOf } from './speech/words'

export interface SoundEvents {
  playing(): void
  /** It was stopped, or played to its end. */
  ended(): void
  failed(error: unknown): void
  /**
   * The address has its sound no more, or only the part that was heard. Its other words are said in
   * another way.
   */
  gone?(wasHeard: boolean): void
}

type Way = (events: SoundEvents, signal: AbortSignal) => unknown

/**
 * One element for every sound: phones let a sound start by itself only on an element that once
 * played at a tap.
 */
let element: HTMLAudioElement | undefined
let stopCurrent = () => {}

/** Plays the sound at an address and ends the one before it. Returns its stop. */
export function playSound(url: string, events: SoundEvents): () => void {
  stopCurrent()
  const ways = waysToHear(url)
  let stop = () => {}
  const tryNext = (error?: unknown) => {
    const way = ways.shift()
    if (!way) return events.failed(error)
    const trial = new AbortController()
    const { signal } = trial
    const once = (tell: () => void) => {
      if (signal.aborted) return
      trial.abort()
      tell()
    }
    stop = () => once(events.ended)
    const failed = (error: unknown) => once(() => tryNext(error))
    way({ ...events, ended: stop, failed }, signal)
  }
  tryNext()
  return (stopCurrent = () => stop())
}

/** The best one first. Whatever can't be heard, something is. */
function waysToHear(url: string): Way[] {
  const { file, words } = partsOf(url)
  if (!words) return [playing(file)]
  let heard = 0
  const say: Way = (events, signal) => {
    const text = heard ? restAfter(words.text, heard * words.speed) : words.text
    if (!text) return events.ended()
    return sayAloud({ ...words, text }, events, signal).catch(events.failed)
  }
  if (!words.hum) return [say, playing(file)]
  const play: Way = (events, signal) => {
    const failed = (error: unknown) => {
      if (!signal.aborted) {
        heard = element!.currentTime
        events.gone?.(heard > 0)
      }
      events.failed(error)
    }
    return playing(file)({ ...events, failed }, signal)
  }
  return [play, say, playing(words.hum)]
}

const playing =
  (url: string): Way =>
  (events, signal) => {
    const audio = (element ??= new Audio())
    signal.addEventListener('abort', () => audio.pause())
    audio.addEventListener('playing', () => events.playing(), { signal })
    audio.addEventListener('ended', () => events.ended(), { signal })
    audio.addEventListener('error', () => events.failed(audio.error), { signal })
    audio.src = url
    audio.play().catch((error) => events.failed(error))
  }
