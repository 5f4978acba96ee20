import { shallowRef } from 'vue'

/** One wait that holds the overlay up. */
export type LoadingHandle = symbol

/** A caller that forgets to hide holds the app for this long at most. */
const maxAutoHideDelay = 30_000

const waits = new Set<LoadingHandle>()
const current = shallowRef<{ text: string }>()
let autoHideTimer: ReturnType<typeof setTimeout> | undefined

/** The overlay on the screen. Its text is for screen readers. */
export const shownLoading = () => current.value

/** The overlay stays until every wait has ended. */
function show(text = ''): LoadingHandle {
  const wait = Symbol(text)
  waits.add(wait)
  current.value = { text }
  clearTimeout(autoHideTimer)
  autoHideTimer = setTimeout(() => {
    console.warn('[loading] 載入框逾時自動隱藏 (30秒)')
    forceHide()
  }, maxAutoHideDelay)
  return wait
}

/** Ends the wait of a handle, which does nothing once a page change ended it; else the last one. */
function hide(wait = [...waits].at(-1)) {
  if (wait) waits.delete(wait)
  if (!waits.size) forceHide()
}

function forceHide() {
  waits.clear()
  clearTimeout(autoHideTimer)
  current.value = undefined
}

export const loadingManager = { show, hide, forceHide, reset: forceHide }
