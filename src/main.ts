import { createPinia } from 'pinia'
import { createApp } from 'vue'
import '@/ui/tokens.css'
import '@/ui/base.css'
import { loadTexts, setLocale } from '@/i18n'
import { installPages } from '@/platform/pages'
import { pageTitle } from '@/ui/pageTitle'
import App from './App.vue'
import { routes } from './routes'

await setLocale('en')
installPages({
  routes,
  prepare: ({ texts = [] }) => loadTexts(texts),
  titleOf: (page) => pageTitle(page) || 'Velmora',
})
createApp(App).use(createPinia()).mount('#app')
