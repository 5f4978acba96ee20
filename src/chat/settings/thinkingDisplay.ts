/*
 * Remembers for each role, in this device's storage, whether its thinking is shown.
 */
import { storage } from '@/platform/storage'

const keyOf = (roleId: string) => `velmoraShowThinkingProcess_${roleId}`

/** Whether this device shows what the role thinks before it replies. */
export function getShowThinkingProcess(roleId: string): boolean {
  if (!roleId) return true
  const stored = storage.get(keyOf(roleId))
  // Hidden only for these three stored forms of false; a missing or unknown value shows it.
  return stored !== false && stored !== 'false' && stored !== '0'
}

export function setShowThinkingProcess(roleId: string, value: unknown) {
  if (!roleId) return
  try {
    storage.set(keyOf(roleId), value !== false)
  } catch (error) {
    console.warn('[thinking-display-pref] setShowThinkingProcess failed', error)
  }
}
