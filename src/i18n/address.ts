import type { KeyValueStorage } from '@/platform/storage'
import { rememberChoice } from './choice'

/** The supported code that the value names in any letter case; else an empty text. */
export function resolveSupportedLocale(value: string, codes: readonly string[]): string {
  const wanted = value.trim().toLowerCase()
  return codes.find((code) => code.toLowerCase() === wanted) ?? ''
}

interface AddressLanguage {
  supportedLocales: readonly string[]
  search: string
  pathname: string
  currentLocale: string
  storage?: Pick<KeyValueStorage, 'set'>
}

/** Takes the language of the page's address, "?lang=ja" or "/ja/…", as this device's choice. */
export function applyH5LanguageFromUrl(address: AddressLanguage): string {
  const { supportedLocales, currentLocale, storage } = address
  const query = new URLSearchParams(address.search).get('lang') ?? ''
  const segment = address.pathname.split('/').find(Boolean) ?? ''
  const code =
    resolveSupportedLocale(query, supportedLocales) ||
    resolveSupportedLocale(segment, supportedLocales)
  if (!code) return currentLocale
  if (storage) rememberChoice(code, storage)
  return code
}
