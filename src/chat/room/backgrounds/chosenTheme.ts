import { t } from '@/i18n'
import { storage } from '@/platform/storage'
import { toast } from '@/ui/dialogs/toast'
import type { ChatRoom } from '../room'

const globalKey = 'velmora_chat_theme_id_global'
/** Where the choice for all conversations stood before they had choices of their own. */
const olderKey = 'velmora_chat_theme_id'

const keep = (key: string, themeId: string) => {
  try {
    storage.set(key, themeId)
  } catch (error) {
    console.warn('The theme was not stored:', error)
  }
}

const themeConvKey = ({ conversationId }: ChatRoom) =>
  conversationId && `velmora_chat_theme_id:${conversationId}`

export function onThemePick(room: ChatRoom, themeId: string) {
  room.themeId = themeId
  const key = themeConvKey(room)
  if (key) keep(key, themeId)
}

/** Makes the theme on the screen that of every conversation without one of its own. */
export function onThemeApplyGlobal(room: ChatRoom) {
  keep(globalKey, room.themeId)
  onThemePick(room, room.themeId)
  toast(t('themePicker.appliedGlobal'))
}

export function restoreThemePreset(room: ChatRoom) {
  moveOlderChoice()
  const themeId = storage.get(themeConvKey(room)) || storage.get(globalKey)
  if (themeId) room.themeId = String(themeId)
}

function moveOlderChoice() {
  const older = storage.get(olderKey)
  if (!older) return
  if (!storage.get(globalKey)) storage.set(globalKey, older)
  storage.remove(olderKey)
}
