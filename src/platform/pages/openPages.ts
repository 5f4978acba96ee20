import { computed, shallowReactive, shallowRef, type Component } from 'vue'
import { parseAddress } from './address'
import type { PageEntry, PageRoute } from './types'

/** An entry as the stack itself sees it. */
export interface OpenPage extends PageEntry {
  element: HTMLElement | undefined
  scroller: HTMLElement | undefined
  /** Absent until the page first shows: after a reload, the pages below the top one are only known. */
  component: Component | undefined
  back: Set<() => boolean | void>
}

/** The pages from bottom to top. The shown tab page, if any, is the first. */
export const stack = shallowRef<readonly OpenPage[]>([])
/** Tab pages that were visited, by path. They stay alive while another tab shows. */
export const tabs = shallowReactive(new Map<string, OpenPage>())

const top = computed(() => stack.value.at(-1))

/** Everything that is mounted. The order never changes, since moving an element resets it. */
export const mounted = computed(() =>
  [...tabs.values(), ...stack.value.filter((page) => !page.route.tab)].filter(
    (page) => page.component,
  ),
)

let lastId = 0

/** Adds no history and loads nothing; a tab page that is alive is used again. */
export function pageFor(route: PageRoute, url: string): OpenPage {
  const alive = tabs.get(route.path)
  if (alive) return alive
  const page: OpenPage = shallowReactive({
    id: ++lastId,
    route,
    url,
    query: parseAddress(url).query,
    title: undefined,
    element: undefined,
    scroller: undefined,
    component: undefined,
    back: new Set<() => boolean | void>(),
    get visible() {
      return top.value === page
    },
  })
  if (route.tab) tabs.set(route.path, page)
  return page
}

type Frame = HTMLElement | null

export function setFrame(page: OpenPage, element: Frame, scroller: Frame) {
  page.element = element ?? undefined
  page.scroller = scroller ?? undefined
}
