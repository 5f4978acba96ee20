import { t } from '@/i18n'
import { toast } from '@/ui/dialogs/toast'
import type { ChatRoom } from '../room'
import { saveSettings } from '../../settings'

/** Puts a picture behind the chat. The old one returns when the choice isn't saved. */
export async function setImageAsBackground(room: ChatRoom, backgroundUrl: string) {
  if (await saveSettings(room.settings, { backgroundUrl })) toast(t('chat.backgroundSet'))
}
