/*
 * Keeps the last model and its name in storage, one JSON entry per role; a broken or incomplete
 * entry reads as null, and a failed write is only logged.
 */
import { storage } from '@/platform/storage'

type ModelDisplay = { selectModel: string; selectModelName: string }

const keyOf = (roleId: string) => `chatModelDisplay_${roleId}`

/** The last known model of a role, for the time until its record is there. */
export function getCachedModelDisplay(roleId: string): ModelDisplay | null {
  try {
    const stored = storage.get(keyOf(roleId))
    // An entry that is null, undefined or empty throws here, in parsing or in taking null apart,
    // and so ends in the catch.
    const { selectModel, selectModelName } = JSON.parse(String(stored)) as ModelDisplay
    return roleId && selectModel && selectModelName ? { selectModel, selectModelName } : null
  } catch {
    return null
  }
}

export function setCachedModelDisplay(
  roleId: string,
  selectModel: string,
  selectModelName: string,
) {
  if (!roleId || !selectModel || !selectModelName) return
  try {
    storage.set(keyOf(roleId), JSON.stringify({ selectModel, selectModelName }))
  } catch (error) {
    console.warn('[UserDefineMixin] setCachedModelDisplay failed', error)
  }
}
