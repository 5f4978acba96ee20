/**
 * Holds the English texts for comments: writing and replying, deleting, reporting, pinning, the
 * short age labels and the results of these actions. The texts ending in Aria name controls such
 * as the like and picture buttons for assistive technology.
 */
const texts = {
  'comment.title': 'Comments',
  'comment.titleCount': '{n} comment | {n} comments',
  'comment.placeholder': 'Write a comment...',
  'comment.replyPlaceholder': 'Reply to {name}...',
  'comment.empty': 'No comments yet. Be the first to comment!',
  'comment.send': 'Send',
  'comment.sending': 'Sending...',
  'comment.reply': 'Reply',
  'comment.delete': 'Delete',
  'comment.copy': 'Copy',
  'comment.report': 'Report',
  'comment.deleteConfirm': 'Delete this comment?',
  'comment.reportSuccess': 'Report submitted',
  'comment.deleted': 'Comment deleted',
  'comment.copied': 'Comment copied',
  'comment.expandReplies': 'Expand replies ({count})',
  'comment.collapseReplies': 'Collapse replies',
  'comment.timeJustNow': 'Just now',
  'comment.timeMinutes': '{count}m',
  'comment.timeHours': '{count}h',
  'comment.timeDays': '{count}d',
  'comment.sendFailed': 'Failed to send comment',
  'comment.reportFailed': 'Failed to submit report',
  'comment.deleteFailed': 'Failed to delete comment',
  'comment.anonymousUser': 'User',
  'comment.pin': 'Pin',
  'comment.unpin': 'Unpin',
  'comment.pinned': 'Pinned',
  'comment.creator': 'Creator',
  'comment.pinSuccess': 'Comment pinned',
  'comment.unpinSuccess': 'Comment unpinned',
  'comment.maxImages': 'Max 3 images',
  'comment.uploadFailed': 'Image upload failed',
  'comment.pinFailed': 'Pin operation failed',
  'comment.rejected': 'Review rejected',
  'comment.rejectedTip': 'Only visible to you',
  'comment.emojiAria': 'Emoji',
  'comment.pictureAria': 'Add a picture',
  'comment.likeAria': 'Like',
  'comment.moreAria': 'More',
  'comment.removePictureAria': 'Remove picture',
} as const

/**
 * Slot names differ within the area: titleCount takes {n}, while expandReplies and the age labels
 * take {count}, and replyPlaceholder takes {name}. With count = 5, timeMinutes reads "5m". The
 * image limit of 3 is part of the text, so it must be edited when the limit changes.
 */
export default texts

declare module '@/i18n/keys' {
  interface TextAreas {
    comments: typeof texts
  }
}
