import { device } from './device'
import { requireNativePlugin } from './plugins'

interface NavigationBarPlugin {
  /** Makes Android's navigation bar transparent, with the app behind it. Gives its device pixels. */
  layBehind(): number
}

/** Draws the app up to the lower edge of an Android phone. Returns the height in px to keep clear. */
export function openNavigationBar(): number | undefined {
  if (device.platform !== 'android') return
  const plugin = requireNativePlugin<NavigationBarPlugin>('VX-NavigationBar')
  return plugin && Math.round(plugin.layBehind() / window.devicePixelRatio)
}
