import { PLATFORM, type Platform } from './settings'

/** Where the app runs. The one value to ask; tests may set it. */
export const device: { platform: Platform } = { platform: PLATFORM }

const appVersionCode = 180000
/** A larger window shows the app as a column of this width. */
const widestColumn = 480

interface Insets {
  top: number
  right: number
  bottom: number
  left: number
}

/** Lengths in px. Nothing is cached: a value holds for the moment it is read. */
export interface SystemInfo {
  /** The width of the phone column, which the design units divide. */
  readonly windowWidth: number
  readonly windowHeight: number
  readonly pixelRatio: number
  readonly statusBarHeight: number
  readonly safeAreaInsets: Insets
  readonly appVersionCode: number
  readonly language: string
  /** "ios" or "android"; empty elsewhere. */
  readonly osName: string
  readonly osVersion: string
}

export function systemInfo(): SystemInfo {
  return {
    windowWidth: Math.min(window.innerWidth, widestColumn),
    windowHeight: window.innerHeight,
    pixelRatio: window.devicePixelRatio,
    get statusBarHeight() {
      return measureInsets().top
    },
    get safeAreaInsets() {
      return measureInsets()
    },
    appVersionCode,
    language: navigator.language,
    ...operatingSystem(),
  }
}

/** Only a style can read the safe areas. */
function measureInsets(): Insets {
  const probe = document.createElement('div')
  const sides = ['top', 'right', 'bottom', 'left'] as const
  probe.style.cssText = `position: fixed; visibility: hidden; padding: ${sides
    .map((side) => `env(safe-area-inset-${side}, 0px)`)
    .join(' ')}`
  document.body.append(probe)
  const { paddingTop, paddingRight, paddingBottom, paddingLeft } = getComputedStyle(probe)
  const [top = 0, right = 0, bottom = 0, left = 0] = [
    paddingTop,
    paddingRight,
    paddingBottom,
    paddingLeft,
  ].map(parseFloat)
  probe.remove()
  return { top, right, bottom, left }
}

/** A phone's web view names its system in the user agent: "… CPU iPhone OS 17_2 like Mac OS X …". */
function operatingSystem() {
  const [, ios] = /(?:iPhone|CPU) OS ([\d_]+)/.exec(navigator.userAgent) ?? []
  if (ios) return { osName: 'ios', osVersion: ios.replaceAll('_', '.') }
  const [, android = ''] = /Android ([\d.]+)/.exec(navigator.userAgent) ?? []
  return { osName: android && 'android', osVersion: android }
}
