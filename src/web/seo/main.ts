// Runs before the app. Whatever search engines need beside the language comes later.
import { loadLater } from '../later'
import { cleanPath } from './addresses'
import type {} from './globals'
import { askedLanguage, browserLanguage } from './language'

const { pathname, search } = location
const asked = askedLanguage({ path: cleanPath(pathname, __WEB_SETTINGS__.siteOrigin), search })

// The server has described the page already.
if (document.head.querySelector('meta[name="seo-injected"]')) {
  globalThis.__initialLanguage = asked || 'en'
} else {
  const language = asked || browserLanguage(navigator.language)
  globalThis.__initialLanguage = language
  document.documentElement.lang = language
  globalThis.velmoraVisit = { language, pathname, search }
  addEventListener('load', () => loadLater('seo-head'))
}
