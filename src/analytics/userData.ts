import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js'

/** Mail hosts that ignore dots in front of the at sign. */
const dotlessDomains = ['gmail.com', 'googlemail.com']

/** One form for all spellings of an address; none when it is no address. */
export function normalizeEmail(email: string | undefined): string | undefined {
  if (!email) return undefined
  const address = email.toLowerCase().trim()
  const [, name, domain] = /^([^\s@]+)@([^\s@]+\.[^\s@]+)$/.exec(address) ?? []
  if (!name || !domain) {
    console.warn('Invalid email format, skipping enhanced conversion')
    return undefined
  }
  return `${dotlessDomains.includes(domain) ? name.replaceAll('.', '') : name}@${domain}`
}

export type EnhancedUserData = { sha256_email_address?: string }

/** Only the digest of an address leaves the device. */
export async function buildEnhancedUserData(email: string | undefined): Promise<EnhancedUserData> {
  const address = normalizeEmail(email)
  if (!address) return {}
  try {
    const { sha256 } = await import('@noble/hashes/sha2.js')
    return { sha256_email_address: bytesToHex(sha256(utf8ToBytes(address))) }
  } catch (error) {
    console.error('Error building enhanced user data:', error)
    return {}
  }
}
