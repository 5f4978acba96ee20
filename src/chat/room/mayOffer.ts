import type { ChatMessage } from '../session'

/** Nobody is sold anything where they were in despair, nor before it is known what was said there. */
export const mayOffer = (timeline: readonly ChatMessage[]): boolean =>
  timeline.some(({ systemOnly }) => !systemOnly) &&
  !timeline.some(({ isLifeline, hasLifeline }) => isLifeline || hasLifeline)
