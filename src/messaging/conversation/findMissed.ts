import type { Message } from '../manager/client'
import { merge, timeOf } from './rows'

/**
 * What came while the line was down, all of it, page by page back to what is known: a gap between
 * the two would never be filled.
 */
export async function findMissed(
  read: (before?: string) => Promise<Message[]>,
  shown: readonly Message[],
): Promise<Message[]> {
  const known = new Set(shown.map(({ clientMsgID }) => clientMsgID))
  /** All that is older comes with the history. */
  const isReached = (message: Message) =>
    known.has(message.clientMsgID) || timeOf(message) < timeOf(shown[0]!)
  let missed: Message[] = []
  for (;;) {
    const more = merge(missed, await read(missed[0]?.clientMsgID))
    if (more.length === missed.length || isReached(more[0]!)) return more
    missed = more
  }
}
