import { shallowRef } from 'vue'
import { onShow } from '@/platform/pages'
import { useLatest } from '@/ui/lazy/useLatest'

/**
 * What is asked for anew each time the page shows. There is no value before the first answer, and
 * without a newer one the last stays.
 */
export function useFresh<Value>(load: () => Promise<Value>) {
  const value = shallowRef<Value>()
  const ask = useLatest()

  async function refresh() {
    const isLatest = ask()
    try {
      const answer = await load()
      if (isLatest()) value.value = answer
    } catch (error) {
      console.warn('Nothing new on the Chat tab:', error)
    }
  }

  onShow(refresh)
  return { value, refresh }
}
