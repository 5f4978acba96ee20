import type { TextKey } from '@/i18n'
import type { Order } from '../models/sortFamilies'

/** The orders that people can choose, by what they are after. */
export const sortLabels: Record<Order, { label: TextKey; detail: TextKey }> = {
  popular: { label: 'modelSelect.sortPopular', detail: 'modelSelect.sortPopularDesc' },
  price: { label: 'modelSelect.sortPrice', detail: 'modelSelect.sortPriceDesc' },
  latency: { label: 'modelSelect.sortLatency', detail: 'modelSelect.sortLatencyDesc' },
  throughput: { label: 'modelSelect.sortThroughput', detail: 'modelSelect.sortThroughputDesc' },
  intelligence: {
    label: 'modelSelect.sortIntelligence',
    detail: 'modelSelect.sortIntelligenceDesc',
  },
  stability: { label: 'modelSelect.sortStability', detail: 'modelSelect.sortStabilityDesc' },
}
