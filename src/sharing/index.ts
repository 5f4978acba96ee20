import { onDemand } from '@/ui/late/onDemand'

export { buildShareUrl } from './links'
export type { ShareSubject } from './subject'

export const ShareSheet = onDemand(() => import('./ShareSheet.vue'))
