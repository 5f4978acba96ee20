import { storedText, tabStorage } from '@/platform/storage'
import type { WorldRecord } from './client'

const key = 'worldData'

/** The world that the detail page gives to the editor. It outlasts a reload there, and each tab has its own. */
export const handOverWorld = (world: WorldRecord) => tabStorage.set(key, world)

/** Whoever has signed in since finds nothing of somebody else's. */
export function worldHandedOver(): WorldRecord {
  const world = (tabStorage.get(key) ?? {}) as WorldRecord
  const reader = storedText('accountId')
  return reader && String(world.accountId) !== reader ? {} : world
}
