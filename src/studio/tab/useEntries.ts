import { ref } from 'vue'
import { useLogin } from '@/account'
import { t } from '@/i18n'
import { navigateTo, switchTab } from '@/platform/pages'
import { formatTimestamp } from '@/ui/format/dates'
import { askDialog } from '@/ui/dialogs/dialog'

const pages = {
  role: '/pages/create/roleSex',
  story: '/pages/story/creator',
  world: '/pages/create/world',
  worldbook: '/pages/worldbook/square',
  mod: '/pages/create/modMine',
  trends: '/pages/mine/analytics',
} as const

/** "ai" opens the assistants, "more" leads to Discover. */
export type Entry = keyof typeof pages | 'ai' | 'more'

/**
 * Everything new starts here, for whoever is signed in and not suspended. Behind “World Book” are
 * also the user's own ones, which anybody may take back.
 */
export function useEntries() {
  const { hasLogin, userInfo, toLogin } = useLogin()
  const isChoosingWriter = ref(false)

  function open(entry: Entry) {
    if (entry === 'more') return switchTab('/pages/square/main')
    if (!hasLogin.value) return toLogin()
    if (userInfo.value.isForbid && entry !== 'worldbook') return tellSuspension()
    if (entry === 'ai') isChoosingWriter.value = true
    else return navigateTo(pages[entry])
  }

  function tellSuspension() {
    const { forbidReason: reason, forbidEndTime } = userInfo.value
    const time = formatTimestamp(Number(forbidEndTime))
    return askDialog({
      title: t('createMain.accountBannedTitle'),
      content: t('createMain.accountBannedContent', { reason, time }),
      showCancel: false,
      maskClosable: true,
    })
  }

  return { open, isChoosingWriter }
}
