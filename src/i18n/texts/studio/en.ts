/** What several pages of the studio say */
const texts = {
  'worldbook.entriesCount': '{n} entry | {n} entries',
  'roleSetting.worldbooks': 'World Books',
  'createMain.uploadImageFailed': 'Failed to upload image',
  'roleSetting.worldbooksTips':
    'Attach a worldbook to this character and the system will automatically pull in relevant lore during chat — people, places, rules, and other background knowledge.',
  'roleSetting.addWorldbook': 'Add World Book',
  'roleSetting.removeWorldbookConfirm': 'Remove this world book?',
  'worldbook.bind.error': 'Operation failed',
  'worldPreview.deleteWorldTitle': 'Delete World',
  'worldPreview.deleteWorldContent': "Deleting this world can't be undone. Delete it?",
} as const

/**
 * The two texts about deleting a world are kept in this area, although the other worldPreview
 * texts are in the worlds area.
 */
export default texts

declare module '@/i18n/keys' {
  interface TextAreas {
    /**
     * Taken from the object itself, so a text added above is known to the type without a second
     * list.
     */
    studio: typeof texts
  }
}
