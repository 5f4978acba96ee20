import { keepInviteCode, useSession } from '@/account'
import { ga4Events } from '@/analytics/events'
import { markRoleViewed } from '../follow'
import type { ChatRoom } from './room'

/** What the service and the next sign-in learn from the opening of a room. */
export function noteVisit({ roleId, page }: ChatRoom) {
  const { source = 'direct', inviteCode } = page.query
  ga4Events.reportCustomEvent('chat_page_enter', { roleId, source })
  if (useSession().hasLogin) void markRoleViewed(roleId)
  keepInviteCode(inviteCode)
}
