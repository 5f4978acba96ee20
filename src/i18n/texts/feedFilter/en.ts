/**
 * Holds the English texts for filtering and sorting the card feed: the order of the results and
 * the types of card to include.
 */
const texts = {
  'square.filterTitle': 'Filter Options',
  'square.sortDirection': 'Sort Order',
  'square.sortDesc': 'High to Low',
  'square.sortAsc': 'Low to High',
  'square.sortByTimeDesc': 'Sort by time descending',
  'square.sortByTimeAsc': 'Sort by time ascending',
  'square.cardType': 'Card Type',
  'square.multiSelectHint': 'Multi-select',
  'square.cardTypeAll': 'All Types',
  'square.cardTypeMaleGod': 'Male Idols',
  'square.cardTypeGoddess': 'Female Idols',
  'square.cardTypeSystem': 'Simulation',
  'square.cardTypeOriginal': 'Original',
  'square.cardTypeAnime': 'Games & Anime',
  'square.cardTypeMovie': 'Movies & Novels',
  'square.cardTypeInteractive': 'Interactive Stories',
  'square.cardTypeOther': 'Other',
} as const

/**
 * The sort texts come in two pairs: high and low for ranked values, and a separate pair for time.
 */
export default texts

declare module '@/i18n/keys' {
  interface TextAreas {
    feedFilter: typeof texts
  }
}
