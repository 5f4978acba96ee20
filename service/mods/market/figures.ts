import type { AcquirerBucket } from '@/mods/client/marketCard'
import { modRights } from '../right'
import { keptFor } from '../../store/memory'
import { countRecent } from '../../store/recent'
import type { Store } from '../../store/store'

/** How many acquired a mod, for good or for a time. */
export const acquirersOf = (store: Store, modId: string): number => store.count(modRights, modId)

/** The same with those of the last days, for orders: a minute old at most. */
export const recentFigures = keptFor(60_000, (store) => {
  const [weekly, monthly] = [7, 30].map((days) => countRecent(store, modRights, days))
  return (modId: string) => ({
    acquirers: acquirersOf(store, modId),
    weekly: weekly!.get(modId) ?? 0,
    monthly: monthly!.get(modId) ?? 0,
  })
})

/** Nobody learns the exact figure. */
export function bucketOf(acquirers: number): AcquirerBucket {
  const down = (step: number) => Math.floor(acquirers / step) * step
  if (acquirers < 10) return { kind: 'new' }
  if (acquirers < 100) return { kind: 'tens', floor: down(10) }
  if (acquirers < 1000) return { kind: 'hundreds', floor: down(100) }
  return { kind: 'compact_thousands', floor: down(100) }
}
