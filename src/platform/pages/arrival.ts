import { askAnew } from '../lazyCode'
import { painted } from '../painted'
import { startAnewFor } from '../startAnewFor'
import { parseAddress } from './address'
import type { OpenPage } from './openPages'
import type { PageModule } from './types'

/** A page that is there by then needs no frame; in milliseconds. */
const unnoticed = 100

type Address = Pick<OpenPage, 'route' | 'url'>

/** What has begun to load for pages that are not open yet, by their address. */
const begun = new Map<string, Promise<PageModule>>()

/** Loads a page's code, and what it shows first, side by side. */
export function begin({ route, url }: Address): Promise<PageModule> {
  const underway = begun.get(url)
  if (underway) return underway
  const { query } = parseAddress(url)
  route.ahead?.(query)
  const module = route.component(query)
  begun.set(url, module)
  module.catch(() => begun.delete(url))
  return module
}

function fill(page: OpenPage, module: PageModule) {
  begun.delete(page.url)
  page.component = module.default
  page.hasFailed = false
}

/** Gives a page that is about to show the chance to come whole. */
export async function arriveUnnoticed(page: OpenPage) {
  if (page.component) return
  const late = new Promise<undefined>((pass) => setTimeout(pass, unnoticed))
  const module = await Promise.race([begin(page).catch(() => undefined), late])
  if (module) fill(page, module)
}

/**
 * Puts a page in the place of its frame. The frame is painted first, since drawing a large page
 * would hold up the answer to the tap. A page that can't be had says so, also while it is tried again
 * by itself.
 */
export async function arrive(page: OpenPage, isTapped = false) {
  if (page.component) return
  if (isTapped) {
    page.hasFailed = false
    askAnew()
  }
  try {
    await painted()
    fill(page, await begin(page))
  } catch (failure) {
    console.warn(`${page.route.path} could not be loaded`, failure)
    if (page.visible) await startAnewFor(failure, { isTapped })
    page.hasFailed = true
  }
}
