/*
 * Starts the app in the browser. The language is settled first, from the address and then by the
 * startup choice, before the app is created. The app then gets its store, texts and pages and is
 * mounted, and only after that are likely pages fetched in the background.
 */
import { createPinia } from 'pinia'
import { createApp } from 'vue'
import '@/ui/tokens.css'
import '@/ui/base.css'
import { installFeedback } from '@/api/feedback'
import {
  applyH5LanguageFromUrl,
  chooseStartupLanguage,
  installTexts,
  locale,
  LOCALES,
  startLocale,
} from '@/i18n'
import { preloadLikelyPages } from '@/launch'
import { openNavigationBar } from '@/platform/navigationBar'
import { installPages } from '@/platform/pages'
import { storage } from '@/platform/storage'
import { loadingManager } from '@/ui/dialogs/loading'
import { pageTitle } from '@/ui/page/pageTitle'
import { toast } from '@/ui/dialogs/toast'
import { answerLeftovers } from '@/ui/dialogs/leftovers'
import App from './App.vue'
import { routes } from './routes'

// Warnings and errors stay.
if (import.meta.env.PROD) Object.assign(console, { log() {}, info() {}, debug() {} })

applyH5LanguageFromUrl({
  supportedLocales: LOCALES,
  search: location.search,
  pathname: location.pathname,
  currentLocale: locale.value,
  storage,
})
startLocale(chooseStartupLanguage())
openNavigationBar()

installFeedback({ toast, showLoading: loadingManager.show, hideLoading: loadingManager.hide })

const app = createApp(App).use(createPinia())
installTexts(app)
answerLeftovers(app)
// Not awaited, so mounting goes ahead at once.
void installPages({
  routes,
  // `||` lets an empty title fall back too, not just an absent one.
  titleOf: (page) => pageTitle(page) || 'Velmora',
})
app.mount('#app')
void preloadLikelyPages()
