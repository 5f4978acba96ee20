/**
 * Holds the English texts for reviewing character cards: the manual decision with its
 * confirmation, the review history, the AI verdicts behind a card, and the changes a reviewer can
 * make to its restriction or publication. It also covers the notice an author gets before
 * publishing a card with limited exposure, and the comparison of the author's own adult rating
 * with the AI's. All of it is one constant, registered as the reviewTools area.
 */
const texts = {
  'roleReview.reasonTextPlaceholder': 'Add a specific note shown to the creator',
  'roleReview.confirmReject': 'Confirm rejection',
  'roleReview.historyTitle': 'Review history',
  'roleReview.historyPass': 'Passed',
  'roleReview.historyReject': 'Rejected',
  'roleReview.historyEmptyTitle': 'No history yet',
  'roleReview.historyEmptyDesc':
    "Review history only started being recorded recently. Older cards may not have any entries here — that doesn't mean something is broken.",
  'roleReview.historyLoadFailed': "Couldn't load review history. Reopen this dialog to try again.",
  'roleDetail.manualReview': 'Manual review',
  'roleDetail.manualReviewConfirm':
    'Confirm "{action}" for this role card?\nText rating: {textRating}\nImage rating: {imageRating}\nOverall rating: {overallRating}',
  'roleDetail.manualReviewRejectConfirm':
    'Confirm "{action}" for this role card?\nText rating: {textRating}\nImage rating: {imageRating}\nOverall rating: {overallRating}\nReject reason: {reason}',
  'roleDetail.deleteRole': 'Delete Character',
  'roleDetail.unpublishRole': 'Unpublish Character',
  'roleDetail.unpublishRoleConfirm': 'Unpublish Character',
  'roleDetail.unpublishRoleMessage':
    'Unpublishing removes this character from the gallery. Continue?',
  'roleDetail.unpublishSuccess': 'Character unpublished',
  'roleDetail.unpublishFailed': "Couldn't unpublish",
  'roleDetail.setR18': 'Set as Restricted',
  'roleDetail.cancelR18': 'Remove Restriction',
  'roleDetail.toggleR18Confirm': 'Confirm {action} this character?',
  'roleDetail.r18UpdateSuccess': 'Restriction updated',
  'roleDetail.r18UpdateFailed': "Couldn't update restriction",
  'roleDetail.aiReviewBasis': 'AI review basis',
  'roleDetail.aiReviewHumanReason': 'Why sent to human review',
  'roleDetail.aiReviewConclusion': 'AI conclusion',
  'roleDetail.aiReviewSuggestion': 'AI suggestion',
  'roleDetail.aiReviewTextRating': 'Text rating',
  'roleDetail.aiReviewImageRating': 'Image rating',
  'roleDetail.aiReviewOverallRating': 'Overall rating',
  'roleDetail.aiReviewTextModels': 'Text model verdicts',
  'roleDetail.aiReviewModelError': 'Model failed',
  'roleDetail.aiReviewModelPass': 'Pass',
  'roleDetail.aiReviewModelFlagged': 'Needs attention',
  'roleDetail.aiReviewPerImage': 'Per-image verdict',
  'roleDetail.aiReviewCombined': 'Combined',
  'roleDetail.aiReviewConsensus': 'Successful models agree',
  'roleDetail.aiReviewDisagree': 'Successful models disagree',
  'roleDetail.aiReviewActionHuman': 'Human review',
  'roleDetail.aiReviewActionPublish': 'AI suggests publish',
  'roleDetail.aiReviewActionSuggestR18': 'Suggest NSFW publish',
  'create.audit_tips': 'Please choose a review result.',
  'create.roleDetailDesc': 'Character Details',
  'roleSetting.limitedDistributionTitle': 'Limited public exposure',
  'roleSetting.limitedDistributionDesc':
    'If you publish with the current content, this card can still be opened by direct link, but it will not appear in recommendations, rankings, or latest releases. You can improve the character details first or continue publishing.',
  'roleSetting.limitedDistributionCancel': 'Back to edit',
  'roleSetting.limitedDistributionConfirm': 'Continue publishing',
  'mine.checkRole.declaredR18': 'Author declared',
  'mine.checkRole.declaredR18Yes': 'Adult',
  'mine.checkRole.declaredR18No': 'Not adult',
  'mine.checkRole.ratingMismatch': 'Declared vs AI mismatch',
} as const

/**
 * The rejection confirmation repeats the four placeholders of the ordinary one and adds {reason},
 * so a caller has to supply five values there instead of four. historyEmptyDesc explains that
 * older cards may simply have no entries, which is why a failed load has its own message and
 * shouldn't fall back to the empty one. The agree and disagree texts speak of successful models
 * only; a model that failed is labelled separately and doesn't count as disagreement.
 */
export default texts

/**
 * Only the type of the table is passed on here; the messages themselves reach the program through
 * the default export.
 */
declare module '@/i18n/keys' {
  interface TextAreas {
    /**
     * Keys beginning with roleDetail are split between this area and roleHome, so look in both
     * tables before adding or removing one.
     */
    reviewTools: typeof texts
  }
}
