/*
 * Asks for the recent uptime of one model and returns refs that fill in later. The request starts
 * with the call itself, so the refs first hold no buckets, no text and a loading state.
 */
import { ref, shallowRef } from 'vue'
import { requestUrl } from '@/api/endpoints'
import { load } from '@/api/load'
import { useLatest } from '@/ui/lazy/useLatest'
import { readNumber, readPositive, toOneDecimal } from '../../models/reading'
import type { UptimeBucket } from '../../models/tones'

/** How a lane did hour by hour, oldest first. */
export interface UptimeHistory {
  model?: string
  buckets?: UptimeBucket[]
  totalSamples?: number
  percent?: number
}

declare module '@/api/answers' {
  interface Answers {
    'GET /ai/character/modelUptimeHistory': UptimeHistory
  }
}

const hours = 72

export function useUptimeHistory(model: string) {
  const buckets = shallowRef<UptimeBucket[]>([])
  const percentText = ref('')
  const isLoading = ref(true)
  const isLatest = useLatest()()

  load(requestUrl.modelUptimeHistory, { model, hours })
    .then((history) => {
      // An answer that names another model is dropped, while one that names none is accepted.
      // Loading ends either way, in the last step.
      if (!isLatest() || (history.model && history.model !== model)) return
      buckets.value = Array.isArray(history.buckets) ? history.buckets : []
      const percent = readNumber(history.percent)
      // Without samples a percentage would rest on nothing, so the text stays empty.
      if (readPositive(history.totalSamples) && percent !== undefined)
        percentText.value = `${toOneDecimal(percent)}%`
    })
    .catch((error: unknown) => console.warn('The uptime of a lane did not load:', error))
    .finally(() => (isLoading.value = false))

  return { buckets, percentText, isLoading }
}
