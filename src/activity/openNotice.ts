/*
 * Leads from a notice to a page, a dialog or a toast. The type picks the opening, and a type
 * missing from the table is taken to be about a role. System notices branch further, into the
 * system's own message, a mod review or a role review. Where the id that a page needs is absent,
 * the && stops before navigating.
 */
import { t, tify } from '@/i18n'
import { navigateTo } from '@/platform/pages'
import { buildRoleReviewNotificationDetail } from '@/review'
import { askDialog } from '@/ui/dialogs/dialog'
import { toast } from '@/ui/dialogs/toast'
import { viewPictures } from '@/ui/pictures/pictureViewer'
import type { InteractionNotice, NoticeType } from './client'
import { readModReviewNotice } from './modReview'

const openings: Record<NoticeType, (notice: InteractionNotice) => unknown> = {
  follow: openSender,
  subscribe: openSender,
  like: openRoleHome,
  comment: ({ roleId }) => roleId && navigateTo(`/pages/chat/roleComment?roleId=${roleId}`),
  system: (notice) => (notice.told ? openTold(notice.told) : openReview(notice)),
}

/** Opens what a notice is about. Nothing happens when it doesn't say. */
export const openNotice = (notice: InteractionNotice) =>
  (openings[notice.type] ?? openRoleHome)(notice)

function openSender({ senderUserId, senderName = '', senderAvatar }: InteractionNotice) {
  const known = { title: senderName, avatar: senderAvatar }
  return senderUserId && navigateTo(`/pages/mine/homePage?accountId=${senderUserId}`, known)
}

/** The pictures lie over the words. */
function openTold({ text, deepLink, pictures = [] }: NonNullable<InteractionNotice['told']>) {
  // Awaiting the dialog here would hold the pictures back until it is answered, so its promise is
  // returned instead.
  const shown = showWhole(t('interaction.system'), text, deepLink && (() => navigateTo(deepLink)))
  viewPictures(pictures)
  return shown
}

function openReview(notice: InteractionNotice) {
  const modReview = readModReviewNotice(notice)
  // A role review needs its detail to fill a dialog; without one the notice leads to the role, if
  // it names one.
  if (!modReview)
    return buildRoleReviewNotificationDetail(notice) ? showReview(notice) : openRoleHome(notice)
  // The link is empty when none came or when the check turned it down; then a toast is all there
  // is to show.
  if (modReview.deepLink) return navigateTo(modReview.deepLink)
  return toast(t('mod.marketplaceV2.notificationUnavailable'))
}

function openRoleHome({ roleId, roleName = '', roleAvatar }: InteractionNotice) {
  const known = { title: roleName, avatar: roleAvatar }
  return roleId && navigateTo(`/pages/chat/roleDetail?roleId=${roleId}`, known)
}

function showReview(notice: InteractionNotice) {
  // The assertion rests on openReview, which calls this only after the same lookup has found a
  // detail.
  const { title, reason, description } = buildRoleReviewNotificationDetail(notice)!
  const content = reason ? `${t('roleReview.rejectReasonTitle')}\n${reason}` : description
  return showWhole(title, content, notice.roleId ? () => openRoleHome(notice) : undefined)
}

/**
 * With something to open there are two buttons, and only "confirmed" goes on to it. Without it a
 * single button closes the matter.
 */
async function showWhole(title: string, content: string, open?: () => unknown) {
  const answer = await askDialog({
    title,
    content: tify(content),
    ...(open
      ? { confirmText: t('view'), cancelText: t('main.cancel') }
      : { confirmText: t('common.confirm'), showCancel: false }),
  })
  if (answer === 'confirmed') await open?.()
}
