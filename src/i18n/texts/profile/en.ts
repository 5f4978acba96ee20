/**
 * Holds the English texts for a user's own pages: editing the profile and avatar, deleting the
 * account, hidden authors, the image gallery and the browsing history. The account deletion texts
 * form two dialogs, a first warning and a final confirmation, followed by progress and result
 * messages. The keys carry several prefixes, so the area is defined by this table and not by how a
 * key begins.
 */
const texts = {
  'userinfo.tap_to_change': 'Tap to change',
  'userinfo.basic_info': 'Basic Info',
  'userinfo.name': 'Name',
  'userinfo.name_placeholder': 'Enter your name',
  'userinfo.gender': 'Gender',
  'userinfo.male': 'Male',
  'userinfo.female': 'Female',
  'userinfo.author_bio': 'Author Bio',
  'userinfo.author_bio_placeholder': 'Add a bio for your creator profile',
  'userinfo.save': 'Save',
  'userinfo.loading': 'Loading...',
  'userinfo.upload_failed': 'Avatar upload failed. Please try again.',
  'userinfo.save_failed': "Couldn't save. Please try again.",
  'userinfo.danger_zone': 'Danger Zone',
  'userinfo.delete_account': 'Delete Account',
  'userinfo.delete_account_desc': 'Permanently delete your account and all data',
  'userinfo.delete_account_confirm_title': 'Delete Account',
  'userinfo.delete_account_confirm_message':
    'Deleting your account erases all its data for good. None of it can be brought back.\n\nThis goes with it:\n• All chat history\n• Characters and worlds you created\n• Membership and credits\n• Personal information\n\nDo you want to continue?',
  'userinfo.final_confirm_title': 'Final Confirmation',
  'userinfo.final_confirm_message':
    "This can't be undone.\n\nIf you confirm, these are deleted at once:\n• All chat history\n• Characters and worlds you created\n• Membership and credits\n• Personal information\n\nDelete your account for good?",
  'userinfo.continue': 'Continue',
  'userinfo.delete': 'Delete',
  'userinfo.deleting': 'Deleting account...',
  'userinfo.delete_success': 'Account deleted',
  'userinfo.delete_failed': "Couldn't delete. Please try again later.",
  'main.success': 'Success',
  'mine.headToModify.title': 'Edit Avatar',
  'mine.headToModify.select': 'Select',
  'mine.headToModify.rotate': 'Rotate',
  'mine.headToModify.confirm': 'Confirm',
  'mine.blockedAuthors': 'Hidden Authors',
  'mine.blockedAuthorsDesc': "You don't see this author's work in recommendations.",
  'mine.blockedAuthorsEmptyTitle': 'No hidden authors yet',
  'mine.blockedAuthorsEmptyDesc': 'Authors you hide will appear here.',
  'mine.blockedAuthorsLoadFailed': 'Failed to load hidden authors',
  'mine.restoreRecommendation': 'Restore',
  'mine.restoreRecommendationConfirm': 'Show work by "{name}" in recommendations again?',
  'mine.restoreRecommendationSuccess': 'Recommendations restored',
  'mine.restoreRecommendationFailed': 'Action failed. Please try again.',
  'mine.notice.empty': 'No announcements',
  'photoLibrary.pageTitle': 'Gallery',
  'photoLibrary.noImages': 'No images yet',
  'photoLibrary.noImagesTips': "Open a character's gallery to generate images",
  'photoLibrary.unknownRole': 'Unknown character',
  'photoLibrary.imagesCount': '{n} image | {n} images',
  'photoLibrary.runningTasks': 'Running Tasks',
  'photoLibrary.unfiled': 'Unfiled',
  'mine.photoLibrary.collapse': 'Collapse',
  'chatDream.taskCompleteTips':
    'Your image is ready — tap to view. You can only have one image generating at a time, so handle it soon.',
  'chatDream.generating': 'Generating',
  'chatDream.generateError': "Couldn't generate",
  'mine.browseHistory.empty.title': 'No browse history yet',
  'mine.browseHistory.empty.subtitle':
    'Find a character you like in Discover, and it will wait for you here.',
  'mine.browseHistory.empty.cta': 'Browse Discover',
  'mine.browseHistory.section.today': 'TODAY',
  'mine.browseHistory.section.yesterday': 'YESTERDAY',
  'mine.browseHistory.section.thisWeek': 'THIS WEEK',
  'mine.browseHistory.section.earlier': 'EARLIER',
} as const

/**
 * Both deletion messages list the same four kinds of lost data, so a change to one list belongs in
 * the other as well. Their line breaks and bullets are characters in the string, and a plain HTML
 * element would collapse the breaks unless its style preserves them. The blockedAuthors texts
 * speak of hiding: the effect they describe is that an author's work stays out of recommendations,
 * nothing wider. The history headings are stored in capitals, so they don't depend on styling for
 * that.
 */
export default texts

/**
 * This relies on the default export above: without any import or export the file would be a
 * script, and the block would declare a module instead of extending one.
 */
declare module '@/i18n/keys' {
  interface TextAreas {
    /**
     * chatDream.taskCompleteTips tells users that one image can be generating at a time; if that
     * limit changes, the sentence has to change with it.
     */
    profile: typeof texts
  }
}
