import { isLocale, LOCALES, type LocaleCode } from '@/i18n/languages'
import { languageIn, segmentsOf } from './language'

/** Some services that prepare pages for search engines put the host into the path. */
export function cleanPath(path: string, origin: string): string {
  const { host } = new URL(origin)
  const plain = path.replace(/^\//, '')
  return plain.toLowerCase().startsWith(host) ? plain.slice(host.length) || '/' : path
}

const join = (origin: string, ...segments: string[]) =>
  [origin, ...segments.filter(Boolean), ''].join('/')

/** The path without its language. */
export function normalPath(path: string): string {
  const segments = segmentsOf(path)
  return (isLocale(segments[0]) ? segments.slice(1) : segments).join('/')
}

interface PageAddress {
  origin: string
  /** Cleaned. */
  path: string
  language: LocaleCode
  /** Of a character's page, before the app has turned it into its own. */
  characterUrl?: string
}

/** The one address under which search engines keep a page. */
export function canonicalUrl({ origin, path, language, characterUrl }: PageAddress): string {
  if (characterUrl)
    return join(origin, ...segmentsOf(characterUrl.replace(/^https?:\/\/[^/]*/, '')))
  const segments = segmentsOf(path)
  return languageIn(segments[0])
    ? join(origin, language, ...segments.slice(1))
    : join(origin, ...segments)
}

/**
 * The public address of the character that the app shows under an address of its own: a reload, or
 * whoever copied it, comes by that one.
 */
export function characterUrlOf(path: string, search: string): string | undefined {
  const slug = new URLSearchParams(search).get('slug')
  if (!slug || normalPath(path) !== 'pages/character/detail') return undefined
  const [language] = segmentsOf(path)
  return `${isLocale(language) ? `/${language}` : ''}/character/${encodeURIComponent(slug)}`
}

const entrances = ['', 'pages/square/main', 'pages/chat/main']

/** The same page in other languages, and what everybody else gets. */
export function alternates(
  origin: string,
  path: string,
  characterUrl?: string,
): { hreflang: string; href: string }[] {
  const slug = slugOf(characterUrl)
  if (slug) return [{ hreflang: 'x-default', href: `${origin}/character/${slug}` }]
  const page = normalPath(path)
  const isEntrance = entrances.includes(page)
  const translated = isEntrance || page === 'pages/chat/chat'
  return [
    ...(translated ? LOCALES : []).map((code) => ({
      hreflang: code,
      href: join(origin, code, isEntrance ? '' : page),
    })),
    { hreflang: 'x-default', href: join(origin, isEntrance ? '' : page) },
  ]
}

/** The pages that tell where the reader is. */
export function hasBreadcrumb(path: string): boolean {
  const segments = segmentsOf(path)
  const isRoot = !segments.length || (segments.length === 1 && isLocale(segments[0]))
  return isRoot || entrances.slice(1).includes(normalPath(path))
}

/** The name in ".../character/NAME". */
export const slugOf = (characterUrl = '') => /\/character\/([^/]+)\/?$/.exec(characterUrl)?.[1]
