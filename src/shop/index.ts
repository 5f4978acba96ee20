import { device } from '@/platform/device'

export { default as CheckinRemind } from './CheckinRemind'
export { default as TrialPopup } from './TrialPopup'
export { default as WinbackPopup } from './WinbackPopup'

/** Delivers what was paid for before. A browser has no store, and loads nothing for one. */
export async function startPurchases() {
  if (device.platform !== 'web') await (await import('./purchase')).startStore()
}
