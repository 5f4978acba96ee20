/**
 * Holds the English texts shown on a character card: counts, badges and age ratings. The three
 * counts contain {n} in both their singular and plural form, so a translation with one form still
 * needs {n} once.
 */
const texts = {
  'create.cardStats.plays': '{n} play | {n} plays',
  'createMain.chats': '{n} chat | {n} chats',
  'mine.fansCount': '{n} fan | {n} fans',
  'square.homeBadge': 'Home',
  'square.recommended': 'Featured',
  'square.needsImprovement': 'Needs Improvement',
  'galgame.card.galgameBadge': 'Visual Novel',
  'galgame.player.profile.confirm': 'Start Game',
  'galgame.ratingBadge.G': 'G',
  'galgame.ratingBadge.PG': 'PG',
  'galgame.ratingBadge.PG12': 'PG12',
  'galgame.ratingBadge.PG15': 'PG15',
  'galgame.ratingBadge.R18': 'R18',
} as const

export default texts

declare module '@/i18n/keys' {
  interface TextAreas {
    roleCard: typeof texts
  }
}
