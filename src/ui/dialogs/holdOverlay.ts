import { watchEffect } from 'vue'
import type { PageEntry } from '@/platform/pages'
import { loadingManager, shownLoading, type LoadingHandle } from './loading'

/**
 * Keeps the overlay up while this page shows: what is typed meanwhile would be replaced. Returns
 * what ends it.
 */
export function holdOverlay(page: PageEntry, text: string) {
  let wait: LoadingHandle | undefined
  const stop = watchEffect(() => {
    if (page.visible && !shownLoading()) wait = loadingManager.show(text)
  })
  return () => {
    stop()
    if (wait) loadingManager.hide(wait)
  }
}
