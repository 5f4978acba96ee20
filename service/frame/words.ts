import { truncateUnicodeCodePoints } from '@/ui/format/codePoints'
import type { LocaleCode } from '@/i18n'

/**
 * What people wrote: a text in whatever language they used, or translations of it. The app itself
 * shows Simplified Chinese in the Traditional script.
 */
export type Words = string | Translations
export type Translations = Record<'en' | 'zh-Hans' | 'ja' | 'ko', string>

export const spokenIn = (language: LocaleCode): keyof Translations =>
  language === 'zh-Hant' ? 'zh-Hans' : language

/**
 * The words for a reader, or an empty text where an older record has none. Lists give the `longest`
 * text allowed today, since older ones may be longer.
 */
export function wordsIn(language: LocaleCode, words?: Words, longest?: number): string {
  if (!words || typeof words === 'string') return shortened(words ?? '', longest)
  // Authors leave translations out.
  return shortened(words[spokenIn(language)] || words['zh-Hans'], longest)
}

export const shortened = (text: string, longest = Infinity): string =>
  text.length > longest ? truncateUnicodeCodePoints(text.slice(0, 2 * longest), longest) : text

/** Authors see a text in one language. If it comes back unchanged, all translations stay. */
export const keepWords = (words: Words, sent: string | undefined, language: LocaleCode): Words =>
  sent === undefined || sent === wordsIn(language, words) ? words : sent

/** The words in all their languages, changed alike. */
export function changeWords(words: Words | undefined, change: (text: string) => string): Words {
  if (!words || typeof words === 'string') return change(words ?? '')
  // Authors leave translations out.
  const { en = '', 'zh-Hans': chinese = '', ja = '', ko = '' } = words
  return { en: change(en), 'zh-Hans': change(chinese), ja: change(ja), ko: change(ko) }
}
