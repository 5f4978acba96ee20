import { createPinia } from 'pinia'
import { createApp } from 'vue'
import '@/ui/tokens.css'
import '@/ui/base.css'
import { installFeedback } from '@/api/feedback'
import {
  applyH5LanguageFromUrl,
  chooseStartupLanguage,
  installTexts,
  loadTexts,
  locale,
  LOCALES,
  setLocale,
} from '@/i18n'
import { installPages } from '@/platform/pages'
import { storage } from '@/platform/storage'
import { ignoreDeclined } from '@/ui/declined'
import { loadingManager } from '@/ui/loading'
import { pageTitle } from '@/ui/pageTitle'
import { toast } from '@/ui/toast'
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
const language = setLocale(chooseStartupLanguage())

installFeedback({ toast, showLoading: loadingManager.show, hideLoading: loadingManager.hide })

const app = createApp(App).use(createPinia())
installTexts(app)
ignoreDeclined(app)
void installPages({
  routes,
  prepare: ({ texts = [] }) => language.then(() => loadTexts(texts)),
  titleOf: (page) => pageTitle(page) || 'Velmora',
})
app.mount('#app')
