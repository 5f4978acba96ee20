/** The mods that the user has written. */
const texts = {
  'mod.author.create': 'Create Gameplay Module',
  'mod.author.createFirst': 'Create the first one',
  'mod.author.empty': 'No gameplay modules yet. Create your first one.',
  'mod.author.loadFailed': 'Could not load your modules',
  'mod.author.installCount': '{count} install | {count} installs',
  'mod.author.status.draft': 'Draft',
  'mod.author.status.pending': 'In review',
  'mod.author.status.approved': 'Published',
  'mod.author.status.rejected': 'Rejected',
  'mod.author.status.delisted': 'Delisted',
  'mod.author.edit': 'Edit',
  'mod.author.resubmit': 'Republish',
  'mod.author.unpublish': 'Unpublish',
  'mod.author.delete': 'Delete',
  'mod.author.view': 'View',
  'mod.author.readOnly': 'Read only',
  'mod.author.adminDelistedNotice': 'Delisted by an administrator',
  'mod.author.style.newHint': "New: customize your card's look",
  'mod.author.unpublishConfirmTitle': 'Unpublish this module?',
  'mod.author.unpublishConfirmBody':
    'After unpublishing, the module will disappear from the marketplace and stop working for users who installed it.',
  'mod.author.deleteConfirmTitle': 'Delete this draft?',
  'mod.author.deleteConfirmBody': 'This action cannot be undone.',
  'mod.author.submitFailed': 'Submission failed',
  'mod.author.unpublishFailed': 'Could not unpublish',
  'mod.author.deleteFailed': 'Delete failed',
  'mod.contributionReview.viewProposals': 'View proposals',
} as const

/**
 * installCount holds a singular and a plural form split by a bar, and its number goes in as
 * {count}, not as the {n} that winback.days and photoLibrary.imagesCount use. The two
 * confirmations differ in weight: unpublishing also stops the module for users who installed it,
 * while the delete text speaks of a draft.
 */
export default texts

/**
 * The path has to resolve to the real keys module for the merge to happen; an augmentation of a
 * module that can't be found is a compile error.
 */
declare module '@/i18n/keys' {
  interface TextAreas {
    /**
     * Keys starting with mod.author also occur under modRules, so the prefix alone doesn't tell
     * which area a text belongs to.
     */
    myMods: typeof texts
  }
}
