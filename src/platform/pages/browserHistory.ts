interface EntryState {
  /** All pages up to the entry's own. */
  urls: string[]
  /** Lies above the entry of a page with none below, see `catchWayOut`. */
  isCatch?: boolean
  /** Was a catch before a reload, see `dropCatchOfReload`. */
  isTwin?: boolean
}

const entry = (): Partial<EntryState> => history.state ?? {}

/** How many steps back lead out of the app. */
const depth = ({ urls, isCatch }: Partial<EntryState>) => (urls?.length ?? 0) + (isCatch ? 1 : 0)
let entryBefore: Partial<EntryState> = {}

function write(how: HistoryWrite, state: EntryState) {
  // Browsers keep addresses for weeks. What stands behind a "#" is for this tab alone. Behind two
  // strokes, which a link may begin with, they look for a host.
  history[how](state, '', state.urls.at(-1)?.split('#')[0]?.replace(/^\/+/, '/'))
  entryBefore = state
}

/**
 * The browser's side of the page stack. Each history entry names all pages up to its own, so that
 * a reload, or a step to a page that was closed, knows the whole stack.
 */
export const urlsInHistory = () => entry().urls

/**
 * A reload forgets what was open. The catch becomes a twin of the page's own entry and isn't taken
 * away: when it had only just been written, the browser may stand on the page's own entry by now,
 * and a step back would leave the app.
 */
export function dropCatchOfReload() {
  const { urls, isCatch } = entry()
  if (urls && isCatch) write('replaceState', { urls, isTwin: true })
}

export type HistoryWrite = 'pushState' | 'replaceState'

export function writeHistory(how: HistoryWrite, urls: string[]) {
  const { isCatch, isTwin } = entry()
  if (how === 'replaceState') write(how, { urls, isCatch, isTwin })
  // A page that opens takes the place of the catch.
  else write(isCatch ? 'replaceState' : how, { urls })
}

/**
 * On a page with none below, the browser's back leaves the app. While there is something to close,
 * an entry of its own catches that step.
 */
export async function catchWayOut(isWanted: boolean, urls: string[]) {
  const isCaught = !!entry().isCatch
  if (isWanted === isCaught) return
  if (isWanted) return write('pushState', { urls, isCatch: true })
  await step(-1)
  write('replaceState', { urls, isTwin: entry().isTwin })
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

export interface BrowserStep {
  /** How many entries lie between; less than 0 after the browser's forward. */
  back: number
  /** It led from a twin to its page, where nobody wanted to stop. */
  isUnseen: boolean
  /** The browser has shown the change with a movement of its own. */
  isAnimated: boolean
}

/** Calls for the browser's own back and forward, not for `step`. */
export function onBrowserStep(hook: (step: BrowserStep) => void) {
  window.addEventListener('popstate', ({ hasUAVisualTransition: isAnimated }) => {
    const left = entryBefore
    entryBefore = entry()
    const back = depth(left) - depth(entryBefore)
    if (arrived) arrived()
    else hook({ back, isUnseen: back === 0 && !!left.isTwin, isAnimated })
  })
}
