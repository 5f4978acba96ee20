/*
 * The entrance to sharing, which imports the sheet's code on demand.
 */
import { onDemand } from '@/ui/lazy/onDemand'

export { buildShareUrl } from './links'
export type { ShareSubject } from './subject'

export const ShareSheet = onDemand(() => import('./ShareSheet.vue'))
