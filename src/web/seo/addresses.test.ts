/*
 * Fixes the addresses under which search engines find a page: the canonical one, the public one of
 * a character and the alternates by language, along with the language choice they build on. The
 * functions get origin, path and query as arguments instead of reading `location`, so plain
 * strings are enough here.
 */
import { expect, test } from 'vitest'
import {
  alternates,
  canonicalUrl,
  characterUrlOf,
  cleanPath,
  hasBreadcrumb,
  slugOf,
} from './addresses'
import { askedLanguage, browserLanguage } from './language'

const origin = 'https://a.example'
/**
 * Without a language in path or query 'en' is handed on, yet it doesn't show in the result:
 * canonicalUrl only replaces a language that the path begins with.
 */
const canonical = (path: string, search = '', characterUrl?: string) =>
  canonicalUrl({ origin, path, language: askedLanguage({ path, search }) || 'en', characterUrl })

test.each([
  ['/', '', '/'],
  ['/ja/pages/chat/chat', '?lang=ko', '/ko/pages/chat/chat/'],
  ['/zh-hans/pages/square/main', '', '/zh-Hans/pages/square/main/'],
  ['/pages//mine/mine', '', '/pages/mine/mine/'],
])('%s%s is kept as %s', (path, search, kept) =>
  expect(canonical(path, search)).toBe(origin + kept),
)

test('a character keeps its clean address', () => {
  const url = `${origin}/ja/character/kai`
  // The character's address outweighs the path of the page that shows it.
  expect(canonical('/ja/pages/character/detail', '', url)).toBe(`${url}/`)
  // The slug must be the last segment, with or without a slash after it.
  expect([slugOf(url), slugOf(`${url}/`), slugOf(`${url}/more`), slugOf()]).toEqual([
    'kai',
    'kai',
    undefined,
    undefined,
  ])
})

test.each([
  ['/pages/character/detail', '?slug=kai', '/character/kai'],
  ['/ja/pages/character/detail', '?a=b&slug=%E6%98%9F', '/ja/character/%E6%98%9F'],
  ['/pages/character/detail', '', undefined],
  ['/pages/chat/chat', '?slug=kai', undefined],
])('%s%s shows the character at %s', (path, search, url) =>
  expect(characterUrlOf(path, search)).toBe(url),
)

test('who reads none of the languages gets the character, and no other one', () =>
  expect(alternates(origin, '/ja/pages/character/detail', `${origin}/ja/character/kai`)).toEqual([
    { hreflang: 'x-default', href: `${origin}/character/kai` },
  ]))

// Six links are five languages and x-default. The lower-case 'zh-hans' isn't taken off as a
// language, so that path is no entrance and gets x-default alone.
test.each([
  ['/', 6, '/', true],
  ['/ko', 6, '/', true],
  ['/ja/pages/square/main', 6, '/', true],
  ['/ja/pages/chat/chat', 6, '/pages/chat/chat/', false],
  ['/zh-hans/pages/square/main', 1, '/zh-hans/pages/square/main/', false],
  ['/pages/mine/mine', 1, '/pages/mine/mine/', false],
])('%s has %d alternates, and %s for all others', (path, count, others, breadcrumb) => {
  const links = alternates(origin, path)
  expect(links).toHaveLength(count)
  expect(links.at(-1)).toEqual({ hreflang: 'x-default', href: origin + others })
  expect(hasBreadcrumb(path)).toBe(breadcrumb)
})

test('a chat is linked to itself in each language, the entrances to the start', () => {
  // Index 1 rests on the order of LOCALES, where 'zh-Hans' comes second.
  expect(alternates(origin, '/pages/chat/chat')[1]!.href).toBe(`${origin}/zh-Hans/pages/chat/chat/`)
  expect(alternates(origin, '/pages/chat/main')[1]!.href).toBe(`${origin}/zh-Hans/`)
})

// The host goes only from the beginning of the path, in whatever case; if nothing is left, the
// path becomes '/'.
test.each([
  ['/a.example/pages/x', '/pages/x'],
  ['A.EXAMPLE', '/'],
  ['/pages/a.example', '/pages/a.example'],
])('the path %s is %s', (path, clean) => expect(cleanPath(path, origin)).toBe(clean))

test.each([
  ['zh-CN', 'zh-Hans'],
  ['zh-HK', 'zh-Hant'],
  ['zh-Hant-TW', 'zh-Hant'],
  ['zh', 'zh-Hans'],
  ['ko-KR', 'ko'],
  ['fr', 'en'],
])('a browser in %s reads %s', (tag, language) => expect(browserLanguage(tag)).toBe(language))
