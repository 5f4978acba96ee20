/*
 * Takes the user from a row of the chat list to the page behind it: a story's player, a galgame's
 * title page or the chat with a role. Each way ends in `open`, which looks at the session first
 * and navigates only for a signed-in account that isn't banned.
 */
import { useSession } from '@/account'
import { t, tify } from '@/i18n'
import { navigateTo, reLaunch, type PagePreview, type PageUrl } from '@/platform/pages'
import { formatTimestamp } from '@/ui/format/dates'
import { modal } from '@/ui/dialogs/dialog'
import { isStory, type ConversationItem } from './conversation'

export const openRoleChat = (roleId: string | number, preview: PagePreview) =>
  open(`/pages/chat/chat?roleId=${roleId}`, preview)

export function openConversation(item: ConversationItem) {
  const { premiseId, conversationId, itemType, projectId, conversationRoleId = '' } = item
  // Stories are told apart by `isStory`, before `itemType` is looked at.
  if (isStory(item))
    return open(`/pages/story/player?premiseId=${premiseId}&conversationId=${conversationId}`)
  if (itemType === 'galgame') return open(`/pages/galgame/title?projectId=${projectId}`)
  return openRoleChat(conversationRoleId, {
    title: tify(item.title || item.roleName || ''),
    avatar: item.avatar || item.roleAvatar,
  })
}

/** Opens a page of the user's own, unless the account may not go there. */
async function open(url: PageUrl, preview?: PagePreview) {
  const { hasLogin, accountId, userInfo } = useSession()
  // Being signed in is not enough: without an `accountId` the user goes to the login page too.
  if (!hasLogin || !accountId) {
    await modal.alert({
      title: t('mine.main.notLoggedInTitle'),
      content: t('mine.main.loginPrompt'),
    })
    // Waits until the alert is closed, so that the user can read why the page changes.
    return reLaunch('/pages/login/verify-login')
  }
  if (!userInfo.isForbid) return navigateTo(url, preview)
  const { forbidReason: reason, forbidEndTime } = userInfo
  const time = formatTimestamp(Number(forbidEndTime))
  return modal.alert({
    title: t('chat.accountBanned'),
    content: t('chat.bannedReason', { reason, time }),
  })
}
