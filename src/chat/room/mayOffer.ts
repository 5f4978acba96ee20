import type { ChatMessage } from '../session'

/**
 * Nobody is sold anything where they were in despair, right below the question whether they are, nor
 * before it is known what was said there.
 */
export const mayOffer = (timeline: readonly ChatMessage[]): boolean =>
  timeline.some(({ systemOnly }) => !systemOnly) &&
  !timeline.findLast(({ type, content }) => type === 0 && content)?.isLifeline &&
  // Rows that a guest's browser kept from before know only the one.
  !timeline.some(({ isLifeline, hasLifeline }) => hasLifeline ?? isLifeline)
