import { readonly, ref } from 'vue'

/**
 * An action that a second tap can't start again while it runs, and whether it runs.
 *
 *     const [send, sending] = useOneAtATime(async () => { … })
 */
export function useOneAtATime<Given extends unknown[]>(
  action: (...given: Given) => Promise<unknown>,
) {
  const running = ref(false)
  async function run(...given: Given): Promise<void> {
    if (running.value) return
    running.value = true
    try {
      await action(...given)
    } finally {
      running.value = false
    }
  }
  return [run, readonly(running)] as const
}
