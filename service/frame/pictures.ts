import { sharedPicture } from '@/api/sharedPicture'

const longestAddress = 2000

/** Where this service keeps what people sent and what it draws. */
const ownFolders = /^https?:\/\/[^/?#\\]+(\/(?:uploads|pictures)\/.*)$/i

/** Older records may lack a picture, or have one that is no address. */
export const pictureIn = (picture = '') => (picture.length > longestAddress ? '' : picture)

/**
 * A picture as others get it. One of a foreign host gives nothing, and its stand-in shows. Older records
 * may have this service's own with the host of back then.
 */
export function addressOf(picture: string, origin: string): string {
  const shown = sharedPicture(storedPicture(pictureIn(picture), origin))
  return shown.startsWith('/') ? origin + shown : shown
}

/**
 * What is kept of an address. Pictures of this service go without its host, which callers know by
 * several names: what one person's device calls it means nothing to another's.
 */
export function storedPicture(address: string, origin: string): string {
  if (address.startsWith(`${origin}/`)) return address.slice(origin.length)
  const [, path = ''] = ownFolders.exec(address) ?? []
  return sharedPicture(address) || path || address
}
