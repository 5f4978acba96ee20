import { watch } from 'vue'
import { requestUrl } from '@/api/endpoints'
import { http } from '@/api/http'
import { navigateTo } from '@/platform/pages'
import { useSession } from './session'

declare module '@/api/answers' {
  interface Answers {
    'GET /ai/character/getIMToken': MessagingToken
  }
}

interface MessagingToken {
  userID: string
  imToken: string
}

/** What signing in needs of the community messaging client. */
export interface MessagingManager {
  currentUserID: string
  getLoginStatus(): Promise<number>
  login(userID: string, imToken: string): Promise<true>
  logout(): Promise<boolean>
  setTokenRefreshCallback(refresh?: () => Promise<MessagingToken | undefined>): void
}

const LOGGED_IN = 3

/** None until something starts the messaging client; nothing does today. */
let manager: MessagingManager | undefined

/** From now on the client is signed in and out together with the account. */
export function installMessaging(installed: MessagingManager) {
  manager = installed
  const session = useSession()
  watch(
    () => session.hasLogin && session.userInfo.accountId,
    (isKnown) => void (isKnown ? loginToIM() : logoutOfIM()).catch(console.warn),
    { immediate: true },
  )
}

const askForToken = () => http.get(requestUrl.getIMToken, { background: true })

/** Signs the account in to messaging and answers its id there; nothing without a client. */
export async function loginToIM(): Promise<string | undefined> {
  if (!manager) return undefined
  manager.setTokenRefreshCallback(refreshToken)
  const session = useSession()
  if ((await manager.getLoginStatus()) !== LOGGED_IN || !manager.currentUserID) {
    const { statusCode, data } = await askForToken()
    if (statusCode !== 200) throw new Error(data.error)
    await manager.login(data.userID, data.imToken)
    session.setIMUserID(data.userID)
  } else if (!session.imUserID) {
    session.setIMUserID(manager.currentUserID)
  }
  return session.imUserID
}

/** The client asks for a fresh token; a session that the service refuses one has ended. */
async function refreshToken(): Promise<MessagingToken | undefined> {
  const session = useSession()
  if (!session.hasLogin) return undefined
  try {
    const { statusCode, data } = await askForToken()
    if (statusCode === 200) return data
    console.warn('No messaging token:', data.error)
    if (statusCode !== 401 && statusCode !== 403) return undefined
    session.logout()
    await navigateTo('/pages/login/verify-login')
  } catch (error) {
    console.warn('No messaging token:', error)
  }
  return undefined
}

async function logoutOfIM() {
  manager?.setTokenRefreshCallback()
  await manager?.logout()
}
