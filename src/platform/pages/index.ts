import { stack } from './openPages'
import type { PageEntry } from './types'

export {
  NavigationError,
  PageNotLoaded,
  PageNotWanted,
  type PageEntry,
  type PageModule,
  type PageRoute,
  type PageUrl,
} from './types'
export {
  installPages,
  isPageUrl,
  navigateBack,
  navigateTo,
  preloadPage,
  redirectTo,
  reLaunch,
  switchTab,
} from './navigation'
export {
  onBackPress,
  onHide,
  onLoad,
  onPageScroll,
  onReachBottom,
  onReady,
  onShow,
  onUnload,
  usePage,
} from './hooks'

/** The open pages from bottom to top, the shown tab page first. Reactive. */
export const pageStack = (): readonly PageEntry[] => stack.value
