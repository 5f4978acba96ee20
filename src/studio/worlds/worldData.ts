import { tabStorage } from '@/platform/storage'
import type { WorldRecord } from './client'

const key = 'worldData'

/** The world that the detail page gives to the editor. It outlasts a reload there, and each tab has its own. */
export const handOverWorld = (world: WorldRecord) => tabStorage.set(key, world)

export function worldHandedOver(): WorldRecord {
  const stored = tabStorage.get(key)
  return typeof stored === 'object' && stored !== null ? stored : {}
}
