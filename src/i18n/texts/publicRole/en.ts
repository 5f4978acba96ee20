/**
 * Holds the English texts for a character's public page, including its not-found and load-failure
 * messages. chats and likes are labels with singular and plural forms but no number inside, so the
 * count has to be shown separately.
 */
const texts = {
  'character.retry': 'Retry',
  'character.home': 'Home',
  'character.chat': 'Chat',
  'character.chats': 'Chat | Chats',
  'character.likes': 'Like | Likes',
  'character.about': 'About',
  'character.showMore': 'Show more',
  'character.showLess': 'Show less',
  'character.openingMessage': 'Opening Message',
  'character.startChatting': 'Start Chatting',
  'character.byAuthor': 'by {name}',
  'character.notFound': 'Character not found',
  'character.loadFailed': 'Failed to load character. Please try again.',
} as const

export default texts

declare module '@/i18n/keys' {
  interface TextAreas {
    publicRole: typeof texts
  }
}
