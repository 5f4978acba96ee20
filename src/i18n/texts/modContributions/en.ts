/** Proposals for the mods of others, and how an author settles them. */
const texts = {
  'mod.contribution.empty': 'You have not submitted any proposals',
  'mod.contribution.loadError': 'Could not load contributions',
  'mod.contribution.noNote': 'No note',
  'mod.contribution.status.pending': 'Pending',
  'mod.contribution.status.applied': 'Applied',
  'mod.contribution.status.rejected': 'Declined',
  'mod.contribution.status.withdrawn': 'Withdrawn',
  'mod.contribution.status.void': 'Void',
  'mod.contribution.commentPlaceholder': 'Leave a comment for the author',
  'mod.contribution.comment': 'Comment',
  'mod.contribution.commentRequired': 'Enter a comment',
  'mod.contribution.commentedToast': 'Comment sent',
  'mod.contribution.withdraw': 'Withdraw',
  'mod.contribution.withdrawConfirmTitle': 'Withdraw this proposal?',
  'mod.contribution.withdrawConfirmBody': 'The author will no longer be able to apply it.',
  'mod.contribution.withdrawnToast': 'Proposal withdrawn',
  'mod.contribution.actionFailed': 'Action failed. Try again later.',
  'mod.contributionReview.inboxTitle': 'Proposals to review',
  'mod.contributionReview.inboxSubtitle':
    "Review each contributor's changes before deciding whether to apply them.",
  'mod.contributionReview.empty': 'No proposals are waiting for review',
  'mod.contributionReview.loadError': 'Could not load the proposal inbox',
  'mod.contributionReview.retry': 'Retry',
  'mod.contributionReview.reviewProposal': 'Review proposal',
  'mod.contributionReview.backToInbox': 'Back to inbox',
  'mod.contributionReview.planLoadError': 'Could not load the merged content',
  'mod.contributionReview.mine': 'Yours',
  'mod.contributionReview.theirs': "Contributor's",
  'mod.contributionReview.useMine': 'Use yours',
  'mod.contributionReview.useTheirs': 'Use theirs',
  'mod.contributionReview.keepBoth': 'Keep both',
  'mod.contributionReview.editManually': 'Edit manually',
  'mod.contributionReview.customPlaceholder': 'Edit the final content',
  'mod.contributionReview.remaining': '{count} unresolved',
  'mod.contributionReview.resolved': '{count} resolved',
  'mod.contributionReview.directiveField': 'Section {index}',
  'mod.contributionReview.resolveAllHint': 'Resolve every difference before applying',
  'mod.contributionReview.apply': 'Apply',
  'mod.contributionReview.cleanTitle': 'Ready to apply',
  'mod.contributionReview.cleanBody':
    'Nothing conflicts with your version. The changes above are the whole proposal.',
  'mod.contributionReview.diffTitle': 'What this proposal changes',
  'mod.contributionReview.diffNone': 'This proposal changes nothing.',
  'mod.contributionReview.diffGap':
    '{count} unchanged line hidden | {count} unchanged lines hidden',
  'mod.contributionReview.diffAgainstBase': 'Compared with the version they started from',
  'mod.contributionReview.field.card': 'Status card',
  'mod.contributionReview.field.params': 'Tunable parameters',
  'mod.contributionReview.field.mainPrompt': 'Gameplay rules',
  'mod.contributionReview.field.prefixRules': 'Rules before the reply',
  'mod.contributionReview.field.suffixRules': 'Rules after the reply',
  'mod.contributionReview.applySuccess': 'Applied. The MOD has been updated to a new version',
  'mod.contributionReview.planChanged':
    'The module has changed meanwhile. Your choices are kept: check them, then apply again.',
  'mod.contributionReview.rulesTooLong':
    'The merged rules are too long: the gameplay rules have room for {main} characters, those before and after the reply for {directives} together.',
  'mod.contributionReview.settledElsewhere': 'This proposal was settled or withdrawn elsewhere.',
  'mod.contributionReview.reject': 'Decline',
  'mod.contributionReview.rejectConfirmTitle': 'Decline this proposal?',
  'mod.contributionReview.rejectConfirmBody': 'This proposal cannot be applied after you confirm.',
  'mod.contributionReview.rejectSuccess': 'Proposal declined',
  'mod.contributionReview.commentPlaceholder': 'Leave a comment for the contributor',
} as const

/**
 * Two views share this object. `mod.contribution.` speaks to the one who proposes and
 * `mod.contributionReview.` to the MOD's author, so the two `commentPlaceholder` texts name
 * opposite readers. A match on `mod.contribution` without its final dot would take in both groups.
 * A status key need not equal the word shown: `rejected` reads “Declined”. In `diffGap` the pipe
 * parts singular from plural: 1 gives “1 unchanged line hidden”, 12 gives “12 unchanged lines
 * hidden”. `planChanged` promises that the choices are kept, so a screen that shows it must not
 * clear them.
 */
export default texts

/**
 * The block leaves nothing in the emitted JavaScript, so the texts themselves travel only through
 * the default export, while their type can also be reached through the interface.
 */
declare module '@/i18n/keys' {
  interface TextAreas {
    /**
     * The type carries the keys and their strings, but not what a slot means. In `rulesTooLong`,
     * {main} is the limit for the gameplay rules alone, and {directives} is one limit shared by
     * the rules before and after the reply. With {directives} at 2000, 1200 before and 900 after
     * make 2100 and are too long, though either would fit alone.
     */
    modContributions: typeof texts
  }
}
