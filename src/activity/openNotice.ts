import { t } from '@/i18n'
import { navigateTo } from '@/platform/pages'
import { buildRoleReviewNotificationDetail } from '@/roles'
import { askDialog } from '@/ui/dialog'
import { toast } from '@/ui/toast'
import type { InteractionNotice } from './client'
import { readModReviewNotice } from './modReview'

/** Opens what a notice is about. Nothing happens when it doesn't say. */
export async function openNotice(notice: InteractionNotice) {
  const { type, senderUserId, senderName = '', senderAvatar, roleId } = notice
  if (type === 'follow' || type === 'subscribe') {
    const known = { title: senderName, avatar: senderAvatar }
    return senderUserId && navigateTo(`/pages/mine/homePage?accountId=${senderUserId}`, known)
  }
  if (type === 'comment') return roleId && navigateTo(`/pages/chat/roleComment?roleId=${roleId}`)
  const modReview = type === 'system' && readModReviewNotice(notice)
  if (modReview) {
    if (modReview.deepLink) return navigateTo(modReview.deepLink)
    return toast(t('mod.marketplaceV2.notificationUnavailable'))
  }
  if (buildRoleReviewNotificationDetail(notice)) return showReview(notice)
  return openRoleHome(notice)
}

const openRoleHome = ({ roleId, roleName = '', roleAvatar }: InteractionNotice) =>
  roleId &&
  navigateTo(`/pages/chat/roleDetail?roleId=${roleId}`, { title: roleName, avatar: roleAvatar })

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
