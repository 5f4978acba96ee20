import { onScopeDispose } from 'vue'
import { pageEventBus } from '@/platform/events'

/** Hears what other pages say, until the component goes. Other listeners stay untouched. */
export function usePageEvent(event: string, heard: (payload?: unknown) => void) {
  pageEventBus.on(event, heard)
  onScopeDispose(() => pageEventBus.off(event, heard))
}
