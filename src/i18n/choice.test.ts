/*
 * Checks how the startup language is found, when an account's language is adopted, and how
 * switches behave when calls fail or overlap. A Map takes the place of the storage, while the text
 * tables are the real ones, so setLocale does load texts. The stored choice and the locale are
 * reset before each test; the switch numbers in the module run on.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { pageEventBus } from '@/platform/events'
import {
  adoptAccountLanguage,
  chooseStartupLanguage,
  normalizeLocaleCode,
  selectedLanguage,
  switchLanguage,
} from './choice'
import type { LocaleCode } from './languages'
import { t } from './lookup'
import { locale, setLocale } from './tables'

/**
 * vi.mock is moved above the imports, so the Map that its functions use has to be hoisted too.
 */
const stored = vi.hoisted(() => new Map<string, unknown>())
vi.mock('@/platform/storage', () => ({
  storage: {
    get: (key: string) => stored.get(key),
    set: (key: string, value: unknown) => stored.set(key, value),
  },
  storedText: (key: string) => stored.get(key) ?? '',
}))

beforeEach(async () => {
  stored.clear()
  await setLocale('en')
})
afterEach(() => vi.unstubAllGlobals())

// "zh-Hant-MY" is no exact code, and its "my" is enough for zh-Hans. "zh-HK" has none of hans, cn,
// sg or my and falls to zh-Hant.
test.each([
  ['zh-Hant', 'zh-Hant'],
  ['zh-hans', 'zh-Hans'],
  ['zh_CN', 'zh-Hans'],
  ['zh-SG', 'zh-Hans'],
  ['zh-Hant-MY', 'zh-Hans'],
  ['zh', 'zh-Hant'],
  ['zh-HK', 'zh-Hant'],
  ['en_GB', 'en'],
  ['ja-JP', 'ja'],
  ['KO', 'ko'],
  ['fr-FR', undefined],
  ['', undefined],
])('the system language "%s" is %s here', (code, known) => {
  expect(normalizeLocaleCode(code)).toBe(known)
})

test.each([
  ['ko', 'ja-JP', 'ko'],
  ['fr', 'ja-JP', 'ja'],
  [undefined, 'pt-BR', 'en'],
])('with %s chosen on a device set to %s the app starts in %s', (choice, system, start) => {
  stored.set('user_fallback_language', choice)
  vi.stubGlobal('navigator', { language: system })
  expect(chooseStartupLanguage()).toBe(start)
})

// In the second row "en" is both stored and shown, so the account is ignored. In the third the
// stored "ko" is not what shows, so it doesn't hold the account back and "ja" replaces it.
test.each<[string, LocaleCode, string | undefined, LocaleCode]>([
  ['ja', 'en', undefined, 'ja'],
  ['ja', 'en', 'en', 'en'],
  ['ja', 'en', 'ko', 'ja'],
  ['fr', 'en', undefined, 'en'],
])('an account in %s on a device showing %s with %s chosen gives %s', async (...row) => {
  const [account, shown, choice, result] = row
  await setLocale(shown)
  if (choice) stored.set('user_fallback_language', choice)
  await adoptAccountLanguage(account)
  expect(locale.value).toBe(result)
  expect(stored.get('user_fallback_language')).toBe(result === shown ? choice : result)
})

test('a switch tells the account first and happens even when that fails', async () => {
  const warned = vi.spyOn(console, 'warn').mockImplementation(() => {})
  const seen: unknown[] = []
  const hear = () => void seen.push(locale.value, t('common.cancel'))
  pageEventBus.on('languageChanged', hear)
  await switchLanguage('ja', async () => {
    seen.push(locale.value, stored.get('user_fallback_language'))
    throw new Error('offline')
  })
  pageEventBus.off('languageChanged', hear)
  // The first pair is seen while the account is told: English still shows, but "ja" is stored. The
  // second pair comes with the event, after the texts have changed.
  expect(seen).toEqual(['en', 'ja', 'ja', 'キャンセル'])
  expect(warned).toHaveBeenCalledOnce()
})

test("an old record of the account doesn't get in the way of a switch", async () => {
  // At this moment "ja" is stored and "en" still shows, so comparing the two would let "ko"
  // through; isSwitching is what turns it away.
  await switchLanguage('ja', () => adoptAccountLanguage('ko'))
  expect([locale.value, stored.get('user_fallback_language')]).toEqual(['ja', 'ja'])
})

test('the language that was chosen last stays when the account answers an earlier switch', async () => {
  let answer = () => {}
  const first = switchLanguage('ja', () => new Promise<void>((resolve) => (answer = resolve)))
  // The first switch must be past loading its texts and waiting for the account. The second then
  // takes a higher number, and the first gives up when its answer comes.
  await vi.waitFor(() => expect(stored.get('user_fallback_language')).toBe('ja'))
  await switchLanguage('ko', async () => {})
  answer()
  await first
  expect(locale.value).toBe('ko')
})

test('a picker without a known choice shows the language in effect', async () => {
  await setLocale('ko')
  expect(selectedLanguage()).toBe('ko')
  expect(selectedLanguage('ja')).toBe('ja')
  // An unknown stored code still goes before the account's "ja", and then gives way to the
  // language in effect.
  stored.set('user_fallback_language', 'fr')
  expect(selectedLanguage('ja')).toBe('ko')
})
