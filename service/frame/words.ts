import type { LocaleCode } from '@/i18n'

/**
 * What people wrote: a text in whatever language they used, or translations of it. The app itself
 * shows Simplified Chinese in the Traditional script.
 */
export type Words = string | Translations
export type Translations = Record<'en' | 'zh-Hans' | 'ja' | 'ko', string>

export const spokenIn = (language: LocaleCode): keyof Translations =>
  language === 'zh-Hant' ? 'zh-Hans' : language

export function wordsIn(language: LocaleCode, words: Words): string {
  if (typeof words === 'string') return words
  // Authors leave translations out.
  return words[spokenIn(language)] || words['zh-Hans']
}

/** Translations stay when their author leaves the text alone that they read. */
export const keepWords = (words: Words, sent: string | undefined, language: LocaleCode): Words =>
  sent === undefined || sent === wordsIn(language, words) ? words : sent
