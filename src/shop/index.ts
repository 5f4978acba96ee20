/*
 * Gathers what the shop offers to the rest of the program. The trial popup, the check-in reminder
 * and the purchase code stay behind dynamic imports, so importing from here doesn't load them at
 * once.
 */
import { untilLoaded } from '@/platform/untilLoaded'
import { unasked } from '@/ui/lazy/onDemand'

export { loadStatus, reportTask } from './checkin/client'
export { default as VipCard } from './offers/VipCard.vue'
export { takeTrialSeconds } from './offers/trialInfo'
export { default as WinbackPopup } from './offers/WinbackPopup.vue'

export const TrialPopup = unasked(() => import('./offers/TrialPopup.vue'))
export const CheckinRemind = unasked(() => import('./offers/CheckinRemind.vue'))

/** Delivers what was paid for before. */
export const startPurchases = async () =>
  (await untilLoaded(() => import('./purchase'))).startStore()
