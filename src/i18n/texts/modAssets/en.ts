/** The mods that the user has: terms, updates, and the characters that use them. */
const texts = {
  'mod.marketplaceV2.assetsSummary': 'Manage acquired MODs, updates, and their availability.',
  'mod.marketplaceV2.assetFilter.all': 'All',
  'mod.marketplaceV2.assetFilter.active': 'Active',
  'mod.marketplaceV2.assetFilter.available': 'Available',
  'mod.marketplaceV2.assetFilter.expired': 'Expired',
  'mod.marketplaceV2.assetFilter.favorite': 'Favorites',
  'mod.marketplaceV2.favoriteEmpty': 'No favorite MODs yet',
  'mod.marketplaceV2.favoriteEmptyHint':
    'Favorite a MOD from its marketplace details to find it here later.',
  'mod.marketplaceV2.favoriteLoadError': 'Favorites are unavailable right now.',
  'mod.marketplaceV2.assetEmpty': 'No MODs match this filter',
  'mod.marketplaceV2.assetEmptyHint': 'Browse the marketplace to add a MOD to your library.',
  'mod.marketplaceV2.goMarket': 'Browse MOD Marketplace',
  'mod.marketplaceV2.assetLifetime': 'Lifetime access',
  'mod.marketplaceV2.assetAcquiredAt': 'Acquired {date}',
  'mod.marketplaceV2.assetCurrentRelease': 'Current release: {version}',
  'mod.marketplaceV2.assetUpdate': 'Update',
  'mod.marketplaceV2.assetInstalled': 'Used by {count} character(s)',
  'mod.marketplaceV2.assetUnused': 'Switch it on in a chat: “+” (More), then “Gameplay Modules”.',
  'mod.marketplaceV2.assetEnable': 'Manage for a character',
  'mod.marketplaceV2.assetKind.author_permanent': 'Author access',
  'mod.marketplaceV2.assetKind.legacy_free_permanent': 'Legacy free lifetime access',
  'mod.marketplaceV2.assetKind.free_permanent': 'Free permanent access',
  'mod.marketplaceV2.assetKind.points_timed': 'Timed points access',
  'mod.marketplaceV2.assetKind.points_lifetime': 'Lifetime purchase',
  'mod.marketplaceV2.assetKind.promotion_timed': 'Promotional access',
  'mod.marketplaceV2.assetKind.promotion_lifetime': 'Lifetime promotional access',
  'mod.marketplaceV2.assetKind.unavailable': 'Access type unavailable',
  'mod.marketplaceV2.assetUpdatePreviewTitle': 'Review MOD update',
  'mod.marketplaceV2.updateTargetVersion': 'Target version',
  'mod.marketplaceV2.updateAffectedRoleCount': 'Affected roles',
  'mod.marketplaceV2.updateAffectedRoleCountValue.one': '{count} role',
  'mod.marketplaceV2.updateAffectedRoleCountValue.other': '{count} roles',
  'mod.marketplaceV2.updateParamsPreserved': 'Parameters preserved',
  'mod.marketplaceV2.updateParamsReset': 'Parameters reset',
  'mod.marketplaceV2.updateParamsRemoved': 'Parameters removed',
  'mod.marketplaceV2.updateWorldbookSnapshot': 'Worldbook snapshot',
  'mod.marketplaceV2.updateWorldbookChanged': 'Will change',
  'mod.marketplaceV2.updateWorldbookUnchanged': 'No change',
  'mod.marketplaceV2.assetUpdateNoDowngrade':
    'This update moves forward only; it cannot downgrade the installed MOD.',
  'mod.marketplaceV2.updatePreviewError':
    'We could not prepare this update. Your update remains available.',
  'mod.marketplaceV2.updateApplyError':
    'The update could not be applied. Review the impact and try again.',
  'mod.marketplaceV2.updateConfirm': 'Confirm update',
  'mod.marketplaceV2.updateCompleted': 'Update completed',
  'mod.marketplaceV2.updateRolesIndividually': 'Update roles one at a time',
  'mod.marketplaceV2.rolePickerTitle': 'Characters using this MOD',
  'mod.marketplaceV2.rolePickerHint':
    'Only characters currently using this MOD appear here. You can remove it from any of them.',
  'mod.marketplaceV2.rolePickerError': 'Couldn’t load the characters using this MOD.',
  'mod.marketplaceV2.rolePickerEmpty': 'No characters are using this MOD',
  'mod.marketplaceV2.rolePickerEmptyHint': 'To install it, open a character card’s MOD settings.',
  'mod.marketplaceV2.rolePickerUnnamed': 'Unnamed character',
  'mod.marketplaceV2.rolePickerRemove': 'Remove from character',
  'mod.marketplaceV2.rolePickerUpdate': 'Update this character',
  'mod.marketplaceV2.rolePickerRemoveTitle': 'Remove this MOD from the character?',
  'mod.marketplaceV2.rolePickerRemoveBody':
    'This stops the MOD from affecting “{name}”. You can reinstall it later from the character’s settings.',
  'mod.marketplaceV2.rolePickerRemoved': 'MOD removed from the character',
  'mod.marketplaceV2.rolePickerRemoveError': 'Couldn’t remove the MOD. Try again later.',
} as const

/**
 * Slots have to be filled by their exact names: {date}, {version}, {count} and {name}.
 * `rolePickerRemoveBody` already has quotation marks round {name}, so the bare name goes in. The
 * affected roles have two keys, and the number decides between them: 1 takes `.one` and gives “1
 * role”, 3 takes `.other` and gives “3 roles”. `assetInstalled` has one form for both, as in “Used
 * by 3 character(s)”. `assetUnused` quotes the labels “More” and “Gameplay Modules”, which have to
 * match the ones the user sees.
 */
export default texts

/**
 * This works on types alone; nothing in the block registers the texts at run time. The path has to
 * name the module that declares the interface, or the merge misses it.
 */
declare module '@/i18n/keys' {
  // An interface can be reopened and merged, which a type alias cannot, so the area adds its
  // property without an edit to the file that owns the interface.
  interface TextAreas {
    /**
     * The property name has to be free in the merged interface: a second `modAssets` with a
     * different type is a compile error. `typeof texts` follows the object, so a new key needs no
     * edit here. Because of `as const` the type keeps the exact strings too, for example 'Update'
     * rather than string for `assetUpdate`.
     */
    modAssets: typeof texts
  }
}
