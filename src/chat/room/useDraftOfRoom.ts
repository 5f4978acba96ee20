import { watch } from 'vue'
import { draftManager } from '@/ui/drafts/draftManager'
import type { ChatRoom } from './room'

/** Under which a role's room keeps what is typed. A guest's words are there after the sign-in. */
export const draftKeyOf = (roleId: string) => `chatDraft_${roleId}`

/** Keeps what is typed, so that it stands in the composer when the role is opened again. */
export function useDraftOfRoom(room: ChatRoom) {
  const key = draftKeyOf(room.roleId)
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
