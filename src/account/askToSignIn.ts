import { watch } from 'vue'
import { navigateTo } from '@/platform/pages'
import { answerDialog, askDialog, shownDialog, type DialogOptions } from '@/ui/dialogs/dialog'
import { useSession } from './session'

/** Goes unanswered when an earlier sign-in is answered: its user may have gone back meanwhile. */
export async function askToSignIn(question: DialogOptions) {
  const asked = askDialog(question)
  const shown = shownDialog()
  watch(
    () => useSession().hasLogin,
    () => shownDialog() === shown && answerDialog('dismissed'),
    { once: true },
  )
  if ((await asked) === 'confirmed') await navigateTo('/pages/login/verify-login')
}
