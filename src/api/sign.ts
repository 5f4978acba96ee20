import { hmac } from '@noble/hashes/hmac.js'
import { sha1 } from '@noble/hashes/legacy.js'
import { bytesToHex, randomBytes, utf8ToBytes } from '@noble/hashes/utils.js'
import { settings } from '@/platform/settings'

const digits = '0123456789abcdefghijklmnopqrstuvwxyz'

/** 252 is the largest multiple of 36 in a byte: larger ones would favour the first digits. */
function makeNonce(): string {
  let nonce = ''
  while (nonce.length < 8) {
    const [byte = 255] = randomBytes(1)
    if (byte < 252) nonce += digits[byte % 36]
  }
  return nonce
}

/** The token by which the service recognises a call of this app. Made anew for every call. */
export function sign(
  clientKey: string,
  secret: string,
  validSeconds: number,
  now = Date.now(),
  nonce = makeNonce(),
): string {
  const issued = Math.floor(now / 1000)
  const expires = issued + validSeconds
  const text = `${settings.tokenPrefix}${clientKey}${issued}${nonce}${expires}`
  const mac = bytesToHex(hmac(sha1, utf8ToBytes(secret), utf8ToBytes(text)))
  return `004${mac}${issued}${nonce}${expires}`
}
