import { useSession } from '@/account'
import { requestUrl } from '@/api/endpoints'
import { load } from '@/api/load'
import { isMultiPassEffective } from '../../session'
import type { ChatRoom } from '../room'

/** Asked whenever the room shows: the user may have changed it on another page. */
export async function loadMultiPassPreference(room: ChatRoom) {
  if (!useSession().hasLogin) return
  const { roleId } = room
  room.isMultiPass = await load(requestUrl.multiPassPreference, { roleId }).then(
    isMultiPassEffective,
    (error: unknown) => {
      console.warn('[Chat] Failed to load multi-pass preference:', error)
      return false
    },
  )
  if (!room.isMultiPass) room.view.multiPassUpdating = false
}
