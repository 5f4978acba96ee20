import { persistAccountTokenFromResponseData } from '@/api/accountToken'
import { requestUrl } from '@/api/endpoints'
import { http } from '@/api/http'
import { adoptAccountLanguage, firstTexts, locale, t } from '@/i18n'
import { storedText } from '@/platform/storage'
import { modal } from '@/ui/dialogs/dialog'
import { hideToast } from '@/ui/dialogs/toast'
import { askToSignIn } from './askToSignIn'
import { useSession } from './session'
import { userFromAnswer, type UserInfo } from './userInfo'

/** Loads the signed-in user's record. Answers nothing when it could not, or came too late. */
export async function loadUserInfo(): Promise<UserInfo | undefined> {
  const session = useSession()
  if (!session.hasLogin) return undefined
  const { epoch } = session
  const answer = await askForRecord()
  // Another tab may have signed somebody else in, whose token stands there now.
  const isLate = session.epoch !== epoch || storedText('accountId') !== session.accountId
  if (!answer || isLate) return undefined
  if (answer.statusCode === 401) return void endExpiredSession(answer.data.error)
  if (answer.statusCode !== 200) return void modal.alert(answer.data.error)
  persistAccountTokenFromResponseData(answer.data)
  const user = userFromAnswer(answer.data, locale.value)
  session.setUserInfo(user)
  await adoptAccountLanguage(user.language ?? '')
  return user
}

async function askForRecord() {
  try {
    return await http.get(requestUrl.getUserInfo, {
      background: true,
    })
  } catch (error) {
    console.warn('The user record could not be loaded', error)
    return undefined
  }
}

/** One notice, however many calls learn at once that the session is over. */
export async function endExpiredSession(reason?: string) {
  const session = useSession()
  if (!session.hasLogin) return
  session.logout()
  await firstTexts
  // Whoever made the call may say that it failed. Why it did matters more, and takes its place.
  await new Promise((resolve) => setTimeout(resolve))
  hideToast()
  await askToSignIn({
    title: t('mine.main.notLoggedInTitle'),
    content: reason ?? t('mine.main.loginPrompt'),
    confirmText: t('mine.main.login'),
    outlivesPage: true,
  })
}
