import { storeToRefs } from 'pinia'
import { ref } from 'vue'
import { requestUrl } from '@/api/endpoints'
import { http } from '@/api/http'
import { device, systemInfo } from '@/platform/device'
import { navigateTo } from '@/platform/pages'
import { storage } from '@/platform/storage'
import { useSession } from './session'
import { loadUserInfo } from './userRecord'

/** What a page needs to know of the session, with the state of its own sign-in prompt. */
export function useLogin() {
  const session = useSession()
  const { hasLogin, userInfo, loginProvider, refer, tempParam } = storeToRefs(session)
  const loginTipShow = ref(false)

  function checkLogin() {
    storage.set('version', systemInfo().appVersionCode)
    storage.set('from', device.platform === 'web' ? 'app' : device.platform)
    loginTipShow.value = !session.hasLogin && !session.accountId
  }

  function toLogin() {
    loginTipShow.value = false
    return navigateTo('/pages/login/verify-login')
  }

  /** Nobody waits for the service. The call comes first, since it carries the key of the session. */
  function doLogout() {
    http.post(requestUrl.logout, { background: true }).catch(console.warn)
    session.logout()
  }

  return {
    hasLogin,
    userInfo,
    loginProvider,
    refer,
    tempParam,
    loginTipShow,
    checkLogin,
    toLogin,
    onCancel: () => void (loginTipShow.value = false),
    getUserInfo: loadUserInfo,
    doLogout,
  }
}
