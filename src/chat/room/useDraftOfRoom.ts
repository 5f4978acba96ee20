import { watch } from 'vue'
import { onHide, onUnload } from '@/platform/pages'
import { draftManager } from '@/ui/drafts/draftManager'
import type { ChatRoom } from './room'

const pause = 300

/** Keeps what is typed, so that it stands in the composer when the role is opened again. */
export function useDraftOfRoom(room: ChatRoom) {
  const key = `chatDraft_${room.roleId}`
  let saving: ReturnType<typeof setTimeout> | undefined

  function save() {
    clearTimeout(saving)
    saving = undefined
    if (room.draft.trim()) draftManager.saveDraft(key, { text: room.draft })
    else draftManager.clearDraft(key)
  }

  room.draft = draftManager.loadDraft<{ text: string }>(key)?.text ?? ''
  watch(
    () => room.draft,
    (text) => {
      clearTimeout(saving)
      // What has been sent must not come back.
      if (text) saving = setTimeout(save, pause)
      else save()
    },
  )
  onHide(save)
  onUnload(save)
}
