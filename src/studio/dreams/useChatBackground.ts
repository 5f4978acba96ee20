import { ref } from 'vue'
import { requestUrl } from '@/api/endpoints'
import { http } from '@/api/http'
import { buildUserDefineSavedEvent } from '@/chat/session'
import { changeSettings } from '@/chat/settings'
import { pageEventBus } from '@/platform/events'
import { onReconnect } from '@/platform/pages'
import { useLatest } from '@/ui/lazy/useLatest'
import { useOneAtATime } from '@/ui/taps/useOneAtATime'
import { usePageEvent } from '@/ui/page/usePageEvent'

/** The picture that the user has put behind the chat with a role; empty for the role's own. */
export function useChatBackground(roleId: string) {
  /** Undefined until the service has told it. */
  const background = ref<string>()

  const ask = useLatest()
  async function read() {
    const isLatest = ask()
    const answer = await http
      .get(requestUrl.getUserDefine, { data: { roleId }, background: true })
      .catch((error: unknown) => void console.warn('The background could not be read:', error))
    if (!isLatest() || !answer) return
    if (answer.statusCode === 200) background.value = answer.data.backgroundUrl ?? ''
    else if (answer.data.error === 'record not found') background.value = ''
  }
  void read()
  onReconnect(() => void (background.value ?? read()))
  usePageEvent('userDefineSaved', (saved) => void (saved.roleId === roleId && read()))

  /** Shows at once. What the service refuses is taken back. */
  const [change, isChanging] = useOneAtATime(async (backgroundUrl: string) => {
    const before = background.value
    background.value = backgroundUrl
    if (await changeSettings(roleId, { backgroundUrl }))
      return pageEventBus.emit('userDefineSaved', buildUserDefineSavedEvent({ roleId }))
    background.value = before
  })

  return { background, change, isChanging }
}
