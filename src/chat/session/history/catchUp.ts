/*
 * Reloads the newest page and, after a pause, tries again for as long as `isBehind` stays set.
 */
import { returnOpenMessages } from '../progress/undecided'
import type { SessionState } from '../state/SessionState'

const catchUpPause = 10_000

/** Loads the newest page, again and again until it comes. */
export async function catchUp(session: SessionState) {
  if (session.isOver) return
  session.isBehind = true
  session.cancelCatchUp()
  let isLatest = true
  // A later call flips this flag for the earlier one, so overlapping runs don't each schedule a
  // retry.
  session.cancelCatchUp = () => (isLatest = false)
  try {
    await session.host.reloadHistory()
  } catch (error) {
    console.warn('The history did not load:', error)
  }
  if (!isLatest || !session.isBehind) return
  returnOpenMessages(session)
  session.cancelCatchUp = session.surroundings.clock.after(catchUpPause, () => {
    if (session.isBehind) void catchUp(session)
  })
}
