import { useLogin } from '@/account'
import { t } from '@/i18n'
import { onShow, usePage } from '@/platform/pages'
import { askDialog, modal, shownDialog } from '@/ui/dialog'
import { markNoticeRead } from './client'

/** What the tab tells each time it shows: that nobody is signed in, or what this user should know. */
export function useSessionNotices() {
  const page = usePage()
  const { loginTipShow, checkLogin, getUserInfo, toLogin, onCancel } = useLogin()

  async function offerSignIn() {
    const answer = await askDialog({
      title: t('mine.main.notLoggedInTitle'),
      content: t('mine.main.loginPrompt'),
      confirmText: t('mine.main.login'),
      showCancel: false,
      maskClosable: true,
    })
    return answer === 'confirmed' ? toLogin() : onCancel()
  }

  async function tellAnnouncement(content?: string) {
    const answer = await askDialog({
      title: t('mine.notice.title'),
      content,
      confirmText: t('main.read'),
      maskClosable: true,
    })
    if (answer !== 'confirmed') return
    const { statusCode, data } = await markNoticeRead()
    if (statusCode !== 200) await modal.alert(data.error)
  }

  onShow(async () => {
    checkLogin()
    // Whatever is asked already goes first; this comes back with the next visit.
    if (loginTipShow.value) return shownDialog() ? undefined : offerSignIn()
    const user = await getUserInfo()
    if (user?.hasReadNotice === false && page.visible && !shownDialog())
      await tellAnnouncement(user.systemNotice)
  })
}
