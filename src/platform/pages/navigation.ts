import { nextTick, watch, watchEffect } from 'vue'
import { fetchAhead } from '../lazyCode'
import { findRoute, parseAddress } from './address'
import { arrive, arriveUnnoticed, begin } from './arrival'
import {
  catchWayOut,
  dropCatchOfReload,
  onBrowserStep,
  step,
  urlsInHistory,
  writeHistory,
  type BrowserStep,
  type HistoryWrite,
} from './browserHistory'
import { closeTopLayer, topLayer } from './layers'
import { createPage, pageFor, showPages, stack, type OpenPage } from './openPages'
import { slide, type Slide } from './slide'
import {
  NavigationError,
  type PageEntry,
  type PagePreview,
  type PageRoute,
  type PageUrl,
} from './types'

interface PageSettings {
  /** The first one opens when an address names no page. */
  routes: readonly PageRoute[]
  /** The document's title, which follows the shown page and everything that this reads. */
  titleOf: (page: PageEntry) => string
}

let settings: PageSettings

/** Takes the route table and opens the page that the address names. */
export async function installPages(given: PageSettings): Promise<void> {
  settings = given
  watchEffect(() => {
    const page = stack.value.at(-1)
    if (!page) return
    document.title = settings.titleOf(page)
    // Screen readers say it when the page takes the focus.
    if (page.element) page.element.ariaLabel = page.preview?.title || document.title
  })
  watch(needsCatch, () => inTurn('catchWayOut', async () => {}))
  onBrowserStep((step) => void inTurn('followBrowser', () => followBrowser(step)))
  dropCatchOfReload()
  const pages = (urlsInHistory() ?? [location.pathname + location.search]).map(pageAt)
  await inTurn('installPages', () => show(pages, { write: 'replaceState' }))
}

/** Pages on their way to the top: the second tap of a double tap joins the first. */
const opening = new Map<string, Promise<void>>()

/**
 * Opens a page that is no tab page on top. `url` is "/pages/…?key=value". Resolves when its frame
 * stands, with what is known of the page already; the page itself follows as soon as it can.
 */
export function navigateTo(url: PageUrl, preview?: PagePreview): Promise<void> {
  const underway = opening.get(url)
  if (underway) return underway
  const turn = inTurn('navigateTo', () =>
    show([...stack.value, newPage(url, preview)], { write: 'pushState', slide: 'in' }),
  )
  opening.set(
    url,
    turn.finally(() => opening.delete(url)),
  )
  return opening.get(url)!
}

/** Replaces the top page by one that is no tab page. */
export const redirectTo = (url: PageUrl): Promise<void> =>
  inTurn('redirectTo', () =>
    show([...stack.value.slice(0, -1), newPage(url)], { write: 'replaceState' }),
  )

/** Closes everything, tab pages too, and opens one page. */
export const reLaunch = (url: PageUrl): Promise<void> =>
  inTurn('reLaunch', async () => {
    const page = createPage(known(url), url)
    await step(1 - stack.value.length)
    await show([page], { write: 'replaceState', closesTabs: true })
  })

/** Shows a tab page and closes every page that is none. */
export const switchTab = (url: PageUrl): Promise<void> =>
  inTurn('switchTab', async () => {
    const route = known(url)
    if (!route.tab) throw new Error(`${url} is no tab page`)
    await step(1 - stack.value.length)
    await show([pageFor(route, url)], { write: 'replaceState' })
  })

/** Rejects when there is no page to go back to. A page that refuses simply stays. */
export const navigateBack = (pages = 1): Promise<void> =>
  inTurn('navigateBack', async () => {
    if (refusesToLeave()) return
    const depth = stack.value.length - 1
    if (depth < 1) throw new Error('there is no page below')
    const target = Math.max(depth - pages, 0)
    await step(target - depth)
    await show(stack.value.slice(0, target + 1), { slide: 'out' })
  })

/**
 * Closes a page, with what lies above it. Those below begin anew as after a reload: what they show
 * may belong to somebody else by now.
 */
export const closeAndReopen = (page: PageEntry): Promise<void> =>
  inTurn('closeAndReopen', async () => {
    const below = stack.value.slice(0, stack.value.indexOf(page as OpenPage))
    await step(below.length - stack.value.length)
    await show(
      below.map(({ route, url }) => pageFor(route, url)),
      { slide: 'out' },
    )
  })

/** Has a page open by another address from now on, after a reload say. It stays as it is. */
export const readdress = (page: PageEntry, url: PageUrl): Promise<void> =>
  inTurn('readdress', async () => {
    ;(page as OpenPage).url = url
    writeHistory('replaceState', openUrls())
  })

/** Whether a link from outside leads to a page of the app. */
export const isPageUrl = (url: string): url is PageUrl =>
  url.startsWith('/') && !!findRoute(settings.routes, url)

/** Loads a page that is about to be opened, with what it shows first. */
export async function preloadPage(url: PageUrl): Promise<void> {
  await begin({ route: known(url), url })
}

/** Fetches the code of a page that may be opened some time. */
export const preloadCode = (url: PageUrl): Promise<void> =>
  fetchAhead(() => known(url).component(parseAddress(url).query))

let line: Promise<unknown> = Promise.resolve()

/** The browser answers a step through its history late, so navigations wait for one another. */
function inTurn(name: string, navigation: () => Promise<void>): Promise<void> {
  const turn = line.then(navigation).catch((cause) => {
    throw new NavigationError(name, cause)
  })
  line = turn.catch(() => {}).then(() => catchWayOut(needsCatch(), openUrls()))
  return turn
}

const needsCatch = () => stack.value.length === 1 && !!topLayer()

function known(url: string): PageRoute {
  const route = findRoute(settings.routes, url)
  if (!route) throw new Error(`${url} is not a page`)
  return route
}

function newPage(url: string, preview?: PagePreview): OpenPage {
  const route = known(url)
  if (route.tab) throw new Error(`${url} is a tab page`)
  return createPage(route, url, preview)
}

/** An address that names no page leads to the start. */
function pageAt(url: string): OpenPage {
  const start = settings.routes[0]!
  const route = findRoute(settings.routes, url)
  return route ? pageFor(route, url) : createPage(start, `/${start.path}`)
}

interface Manner {
  write?: HistoryWrite
  slide?: Slide
  closesTabs?: boolean
}

async function show(pages: OpenPage[], manner: Manner) {
  const page = pages.at(-1)!
  if (manner.slide !== 'in') await arriveUnnoticed(page)
  await slide(manner.slide, () => {
    showPages(pages, manner)
    if (manner.write) writeHistory(manner.write, openUrls())
    return nextTick()
  })
  void arrive(page)
}

const openUrls = () => stack.value.map((page) => page.url)

/** What opened last is asked first. */
function refusesToLeave(): boolean {
  return [...stack.value.at(-1)!.refusals].reverse().some((hook) => hook() === true)
}

/** After the browser's own back or forward: shows the page that the browser stands on. */
async function followBrowser({ back, isUnseen, isAnimated }: BrowserStep) {
  const urls = urlsInHistory()
  if (!urls) return writeHistory('replaceState', openUrls())
  if (back > 0 && (closeTopLayer() || refusesToLeave())) return step(back)
  if (isUnseen) return history.back()
  const open = stack.value
  const pages = urls.map((url, index) => open[index] ?? pageAt(url))
  const isOther = pages.length !== open.length
  await show(pages, { slide: isOther && !isAnimated ? (back > 0 ? 'out' : 'in') : undefined })
}
