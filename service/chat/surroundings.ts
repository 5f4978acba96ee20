import type { Clock } from '@/platform/clock'
import type { Store } from '../store/store'
import type { Writer } from './writer/writer'

/** All that the chat needs from outside. Tests put their own in place. */
export interface Surroundings {
  store: Store
  clock: Clock
  /** A new id, never given before. */
  newId: () => string
  writer: Writer
}
