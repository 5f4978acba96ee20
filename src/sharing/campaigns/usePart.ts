import { reactive, shallowRef, type ShallowRef } from 'vue'
import { onReconnect } from '@/platform/pages'
import { useLatest } from '@/ui/lazy/useLatest'

/**
 * One part of a page, which loads by itself and can fail by itself. What was there before stays
 * until the new answer comes. When the network is back, a part that failed loads again.
 */
export function usePart<Answer>(ask: () => Promise<Answer>) {
  const answer: ShallowRef<Answer | undefined> = shallowRef()
  const state = shallowRef<'loading' | 'ready' | 'failed'>('loading')
  const begin = useLatest()

  async function load() {
    const isLatest = begin()
    state.value = 'loading'
    try {
      const loaded = await ask()
      if (!isLatest()) return
      answer.value = loaded
      state.value = 'ready'
    } catch (error) {
      if (!isLatest()) return
      console.warn('A part of the page did not load:', error)
      state.value = 'failed'
    }
  }

  onReconnect(() => void (state.value === 'failed' && load()))
  return reactive({ answer, state, load })
}
