import { t } from '@/i18n'
import { navigateTo } from '@/platform/pages'
import { buildRoleReviewNotificationDetail } from '@/review'
import { askDialog } from '@/ui/dialogs/dialog'
import { toast } from '@/ui/dialogs/toast'
import type { InteractionNotice, NoticeType } from './client'
import { readModReviewNotice } from './modReview'

const openings: Record<NoticeType, (notice: InteractionNotice) => unknown> = {
  follow: openSender,
  subscribe: openSender,
  like: openRoleHome,
  comment: ({ roleId }) => roleId && navigateTo(`/pages/chat/roleComment?roleId=${roleId}`),
  system: openReview,
}

/** Opens what a notice is about. Nothing happens when it doesn't say. */
export const openNotice = (notice: InteractionNotice) =>
  (openings[notice.type] ?? openRoleHome)(notice)

function openSender({ senderUserId, senderName = '', senderAvatar }: InteractionNotice) {
  const known = { title: senderName, avatar: senderAvatar }
  return senderUserId && navigateTo(`/pages/mine/homePage?accountId=${senderUserId}`, known)
}

function openReview(notice: InteractionNotice) {
  const modReview = readModReviewNotice(notice)
  if (!modReview)
    return buildRoleReviewNotificationDetail(notice) ? showReview(notice) : openRoleHome(notice)
  if (modReview.deepLink) return navigateTo(modReview.deepLink)
  return toast(t('mod.marketplaceV2.notificationUnavailable'))
}

function openRoleHome({ roleId, roleName = '', roleAvatar }: InteractionNotice) {
  const known = { title: roleName, avatar: roleAvatar }
  return roleId && navigateTo(`/pages/chat/roleDetail?roleId=${roleId}`, known)
}

async function showReview(notice: InteractionNotice) {
  const { title, reason, description } = buildRoleReviewNotificationDetail(notice)!
  const content = reason ? `${t('roleReview.rejectReasonTitle')}\n${reason}` : description
  const answer = await askDialog(
    notice.roleId
      ? { title, content, confirmText: t('view'), cancelText: t('main.cancel') }
      : { title, content, confirmText: t('common.confirm'), showCancel: false },
  )
  if (answer === 'confirmed') await openRoleHome(notice)
}
