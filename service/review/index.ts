/*
 * Gathers the review endpoints into one list, spreading the five groups that are arrays and adding
 * worldQueue and publish as single entries.
 */
import { campaignReviewEndpoints } from './campaign'
import { moderationEndpoints } from './moderation'
import { previewReviewEndpoints } from './previewReview'
import { publish } from './publish'
import { roleReviewEndpoints } from './roleReview'
import { storyReviewEndpoints } from './storyReview'
import { worldQueue } from './worldReview'

export const reviewEndpoints = [
  ...roleReviewEndpoints,
  ...moderationEndpoints,
  ...previewReviewEndpoints,
  ...campaignReviewEndpoints,
  ...storyReviewEndpoints,
  worldQueue,
  publish,
]
