import { watch } from 'vue'
import { draftManager } from '@/ui/drafts/draftManager'
import type { ChatRoom } from './room'

/** Keeps what is typed, so that it stands in the composer when the role is opened again. */
export function useDraftOfRoom(room: ChatRoom) {
  const key = `chatDraft_${room.roleId}`
  room.draft = draftManager.loadDraft<{ text: string }>(key)?.text ?? ''
  watch(
    () => room.draft,
    (text) => {
      // At each letter, since a reload gives no notice. What has been sent must not come back.
      if (text.trim()) draftManager.saveDraft(key, { text })
      else draftManager.clearDraft(key)
    },
    { flush: 'sync' },
  )
}
