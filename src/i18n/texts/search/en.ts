/**
 * English texts for searching and for the counts shown with characters and tags. The counts hold
 * two forms with a bar between them, the first for one and the second for more: "1 chat", but "5
 * chats".
 */
const texts = {
  'search.placeholder': 'Search characters, worlds...',
  'search.SearchHistory': 'Search History',
  'search.forget': 'Remove {text}',
  'search.guess_search': 'Try Searching For',
  'search.moreIdeas': 'Other ideas',
  'search.no_results': 'No results found',
  'search.try_other_keywords': 'Try different keywords',
  'search.more_possible_results': 'More results that may be relevant',
  'search.characters_count': '{n} character | {n} characters',
  'search.chats_count': '{n} chat | {n} chats',
  'tagRoles.charactersCount': '{n} character | {n} characters',
  'tagRoles.chatsCount': '{n} chat | {n} chats',
  'tagRoles.followsCount': '{n} follow | {n} follows',
} as const

export default texts

/**
 * Adds the area to the shared interface by its name, search.
 */
declare module '@/i18n/keys' {
  interface TextAreas {
    search: typeof texts
  }
}
