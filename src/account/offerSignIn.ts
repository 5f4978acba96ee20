import { t } from '@/i18n'
import { navigateTo } from '@/platform/pages'
import { askDialog, shownDialog } from '@/ui/dialogs/dialog'

/** Tells a guest what the tab is for. Whatever is asked already goes first. */
export async function offerSignIn() {
  if (shownDialog()) return
  const answer = await askDialog({
    title: t('mine.main.notLoggedInTitle'),
    content: t('mine.main.loginPrompt'),
    confirmText: t('mine.main.login'),
    showCancel: false,
    maskClosable: true,
  })
  if (answer === 'confirmed') await navigateTo('/pages/login/verify-login')
}
