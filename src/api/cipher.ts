import { cbc } from '@noble/ciphers/aes.js'
import { settings } from '@/platform/settings'

const bytesOf = (text: string) => new TextEncoder().encode(text)
const cipher = (key: string) => cbc(bytesOf(key), bytesOf(settings.cipherIv))

/** Hides an account id in the addresses of author and profile calls. */
export function encrypt(text: string, key: string): string {
  return btoa(String.fromCharCode(...cipher(key).encrypt(bytesOf(text))))
}

export function decrypt(base64: string, key: string): string {
  const bytes = Uint8Array.from(atob(base64), (character) => character.charCodeAt(0))
  return new TextDecoder().decode(cipher(key).decrypt(bytes))
}
