import { SITE_ORIGIN, settings } from '@/platform/settings'
import { isImageHost } from './images'

/** Google keeps the pictures that come with its sign-in. Machines that it rents out have names beside these. */
const google = /^lh[3-6]\.googleusercontent\.com$/i

/**
 * A picture that somebody names for others to see: only what we keep ourselves, or what came with a
 * sign-in. Any other host would learn who looks. Everything else gives nothing, and its stand-in shows.
 */
export function sharedPicture(address = ''): string {
  // Browsers leave out blanks, so that "/ /host" would be one.
  if (/[\s\\]/.test(address)) return ''
  if (/^\/(?!\/)/.test(address) || address.startsWith(`${SITE_ORIGIN}/`)) return address
  const [, host = ''] = /^https?:\/\/([^/?#]+)/i.exec(address) ?? []
  const { objectHosts, formerObjectHosts } = settings
  const isKnown = [...objectHosts, ...formerObjectHosts].includes(host.toLowerCase())
  return isKnown || isImageHost(host) || google.test(host) ? address : ''
}
