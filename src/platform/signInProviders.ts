import { requireNativePlugin } from './plugins'

export type ProviderName = 'apple' | 'google'

/** What the system's sign-in sheet hands over. The service verifies it; nothing here is trusted. */
export interface ProviderCredentials {
  identityToken?: string
  authorizationCode?: string
  fullName?: string | object
  email?: string
  openId?: string
  openid?: string
  idToken?: string
  accessToken?: string
  access_token?: string
  displayName?: string
  nickName?: string
  photoUrl?: string
  avatarUrl?: string
}

interface SignInPlugin {
  providers: ProviderName[]
  /** Rejects with a numeric `code`: 1000 cancelled, 1001 refused, 1002 no network. */
  signIn(provider: ProviderName): Promise<ProviderCredentials>
}

const UNAVAILABLE = 1003
const plugin = () => requireNativePlugin<SignInPlugin>('VX-SignIn')

/** The ways to sign in that the system brings; none in a browser. */
export const signInProviders = (): ProviderName[] => plugin()?.providers ?? []

/** Opens the system's sign-in sheet. */
export async function signInWithProvider(name: ProviderName): Promise<ProviderCredentials> {
  if (!signInProviders().includes(name)) throw { code: UNAVAILABLE }
  return plugin()!.signIn(name)
}
