/**
 * Holds the English texts for the chat tab: section headings by age, the empty states for chats
 * and follows, the banner for unread updates and the questions before a conversation is removed.
 * The full translations of this area take their required keys from this object, so a key added
 * here has to be added there as well.
 */
const texts = {
  'chat.section.newUpdates': 'NEW UPDATES',
  'chat.section.chat': '✦ CHAT',
  'chat.section.followingEmpty': '✦ FOLLOWING · Not following yet',
  'chat.section.pinned': 'PINNED',
  'chat.section.today': 'TODAY',
  'chat.section.yesterday': 'YESTERDAY',
  'chat.section.thisWeek': 'THIS WEEK',
  'chat.section.earlier': 'EARLIER',
  'chat.empty.title': 'Start your first chat',
  'chat.empty.subtitle': 'Find a character you like in Discover and start chatting',
  'chat.empty.cta': 'Visit Discover ›',
  'chat.empty.secondary': '✦ See trending picks ›',
  'chat.followingEyebrowPlain': 'FOLLOWING · {n}',
  'chat.banner.newUnread': '{n} new update(s) · Tap to view',
  'chat.remove_session_title': 'Remove Conversation',
  'chat.remove_session_content_with_save':
    'This session has a saved game. Removing it deletes the save too. Remove it?',
  'chat.remove_session_content_no_save':
    "It leaves your list and can't be brought back. Remove it?",
  'chat.remove_session_failed': "Couldn't remove it. Please try again later.",
  'follow.empty.title': 'No follows yet',
  'follow.empty.subtitle': 'Tap Follow on a character card. New updates will show up here.',
  'follow.empty.cta': 'Search Discover ›',
  'follow.empty.secondary': '✦ See top creators ›',
  'interaction.empty': 'No messages yet',
} as const

/**
 * The banner uses "update(s)" to serve one and many with a single form: n = 1 gives "1 new
 * update(s)".
 */
export default texts

declare module '@/i18n/keys' {
  interface TextAreas {
    chatTab: typeof texts
  }
}
