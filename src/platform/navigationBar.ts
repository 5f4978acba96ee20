import { device } from './device'
import { requireNativePlugin } from './plugins'

interface NavigationBarPlugin {
  /** Makes Android's navigation bar transparent, with the app behind it. Gives its device pixels. */
  layBehind(): number
}

/** Draws the app up to the lower edge of an Android phone, and keeps its content clear of the bar. */
export function openNavigationBar() {
  if (device.platform !== 'android') return
  const plugin = requireNativePlugin<NavigationBarPlugin>('VX-NavigationBar')
  if (!plugin) return
  try {
    const height = Math.round(plugin.layBehind() / window.devicePixelRatio)
    document.documentElement.style.setProperty('--safe-area-bottom', `${height}px`)
  } catch (error) {
    console.error('[App] Android 導航欄沉浸式設置失敗:', error)
  }
}
