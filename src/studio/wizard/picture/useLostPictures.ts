import { shallowReactive } from 'vue'
import { onReconnect } from '@/platform/pages'

/**
 * The addresses that did not load: a draft may be older than its pictures are kept. They count as missing
 * until the line is back, and stay in the draft, since it may have been the line alone.
 */
export function useLostPictures() {
  const lost = shallowReactive(new Set<string | undefined>())
  onReconnect(() => lost.clear())
  return lost
}
