import { useSession } from './session'
import { t } from '@/i18n'
import { reLaunch } from '@/platform/pages'
import { askDialog } from '@/ui/dialog'

/** Whether the user may act. A guest is asked to sign in, and the answer is false at once. */
export function loginCheck(): boolean {
  if (useSession().hasLogin) return true
  void askToSignIn()
  return false
}

async function askToSignIn() {
  const answer = await askDialog({
    title: t('chat.notLoggedIn'),
    content: t('chat.loginToEnjoyServices'),
    maskClosable: true,
  })
  if (answer === 'confirmed') await reLaunch('/pages/login/verify-login')
}
