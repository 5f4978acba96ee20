/*
 * Checks which language an address yields and what is stored for it.
 */
import { expect, test } from 'vitest'
import { memoryStorage } from '@/platform/storage'
import { applyH5LanguageFromUrl } from './address'
import { LOCALES } from './languages'

// "xx" is no supported code, so "/ja/" decides. Under "/pages/chat/main" the first segment fits
// nothing either: the current "en" is returned and nothing is stored.
test.each([
  ['?lang=KO', '/ja/pages/launch/launch', 'ko', 'ko'],
  ['', '/zh-hant', 'zh-Hant', 'zh-Hant'],
  ['?lang=xx', '/pages/chat/main', 'en', undefined],
  ['?lang=xx', '/ja/', 'ja', 'ja'],
])('"%s" on %s gives %s', (search, pathname, code, kept) => {
  const storage = memoryStorage()
  const address = {
    supportedLocales: LOCALES,
    search,
    pathname,
    currentLocale: 'en' as const,
    storage,
  }
  expect(applyH5LanguageFromUrl(address)).toBe(code)
  expect(storage.get('user_fallback_language')).toBe(kept)
})
