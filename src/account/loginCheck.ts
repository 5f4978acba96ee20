import { t, type TextKey } from '@/i18n'
import { navigateTo } from '@/platform/pages'
import { askDialog } from '@/ui/dialogs/dialog'
import { useSession } from './session'

const questions = {
  chat: { title: 'chat.notLoggedIn', content: 'chat.loginToEnjoyServices' },
  page: { title: 'mine.main.notLoggedInTitle', content: 'mine.main.loginPrompt' },
} as const satisfies Record<string, { title: TextKey; content: TextKey }>

/** Whether the user may act. A guest is asked to sign in, and the answer is false at once. */
export function loginCheck(place: keyof typeof questions = 'chat'): boolean {
  if (useSession().hasLogin) return true
  void askToSignIn(questions[place])
  return false
}

async function askToSignIn({ title, content }: Record<'title' | 'content', TextKey>) {
  const answer = await askDialog({ title: t(title), content: t(content), maskClosable: true })
  if (answer === 'confirmed') await navigateTo('/pages/login/verify-login')
}
