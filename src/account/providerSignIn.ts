/*
 * Signs in with Apple or Google through the platform and puts failures into words. The table holds
 * for each provider its address, how its credentials map to request fields, and its own failure
 * texts. Credentials come from the platform first and then go to the service through the shared
 * `signIn`. Errors aren't caught on the way, so the caller can pass them to the function for the
 * failure text.
 */
import { requestUrl } from '@/api/endpoints'
import { http } from '@/api/http'
import { t, type TextKey } from '@/i18n'
import {
  signInWithProvider,
  type ProviderCredentials,
  type ProviderName,
} from '@/platform/signInProviders'
import { NoAnswerError } from '@/platform/transfer'
import { signIn } from './signIn'

interface Provider {
  url: typeof requestUrl.appleLogin | typeof requestUrl.googleAppLogin
  fields(credentials: ProviderCredentials): object
  refused: TextKey
  unavailable: TextKey
}

const providers: Record<ProviderName, Provider> = {
  apple: {
    url: requestUrl.appleLogin,
    fields: (given) => ({
      identityToken: given.identityToken,
      authorizationCode: given.authorizationCode,
      fullName: given.fullName ?? null,
      email: given.email ?? null,
      user: given.openId ?? null,
    }),
    refused: 'login.appleAuthFailed',
    unavailable: 'login.appleSignInUnavailable',
  },
  google: {
    url: requestUrl.googleAppLogin,
    // Credentials may come under differing names, so each field takes the first that is present,
    // and `null` if none is. `access_token` fills in for either token that is missing.
    fields: (given) => ({
      idToken: given.idToken ?? given.access_token ?? null,
      accessToken: given.accessToken ?? given.access_token ?? null,
      email: given.email ?? null,
      name: given.displayName ?? given.nickName ?? null,
      photoUrl: given.photoUrl ?? given.avatarUrl ?? null,
      openId: given.openId ?? given.openid ?? null,
    }),
    refused: 'login.googleAuthFailed',
    unavailable: 'login.googleSignInUnavailable',
  },
}

export async function providerSignIn(provider: ProviderName) {
  const { url, fields } = providers[provider]
  // Awaited before `signIn` starts: if the platform's part fails, the service isn't asked at all.
  const credentials = fields(await signInWithProvider(provider))
  await signIn({
    ask: (origin) => http.post(url, { data: { ...credentials, ...origin } }),
    provider,
  })
}

/** What to tell the user of a failed sign-in; the service's own words when it refused. */
export function providerFailureText(provider: ProviderName, failure: unknown): string {
  // Has to come first, since a missing answer is recognised by its class and not by a code.
  if (failure instanceof NoAnswerError) return t('login.networkError')
  const { errCode, code, message } = (failure ?? {}) as Record<string, unknown>
  const texts: Record<number, TextKey> = {
    1000: 'login.userCancelled',
    1001: providers[provider].refused,
    1002: 'login.networkError',
    1003: providers[provider].unavailable,
  }
  // `errCode` wins over `code` if both are known. Number strings work as well, so "1000" finds the
  // text for 1000; a missing code becomes NaN and finds nothing.
  const key = texts[Number(errCode)] ?? texts[Number(code)]
  if (key) return t(key)
  // Without a known code the failure's own message is shown, unless it is empty or no string.
  return typeof message === 'string' && message ? message : t('login.loginFailed')
}
