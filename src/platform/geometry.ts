import { systemInfo } from './device'

const headerBand = 44

/** Each function reads the system anew. px are the screen's, rpx the 750 units of the column. */
export const getWindowWidth = () => systemInfo().windowWidth
export const getStatusBarHeight = () => systemInfo().statusBarHeight
export const pxToRpx = (px: number) => (750 * px) / getWindowWidth()
export const rpxToPx = (rpx: number) => (rpx * getWindowWidth()) / 750

/** How far the status bar and the notch reach down. */
export const calcSafeTopPx = getStatusBarHeight
export const calcSafeTopRpx = () => pxToRpx(calcSafeTopPx())
/** Where content below a page's header band begins. */
export const getNavBarTopPx = () => calcSafeTopPx() + headerBand
export const getNavBarTopRpx = () => pxToRpx(getNavBarTopPx())
export const getContentTopRpx = (extra = 72) => calcSafeTopRpx() + extra

/** What the home indicator takes at the bottom. */
export const getSafeBottomPx = () => systemInfo().safeAreaInsets.bottom
export const getSafeBottomRpx = () => pxToRpx(getSafeBottomPx())

/** Each counts from the attempt before it. */
export const SAFE_TOP_RETRY_DELAYS = [16, 50, 100, 200, 400, 800, 1600]

const windowEvents = ['resize', 'orientationchange', 'pageshow']

interface WatchOptions {
  read: () => number
  onChange: (value: number) => void
  /** Some devices report 0 for a moment after a page opens. */
  retryUntilNonZero?: boolean
  target?: Pick<EventTarget, 'addEventListener' | 'removeEventListener'>
}

/** Keeps a measure of the screen current until the returned function is called. */
export function watchSafeTop(options: WatchOptions): () => void {
  const { read, onChange, retryUntilNonZero = false, target = window } = options
  const delays = [...SAFE_TOP_RETRY_DELAYS]
  let last: number | undefined
  let timer: ReturnType<typeof setTimeout> | undefined

  function sample(): number {
    const measured = read()
    const value = measured > 0 && Number.isFinite(measured) ? measured : 0
    if (value !== last) onChange((last = value))
    return value
  }

  function sampleUntilNonZero() {
    if (sample() === 0 && delays.length) timer = setTimeout(sampleUntilNonZero, delays.shift())
  }

  if (retryUntilNonZero) sampleUntilNonZero()
  else sample()
  for (const event of windowEvents) target.addEventListener(event, sample)
  return () => {
    clearTimeout(timer)
    for (const event of windowEvents) target.removeEventListener(event, sample)
  }
}
