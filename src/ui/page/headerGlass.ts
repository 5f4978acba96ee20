/** Pixels of scrolling after which a header is fully frosted. */
export const SCROLL_GLASS_MAX = 80
/** A header changes once in as many pixels, not at every scroll event. */
export const SCROLL_GLASS_STEP = 4

interface ScrollEvent {
  scrollTop?: unknown
  detail?: { scrollTop?: unknown }
}

export function quantizeScrollY(y: unknown): number {
  const offset = Math.min(Math.max(Number(y) || 0, 0), SCROLL_GLASS_MAX)
  return offset - (offset % SCROLL_GLASS_STEP)
}

/** Reads the scroll event of a page and that of a scrolling view. */
export function scrollTopOf(event?: ScrollEvent): number {
  const inner = event?.detail?.scrollTop
  return typeof inner === 'number' ? inner : Number(event?.scrollTop) || 0
}

/** Keeps the offset that frosts a page's header. */
export function applyHeaderScroll(page: { scrollY: number }, event?: ScrollEvent) {
  const scrollY = quantizeScrollY(scrollTopOf(event))
  if (page.scrollY !== scrollY) page.scrollY = scrollY
}
