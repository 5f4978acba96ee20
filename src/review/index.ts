export { deleteRole } from './client'
export { shouldShowRoleNsfwBadge } from './contentRating'
export { default as ManualReviewSheet } from './ManualReviewSheet.vue'
export {
  ModerationTaskError,
  submitWithPolling,
  verdictLeft,
  type ModerationResult,
} from './moderationTask'
export {
  buildRoleReviewNotificationDescription,
  buildRoleReviewNotificationDetail,
  lastRejectionOf,
} from './reviewNotice'
export { leaveReview, useManualReview } from './useManualReview'
