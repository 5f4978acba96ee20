/*
 * Compares the text files of all areas with each other: every language has its file, no key lives
 * in two areas, and each translation matches its English text. It reads the files themselves, so a
 * new area is covered as soon as its folder exists.
 */
import { expect, test } from 'vitest'
import { LOCALES, type LocaleCode } from './languages'

type Table = Record<string, string>

const files = import.meta.glob<Table>('./texts/*/*.ts', { eager: true, import: 'default' })
/**
 * "./texts/activity/en.ts" splits into ".", "texts", "activity" and "en.ts", so part 2 is the
 * area.
 */
const areas = [...new Set(Object.keys(files).map((file) => file.split('/')[2]!))]
const table = (area: string, code: LocaleCode) => files[`./texts/${area}/${code}.ts`] ?? {}

/**
 * Sorted and without repeats, so a translation may move or repeat a placeholder but not drop or
 * rename one.
 */
const placeholders = (text: string) => [...new Set(text.match(/\{\w+\}/g))].sort().join()

/** Names that are written the same in every language. */
const names = /VelmoraFree|Ultra|Kiro Claude Sonnet|Velmora|Discord|Telegram|Line|Apple|Google/g
/**
 * Two small letters in a row that are neither a name nor a placeholder, with no East Asian letter
 * anywhere, count as English; "OK" passes.
 */
const isUntranslated = (text: string) =>
  /[a-z]{2}/.test(text.replace(names, '').replace(/\{\w+\}/g, '')) &&
  !/[\p{Script=Han}\p{Script=Hiragana}\p{Script=Katakana}\p{Script=Hangul}]/u.test(text)

test('every area speaks every language', () => {
  const missing = areas.flatMap((area) =>
    LOCALES.map((code) => `./texts/${area}/${code}.ts`).filter((file) => !files[file]),
  )
  expect(missing).toEqual([])
})

// The tables of all areas are merged into one object, where a key of two areas would keep only the
// text merged last.
test('a key belongs to one area', () => {
  const owners = new Map<string, string>()
  const shared = areas.flatMap((area) =>
    Object.keys(table(area, 'en')).flatMap((key) => {
      const owner = owners.get(key)
      owners.set(key, area)
      return owner ? [`${key}: ${owner}, ${area}`] : []
    }),
  )
  expect(shared).toEqual([])
})

test.each(LOCALES.filter((code) => code !== 'en'))('%s translates the whole text', (code) => {
  const faults = areas.flatMap((area) =>
    Object.entries(table(area, 'en')).flatMap(([key, english]) => {
      const text = table(area, code)[key] ?? ''
      // A text that is empty in English may be empty here too.
      if (!text && english) return [`${key} is missing`]
      if (placeholders(text) !== placeholders(english))
        return [`${key} lost a placeholder: ${text}`]
      return isUntranslated(text) ? [`${key} is still English: ${text}`] : []
    }),
  )
  expect(faults).toEqual([])
})
