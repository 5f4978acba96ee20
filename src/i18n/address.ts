import type { KeyValueStorage } from '@/platform/storage'
import { rememberChoice } from './choice'

/** The supported code that the value names in any letter case; else an empty text. */
export function resolveSupportedLocale<Code extends string>(
  value: string,
  codes: readonly Code[],
): Code | '' {
  const wanted = value.trim().toLowerCase()
  return codes.find((code) => code.toLowerCase() === wanted) ?? ''
}

interface AddressLanguage<Code> {
  supportedLocales: readonly Code[]
  search: string
  pathname: string
  currentLocale: Code
  storage?: Pick<KeyValueStorage, 'set'>
}

/** Takes the language of the page's address, "?lang=ja" or "/ja/…", as this device's choice. */
export function applyH5LanguageFromUrl<Code extends string>(address: AddressLanguage<Code>): Code {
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
