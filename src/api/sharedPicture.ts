import { SITE_ORIGIN, settings } from '@/platform/settings'
import { isImageHost } from './images'

/** Google keeps the pictures that come with its sign-in. Machines that it rents out have names beside these. */
const google = [3, 4, 5, 6].map((number) => `lh${number}.googleusercontent.com`)

const namedHosts = () => [...settings.objectHosts, ...settings.formerObjectHosts, ...google]

/** All hosts of such pictures besides our own, as a page's policy names them. */
export const sharedHosts = () => [
  ...namedHosts(),
  ...settings.imageDomains.flatMap((domain) => [domain, `*.${domain}`]),
]

/**
 * A picture that somebody names for others to see: only what we keep ourselves, or what came with a
 * sign-in. Any other host would learn who looks. Everything else gives nothing, and its stand-in shows.
 */
export function sharedPicture(address = ''): string {
  // Browsers leave out blanks, so that "/ /host" would be one.
  if (/[\s\\]/.test(address)) return ''
  if (/^\/(?!\/)/.test(address) || address.startsWith(`${SITE_ORIGIN}/`)) return address
  const [, host = ''] = /^https?:\/\/([^/?#]+)/i.exec(address) ?? []
  return namedHosts().includes(host.toLowerCase()) || isImageHost(host) ? address : ''
}
