import type { ChatMessage } from '../session'

/**
 * Nobody is sold anything where they were in despair, right below the question whether they are, nor
 * before it is known what was said there.
 */
export const mayOffer = (timeline: readonly ChatMessage[]): boolean =>
  timeline.some(({ systemOnly }) => !systemOnly) &&
  !timeline.findLast(isReply)?.isLifeline &&
  // Rows that a guest's browser kept from before know only the one.
  !timeline.some(({ isLifeline, hasLifeline }) => hasLifeline ?? isLifeline)

/** One that has begun, or a notice in its place. */
const isReply = ({ type, content, chatFinish }: ChatMessage) =>
  type === 0 && !!(content || chatFinish)
