/*
 * Asks the user in a dialog, then deletes a review or the reply to it and reloads the list that
 * was passed in. `what` picks the dialog texts, the error text and the request from one table, so
 * both cases take the same steps. Without the answer `confirmed` no request leaves; that and a
 * failed request both give false.
 */
import { t, type TextKey } from '@/i18n'
import { askDialog } from '@/ui/dialogs/dialog'
import {
  deleteMarketplaceReview,
  deleteMarketplaceReviewReply,
  type MarketReview,
} from '../../client/reviews'
import { modToast } from '../../modToast'
import type { Reviews } from './useReviews'

interface Question {
  title: TextKey
  content: TextKey
  failed: TextKey
  remove: (reviewId: string) => Promise<unknown>
}

const questions: Record<'review' | 'reply', Question> = {
  review: {
    title: 'mod.marketplaceV2.reviewDeleteTitle',
    content: 'mod.marketplaceV2.reviewDeleteBody',
    failed: 'mod.marketplaceV2.reviewDeleteError',
    remove: deleteMarketplaceReview,
  },
  reply: {
    title: 'mod.marketplaceV2.reviewReplyDeleteTitle',
    content: 'mod.marketplaceV2.reviewReplyDeleteBody',
    failed: 'mod.marketplaceV2.reviewReplyError',
    remove: deleteMarketplaceReviewReply,
  },
}

/** Removes a review, or what its author has answered, once the user is sure. */
export async function askToDelete(
  what: keyof typeof questions,
  { reviewId }: MarketReview,
  reviews: Reviews,
): Promise<boolean> {
  const { title, content, failed, remove } = questions[what]
  const answer = await askDialog({
    title: t(title),
    content: t(content),
    confirmText: t('mod.marketplaceV2.reviewDeleteConfirm'),
    cancelText: t('common.cancel'),
    dangerous: true,
    maskClosable: true,
  })
  if (answer !== 'confirmed') return false
  try {
    await remove(reviewId)
  } catch (error) {
    console.warn(`A ${what} was not deleted:`, error)
    modToast(t(failed))
    return false
  }
  // Deleting a reply leaves the form as it is. The reload stands outside the `try`, so its failure
  // is not shown to the user as a failed deletion.
  if (what === 'review') reviews.isFormOpen.value = false
  await reviews.refresh()
  return true
}
