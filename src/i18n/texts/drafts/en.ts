/**
 * Holds the English texts for saving, restoring and resetting drafts, and for leaving the notepad
 * with unsaved changes.
 */
const texts = {
  'create.saveDraftSuccess': 'Draft saved',
  'create.saveDraftFailed': "Couldn't save",
  'create.loadDraftConfirm': 'We found a saved draft. Restore it?',
  'create.olderDraftConfirm':
    'We found a saved draft, but the text has changed since. Restore the draft anyway? It replaces the newer text.',
  'sc.restoreDraftConfirm': 'Restore',
  'sc.restoreDraftCancel': 'Discard',
  'create.loadDraftSuccess': 'Draft restored',
  'create.resetDraftConfirm': 'Clear everything you entered and delete the draft?',
  'create.resetDraftSuccess': 'Form reset',
  'notepad.discardTitle': 'Discard unsaved changes?',
  'notepad.discardContent': 'What you typed has not been saved yet.',
  'notepad.keepEditing': 'Keep editing',
  'notepad.discardOk': 'Discard',
} as const

/**
 * create.olderDraftConfirm is for a draft older than the current text: it warns that restoring
 * replaces newer work, which create.loadDraftConfirm does not say.
 */
export default texts

declare module '@/i18n/keys' {
  interface TextAreas {
    drafts: typeof texts
  }
}
