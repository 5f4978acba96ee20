/*
 * Offers sign-ins by SMS code, phone number, platform code and Google credential, which all hand a
 * request to the shared `signIn`. Each passes an `ask` function that receives the origin fields
 * and merges them into its own data. The first three return the promise, so their caller deals
 * with failures. The Google callback handles them itself and reports the outcome in a toast.
 */
import { requestUrl } from '@/api/endpoints'
import { http } from '@/api/http'
import { t } from '@/i18n'
import { toast } from '@/ui/dialogs/toast'
import { flattenAttributionQuery } from './attribution'
import { useSession } from './session'
import { signIn, SignInRefused } from './signIn'

// Ways to sign in that no screen offers today.

export function smsCodeLogin(phone: string, code: string) {
  return signIn({
    ask: (origin) => http.post(requestUrl.appPhoneLogin, { data: { phone, code, ...origin } }),
    signUp: { method: 'sms_code' },
  })
}

export function appServerLogin(phone: string) {
  const { loginProvider, refer } = useSession()
  // Provider and `refer` are read from the session when the function is called, not when the
  // request is sent.
  const data = { phone, platform: loginProvider.id, refer }
  return signIn({
    ask: (origin) => http.post(requestUrl.appLogin, { data: { ...data, ...origin } }),
  })
}

export function serverLogin(code: string, phoneCode: string, anonymousCode = '') {
  const { loginProvider, refer } = useSession()
  const data = { phoneCode, code, anonymousCode, platform: loginProvider.id, refer }
  return signIn({
    ask: (origin) => http.post(requestUrl.login, { data: { ...data, ...origin } }),
  })
}

/** The callback of Google's own button on a web page. */
export async function handleCredentialResponse({ credential }: { credential: string }) {
  try {
    const { email, name } = readPayload(credential)
    await signIn({
      // `attribution` is an object of its own, so it is taken out of the origin and spread as flat
      // strings for this GET request.
      ask: ({ attribution, ...origin }) =>
        http.get(requestUrl.googleLogin, {
          data: {
            idToken: credential,
            email,
            name,
            ...origin,
            ...flattenAttributionQuery(attribution),
          },
        }),
      signUp: { method: 'google_oauth', email },
    })
    toast.success(t('message.login_success'))
  } catch (error) {
    // A refusal carries a message fit for the user; other errors, such as a credential that can't
    // be parsed, get the general text.
    toast(error instanceof SignInRefused ? error.message : t('message.login_failed'))
  }
}

/** For the request's plain fields only: who it is, the service reads from the credential itself. */
function readPayload(credential: string): { email: string; name: string } {
  // The middle part of the token is base64url, while `atob` wants plain base64, so two characters
  // are swapped back.
  const payload = credential.split('.')[1]!.replaceAll('-', '+').replaceAll('_', '/')
  // `atob` gives one character per byte. Decoding the bytes as UTF-8 keeps names like "Zoë" whole,
  // whose "ë" takes two bytes.
  const bytes = Uint8Array.from(atob(payload), (character) => character.charCodeAt(0))
  return JSON.parse(new TextDecoder().decode(bytes))
}
