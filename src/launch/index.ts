import { preloadPage } from '@/platform/pages'
import { firstTab } from './firstTab'
import LaunchPage from './LaunchPage.vue'

export { preloadLikelyPages } from './likelyPages'

/** The first tab loads while the launch page shows, to be there when its pause ends. */
export async function openLaunch() {
  // The launch page tries again and tells of a failure.
  preloadPage(firstTab()).catch(() => {})
  return { default: LaunchPage }
}
