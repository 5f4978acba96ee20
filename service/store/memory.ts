import type { Store } from './store'

/**
 * State that lasts as long as the service runs: `const letters = memory<Letter[]>(() => [])`, then
 * `letters(store)`. Each store has its own, so that services in one process never share any.
 */
export function memory<T>(create: (store: Store) => T): (store: Store) => T {
  const states = new WeakMap<Store, { value: T }>()
  return (store) => {
    let state = states.get(store)
    if (!state) states.set(store, (state = { value: create(store) }))
    return state.value
  }
}

/** What takes long to find out and may be a little old: the places of a ranking. */
export function keptFor<T>(time: number, create: (store: Store) => T): (store: Store) => T {
  const last = memory<{ value?: T; until: number }>(() => ({ until: 0 }))
  return (store) => {
    const kept = last(store)
    if (Date.now() >= kept.until) {
      kept.value = create(store)
      kept.until = Date.now() + time
    }
    return kept.value as T
  }
}

const minute = 60_000
const mostFinds = 200
const finds = new WeakMap<object, { until: number; values: Map<string, unknown> }>()

/** What was found out about a list, for as long as it's the same list, and a minute at most. */
export function remembered<T>(list: object, name: string, find: () => T): T {
  let known = finds.get(list)
  if (!known || known.until < Date.now() || known.values.size >= mostFinds)
    finds.set(list, (known = { until: Date.now() + minute, values: new Map() }))
  if (!known.values.has(name)) known.values.set(name, find())
  return known.values.get(name) as T
}

/** How long an empty list is kept: nobody notices, and reloading it causes fewer look-ups. */
const longestEmpty = 5000

/**
 * `remembered` for what people did. An empty result is looked for again soon, since the first
 * message makes it wrong.
 */
export function rememberedRows<Row>(
  list: object,
  name: string,
  find: () => readonly Row[],
): readonly Row[] {
  const look = () => ({ rows: find(), foundAt: Date.now() })
  const known = remembered(list, name, look)
  const isOver = !known.rows.length && Date.now() > known.foundAt + longestEmpty
  return (isOver ? Object.assign(known, look()) : known).rows
}
