import { ref, shallowRef } from 'vue'
import { useLatest } from '@/ui/lazy/useLatest'

export type AskedState = 'loading' | 'ready' | 'failed'

/** One answer of the service with its own state, so that a page can fill piece by piece. */
export function useAsked<Given extends unknown[], Answer>(
  load: (...given: Given) => Promise<Answer>,
) {
  const value = shallowRef<Answer>()
  const state = ref<AskedState>('loading')
  const ask = useLatest()
  let last: Given | undefined

  /** Answers whether the answer came, and still counts. */
  async function run(...given: Given): Promise<boolean> {
    last = given
    const isLatest = ask()
    state.value = 'loading'
    try {
      const answer = await load(...given)
      if (!isLatest()) return false
      value.value = answer
      state.value = 'ready'
      return true
    } catch (error) {
      if (isLatest()) state.value = 'failed'
      console.warn('A figure of the compass did not come', error)
      return false
    }
  }

  return {
    value,
    state,
    run,
    retry: () => last && run(...last),
    clear: () => void (value.value = undefined),
  }
}
