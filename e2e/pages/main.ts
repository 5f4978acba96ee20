/*
 * Starts the small app behind the page tests, with four routes and the pages module within reach
 * on `window`. The globals are set before the routes are installed, so that hooks find a log to
 * write to.
 */
import { createApp } from 'vue'
import * as pages from '@/platform/pages'
import Stack from './Stack.vue'
import '@/ui/tokens.css'
import '@/ui/base.css'

/**
 * Three routes share this component, so tests tell its pages apart by URL.
 */
const note = () => import('./NotePage.vue')

/** These pages are not the app's own. */
interface Navigations {
  navigateTo(url: string): Promise<void>
  redirectTo(url: string): Promise<void>
  reLaunch(url: string): Promise<void>
  switchTab(url: string): Promise<void>
}

declare global {
  interface Window {
    pages: Omit<typeof pages, keyof Navigations> & Navigations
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
createApp(Stack).mount('#app')
