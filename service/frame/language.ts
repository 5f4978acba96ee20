import type { LocaleCode } from '@/i18n'

export const languages = ['en', 'zh-Hans', 'zh-Hant', 'ja', 'ko'] as const satisfies LocaleCode[]

/** A text that people read, in every language. */
export type Text = Record<LocaleCode, string>

export function languageOf(headers: Headers): LocaleCode {
  const asked = headers.get('language')
  return languages.find((language) => language === asked) ?? 'en'
}
