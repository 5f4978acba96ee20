import { shallowRef } from 'vue'
import { onShow } from '@/platform/pages'
import { useLatest } from '@/ui/useLatest'
import { usePageEvent } from '@/ui/usePageEvent'
import { getSkinId, loadSkinLook } from '../../settings'
import type { ChatRoom } from '../room'

/** Class and colours of the skin that the user chose for the role's bubbles. */
export function useBubbleSkin({ roleId }: ChatRoom) {
  const skin = shallowRef<Awaited<ReturnType<typeof loadSkinLook>>>()
  const ask = useLatest()

  async function show(id: string) {
    const isLatest = ask()
    const look = await loadSkinLook(id)
    if (isLatest()) skin.value = look
  }

  onShow(() => void show(getSkinId(roleId)))
  usePageEvent('bubbleSkin:changed', (payload) => {
    const changed = payload as { roleId: string; skinId: string }
    if (changed.roleId === roleId) void show(changed.skinId)
  })
  return skin
}
