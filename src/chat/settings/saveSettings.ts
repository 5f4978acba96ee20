import { changeSettings } from './changeSettings'
import type { UserDefine } from './userDefine'

/** Changes some of a role's settings at once. What the service refuses changes back. */
export async function saveSettings(settings: UserDefine, change: Partial<UserDefine>) {
  const fields = Object.keys(change) as (keyof UserDefine)[]
  const before = Object.fromEntries(fields.map((field) => [field, settings[field]]))
  Object.assign(settings, change)
  const isSaved = await changeSettings(settings.roleId, change)
  if (!isSaved) Object.assign(settings, before)
  return isSaved
}
