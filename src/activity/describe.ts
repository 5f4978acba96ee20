/*
 * Turns a notice into one line of text, and a refused role into its reason. A table picks the
 * sentence by type, and a type missing from it gets the system sentence.
 */
import { t, tify } from '@/i18n'
import { buildRoleReviewNotificationDescription, buildRoleReviewNotificationDetail } from '@/review'
import type { InteractionNotice, NoticeType } from './client'
import { readModReviewNotice } from './modReview'

const sentences: Record<NoticeType, (notice: InteractionNotice) => string> = {
  follow: ({ roleName = '' }) => t('interaction.followedRole', { roleName }),
  subscribe: () => t('interaction.subscribedYou'),
  like: ({ roleName = '' }) => t('interaction.likedRole', { roleName }),
  comment: ({ subType, content }) =>
    subType === 'like'
      ? t('interaction.likedComment')
      : t('interaction.reply', { content: String(content ?? '') }),
  // The order decides: the system's own words, a mod review, the title of a role review, then the
  // general description. An empty text counts as found, since ?? moves on only from null or
  // undefined.
  system: (notice) =>
    notice.told?.text ??
    readModReviewNotice(notice)?.description ??
    buildRoleReviewNotificationDetail(notice)?.title ??
    buildRoleReviewNotificationDescription(notice),
}

/** What happened, on one line. The service may know kinds that this app doesn't. */
export const describeNotice = (notice: InteractionNotice): string =>
  (sentences[notice.type] ?? sentences.system)(notice)

/** Why a role was refused; empty for every other notice. */
export function refusalOf(notice: InteractionNotice): string {
  if (readModReviewNotice(notice)) return ''
  const reason = buildRoleReviewNotificationDetail(notice)?.reason
  return reason ? `${t('roleReview.rejectReasonTitle')}: ${tify(reason)}` : ''
}
