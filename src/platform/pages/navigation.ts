import { nextTick, watchEffect } from 'vue'
import { findRoute, parseAddress } from './address'
import { pageFor, stack, tabs, type OpenPage } from './openPages'
import type { NavigationFailure, PageEntry, PageRoute } from './types'

interface PageSettings {
  /** The first one opens when an address names no page. */
  routes: readonly PageRoute[]
  /** Loads what a page needs beside its code. */
  prepare?: (route: PageRoute) => Promise<unknown>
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
  window.addEventListener('popstate', () => {
    if (arrived) arrived()
    else void inTurn(followBrowser)
  })
  await inTurn(async () => {
    const urls = urlsInHistory() ?? [location.pathname + location.search]
    const pages = urls.map(pageAt)
    await build(pages.at(-1)!)
    await show(pages)
    writeHistory('replaceState')
  })
}

export const navigateTo = (url: string): Promise<void> =>
  inTurn(async () => {
    const page = await openable('navigateTo', url)
    await show([...stack.value, page], 'pushState')
  })

export const redirectTo = (url: string): Promise<void> =>
  inTurn(async () => {
    const page = await openable('redirectTo', url)
    await show([...stack.value.slice(0, -1), page], 'replaceState')
  })

export const reLaunch = (url: string): Promise<void> =>
  inTurn(async () => {
    const route = known('reLaunch', url)
    await load(route)
    await step(1 - stack.value.length)
    tabs.clear()
    const page = pageFor(route, url)
    await build(page)
    await show([page], 'replaceState')
  })

export const switchTab = (url: string): Promise<void> =>
  inTurn(async () => {
    const route = known('switchTab', url)
    if (!route.tab) fail('switchTab', `${url} is no tab page`)
    const page = pageFor(route, url)
    await build(page)
    await step(1 - stack.value.length)
    await show([page], 'replaceState')
  })

export const navigateBack = (pages = 1): Promise<void> =>
  inTurn(async () => {
    const depth = stack.value.length - 1
    if (depth < 1) fail('navigateBack', 'there is no page below')
    if (refusesToLeave()) return
    await step(-Math.min(pages, depth))
    await followBrowser()
  })

/** Loads a page's code, texts and first data before it is asked for. */
export async function preloadPage(url: string): Promise<void> {
  const route = findRoute(settings.routes, url)
  if (!route) return
  const module = await load(route)
  await module.preload?.(parseAddress(url).query)
}

let line: Promise<unknown> = Promise.resolve()

/** The browser answers a step through its history late, so navigations wait for one another. */
function inTurn<Result>(navigation: () => Promise<Result>): Promise<Result> {
  const turn = line.then(navigation)
  line = turn.catch(() => {})
  return turn
}

function fail(action: string, reason: string): never {
  throw { errMsg: `${action}:fail ${reason}` } satisfies NavigationFailure
}

function known(action: string, url: string): PageRoute {
  return findRoute(settings.routes, url) ?? fail(action, `${url} is not a page`)
}

async function openable(action: string, url: string): Promise<OpenPage> {
  const route = known(action, url)
  if (route.tab) fail(action, `${url} is a tab page`)
  const page = pageFor(route, url)
  await build(page)
  return page
}

/** An address that names no page leads to the start. */
function pageAt(url: string): OpenPage {
  const route = findRoute(settings.routes, url)
  return route ? pageFor(route, url) : pageFor(settings.routes[0]!, `/${settings.routes[0]!.path}`)
}

async function load(route: PageRoute) {
  const [module] = await Promise.all([route.component(), settings.prepare?.(route)])
  return module
}

async function build(page: OpenPage) {
  page.component ??= (await load(page.route)).default
}

async function show(pages: OpenPage[], write?: 'pushState' | 'replaceState') {
  stack.value = pages
  if (write) writeHistory(write)
  await nextTick()
}

/** Each history entry names all pages up to its own, so that a reload knows the whole stack. */
function writeHistory(write: 'pushState' | 'replaceState') {
  const urls = stack.value.map((page) => page.url)
  history[write]({ urls }, '', urls.at(-1))
}

const urlsInHistory = (): string[] | undefined => history.state?.urls

let arrived: (() => void) | undefined

/** Moves through the browser's history. It drops old entries, so a long step may never arrive. */
async function step(delta: number) {
  if (!delta) return
  await new Promise<void>((resolve) => {
    arrived = resolve
    setTimeout(resolve, 1000)
    history.go(delta)
  })
  arrived = undefined
}

function refusesToLeave(): boolean {
  return [...(stack.value.at(-1)?.back ?? [])].some((hook) => hook() === true)
}

/** Makes the stack match the entry that the browser stands on. */
async function followBrowser() {
  const urls = urlsInHistory()
  if (!urls) return writeHistory('replaceState')
  const open = stack.value
  const pages = urls.map((url, index) => {
    const page = open[index]
    const isKept = page && (index < urls.length - 1 || page.url === url)
    return isKept ? page : pageAt(url)
  })
  await build(pages.at(-1)!)
  await show(pages)
}
