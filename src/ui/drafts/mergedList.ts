import { isSame } from './draftContent'

/** The newest list, with the rows that its author has added, changed and taken away since `before`. */
export function mergedList<Row>(
  newest: Row[],
  before: Row[],
  now: Row[],
  idOf: (row: Row) => unknown,
): Row[] {
  const find = (rows: Row[], row: Row) => rows.find((one) => idOf(one) === idOf(row))
  const kept = newest.flatMap((row) => {
    const [old, own] = [find(before, row), find(now, row)]
    if (!own) return old ? [] : row
    return isSame(own, old) ? row : own
  })
  return [...kept, ...now.filter((row) => !find(before, row) && !find(newest, row))]
}
