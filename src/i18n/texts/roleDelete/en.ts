/**
 * Holds the English texts for deleting a character, where the user types the character's name to
 * confirm and gets nameMismatch if it differs.
 */
const texts = {
  'roleDelete.confirmTitle': 'Delete Character',
  'roleDelete.confirmDesc':
    'This permanently deletes "{name}" and all its data. This can\'t be undone.',
  'roleDelete.typeNameLabel': "Type the character's name to confirm",
  'roleDelete.deleteButton': 'Delete Character',
  'roleDelete.nameMismatch': "The name doesn't match",
} as const

export default texts

declare module '@/i18n/keys' {
  interface TextAreas {
    roleDelete: typeof texts
  }
}
