/** A component counts by its root element. */
type Focusable = HTMLElement | { $el?: unknown } | null | undefined
type Candidates = Focusable | Focusable[]
type Later = (work: () => void, delayMs: number) => unknown

/**
 * Both delays are in milliseconds and reach the caller's own timer through `later`, so whatever
 * that timer returns is handed back to the caller.
 */
const entryDelay = 50
const restoreDelay = 320

const focusable = 'button, a[href], input, textarea, select, [tabindex]:not([tabindex="-1"])'

/**
 * Searches a list from its end, so with [a, b] the element b wins and a is taken only when b can't
 * be focused. A component is replaced by its `$el`, which may be a node without a `focus` method
 * and is then passed over.
 */
function targetOf(candidates: Candidates): HTMLElement | null {
  const list = Array.isArray(candidates) ? [...candidates].reverse() : [candidates]
  for (const candidate of list) {
    const element = candidate && '$el' in candidate ? candidate.$el : candidate
    if (element && typeof (element as HTMLElement).focus === 'function')
      return element as HTMLElement
  }
  return null
}

export function focusPromptBreakdownElement(candidates: Candidates): boolean {
  const target = targetOf(candidates)
  // An element that has left the document can't take the focus. The false returned here is what
  // makes the restore below try its fallback.
  if (!target?.isConnected) return false
  target.focus()
  return true
}

/** Keeps the tab key inside the dialog. True when it moved the focus itself. */
export function trapPromptBreakdownTabFocus(
  dialog: HTMLElement,
  focused: Element | null,
  backwards: boolean,
): boolean {
  // The selector alone still matches disabled controls and those inside an aria-hidden part, so
  // they are filtered out. What remains is in document order, which makes the two ends the first
  // and last stop.
  const stops = [...dialog.querySelectorAll<HTMLElement>(focusable)].filter(
    (element) => !element.matches(':disabled, [aria-hidden="true"], [aria-hidden="true"] *'),
  )
  const [first, last] = [stops[0], stops.at(-1)]
  if (!first || !last) return false
  let next: HTMLElement | undefined
  // Focus that is outside the dialog goes to the first stop in either direction. Between the two
  // ends `next` stays undefined, and the false result leaves the move to the browser.
  if (!focused || !dialog.contains(focused)) next = first
  else if (backwards && focused === first) next = last
  else if (!backwards && focused === last) next = first
  next?.focus()
  return !!next
}

export function schedulePromptBreakdownFocusEntry(
  target: Candidates,
  later: Later,
  isStillOpen: () => boolean,
) {
  // The check runs when the timer fires, so a dialog closed during the delay doesn't pull the
  // focus back.
  return later(() => {
    if (isStillOpen()) focusPromptBreakdownElement(target)
  }, entryDelay)
}

interface Opener {
  menuWasOpen: boolean
  eventTarget: Candidates
  actionEntryRef: Candidates
  menuTrigger: Candidates
}

/** Where the focus goes back to when the sheet closes. */
export function resolvePromptBreakdownOpenerElement({
  menuWasOpen,
  eventTarget,
  actionEntryRef,
  menuTrigger,
}: Opener): HTMLElement | null {
  if (menuWasOpen) return targetOf(menuTrigger)
  // The first candidate that can be focused wins. Whether it is still in the document is checked
  // only when the focus is restored.
  return targetOf(eventTarget) ?? targetOf(actionEntryRef) ?? targetOf(menuTrigger)
}

export function schedulePromptBreakdownFocusRestore(
  opener: Candidates,
  fallback: Candidates,
  later: Later,
  isStillClosed: () => boolean,
) {
  return later(() => {
    if (isStillClosed() && !focusPromptBreakdownElement(opener))
      focusPromptBreakdownElement(fallback)
  }, restoreDelay)
}
