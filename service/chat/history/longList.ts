import type { Account } from '../../frame/account'
import type { Asker } from '../../frame/endpoint'
import { inSteps } from '../../store/inSteps'
import { memory } from '../../store/memory'

/** By account: the end of its newest list. */
const ends = memory(() => new Map<string, Promise<void>>())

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
  const rows = Promise.resolve(ends(store).get(accountId)).then(makeRows)
  const leave = () => void (ends(store).get(accountId) === end && ends(store).delete(accountId))
  const end = rows.then(leave, leave)
  ends(store).set(accountId, end)
  return rows
}
