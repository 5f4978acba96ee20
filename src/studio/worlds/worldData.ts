import { storage } from '@/platform/storage'
import type { WorldRecord } from './client'

const key = 'worldData'

/** The world that the detail page gives to the editor. It outlasts a reload there. */
export const handOverWorld = (world: WorldRecord) => storage.set(key, world)

export function worldHandedOver(): WorldRecord {
  const stored = storage.get(key)
  return typeof stored === 'object' && stored !== null ? stored : {}
}
