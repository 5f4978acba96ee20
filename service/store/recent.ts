import type { Kind } from './kind'
import type { Store } from './store'

const day = 24 * 3600_000
const dayBefore = (age: number) => new Date(Date.now() - age * day).toISOString().slice(0, 10)

/**
 * Adds up what a kind counts for each day of UTC, where its `countsFor` says "2024-03-07 name": a
 * number for each name. `first` is the age of the newest day, 0 for today. Only names that begin
 * with `start` count, and are told without it.
 */
export function countRecent<T>(
  store: Store,
  kind: Kind<T>,
  days: number,
  first = 0,
  start = '',
): Map<string, number> {
  const found = new Map<string, number>()
  for (let age = first; age < first + days; age++)
    for (const [name, number] of store.counts(kind, `${dayBefore(age)} ${start}`))
      found.set(name, (found.get(name) ?? 0) + number)
  return found
}
