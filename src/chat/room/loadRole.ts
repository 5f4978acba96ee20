import { requestUrl } from '@/api/endpoints'
import { http } from '@/api/http'
import { modal } from '@/ui/dialog'
import type { RoleRecord, RoleThemeRecord } from './role'
import type { ChatRoom } from './room'

export async function loadRole(room: ChatRoom) {
  const data = { roleId: room.roleId }
  try {
    const answer = await http.get<RoleRecord>(requestUrl.getRoleDetail, { data, background: true })
    if (answer.statusCode !== 200) return void (await modal.alert(answer.data?.error ?? ''))
    room.role = answer.data
    await loadCardTheme(room)
  } catch (error) {
    console.warn('The role did not load:', error)
  }
}

async function loadCardTheme(room: ChatRoom) {
  type Answer = RoleThemeRecord & { data?: RoleThemeRecord }
  const { statusCode, data } = await http.get<Answer>('/ai/role/theme', {
    data: { roleId: room.roleId },
    background: true,
  })
  const theme = data?.css ? data : data?.data
  if (statusCode === 200 && theme?.css) room.cardTheme = theme
}
