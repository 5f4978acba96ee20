import { pageEventBus } from '@/platform/events'
import { storage, storedText } from '@/platform/storage'
import { untilLoaded } from '@/platform/untilLoaded'

declare module '@/platform/events' {
  interface PageEvents {
    'bubbleSkin:changed': { roleId: string; skinId: string }
  }
}

const keyOf = (roleId: string) => `bubbleSkin_${roleId}`

/** The skin that this device shows for a role. */
export const getSkinId = (roleId: string): string =>
  (roleId && storedText(keyOf(roleId))) || 'default'

export function setSkinId(roleId: string, skinId: string) {
  if (!roleId) return
  try {
    storage.set(keyOf(roleId), skinId)
  } catch (error) {
    console.warn('setSkinId failed', error)
    return
  }
  pageEventBus.emit('bubbleSkin:changed', { roleId, skinId })
}

/** The default skin leaves the room as it is, so nothing is loaded for it. */
export async function loadSkinLook(id: string) {
  if (id === 'default') return
  return (await untilLoaded(() => import('./skinLook'))).skinLook(id)
}
