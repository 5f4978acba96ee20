import { resolveSupportedLocale } from '@/i18n/address'
import { LOCALES, type LocaleCode } from '@/i18n/languages'

interface Address {
  /** Cleaned. */
  path: string
  search: string
}

export const segmentsOf = (path: string) => path.split('/').filter(Boolean)

export const languageIn = (text = '') => resolveSupportedLocale(text, LOCALES)

/** What the address asks for: "?lang=ja" or "/ja/…". */
export const askedLanguage = ({ path, search }: Address): LocaleCode | '' =>
  languageIn(new URLSearchParams(search).get('lang') ?? '') || languageIn(segmentsOf(path)[0])

/** The language of the browser, where the address names none. */
export function browserLanguage(tag = ''): LocaleCode {
  const code = tag.toLowerCase()
  if (/^zh-(tw|hk|hant)/.test(code)) return 'zh-Hant'
  if (code.startsWith('zh')) return 'zh-Hans'
  if (code.startsWith('ja')) return 'ja'
  return code.startsWith('ko') ? 'ko' : 'en'
}
