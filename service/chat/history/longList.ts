import type { Account } from '../../frame/account'
import type { Asker } from '../../frame/endpoint'
import { fail } from '../../frame/failure'
import { manyCalls } from '../../frame/texts'
import { inSteps } from '../../store/inSteps'
import { memory } from '../../store/memory'

/** By account: how many lists aren't whole, and the end of the newest. */
const lines = memory(() => new Map<string, { length: number; end: Promise<void> }>())

/** Each that waits holds its call, with all its headers. */
const longestLine = 50

/**
 * Makes a row of each record that is found, while others are heard. The next list of the same account
 * waits until this one is whole: a hundred that are half done would fill the memory.
 */
export async function rowsInTurn<Found extends object, Row>(
  { store, account: { accountId }, request }: Asker<Account>,
  find: () => Found[],
  rowOf: (found: Found) => Row,
): Promise<Row[]> {
  // Whoever has left before it is asked for isn’t known to have gone.
  const { signal } = request
  const makeRows = async () => {
    signal.throwIfAborted()
    const rows: Row[] = []
    const found = find()
    await inSteps(store, () => {
      signal.throwIfAborted()
      const next = found[rows.length]
      if (next) rows.push(rowOf(next))
      return rows.length < found.length
    })
    return rows
  }
  const line = lines(store).get(accountId) ?? { length: 0, end: Promise.resolve() }
  if (line.length === longestLine) fail(429, manyCalls)
  lines(store).set(accountId, line)
  line.length++
  const rows = line.end.then(makeRows)
  const leave = () => void (--line.length || lines(store).delete(accountId))
  line.end = rows.then(leave, leave)
  return rows
}
