import { withTexts } from '@/i18n'
import { onDemand } from '@/ui/onDemand'

export { buildShareUrl } from './links'
export type { ShareSubject } from './subject'

export const ShareSheet = onDemand(
  withTexts(['sharing', 'chatRoom', 'roomTools'], () => import('./ShareSheet.vue')),
)
