import {
  inject,
  nextTick,
  onBeforeMount,
  onBeforeUnmount,
  onMounted,
  watch,
  type InjectionKey,
} from 'vue'
import { watchLine } from '../line'
import type { OpenPage } from './openPages'
import type { PageEntry } from './types'

export const pageKey: InjectionKey<OpenPage> = Symbol('page')

type Hook = () => void

function ownPage(): OpenPage {
  const page = inject(pageKey, undefined)
  if (!page) throw new Error('Only a component inside a page has a page')
  return page
}

/** The page that the calling component belongs to. */
export const usePage = (): PageEntry => ownPage()

/** Whether nothing covers the page of the calling component. What belongs to none is always in sight. */
export function useInSight(): () => boolean {
  const page = inject(pageKey, undefined)
  return () => page?.visible ?? true
}

/** Hooks of a page; any component of the page may use them, during its setup. */
export function onLoad(hook: (query: Readonly<Record<string, string>>) => void) {
  const { query } = ownPage()
  onBeforeMount(() => hook(query))
}

export function onShow(hook: Hook) {
  const page = ownPage()
  onMounted(() => page.visible && hook())
  watch(
    () => page.visible,
    (visible) => visible && hook(),
    { flush: 'post' },
  )
}

/**
 * When the network is back, to ask again for what did not come. A page that is covered hears of it
 * when it shows again. `PagedList` and pictures need no help.
 */
export function onReconnect(hook: Hook) {
  const page = ownPage()
  let isDue = false
  function tell() {
    isDue = !page.visible
    if (page.visible) hook()
  }
  onBeforeUnmount(watchLine(tell))
  onShow(() => isDue && tell())
}

/** Once, when the page has been drawn and shown. */
export function onReady(hook: Hook) {
  onMounted(() => nextTick(hook))
}

/** When another page or tab covers this one. A page that closes gets `onUnload` alone. */
export function onHide(hook: Hook) {
  const page = ownPage()
  watch(
    () => page.visible,
    (visible) => visible || hook(),
    { flush: 'post' },
  )
}

/** When the page closes. */
export function onUnload(hook: Hook) {
  onBeforeUnmount(hook)
}

export function onPageScroll(hook: (event: { scrollTop: number }) => void) {
  const page = ownPage()
  const listener = () => hook({ scrollTop: page.scroller!.scrollTop })
  onMounted(() => page.scroller!.addEventListener('scroll', listener, { passive: true }))
  onBeforeUnmount(() => page.scroller!.removeEventListener('scroll', listener))
}

/** Asked before the user goes back, by the page's own button or the browser's. True refuses. */
export function onBackPress(hook: () => boolean | void) {
  const page = ownPage()
  page.refusals.add(hook)
  onBeforeUnmount(() => page.refusals.delete(hook))
}
