import { navigateTo, navigateBack, pageStack, redirectTo, type PageQuery } from '@/platform/pages'
import type { TextKey } from '@/i18n'
import { novelUrlOf, openRole, type RoleDetail } from '@/roles'

/** The room from which the home was opened, if it still lies below it. */
function isRoomBelow(roleId: string): boolean {
  const below = pageStack().at(-2)
  return !!below?.route.path.endsWith('pages/chat/chat') && below.query.roleId === roleId
}

/** What the way into the chat says, or into the game of a visual novel. */
export function resolveChatCta(roleId: string, role: RoleDetail): TextKey {
  if (novelUrlOf(role)) return 'galgame.player.profile.confirm'
  if (isRoomBelow(roleId)) return 'roleDetail.ctaReturnChat'
  return role.hasConversation ? 'roleDetail.ctaContinueChat' : 'roleDetail.ctaStartChat'
}

/** Who came by a friend's link goes on with it, and needs no account to talk. */
export const chatUrlOf = (roleId: string, { inviteCode }: PageQuery) =>
  `/pages/chat/chat?roleId=${roleId}${inviteCode ? `&inviteCode=${inviteCode}` : ''}` as const

export async function openChat(roleId: string, role: RoleDetail, query: PageQuery) {
  if (novelUrlOf(role)) return openRole(role)
  if (isRoomBelow(roleId)) return navigateBack()
  const url = chatUrlOf(roleId, query)
  await redirectTo(url).catch(() => navigateTo(url))
}
