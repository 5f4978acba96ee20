import type { Store } from './store'

/**
 * State that lasts as long as the service runs: `const letters = memory<Letter[]>(() => [])`, then
 * `letters(store)`. Each store has its own, so that services in one process never share any.
 */
export function memory<T>(create: () => T): (store: Store) => T {
  const states = new WeakMap<Store, { value: T }>()
  return (store) => {
    let state = states.get(store)
    if (!state) states.set(store, (state = { value: create() }))
    return state.value
  }
}
