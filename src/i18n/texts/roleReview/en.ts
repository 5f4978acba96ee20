/**
 * Holds the English wording for the review of role cards: the reasons for a rejection, the kinds
 * of review in the history, and the system messages that tell the outcome. The keys are set here,
 * and the Japanese and Korean tables are checked against them. Some keys begin with roleSetting or
 * interaction, so a prefix does not tell which area a text lives in.
 */
const texts = {
  'roleReview.rejectReasonTitle': 'Rejection reason',
  'roleReview.reasonTextPolicy': 'Text content violates platform rules',
  'roleReview.reasonImagePolicy': 'Image content violates platform rules',
  'roleReview.reasonIncompleteCard': 'Role card is incomplete',
  'roleReview.reasonCopyrightOrDuplicate': 'Possible copyright issue or duplicate',
  'roleReview.reasonMisleadingMetadata': 'Title, tags, or rating do not match',
  'roleReview.reasonOther': 'Other reason',
  'roleReview.reasonRequired': 'Select at least one reason or add a note',
  'roleReview.otherRequiresText': 'Add a note when selecting Other',
  'roleReview.reasonTooLong': 'This note is too long',
  'roleReview.historyTypeAi': 'AI automated review',
  'roleReview.historyTypeManual': 'Manual review',
  'roleReview.historyTypePreviewHuman': 'Homepage review',
  'roleReview.historyTypeUnknown': 'Other review',
  'roleReview.historyReviewerPrefix': 'Reviewer',
  'roleSetting.lastRejectTitle': 'Last rejection reason',
  'roleSetting.lastRejectDesc':
    'Update the card based on the reason below, then submit it for review again.',
  'interaction.systemMessage': 'System message',
  'interaction.systemRoleReviewApproved': 'Your role card "{roleName}" passed review',
  'interaction.systemRoleReviewRejected': 'Your role card "{roleName}" did not pass review',
  'interaction.systemRoleReviewRejectedWithReason':
    'Your role card "{roleName}" did not pass review: {reason}',
} as const

export default texts

/**
 * Merges into the TextAreas interface of that module, which exists for the type checker and leaves
 * nothing behind at run time.
 */
declare module '@/i18n/keys' {
  interface TextAreas {
    roleReview: typeof texts
  }
}
