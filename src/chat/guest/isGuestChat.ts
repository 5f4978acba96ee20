import { keptChatWith, useSession } from '@/account'
import type { PageQuery } from '@/platform/pages'

/** Who has a friend's link talks without an account, and so goes on wherever they meet the role again. */
export const isGuestChat = ({ inviteCode, roleId = '' }: PageQuery) =>
  !useSession().hasLogin && (!!inviteCode || isBegunAsGuest(roleId))

function isBegunAsGuest(roleId: string): boolean {
  const chat = keptChatWith(roleId)
  return !!chat?.conversationId && !chat.accountId
}
