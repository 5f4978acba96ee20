import { settings } from '@/platform/settings'

/** Calls that open a session: they never carry the token of an older one. */
const signInPaths = new Set(
  [
    'login',
    'appLogin',
    'appWeixinLogin',
    'appPhoneLogin',
    'emailLogin',
    'googleLogin',
    'appleLogin',
    'validateWebJumpToken',
  ].map((name) => `/ai/character/${name}`),
)

/** Whether an address belongs to the service, so that it may see the account token. */
export function isVelmoraApiUrl(url: string): boolean {
  const address = url.trim()
  if (/^\/(api|ai|writecard)(\/|$)/.test(address)) return true
  return URL.canParse(address) && settings.apiHosts.includes(new URL(address).hostname)
}

export function isSignInUrl(url: string): boolean {
  const { pathname } = new URL(url.trim(), 'https://any.example')
  return signInPaths.has(pathname.replace(/^\/api(?=\/)/, ''))
}
