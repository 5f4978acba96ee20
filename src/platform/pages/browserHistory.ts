/**
 * The browser's side of the page stack. Each history entry names all pages up to its own, so that
 * a reload, or a step to a page that was closed, knows the whole stack.
 */
export const urlsInHistory = (): string[] | undefined => history.state?.urls

export type HistoryWrite = 'pushState' | 'replaceState'

export function writeHistory(write: HistoryWrite, urls: string[]) {
  history[write]({ urls }, '', urls.at(-1))
}

let arrived: (() => void) | undefined

/** The browser answers late, and not at all when it has forgotten an entry that far back. */
export async function step(delta: number) {
  if (delta === 0) return
  await new Promise<void>((resolve) => {
    arrived = resolve
    setTimeout(resolve, 2000)
    history.go(delta)
  })
  arrived = undefined
}

/** Calls for the browser's own back and forward, not for `step`. */
export function onBrowserStep(hook: () => void) {
  window.addEventListener('popstate', () => (arrived ?? hook)())
}
