import type { AcquirerBucket } from '@/mods/client/marketCard'
import { modRights } from '../right'
import { keptFor } from '../../store/memory'
import { defineKind } from '../../store/kind'
import { countRecent } from '../../store/recent'
import type { Store } from '../../store/store'

/** What a mod had reached before this store began to count. */
export interface PastFigures {
  modId: string
  acquirers: number
  /** When that was. Those of an older store don't say it. */
  until?: string
  /** Acquired within the 7 and 30 days before. */
  weekly: number
  monthly: number
  /** How many gave one star, two, … five. */
  stars: [number, number, number, number, number]
}

export const pastFigures = defineKind<PastFigures>({
  name: 'modFigures',
  id: ({ modId }) => modId,
  owner: { kind: 'mod', id: ({ modId }) => modId },
})

const none: Omit<PastFigures, 'modId'> = {
  acquirers: 0,
  weekly: 0,
  monthly: 0,
  stars: [0, 0, 0, 0, 0],
}

/** How many acquired a mod, for good or for a time. */
export const acquirersOf = (store: Store, modId: string): number =>
  (store.get(pastFigures, modId) ?? none).acquirers + store.count(modRights, modId)

/** The same with those of the last days, for orders: a minute old at most. */
export const recentFigures = keptFor(60_000, (store) => {
  const [weekly, monthly] = [7, 30].map((days) => countRecent(store, modRights, days))
  return (modId: string) => {
    const past = store.get(pastFigures, modId) ?? none
    const age = Date.now() - Date.parse(past.until ?? '')
    return {
      acquirers: acquirersOf(store, modId),
      weekly: (age < 7 * day ? past.weekly : 0) + (weekly!.get(modId) ?? 0),
      monthly: (age < 30 * day ? past.monthly : 0) + (monthly!.get(modId) ?? 0),
    }
  }
})

const day = 24 * 3600_000

/** Nobody learns the exact figure. */
export function bucketOf(acquirers: number): AcquirerBucket {
  const down = (step: number) => Math.floor(acquirers / step) * step
  if (acquirers < 10) return { kind: 'new' }
  if (acquirers < 100) return { kind: 'tens', floor: down(10) }
  if (acquirers < 1000) return { kind: 'hundreds', floor: down(100) }
  return { kind: 'compact_thousands', floor: down(100) }
}
