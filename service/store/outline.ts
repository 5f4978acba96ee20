import type { Kind } from './kind'
import { memory } from './memory'
import type { Store } from './store'

interface Rows<Row> {
  /** All rows, newest first. */
  (store: Store): readonly Row[]
  /** The row of one record. */
  of(store: Store, id: string): Row | undefined
}

/**
 * What lists ask of every record of a kind, kept in memory. They choose from it, and read the
 * records of one page only. A record without a row is in no list.
 */
export function outline<T, Row extends object>(
  kind: Kind<T>,
  rowOf: (record: T, store: Store) => Row | undefined,
): Rows<Row> {
  const outlines = memory((store) => new Outline(store, kind, rowOf))
  const read = (store: Store) => outlines(store).rows()
  all.push(read)
  return Object.assign(read, { of: (store: Store, id: string) => outlines(store).row(id) })
}

const all: ((store: Store) => unknown)[] = []

/** Reads all outlines at the start: whoever opens the first list would else wait for that. */
export function readOutlines(store: Store) {
  for (const read of all) read(store)
}

const mostUnread = 50

class Outline<T, Row extends object> {
  /** What is known of each record, in the order of arrival. */
  readonly #known = new Map<string, { time: number; row?: Row }>()
  readonly #changed = new Set<string>()
  #rows: readonly Row[] | undefined

  constructor(
    readonly store: Store,
    readonly kind: Kind<T>,
    readonly rowOf: (record: T, store: Store) => Row | undefined,
  ) {
    for (const record of store.each(kind)) this.#take(kind.id(record), record)
    // Looking through all rows is faster when they lie side by side in memory.
    for (const known of this.#known.values()) known.row &&= { ...known.row }
    store.onChange(kind, (id) => {
      this.#changed.add(id)
      // Whoever opens the next list would else wait until thousands are read.
      if (this.#changed.size > mostUnread) this.#readChanged()
    })
  }

  rows(): readonly Row[] {
    this.#readChanged()
    return (this.#rows ??= this.#newestFirst())
  }

  row(id: string): Row | undefined {
    this.#readChanged()
    return this.#known.get(id)?.row
  }

  #readChanged() {
    if (!this.#changed.size) return
    for (const id of this.#changed) this.#take(id, this.store.get(this.kind, id))
    this.#changed.clear()
    this.#rows = undefined
  }

  #take(id: string, record: T | undefined) {
    if (!record) return void this.#known.delete(id)
    const known = this.#known.get(id)
    // A date that can't be read is no number.
    const time = this.kind.time?.(record) || 0
    const row = this.#rowOf(record)
    if (known) Object.assign(known, { time, row })
    else this.#known.set(id, { time, row })
  }

  /** A broken record takes no other out of the lists, and stops no service at its start. */
  #rowOf(record: T): Row | undefined {
    try {
      return this.rowOf(record, this.store)
    } catch (error) {
      console.error(`The ${this.kind.name} ${this.kind.id(record)} is in no list:`, error)
      return undefined
    }
  }

  #newestFirst(): Row[] {
    const all = [...this.#known.values()].reverse()
    return all.sort((one, other) => other.time - one.time).flatMap(({ row }) => row ?? [])
  }
}
