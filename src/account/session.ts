import { defineStore } from 'pinia'
import { ref, shallowRef, watch } from 'vue'
import { clearAccountToken } from '@/api/accountToken'
import { storage, storedText } from '@/platform/storage'
import { forgetOwnedChat } from './guestChats'
import { signedOutUser, type UserInfo } from './userInfo'

export interface LoginProvider {
  type?: string
  id?: string
  name?: string
}

interface KeptSession {
  hasLogin: boolean
  userInfo: UserInfo
  loginProvider: LoginProvider
  imUserID: string
  imLoginStatus: boolean
}

const storageKey = 'app_data'

/** Who is signed in. Five fields survive a restart under "app_data"; the id has its own key. */
export const useSession = defineStore('session', () => {
  const kept = (storage.get(storageKey) ?? {}) as Partial<KeptSession>
  const hasLogin = ref(kept.hasLogin ?? false)
  const userInfo = shallowRef<UserInfo>({ ...signedOutUser(), ...kept.userInfo })
  const loginProvider = shallowRef<LoginProvider>(kept.loginProvider ?? {})
  const imUserID = ref(kept.imUserID ?? '')
  const imLoginStatus = ref(kept.imLoginStatus ?? false)
  const accountId = ref(storedText('accountId'))
  /** What one page leaves for the next. */
  const tempParam = shallowRef<unknown>(null)
  /** Where the user came from; sign-in sends it along. */
  const refer = ref('')

  watch([hasLogin, userInfo, loginProvider, imUserID, imLoginStatus], () => {
    try {
      storage.set(storageKey, {
        hasLogin: hasLogin.value,
        userInfo: userInfo.value,
        loginProvider: loginProvider.value,
        imUserID: imUserID.value,
        imLoginStatus: imLoginStatus.value,
      } satisfies KeptSession)
    } catch (error) {
      // On a full device the session stays as it was kept before.
      console.warn(error)
    }
  })

  /** Changes with every sign-in and sign-out, so that an answer for a former session is known. */
  const epoch = ref(0)

  /** Throws when the device can't keep the session; then nobody is signed in. */
  function login(id: string) {
    storage.set('accountId', id)
    epoch.value++
    accountId.value = id
    hasLogin.value = true
    // Until the new record is there, nothing may show the one of whoever was signed in before.
    if (userInfo.value.accountId !== id) userInfo.value = signedOutUser()
  }

  /** Leaves nothing of the person behind. What belongs to the device has keys of its own. */
  function logout() {
    epoch.value++
    hasLogin.value = false
    userInfo.value = signedOutUser()
    loginProvider.value = {}
    tempParam.value = null
    accountId.value = ''
    storage.set('accountId', '')
    storage.remove('trialPopupInfo')
    storage.remove('searchHistory')
    // Whoever comes next would pay for the models of this one. The service keeps all of it, too.
    for (const key of storage.keys())
      if (/^(chatModelDisplay|story_(model|played))_/.test(key)) storage.remove(key)
    forgetOwnedChat()
    clearAccountToken()
    setIMUserID('')
  }

  function setIMUserID(id: string) {
    imUserID.value = id
    imLoginStatus.value = id !== ''
  }

  return {
    hasLogin,
    userInfo,
    loginProvider,
    imUserID,
    imLoginStatus,
    accountId,
    tempParam,
    refer,
    epoch,
    login,
    logout,
    setIMUserID,
    clearIMUserID: () => setIMUserID(''),
    setUserInfo: (user: UserInfo) => void (userInfo.value = user),
    setProvider: (provider: LoginProvider) => void (loginProvider.value = provider),
    setRefer: (from: string) => void (refer.value = from),
    setTempParam: (param: unknown) => void (tempParam.value = param),
    clearTempParam: () => void (tempParam.value = null),
  }
})
