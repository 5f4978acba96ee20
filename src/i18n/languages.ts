/** The UI languages. `normalizeLocaleCode` takes the first that fits, so their order matters. */
export const LOCALES = ['en', 'zh-Hans', 'zh-Hant', 'ja', 'ko'] as const

export type LocaleCode = (typeof LOCALES)[number]

export const isLocale = (code: unknown): code is LocaleCode => LOCALES.includes(code as LocaleCode)
