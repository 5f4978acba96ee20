/** The sign-up hero picks one phrase of each list. "|" stands between phrases, "," within a set. */
const texts = {
  'hero.titles': [
    'Step into a story that answers back',
    'Meet characters who remember you',
    'Say the first line. They take it from there',
    'Your next favourite character is waiting',
    'Any world, any role, any ending',
    'Tonight, be someone else',
  ].join('|'),
  'hero.chipSets': [
    'Fantasy,Romance,Mystery',
    'Sci-fi,Adventure,Slice of life',
    'Story cards,Worlds,Endings',
    'Anime,Historical,Wuxia',
    'Thriller,Comedy,School life',
  ].join('|'),
  'hero.metas': [
    'Bring your own characters,Five languages,Free to start',
    'Stories and games,Every genre,Always in character',
    'Rich replies,Open endings,Saved chats',
  ].join('|'),
  'hero.cta': 'Sign up to unlock everything',
} as const

/**
 * Splitting hero.chipSets at the bar gives five sets, and splitting the first at its commas gives
 * Fantasy, Romance and Mystery. Titles may contain commas of their own, as "Any world, any role,
 * any ending" does, so split them at the bar alone.
 */
export default texts

declare module '@/i18n/keys' {
  interface TextAreas {
    hero: typeof texts
  }
}
