import { t } from '@/i18n'
import { toast } from '@/ui/dialogs/toast'
import { loginCheck } from '@/account'
import type { ChatRoom } from '../room'

export const notifyTimelineMutationBlocked = () => toast(t('chat.operationPending'))

/** Whether the user may change the timeline now. If not, it is said why. */
export function mayChangeTimeline({ session }: ChatRoom): boolean {
  if (!loginCheck()) return false
  if (session.isTimelineMutationBlocked) notifyTimelineMutationBlocked()
  return !session.isTimelineMutationBlocked
}
