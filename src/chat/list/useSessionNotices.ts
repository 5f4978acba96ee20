/*
 * Puts signing in first: while the login tip is up, the announcement is skipped. Otherwise the
 * user is loaded, and an announcement not yet read is shown, then marked as read once confirmed.
 */
import { offerSignIn, useLogin } from '@/account'
import { t } from '@/i18n'
import { onShow, usePage } from '@/platform/pages'
import { askDialog, modal, shownDialog } from '@/ui/dialogs/dialog'
import { markNoticeRead } from './client'

/** What the tab tells each time it shows: that nobody is signed in, or what this user should know. */
export function useSessionNotices() {
  const page = usePage()
  const { loginTipShow, checkLogin, getUserInfo } = useLogin()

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
    if (loginTipShow.value) return offerSignIn()
    const user = await getUserInfo()
    // While the user was loading, the page may have been left or another dialog opened. A missing
    // `hasReadNotice` doesn't count as unread.
    if (user?.hasReadNotice === false && page.visible && !shownDialog())
      await tellAnnouncement(user.systemNotice)
  })
}
