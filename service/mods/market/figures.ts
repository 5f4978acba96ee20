import type { AcquirerBucket } from '@/mods/client/marketCard'
import { modRights, type ModRight } from '../right'
import { defineKind } from '../../store/kind'
import type { Store } from '../../store/store'

/** What a mod had reached before this store began to count. */
export interface PastFigures {
  modId: string
  acquirers: number
  /** Acquired within the last 7 and 30 days. */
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

const none = { acquirers: 0, weekly: 0, monthly: 0, stars: [0, 0, 0, 0, 0] }

const day = 24 * 3600_000

/** How many acquired each mod, for good or for a time. */
export function countAcquirers(store: Store) {
  const rights = new Map<string, ModRight[]>()
  for (const right of store.list(modRights))
    rights.set(right.modId, [...(rights.get(right.modId) ?? []), right])
  return (modId: string) => {
    const past = store.get(pastFigures, modId) ?? none
    const ages = (rights.get(modId) ?? []).map(
      ({ acquiredAt }) => (Date.now() - Date.parse(acquiredAt)) / day,
    )
    return {
      acquirers: past.acquirers + ages.length,
      weekly: past.weekly + ages.filter((age) => age < 7).length,
      monthly: past.monthly + ages.filter((age) => age < 30).length,
    }
  }
}

/** Nobody learns the exact figure. */
export function bucketOf(acquirers: number): AcquirerBucket {
  const down = (step: number) => Math.floor(acquirers / step) * step
  if (acquirers < 10) return { kind: 'new' }
  if (acquirers < 100) return { kind: 'tens', floor: down(10) }
  if (acquirers < 1000) return { kind: 'hundreds', floor: down(100) }
  return { kind: 'compact_thousands', floor: down(100) }
}
