import { shallowRef, watch } from 'vue'
import { onShow } from '@/platform/pages'
import { useLatest } from '@/ui/lazy/useLatest'
import { usePageEvent } from '@/ui/page/usePageEvent'
import { getSkinId, loadSkinLook } from '../../settings'
import type { ChatRoom } from '../room'

/** Class and colours of the skin that the user chose for the role's bubbles. */
export function useBubbleSkin(room: ChatRoom) {
  const look = shallowRef<Awaited<ReturnType<typeof loadSkinLook>>>()
  const ask = useLatest()

  onShow(() => void (room.skinId = getSkinId(room.roleId)))
  usePageEvent('bubbleSkin:changed', (changed) => {
    if (changed.roleId === room.roleId) room.skinId = changed.skinId
  })
  watch(
    () => room.skinId,
    async (id) => {
      const isLatest = ask()
      const loaded = await loadSkinLook(id)
      if (isLatest()) look.value = loaded
    },
    { immediate: true },
  )
  return look
}
