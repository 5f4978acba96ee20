import { requestUrl } from '@/api/endpoints'
import { http } from '@/api/http'
import { modal } from '@/ui/dialog'
import type { UserDefine } from '../settings'
import type { ChatRoom } from './room'

/** Changes some of the role's settings at once. What the service refuses changes back. */
export async function saveSettings({ settings, roleId }: ChatRoom, change: Partial<UserDefine>) {
  const fields = Object.keys(change) as (keyof UserDefine)[]
  const before = Object.fromEntries(fields.map((field) => [field, settings[field]]))
  Object.assign(settings, change)
  const answer = await http
    .post(requestUrl.setUserDefine, { data: { roleId, ...change } })
    .catch((error: unknown) => console.warn('The settings were not saved:', error))
  if (answer?.statusCode === 200) return true
  Object.assign(settings, before)
  if (answer?.data?.error) await modal.alert(answer.data.error)
  return false
}
