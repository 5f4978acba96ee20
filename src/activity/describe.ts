import { t } from '@/i18n'
import { buildRoleReviewNotificationDescription, buildRoleReviewNotificationDetail } from '@/roles'
import type { InteractionNotice } from './client'
import { readModReviewNotice } from './modReview'

/** What happened, on one line. */
export function describeNotice(notice: InteractionNotice): string {
  const { type, subType, roleName = '' } = notice
  if (type === 'follow') return t('interaction.followedRole', { roleName })
  if (type === 'subscribe') return t('interaction.subscribedYou')
  if (type === 'like') return t('interaction.likedRole', { roleName })
  if (type === 'comment' && subType === 'like') return t('interaction.likedComment')
  if (type === 'comment') return t('interaction.reply', { content: String(notice.content ?? '') })
  return (
    readModReviewNotice(notice)?.description ??
    buildRoleReviewNotificationDetail(notice)?.title ??
    buildRoleReviewNotificationDescription(notice)
  )
}

/** Why a role was refused; empty for every other notice. */
export function refusalOf(notice: InteractionNotice): string {
  if (readModReviewNotice(notice)) return ''
  const reason = buildRoleReviewNotificationDetail(notice)?.reason
  return reason ? `${t('roleReview.rejectReasonTitle')}: ${reason}` : ''
}
