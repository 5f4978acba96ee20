import { computed, shallowReactive, shallowRef, type Component } from 'vue'
import { parseAddress } from './address'
import type { PageEntry, PagePreview, PageRoute } from './types'

/** An entry as the stack itself sees it. */
export interface OpenPage extends PageEntry {
  url: string
  element: HTMLElement | undefined
  scroller: HTMLElement | undefined
  /** False until the page first shows: after a reload, those below the top one are only known. */
  isOpened: boolean
  /** Absent while the page's code is on its way; its frame stands meanwhile. */
  component: Component | undefined
  /** The code or texts could not be had. */
  hasFailed: boolean
  /** Asked before the user goes back; one true keeps the page open. */
  refusals: Set<() => boolean | void>
}

/** The pages from bottom to top. The shown tab page, if any, is the first. */
export const stack = shallowRef<readonly OpenPage[]>([])
/** Tab pages that were visited, by path. They stay alive while another tab shows. */
const tabs = shallowReactive(new Map<string, OpenPage>())

const top = computed(() => stack.value.at(-1))

/** Everything that is mounted. The order never changes, since moving an element resets it. */
export const mounted = computed(() =>
  [...tabs.values(), ...stack.value.filter((page) => !page.route.tab)].filter(
    (page) => page.isOpened,
  ),
)

let lastId = 0

export function createPage(route: PageRoute, url: string, preview?: PagePreview): OpenPage {
  const page: OpenPage = shallowReactive({
    id: ++lastId,
    route,
    url,
    query: parseAddress(url).query,
    preview,
    title: undefined,
    element: undefined,
    scroller: undefined,
    isOpened: false,
    component: undefined,
    hasFailed: false,
    refusals: new Set<() => boolean | void>(),
    get visible() {
      return top.value === page
    },
  })
  return page
}

/** A tab page that is alive is used again. */
export const pageFor = (route: PageRoute, url: string): OpenPage =>
  tabs.get(route.path) ?? createPage(route, url)

export function showPages(pages: readonly OpenPage[], { closesTabs = false }) {
  if (closesTabs) tabs.clear()
  for (const page of pages) if (page.route.tab) tabs.set(page.route.path, page)
  pages.at(-1)!.isOpened = true
  stack.value = pages
}

export function setFrame(page: OpenPage, element: HTMLElement, scroller: HTMLElement) {
  page.element = element
  page.scroller = scroller
}
