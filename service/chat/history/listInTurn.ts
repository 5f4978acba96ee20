import type { Account } from '../../frame/account'
import type { Asker } from '../../frame/endpoint'
import { fail } from '../../frame/failure'
import { manyCalls } from '../../frame/texts'
import { inSteps } from '../../store/inSteps'
import { memory } from '../../store/memory'

/** By account: how many of its lists aren't whole yet, and the end of the newest. */
const lines = memory(() => new Map<string, { length: number; end: Promise<void> }>())

/** Lists of one account that may wait: each holds its call, with all its headers. */
const longestLine = 50

/**
 * Finds the records of a page, and makes a row of each while others are heard. The next list of the
 * same account waits until this one is whole: a hundred that are half done would fill the memory.
 */
export async function listInTurn<Found extends object, Row, Rest>(
  { store, account: { accountId }, request }: Asker<Account>,
  find: () => { page: readonly Found[] } & Rest,
  rowOf: (found: Found) => Row,
): Promise<{ rows: Row[] } & Omit<Rest, 'page'>> {
  // The signal is asked for at once: it doesn’t tell of whoever left before that.
  const { signal } = request
  const make = async () => {
    signal.throwIfAborted()
    const rows: Row[] = []
    const { page, ...rest } = find()
    await inSteps(store, () => {
      signal.throwIfAborted()
      const next = page[rows.length]
      if (next) rows.push(rowOf(next))
      return rows.length < page.length
    })
    return { rows, ...rest }
  }
  const line = lines(store).get(accountId) ?? { length: 0, end: Promise.resolve() }
  if (line.length === longestLine) fail(429, manyCalls)
  lines(store).set(accountId, line)
  line.length++
  const list = line.end.then(make)
  const leave = () => void (--line.length || lines(store).delete(accountId))
  line.end = list.then(leave, leave)
  return list
}
