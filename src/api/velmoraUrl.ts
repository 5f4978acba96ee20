import { API_BASE, settings, WS_BASE } from '@/platform/settings'

const anyOrigin = 'https://any.invalid'

/** Calls that open a session: they never carry the token of an older one. */
const signInPaths = [
  'login',
  'appLogin',
  'appWeixinLogin',
  'appPhoneLogin',
  'emailLogin',
  'googleLogin',
  'appleLogin',
  'validateWebJumpToken',
].map((name) => `/ai/character/${name}`)

/** Whether an address belongs to the service, so that it may see the account token. */
export function isVelmoraApiUrl(url: string): boolean {
  const address = url.trim()
  if (/^\/(api|ai|writecard)(\/|$)/.test(address)) return true
  if ([API_BASE, WS_BASE].some((base) => address.startsWith(`${base}/`))) return true
  return settings.apiHosts.includes(new URL(address, anyOrigin).hostname)
}

export function isSignInUrl(url: string): boolean {
  const { pathname } = new URL(url.trim(), anyOrigin)
  return signInPaths.some((path) => pathname.endsWith(path))
}
