import { preloadPage } from '@/platform/pages'
import { firstTab } from './firstTab'

/** The first tab loads right behind the launch page, to be there when its pause ends. */
export function openLaunch() {
  const page = import('./LaunchPage.vue')
  preloadPage(firstTab()).catch(() => {
    // The move to the tab tries again and tells of a failure.
  })
  return page
}
