import type { PageEntry } from './types'

export type { PageEntry, PageRoute } from './types'

type Hook = () => void

const missing = (): never => {
  throw new Error('The page stack is not built yet')
}

/** Opens a page that is no tab page on top. `url` is "/pages/…?key=value". Resolves when it shows. */
export const navigateTo = (_url: string): Promise<void> => missing()
/** Replaces the top page. */
export const redirectTo = (_url: string): Promise<void> => missing()
/** Closes everything and opens one page. */
export const reLaunch = (_url: string): Promise<void> => missing()
/** Shows a tab page and closes every page that is none. */
export const switchTab = (_url: string): Promise<void> => missing()
/** Rejects when there is no page to go back to. */
export const navigateBack = (_pages = 1): Promise<void> => missing()

/** The open pages from bottom to top, the shown tab page first. Reactive. */
export const pageStack = (): readonly PageEntry[] => missing()
/** The page that the calling component belongs to. */
export const usePage = (): PageEntry => missing()

/** Hooks of a page; any component of the page may use them, during its setup. */
export const onLoad = (_hook: (query: Readonly<Record<string, string>>) => void) => missing()
export const onShow = (_hook: Hook) => missing()
export const onReady = (_hook: Hook) => missing()
export const onHide = (_hook: Hook) => missing()
export const onUnload = (_hook: Hook) => missing()
export const onPageScroll = (_hook: (event: { scrollTop: number }) => void) => missing()
export const onReachBottom = (_hook: Hook) => missing()
/** Returning true refuses to go back. */
export const onBackPress = (_hook: () => boolean | void) => missing()
