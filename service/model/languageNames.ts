import type { LocaleCode } from '@/i18n'

/** How prompts name the language that a model is to write in. */
export const languageNames: Record<LocaleCode, string> = {
  en: 'English',
  'zh-Hans': 'Simplified Chinese',
  'zh-Hant': 'Traditional Chinese as used in Taiwan',
  ja: 'Japanese',
  ko: 'Korean',
}
