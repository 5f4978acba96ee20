export { applyH5LanguageFromUrl, resolveSupportedLocale } from './address'
export {
  adoptAccountLanguage,
  chooseStartupLanguage,
  normalizeLocaleCode,
  selectedLanguage,
  switchLanguage,
} from './choice'
export { formatMessage, selectPluralBranch } from './format'
export type { TextKey } from './keys'
export { LOCALES, type LocaleCode } from './languages'
export { hasText, t, tc, textList } from './lookup'
export { pickPhrase, rotatePhrases } from './phrases'
export { firstTexts, loadTexts, locale, setLocale, startLocale, withTexts } from './tables'
export { installTexts } from './templates'
export { inReadersScript, tify } from './tify'
