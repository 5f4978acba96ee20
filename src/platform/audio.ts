export interface SoundEvents {
  playing(): void
  /** It was stopped, or played to its end. */
  ended(): void
  failed(error: unknown): void
}

/**
 * One element for every sound: phones let a sound start by itself only on an element that once
 * played at a tap.
 */
let element: HTMLAudioElement | undefined
let stopCurrent = () => {}

/** Plays the sound at an address and ends the one before it. Returns its stop. */
export function playSound(url: string, events: SoundEvents): () => void {
  stopCurrent()
  const audio = (element ??= new Audio())
  const listeners = new AbortController()
  const end = (tell: () => void) => {
    if (listeners.signal.aborted) return
    listeners.abort()
    audio.pause()
    tell()
  }
  const { signal } = listeners
  audio.addEventListener('playing', () => events.playing(), { signal })
  audio.addEventListener('ended', () => end(events.ended), { signal })
  audio.addEventListener('error', () => end(() => events.failed(audio.error)), { signal })
  audio.src = url
  audio.play().catch((error) => end(() => events.failed(error)))
  return (stopCurrent = () => end(events.ended))
}
