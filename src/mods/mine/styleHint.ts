import { reactive } from 'vue'
import { storage } from '@/platform/storage'
import { isRecord } from '../client/values'

const key = 'vx_mod_style_hint_seen_v1'

/** Whose authors have followed the invitation to style their card, on this device. */
export function styledOnce() {
  const stored = storage.get(key)
  const seen = reactive<Record<string, unknown>>(isRecord(stored) ? stored : {})
  return {
    has: (modId: string) => Object.hasOwn(seen, modId),
    add(modId: string) {
      seen[modId] = true
      try {
        storage.set(key, seen)
      } catch (error) {
        console.warn('The invitation will show again:', error)
      }
    },
  }
}
