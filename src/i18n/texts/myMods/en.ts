/** The mods that the user has written. */
const texts = {
  'mod.author.create': 'Create Gameplay Module',
  'mod.author.createFirst': 'Create the first one',
  'mod.author.empty': 'No gameplay modules yet. Create your first one.',
  'mod.author.loadFailed': 'Could not load your modules',
  'mod.author.installCount': '{count} installs',
  'mod.author.status.draft': 'Draft',
  'mod.author.status.pending': 'In review',
  'mod.author.status.approved': 'Published',
  'mod.author.status.rejected': 'Rejected',
  'mod.author.status.delisted': 'Delisted',
  'mod.author.edit': 'Edit',
  'mod.author.submit': 'Submit for review',
  'mod.author.resubmit': 'Republish',
  'mod.author.publishUpdate': 'Publish update',
  'mod.author.unpublish': 'Unpublish',
  'mod.author.delete': 'Delete',
  'mod.author.view': 'View',
  'mod.author.readOnly': 'Read only',
  'mod.author.adminDelistedNotice': 'Delisted by an administrator',
  'mod.author.style.newHint': "New: customize your card's look",
  'mod.author.submitConfirmTitle': 'Submit this module?',
  'mod.author.submitConfirmBody':
    'It will be reviewed automatically and published only after approval.',
  'mod.author.publishUpdateConfirmTitle': 'Publish this update?',
  'mod.author.publishUpdateConfirmBody': 'Your changes go live on the marketplace right away.',
  'mod.author.unpublishConfirmTitle': 'Unpublish this module?',
  'mod.author.unpublishConfirmBody':
    'After unpublishing, the module will disappear from the marketplace and stop working for users who installed it.',
  'mod.author.deleteConfirmTitle': 'Delete this draft?',
  'mod.author.deleteConfirmBody': 'This action cannot be undone.',
  'mod.author.nothingToPublish':
    'Nothing to publish — the marketplace already has your latest content.',
  'mod.author.adminDelisted':
    'This module was delisted by an administrator and cannot be republished.',
  'mod.author.submitFailed': 'Submission failed',
  'mod.author.unpublishFailed': 'Could not unpublish',
  'mod.author.deleteFailed': 'Delete failed',
  'mod.contributionReview.viewProposals': 'View proposals',
  'mod.category.statusHud': 'Status HUD',
  'mod.category.gameplay': 'Gameplay',
  'mod.category.narrative': 'Narrative',
  'mod.category.format': 'Format',
  'mod.category.utility': 'Utility',
  'mod.author.error.statusConflict': 'This module cannot be edited in its current state.',
} as const

export default texts

declare module '@/i18n/keys' {
  interface TextAreas {
    myMods: typeof texts
  }
}
