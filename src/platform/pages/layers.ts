import { inject, onBeforeUnmount, onUnmounted, shallowReactive, watch } from 'vue'
import { keepTaps } from '../keepTaps'
import { pageKey } from './hooks'
import type { PageEntry } from './types'

interface Layer {
  /** Absent: it lies over all pages. */
  page?: PageEntry
  close: () => void
}

const layers = shallowReactive(new Set<Layer>())

/** What has opened last on the shown page or over it. Reactive. */
export const topLayer = () => [...layers].findLast(({ page }) => !page || page.visible)

/** False when nothing is open. */
export function closeTopLayer(): boolean {
  const layer = topLayer()
  layer?.close()
  return !!layer
}

/**
 * The way back closes what is open before it leaves the page, or on a tab page the app. However it
 * closes, a double tap ends with it. Sheets and dialogs do this by themselves.
 */
export function closeOnBack(isOpen: () => boolean, close: () => void) {
  const layer = { page: inject(pageKey, undefined), close }
  watch(isOpen, (open) => (open ? layers.add(layer) : layers.delete(layer)), {
    immediate: true,
    flush: 'sync',
  })
  watch(isOpen, (open) => open || keepTaps(), { flush: 'post' })
  onBeforeUnmount(() => layers.delete(layer))
  onUnmounted(() => isOpen() && keepTaps())
}
