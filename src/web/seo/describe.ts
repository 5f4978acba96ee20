// What search engines and previews of links learn of the page. It comes when the app stands.
import { alternates, canonicalUrl, characterUrlOf, hasBreadcrumb, slugOf } from './addresses'
import { describeCharacter } from './characterPage'
import {
  addLink,
  addStructuredData,
  breadcrumbList,
  changeTag,
  changeOrAdd,
  setCanonical,
} from './head'
import type {} from './globals'
import { headTexts } from './texts'

const { previewPictures } = __WEB_SETTINGS__
/**
 * Taken once at the start, so `velmoraVisit` must be set before this script runs.
 */
const { language, origin, path, search } = globalThis.velmoraVisit!

// Has to stay below the two constants, which it reads; the functions further down are hoisted.
describePage()

function describePage() {
  // An address that is already known comes first. Otherwise '/ja/pages/character/detail' with
  // '?slug=kai' gives '/ja/character/kai'.
  const characterUrl = globalThis.__characterCleanUrl ?? characterUrlOf(path, search)
  const texts = headTexts[language]
  // True if the query holds more than a language: '?lang=ko' doesn't count, '?id=7' and
  // '?lang=ko&id=7' do. Such a page gets no canonical address here unless it is a character's,
  // because the address would drop the query that tells what it shows.
  const isNamedByQuery = /[?&](?!lang=)./.test(search)
  if (characterUrl || !isNamedByQuery)
    setCanonical(canonicalUrl({ origin, path, language, characterUrl }))

  // The links already in the head go first, or two sets of alternates would stand side by side.
  document.head.querySelectorAll('link[rel=alternate]').forEach((link) => link.remove())
  for (const link of alternates(origin, path, characterUrl)) addLink({ rel: 'alternate', ...link })

  changeTag('name', 'description', texts.description)
  changeTag('name', 'keywords', texts.keywords)
  changeTag('property', 'og:title', texts.title)
  changeTag('property', 'og:description', texts.ogDescription)
  changeTag('name', 'twitter:title', texts.title)
  changeTag('name', 'twitter:description', texts.twitterDescription)
  // Must follow the general titles, as a title from the query overwrites them.
  showPreview()

  if (hasBreadcrumb(path)) {
    const [square, chat, login] = texts.breadcrumb
    const trail = [
      { name: square, item: `${origin}/${language}/pages/square/main` },
      { name: chat, item: `${origin}/${language}/pages/chat/main` },
      { name: login, item: `${origin}/pages/login/verify-login` },
    ]
    addStructuredData(breadcrumbList(trail))
  }

  // Comes last and isn't awaited: the character's own texts replace the general ones whenever the
  // answer arrives.
  const slug = slugOf(characterUrl)
  // The page stands as described so far.
  if (slug) describeCharacter(slug, language, origin).catch(() => {})
}

/** A shared chat brings a picture and a title of its own. */
function showPreview() {
  const query = new URLSearchParams(search)
  const [picture, title] = [query.get('ogImage'), query.get('ogTitle')]
  const anyPicture = () => previewPictures[Math.floor(Math.random() * previewPictures.length)]!
  // An empty `ogImage` counts as none, so one of the preview pictures steps in.
  changeOrAdd('property', 'og:image', picture || anyPicture())
  changeOrAdd('name', 'twitter:image', picture || anyPicture())
  if (!title) return
  changeTag('property', 'og:title', title)
  changeTag('name', 'twitter:title', title)
}
