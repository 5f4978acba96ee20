import { createApp } from 'vue'
import * as pages from '@/platform/pages'
import PageStack from '@/platform/pages/PageStack.vue'
import '@/ui/tokens.css'
import '@/ui/base.css'

const note = () => import('./NotePage.vue')

declare global {
  interface Window {
    pages: typeof pages
    /** What the hooks of all pages were told, in order. */
    told: string[]
  }
}
window.pages = pages
window.told = []

void pages.installPages({
  routes: [
    { path: 'home', bar: 'custom', root: true, tab: true, component: note },
    { path: 'other', bar: 'custom', root: true, tab: true, component: note },
    { path: 'note', bar: 'custom', component: note },
    { path: 'late', bar: 'custom', component: () => import('./LatePage.vue') },
  ],
  titleOf: (page) => page.title ?? page.url,
})
createApp(PageStack).mount('#app')
