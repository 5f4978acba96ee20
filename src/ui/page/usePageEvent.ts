import { onScopeDispose } from 'vue'
import { pageEventBus, type PageEvents } from '@/platform/events'

/** Hears what other pages say, until the component goes. Other listeners stay untouched. */
export function usePageEvent<Event extends keyof PageEvents>(
  event: Event,
  heard: (payload: PageEvents[Event]) => void,
) {
  pageEventBus.on(event, heard)
  onScopeDispose(() => pageEventBus.off(event, heard))
}
