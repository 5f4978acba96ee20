import { useSession } from '@/account'
import { ahead } from '@/api/ahead'
import { requestUrl } from '@/api/endpoints'
import { http } from '@/api/http'

/** What a room shows first: who the role is, and where its conversation stands. */
export const roleAnswer = ahead((roleId: string) =>
  http.get(requestUrl.getRoleDetail, { data: { roleId }, background: true }),
)
export const startAnswer = ahead((roleId: string) =>
  http.post(requestUrl.chatStart, { data: { roleId }, background: true, timeout: 60_000 }),
)

/** Asks for it while the room's code is still on the way. */
export function askForRoom({ roleId }: Readonly<Record<string, string>>) {
  const { hasLogin, userInfo } = useSession()
  if (!roleId || (hasLogin && userInfo.isForbid)) return
  void startAnswer.prepare(roleId)
  void roleAnswer.prepare(roleId)
}
