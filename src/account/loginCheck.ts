import { t, type TextKey } from '@/i18n'
import { askToSignIn } from './askToSignIn'
import { useSession } from './session'

const questions = {
  chat: { title: 'chat.notLoggedIn', content: 'chat.loginToEnjoyServices' },
  page: { title: 'mine.main.notLoggedInTitle', content: 'mine.main.loginPrompt' },
} as const satisfies Record<string, { title: TextKey; content: TextKey }>

/** Whether the user may act. A guest is asked to sign in, and the answer is false at once. */
export function loginCheck(place: keyof typeof questions = 'chat'): boolean {
  if (useSession().hasLogin) return true
  const { title, content } = questions[place]
  void askToSignIn({ title: t(title), content: t(content), maskClosable: true })
  return false
}
