import { locale } from '@/i18n'
import { device } from '@/platform/device'
import { settings } from '@/platform/settings'
import { storage, storedText } from '@/platform/storage'
import type { HeaderMap } from '@/platform/transfer'
import { getUsableAccountToken } from './accountToken'
import { buildXMLV3FeatureHeaders } from './featureLevel'
import { sign } from './sign'
import { isSignInUrl, isVelmoraApiUrl } from './velmoraUrl'

const tokenSeconds = 60

/**
 * The headers that every call to the service carries: requests, uploads, streams and the chat
 * socket. They hold a fresh request token, so build them anew for each call. The call's own
 * headers win.
 */
export function signedHeaders(url: string, own: HeaderMap = {}, store = storage): HeaderMap {
  const headers: HeaderMap = {
    language: locale.value,
    key: settings.clientKey,
    token: sign(settings.clientKey, settings.signingSecret, tokenSeconds),
    from: 'app',
    version: readText('version', store),
    'X-Client-Platform': device.platform === 'ios' ? 'ios-appstore' : 'android-playstore',
    'X-API-Version': '2',
    ...buildXMLV3FeatureHeaders(),
    ...own,
  }
  const accountId = readText('accountId', store)
  if (accountId && !('accountId' in own)) headers.accountId = accountId
  const proven = Object.keys(own).some((name) => name.toLowerCase() === 'accounttoken')
  const accountToken = proven || !mayCarryToken(url) ? '' : getUsableAccountToken(store)
  if (accountToken) headers.accountToken = accountToken
  return headers
}

const mayCarryToken = (url: string) => isVelmoraApiUrl(url) && !isSignInUrl(url)

/** A device that refuses its storage can still call the service, as a guest. */
function readText(key: string, store: typeof storage): string {
  try {
    return storedText(key, store)
  } catch (error) {
    console.warn('Token retrieval error:', error)
    return ''
  }
}
