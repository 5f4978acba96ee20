import { prepareDiscover } from '@/discover'
import { preloadPage } from '@/platform/pages'
import { firstTab } from './firstTab'
import LaunchPage from './LaunchPage.vue'

/** The first tab loads while the launch page shows, to be there when its pause ends. */
export async function openLaunch() {
  const tab = firstTab()
  // The move to the tab tries again and tells of a failure.
  if (tab === '/pages/square/main') prepareDiscover().catch(() => {})
  preloadPage(tab).catch(() => {})
  return { default: LaunchPage }
}
