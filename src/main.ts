import { createPinia } from 'pinia'
import { createApp } from 'vue'
import '@/ui/tokens.css'
import '@/ui/base.css'
import { loadTexts, setLocale } from '@/i18n'
import { installPages } from '@/platform/pages'
import { ignoreDeclined } from '@/ui/declined'
import { pageTitle } from '@/ui/pageTitle'
import App from './App.vue'
import { routes } from './routes'

await setLocale('en')
installPages({
  routes,
  prepare: ({ texts = [] }) => loadTexts(texts),
  titleOf: (page) => pageTitle(page) || 'Velmora',
})
const app = createApp(App).use(createPinia())
ignoreDeclined(app)
app.mount('#app')
