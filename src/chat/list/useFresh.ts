import { shallowRef } from 'vue'
import { onShow } from '@/platform/pages'
import { useLatest } from '@/ui/useLatest'

/** What is asked for anew each time the page shows. There is no value before the first answer. */
export function useFresh<Value>(
  load: () => Promise<Value>,
  afterFailure: (known?: Value) => Value,
) {
  const value = shallowRef<Value>()
  const ask = useLatest()

  async function refresh() {
    const isLatest = ask()
    const answer = await load().catch((error) => {
      console.warn('Nothing new on the Chat tab:', error)
      return afterFailure(value.value)
    })
    if (isLatest()) value.value = answer
  }

  onShow(refresh)
  return { value, refresh }
}
