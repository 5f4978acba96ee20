import { preloadPage } from '@/platform/pages'
import { firstTab } from './firstTab'
import LaunchPage from './LaunchPage.vue'

/** The first tab loads while the launch page shows, to be there when its pause ends. */
export async function openLaunch() {
  preloadPage(firstTab()).catch(() => {
    // The move to the tab tries again and tells of a failure.
  })
  return { default: LaunchPage }
}
