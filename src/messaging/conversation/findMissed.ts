import type { Message } from '../manager/client'
import { merge } from './rows'

/**
 * What came while the line was down, all of it, page by page back to what is known: a gap between
 * the two would never be filled.
 */
export async function findMissed(
  read: (before?: string) => Promise<Message[]>,
  shown: readonly Message[],
): Promise<Message[]> {
  const known = new Set(shown.map(({ clientMsgID }) => clientMsgID))
  let missed: Message[] = []
  for (;;) {
    const more = merge(missed, await read(missed[0]?.clientMsgID))
    if (more.length === missed.length || known.has(more[0]!.clientMsgID)) return more
    missed = more
  }
}
