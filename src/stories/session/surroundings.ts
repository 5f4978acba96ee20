import type { Clock } from '@/platform/clock'
import type { KeyValueStorage } from '@/platform/storage'
import type { HeaderMap } from '@/platform/transfer'

export interface ServiceAnswer {
  statusCode: number
  data: unknown
}

/** How long a model may write one turn, in milliseconds. */
export const longestWriting = 10 * 60_000

/** All that a story session needs from outside. Tests put their own in place. */
export interface StorySurroundings {
  clock: Clock
  storage: KeyValueStorage
  /** What the reader writes. It outlasts the page. */
  composer: { value: string }
  /** Calls back when the screen is drawn next. */
  nextFrame(work: () => void): void
  /** A key that was never given before. */
  newKey(): string
  get(path: string, query: object, options?: { timeout?: number }): Promise<ServiceAnswer>
  post(
    path: string,
    body: object,
    options?: { header?: HeaderMap; timeout?: number },
  ): Promise<ServiceAnswer>
  stream(
    path: string,
    body: object,
    options: { header: HeaderMap; signal: AbortSignal },
  ): Promise<{ statusCode: number; lines(): AsyncIterable<string> }>
  /** Whether there is an account to play with. A guest is asked to sign in. */
  mayPlay(): boolean
  /** The model that writes the next turn. */
  model(): string
  /** Tells the reader in a short notice. */
  tell(sentence: string): void
}
