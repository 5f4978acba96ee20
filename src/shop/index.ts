import { onDemand } from '@/ui/onDemand'

export { reportTask } from './checkin/client'
export { default as VipCard } from './offers/VipCard.vue'
export { default as WinbackPopup } from './offers/WinbackPopup.vue'

export const TrialPopup = onDemand(() => import('./offers/TrialPopup.vue'))
export const CheckinRemind = onDemand(() => import('./offers/CheckinRemind.vue'))

/** Delivers what was paid for before. */
export const startPurchases = async () => (await import('./purchase')).startStore()
