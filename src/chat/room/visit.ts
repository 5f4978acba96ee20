import { useSession } from '@/account'
import { ga4Events } from '@/analytics/events'
import { storage } from '@/platform/storage'
import { markRoleViewed } from '../follow'
import type { ChatRoom } from './room'

/** What the service and the next sign-in learn from the opening of a room. */
export function noteVisit({ roleId, page }: ChatRoom) {
  const { source = 'direct', inviteCode } = page.query
  ga4Events.reportCustomEvent('chat_page_enter', { roleId, source })
  if (useSession().hasLogin) void markRoleViewed(roleId)
  if (inviteCode) keepInviteCode(inviteCode)
}

/** For the next sign-in. */
function keepInviteCode(inviteCode: string) {
  try {
    storage.set('inviteCode', inviteCode)
  } catch (error) {
    console.warn('The invite code could not be kept:', error)
  }
}
