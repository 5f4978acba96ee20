import { t } from '@/i18n'
import { shownDialog } from '@/ui/dialogs/dialog'
import { askToSignIn } from './askToSignIn'

/** Tells a guest what the tab is for. Whatever is asked already goes first. */
export async function offerSignIn() {
  if (shownDialog()) return
  await askToSignIn({
    title: t('mine.main.notLoggedInTitle'),
    content: t('mine.main.loginPrompt'),
    confirmText: t('mine.main.login'),
    showCancel: false,
    maskClosable: true,
  })
}
