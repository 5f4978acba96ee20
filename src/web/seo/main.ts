// Runs before the app. Whatever search engines need beside the language comes later.
import { loadLater } from '../later'
import { cleanPath } from './addresses'
import type {} from './globals'
import { askedLanguage, browserLanguage } from './language'

const { pathname, search } = location
const origin = String(globalThis.velmoraSettings?.APP_SITE_ORIGIN ?? __WEB_SETTINGS__.siteOrigin)
const path = cleanPath(pathname, origin)
const asked = askedLanguage({ path, search })

// The server has described the page already.
if (document.head.querySelector('meta[name="seo-injected"]')) {
  globalThis.__initialLanguage = asked || 'en'
} else {
  const language = asked || browserLanguage(navigator.language)
  globalThis.__initialLanguage = language
  document.documentElement.lang = language
  // Phones share the canonical address in place of the page's own, also when the reader has long
  // gone on to another page. Search engines never tap.
  const canonical = document.head.appendChild(document.createElement('link'))
  for (const event of ['pointerdown', 'popstate'])
    addEventListener(event, () => canonical.remove(), true)
  globalThis.velmoraVisit = { language, origin, path, search, canonical }
  addEventListener('load', () => loadLater('seo-head'))
}
