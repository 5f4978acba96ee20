import { nextTick, watchEffect } from 'vue'
import { findRoute, parseAddress } from './address'
import {
  onBrowserStep,
  step,
  urlsInHistory,
  writeHistory,
  type HistoryWrite,
} from './browserHistory'
import { openInNewerBuild } from './newerBuild'
import { createPage, pageFor, showPages, stack, type OpenPage } from './openPages'
import {
  NavigationError,
  PageNotLoaded,
  PageNotWanted,
  type PageEntry,
  type PageRoute,
  type PageUrl,
} from './types'

interface PageSettings {
  /** The first one opens when an address names no page. */
  routes: readonly PageRoute[]
  /** Loads what a page needs beside its code. */
  prepare?: (route: PageRoute) => Promise<unknown>
  /** Closes what lies over all pages, if anything does. The browser's own way back asks it first. */
  closeOverlay?: () => boolean
  /** The document's title, which follows the shown page and everything that this reads. */
  titleOf: (page: PageEntry) => string
}

let settings: PageSettings

/** Takes the route table and opens the page that the address names. */
export async function installPages(given: PageSettings): Promise<void> {
  settings = given
  watchEffect(() => {
    const page = stack.value.at(-1)
    if (page) document.title = settings.titleOf(page)
  })
  onBrowserStep(() => {
    giveUpLoading()
    void inTurn('followBrowser', followBrowser)
  })
  const pages = (urlsInHistory() ?? [location.pathname + location.search]).map(pageAt)
  await inTurn('installPages', () => showFirst(pages))
}

/** There is no other page yet that the user could go to, so it tries until it can. */
async function showFirst(pages: OpenPage[]): Promise<void> {
  try {
    await show(pages, 'replaceState')
  } catch (failure) {
    console.error('The first page could not be opened', failure)
    await new Promise((resolve) => setTimeout(resolve, 1000))
    await showFirst(pages)
  }
}

/** Pages on their way to the top: the second tap of a double tap joins the first. */
const opening = new Map<string, Promise<void>>()

/** Opens a page that is no tab page on top. `url` is "/pages/…?key=value". Resolves when it shows. */
export function navigateTo(url: PageUrl): Promise<void> {
  const underway = opening.get(url)
  if (underway) return underway
  const turn = inTurn('navigateTo', () => show([...stack.value, newPage(url)], 'pushState'))
  opening.set(
    url,
    turn.finally(() => opening.delete(url)),
  )
  return opening.get(url)!
}

/** Replaces the top page by one that is no tab page. */
export const redirectTo = (url: PageUrl): Promise<void> =>
  inTurn('redirectTo', () => show([...stack.value.slice(0, -1), newPage(url)], 'replaceState'))

/** Closes everything, tab pages too, and opens one page. */
export function reLaunch(url: PageUrl): Promise<void> {
  giveUpLoading()
  return inTurn('reLaunch', async () => {
    const page = createPage(known(url), url)
    await build(page)
    await step(1 - stack.value.length)
    await show([page], 'replaceState', 'withoutTabs')
  })
}

/** Shows a tab page and closes every page that is none. */
export function switchTab(url: PageUrl): Promise<void> {
  giveUpLoading()
  return inTurn('switchTab', async () => {
    const route = known(url)
    if (!route.tab) throw new Error(`${url} is no tab page`)
    const page = pageFor(route, url)
    await build(page)
    await step(1 - stack.value.length)
    await show([page], 'replaceState')
  })
}

/** Rejects when there is no page to go back to. A page that refuses simply stays. */
export function navigateBack(pages = 1): Promise<void> {
  giveUpLoading()
  return inTurn('navigateBack', async () => {
    const depth = stack.value.length - 1
    if (depth < 1) throw new Error('there is no page below')
    if (refusesToLeave()) return
    const target = Math.max(depth - pages, 0)
    await build(stack.value[target]!)
    await step(target - depth)
    await show(stack.value.slice(0, target + 1))
  })
}

/** Whether a link from outside leads to a page of the app. */
export const isPageUrl = (url: string): url is PageUrl =>
  url.startsWith('/') && !!findRoute(settings.routes, url)

/** Loads a page's code, texts and first data before it is asked for. */
export async function preloadPage(url: PageUrl): Promise<void> {
  const module = await load(known(url))
  await module.preload?.(parseAddress(url).query)
}

let line: Promise<unknown> = Promise.resolve()

/** The browser answers a step through its history late, so navigations wait for one another. */
function inTurn(name: string, navigation: () => Promise<void>): Promise<void> {
  const turn = line.then(navigation).catch((cause) => {
    throw new NavigationError(name, cause)
  })
  line = turn.catch(() => {})
  return turn
}

function known(url: string): PageRoute {
  const route = findRoute(settings.routes, url)
  if (!route) throw new Error(`${url} is not a page`)
  return route
}

function newPage(url: string): OpenPage {
  const route = known(url)
  if (route.tab) throw new Error(`${url} is a tab page`)
  return createPage(route, url)
}

/** An address that names no page leads to the start. */
function pageAt(url: string): OpenPage {
  const start = settings.routes[0]!
  const route = findRoute(settings.routes, url)
  return route ? pageFor(route, url) : createPage(start, `/${start.path}`)
}

async function load(route: PageRoute) {
  try {
    const [module] = await Promise.all([route.component(), settings.prepare?.(route)])
    return module
  } catch (cause) {
    throw new PageNotLoaded(`${route.path} could not be loaded`, { cause })
  }
}

/** Ends the wait for a page, so that a slow one can't hold up a user who goes elsewhere. */
let giveUpLoading = () => {}

async function build(page: OpenPage) {
  if (page.component) return
  const givenUp = new Promise<never>((_, reject) => {
    giveUpLoading = () => reject(new PageNotWanted('the user went elsewhere'))
  })
  const loading = load(page.route).catch(async (failure) => {
    await openInNewerBuild(page.url)
    throw failure
  })
  page.component = (await Promise.race([loading, givenUp])).default
}

async function show(pages: OpenPage[], write?: HistoryWrite, tabs?: 'withoutTabs') {
  await build(pages.at(-1)!)
  showPages(pages, tabs)
  if (write) writeHistory(write, openUrls())
  await nextTick()
}

const openUrls = () => stack.value.map((page) => page.url)

/** What opened last is asked first. */
function refusesToLeave(): boolean {
  return [...stack.value.at(-1)!.refusals].reverse().some((hook) => hook() === true)
}

/** After the browser's own back or forward: shows the page that the browser stands on. */
async function followBrowser() {
  const urls = urlsInHistory()
  if (!urls) return writeHistory('replaceState', openUrls())
  const open = stack.value
  const isBack = urls.length < open.length
  if (isBack && (settings.closeOverlay?.() || refusesToLeave()))
    return step(open.length - urls.length)
  const entry = history.state
  try {
    await show(urls.map((url, index) => open[index] ?? pageAt(url)))
  } catch (failure) {
    console.error('The page could not be opened', failure)
    const isStillThere = history.state === entry
    if (isStillThere) await step(open.length - urls.length)
  }
}
