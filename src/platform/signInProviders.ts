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

export const UNAVAILABLE = 1003

const providers = new Map<ProviderName, () => Promise<ProviderCredentials>>()

/** Brought by a phone shell, and by tests. Without a function, takes the provider away. */
export function registerSignInProvider(
  name: ProviderName,
  signIn?: () => Promise<ProviderCredentials>,
) {
  if (signIn) providers.set(name, signIn)
  else providers.delete(name)
}

export function signInProviders(): ProviderName[] {
  return [...providers.keys()]
}

/** Rejects with a numeric `code`: 1000 cancelled, 1001 refused, 1002 no network, 1003 not available. */
export async function signInWithProvider(name: ProviderName): Promise<ProviderCredentials> {
  const signIn = providers.get(name)
  if (!signIn) throw { code: UNAVAILABLE }
  return signIn()
}
