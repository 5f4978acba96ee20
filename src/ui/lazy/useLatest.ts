import { getCurrentScope, onScopeDispose } from 'vue'

/**
 * Tells late answers from the one that still counts. An answer is late when a newer question was
 * asked, or when the component is gone.
 *
 *     const ask = useLatest()
 *     const isLatest = ask()
 *     const answer = await client.search(text)
 *     if (isLatest()) results.value = answer
 */
export function useLatest() {
  let newest = 0
  if (getCurrentScope()) onScopeDispose(() => newest++)
  return () => {
    const own = ++newest
    return () => own === newest
  }
}
