import type { Kind } from './kind'
import type { Store } from './store'

const day = 24 * 3600_000
const dayBefore = (age: number) => new Date(Date.now() - age * day).toISOString().slice(0, 10)

/**
 * How many there were within the last days of UTC, by name: of a kind that counts for
 * "2024-03-07 name". The first day is today, or lies so many days back. What names begin with is left out.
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
