import { stack } from './openPages'
import type { PageEntry } from './types'

export {
  type PageEntry,
  type PagePreview,
  type PageQuery,
  type PageRoute,
  type PageUrl,
} from './types'
export {
  closeAndReopen,
  installPages,
  isPageUrl,
  navigateBack,
  navigateTo,
  preloadCode,
  preloadPage,
  readdress,
  redirectTo,
  reLaunch,
  switchTab,
} from './navigation'
export { linkToPlace } from './address'
export { followLink } from './followLink'
export { closeOnBack } from './layers'
export {
  onBackPress,
  onHide,
  onReconnect,
  onLoad,
  onPageScroll,
  onReady,
  onShow,
  onUnload,
  useInSight,
  usePage,
} from './hooks'

/** The open pages from bottom to top, the shown tab page first. Reactive. */
export const pageStack = (): readonly PageEntry[] => stack.value
