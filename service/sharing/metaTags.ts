/*
 * Fills a page's title and meta tags with the name, description and picture of the role that its
 * address leads to. The role is looked up first, then its texts are chosen by language and its
 * picture by size and format, and at last each tag is written into the HTML. A role that may not
 * be shown leaves the page's texts as they are and gets the common picture.
 */
import en from '@/i18n/texts/sharing/en'
import ja from '@/i18n/texts/sharing/ja'
import ko from '@/i18n/texts/sharing/ko'
import zhHans from '@/i18n/texts/sharing/zh-Hans'
import { oneLinePreview } from '@/ui/format/oneLine'
import { slugOf } from '@/web/seo/addresses'
import { askedLanguage, browserLanguage } from '@/web/seo/language'
import { escapeHtml } from '../frame/escapeHtml'
import { originOf } from '../frame/origin'
import { addressOf } from '../frame/pictures'
import { spokenIn, wordsIn } from '../frame/words'
import { listedRole, type ShownRole } from '../roles/listedRole'
import { isOpen } from '../roles/role'
import { memory } from '../store/memory'
import type { Store } from '../store/store'
import { picturesIn } from '../uploads/keepPictures'
import { readUpload } from '../uploads/readUpload'

/**
 * The page with what a messenger shows of a link to it. It runs no script, so that each character
 * would else look like all others.
 */
export function describeLink(page: string, store: Store, request: Request): string {
  const url = new URL(request.url)
  const { searchParams } = url
  // The query goes before the path. An empty roleId still counts as given, since ?? passes over
  // null only.
  const roleId = searchParams.get('roleId') ?? searchParams.get('slug') ?? slugOf(url.pathname)
  const role = listedRole(store, roleId ?? '')
  const isShown = role && isOpen(role) && !role.isAdult
  const tags: Record<string, string> = isShown ? buildMetaTags(role.shown, url, request) : {}
  const picture = (isShown && pictureOf(store, role.shown)) || '/static/preview/people.jpg'
  tags['og:image'] = addressOf(picture, originOf(request))
  // Only the first match of each tag is replaced, and a tag that the page lacks is not added. The
  // quote before the name keeps “description” from matching within “og:description”. The
  // replacement is a function, so that a $& in a role's name stays as written.
  return Object.entries(tags).reduce(
    (html, [name, content]) =>
      html.replace(new RegExp(`(?<="${name}" content=")[^"]*|(?<=<${name}>)[^<]*`), () =>
        escapeHtml(content),
      ),
    page,
  )
}

const chatWith = {
  en: en['share.seoDescriptionFallback'],
  'zh-Hans': zhHans['share.seoDescriptionFallback'],
  ja: ja['share.seoDescriptionFallback'],
  ko: ko['share.seoDescriptionFallback'],
}

/** Of a description. Most messengers show less. */
const longest = 200

function buildMetaTags(role: ShownRole, { pathname: path, search }: URL, { headers }: Request) {
  // A language named by the address goes before that of the browser.
  const language =
    askedLanguage({ path, search }) || browserLanguage(headers.get('accept-language') ?? '')
  const name = wordsIn(language, role.roleName)
  const title = `${name} - Velmora`
  const about = oneLinePreview(wordsIn(language, role.roleDesc), longest)
  // A role without a description gets a sentence with its name instead.
  const description = about || chatWith[spokenIn(language)].replace('{name}', () => name)
  return {
    title,
    description,
    'og:title': title,
    'og:description': description,
    'twitter:title': title,
    'twitter:description': description,
  }
}

/** Messengers leave out what is larger, and drawings. */
const largest = 300_000

/** By file, since a page is asked for often and a picture may be large. */
const fitting = memory(() => new Map<string, boolean>())

function isFitting(store: Store, fileId: string): boolean {
  const known = fitting(store)
  // A false answer is kept too, so has() is asked: a large file is not read again at each request.
  // What was found first holds as long as the map does.
  if (!known.has(fileId)) {
    const file = readUpload(store, fileId)
    known.set(fileId, !!file && file.format !== 'image/svg+xml' && file.bytes.length <= largest)
  }
  return known.get(fileId)!
}

/**
 * The background is preferred to the avatar. If neither is an upload that fits, the result is
 * undefined and the caller takes the common picture.
 */
const pictureOf = (store: Store, { roleBackground, roleAvatar }: ShownRole) =>
  [roleBackground, roleAvatar].find((picture) =>
    picturesIn({ picture }).some((fileId) => isFitting(store, fileId)),
  )
