import type { ChatMessage } from '../session'

/**
 * Nobody is sold anything where they were in despair, right below the question whether they are, nor
 * before it is known what was said there.
 */
export const mayOffer = (timeline: readonly ChatMessage[]): boolean =>
  timeline.some(({ systemOnly }) => !systemOnly) &&
  !timeline.findLast(({ type, content }) => type === 0 && content)?.namesHelp &&
  !timeline.some(({ hasLifeline }) => hasLifeline)
