import { isLocale, type LocaleCode } from '@/i18n/languages'

export { LOCALES as languages } from '@/i18n/languages'

/** A text that people read, in every language. */
export type Text = Record<LocaleCode, string>

export function languageOf(headers: Headers): LocaleCode {
  const asked = headers.get('language')
  return isLocale(asked) ? asked : 'en'
}
