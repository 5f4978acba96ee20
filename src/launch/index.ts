import { preloadPage } from '@/platform/pages'
import { firstTab } from './firstTab'

/** The first tab loads side by side with the launch page, to be there when its pause ends. */
export function openLaunch() {
  preloadPage(firstTab()).catch(() => {
    // The move to the tab tries again and tells of a failure.
  })
  return import('./LaunchPage.vue')
}
