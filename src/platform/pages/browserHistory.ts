interface EntryState {
  /** All pages up to the entry's own. */
  urls: string[]
  /** Lies above the entry of a page with none below, see `catchWayOut`. */
  isCatch?: boolean
}

const entry = (): Partial<EntryState> => history.state ?? {}

/** How many steps back lead out of the app. */
const depth = () => (entry().urls?.length ?? 0) + (entry().isCatch ? 1 : 0)
let depthBefore = 0

function write(how: HistoryWrite, state: EntryState) {
  history[how](state, '', state.urls.at(-1))
  depthBefore = depth()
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
  if (urls && isCatch) write('replaceState', { urls })
}

/** Leaves the app, or does nothing where nothing lies below. */
export const leave = () => history.back()

export type HistoryWrite = 'pushState' | 'replaceState'

export function writeHistory(how: HistoryWrite, urls: string[]) {
  const { isCatch } = entry()
  // A page that opens takes the place of the catch.
  if (how === 'pushState' && isCatch) write('replaceState', { urls })
  else write(how, { urls, isCatch })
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
  write('replaceState', { urls })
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
  /** The browser has shown the change with a movement of its own. */
  isAnimated: boolean
}

/** Calls for the browser's own back and forward, not for `step`. */
export function onBrowserStep(hook: (step: BrowserStep) => void) {
  window.addEventListener('popstate', ({ hasUAVisualTransition: isAnimated }) => {
    const back = depthBefore - depth()
    depthBefore = depth()
    if (arrived) arrived()
    else hook({ back, isAnimated })
  })
}
