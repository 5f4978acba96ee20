/*
 * Checks that texts read through the lookup follow the language and the areas as they load, and
 * that unknown keys show as themselves. The tables are shared by the whole module, so areas loaded
 * in one test stay in use in the next.
 */
import { beforeEach, expect, test } from 'vitest'
import { computed } from 'vue'
import { hasText, t, tc, textList } from './lookup'
import { loadTexts, locale, setLocale, startLocale } from './tables'

beforeEach(() => setLocale('en'))

test('what reads a text follows a switch, also in an area that came later', async () => {
  const label = computed(() => t('hero.cta'))
  // The switch starts with the areas in use before "hero" joins. When its tables arrive it finds
  // one area more and loads again, otherwise the Japanese texts would lack "hero".
  await Promise.all([setLocale('ja'), loadTexts(['hero'])])
  expect(label.value).toBe('サインアップで全部解放')
  await setLocale('zh-Hant')
  expect(label.value).toBe('登入 / 註冊 解鎖全部')
  expect(textList('hero.chipSets')).toHaveLength(5)
})

test('what shows before any text has come follows the first ones', async () => {
  // This empties the texts, so the key itself shows. loadTexts then fills the same object in
  // place, which a shallowRef doesn't notice; the title changes because the first texts trigger
  // it.
  startLocale('en')
  const title = computed(() => t('pages.help'))
  expect(title.value).toBe('pages.help')
  await loadTexts([])
  expect(title.value).toBe('Help Manual')
})

test('of two switches at once the later wins', async () => {
  await Promise.all([setLocale('ko'), setLocale('ja'), setLocale('ko'), setLocale('ja')])
  expect([locale.value, t('tabBar.create')]).toEqual(['ja', '作成'])
})

test('an unknown area is refused and leaves later switches working', async () => {
  // The error comes before the area is noted as in use. Were it noted, each later setLocale would
  // ask for it and reject as well.
  await expect(loadTexts(['nowhere' as never])).rejects.toThrow('nowhere')
  await setLocale('ko')
  expect(t('common.cancel')).toBe('취소')
})

test('a key from outside shows as itself when there is no text for it', () => {
  const key: string = 'common.noSuchText'
  expect(hasText(key)).toBe(false)
  expect(t(key as 'common.cancel')).toBe(key)
  expect(hasText('toString')).toBe(false)
})

test('the count chooses the form, a value says how it is written', () => {
  // There is no text under this key, so the key itself serves as the message. "many" becomes NaN
  // as a count, which leaves both forms standing, each with its {n} filled.
  const key = '{n} chat | {n} chats' as 'common.cancel'
  expect(tc(key, 1)).toBe('1 chat')
  expect(tc(key, '5')).toBe('5 chats')
  expect(tc(key, 1200, { n: '1.2k' })).toBe('1.2k chats')
  expect(tc(key, 'many')).toBe('many chat | many chats')
})
