/** The tools around a chat: menus, themes, pictures and cards made from a conversation. */
const texts = {
  'multiPass.passSkippedNotice':
    "The status didn't update for this reply. The reply itself is unaffected",
  'chat.newConversation': 'New Conversation',
  'chat.startNewConversationConfirm':
    "Starting a new chat won't delete conversations you've already had. Continue?",
  'chat.startNewConversation': 'Start New Chat',
  'drawer.history': 'History',
  'chat.presetCommand': 'Preset Commands',
  'chat.gallery': 'Gallery',
  'chat.report': 'Report',
  'directive.entry': 'Standing Instructions',
  'mod.picker.entry': 'Gameplay Modules',
  'notepad.entry': 'Notebook',
  'chat.suggestLabel': 'AI Suggested Reply',
  'drawer.sectionPoints': 'Credits',
  'drawer.pointsHint': 'Daily rewards available',
  'drawer.sectionRole': 'Character',
  'drawer.roleDetail': 'Character details',
  'chat.chatSettingsEntry': 'Chat Settings',
  'drawer.chatSettingSub': 'Name · Voice · Prompt · Advanced',
  'themePicker.title': 'Chat Theme',
  'chat.bubbleSkinEntry': 'Chat Bubble',
  'drawer.aiModel': 'AI Model',
  'drawer.sectionConversation': 'Conversation',
  'drawer.rememberedChats': 'Remembered',
  'drawer.presetCommand': 'Preset Command',
  'drawer.sectionPreferences': 'Preferences',
  'chat.alwaysShowAll': 'Always show all conversations',
  'chat.autoVoice': 'Auto Voice',
  'chat.rememberedConversations': 'Pinned Messages',
  'chat.stopRemembering': 'Forget',
  'chat.noRemembered': 'Hold a message to remember it.',
  'themePicker.subShort': 'Apply to this chat',
  'themePicker.applyGlobal': 'Apply globally →',
  'themePicker.appliedGlobal': 'Set as global default',
  'themePicker.uploadBg': 'Upload bg',
  'themePicker.uploadName': 'Custom',
  'themePicker.uploadSoon': 'Coming soon',
  'themePicker.new': 'New',
  'themePicker.name.immersive': 'Immersive',
  'themePicker.name.ink': 'Ink',
  'themePicker.name.gold': 'Gold',
  'themePicker.name.paper': 'Paper',
  'themePicker.desc.immersive': 'The scene under a veil of ink',
  'themePicker.desc.ink': 'Plain ink, easiest to read',
  'themePicker.desc.gold': 'A warm veil of dark gold',
  'themePicker.desc.paper': 'The picture as it is',
  'chat.generateImageTitle': 'Generate Scene Image',
  'chat.generateImageSubtitle': 'AI creates image based on conversation',
  'chat.sourceContent': 'Source',
  'chat.selectRatio': 'Select Ratio',
  'chat.ratioPortrait': 'Portrait',
  'chat.ratioSquare': 'Square',
  'chat.ratioLandscape': 'Landscape',
  'chat.costPoints': '(Credits: {count})',
  'chat.generateImageBtn': 'Generate',
  'chat.imageGenerating': 'AI Drawing',
  'chat.imageGenerateFailed': 'Failed, tap to retry',
  'chat.imageGenerateSuccess': 'Image generated',
  'chat.saveImage': 'Save',
  'chat.setBackground': 'Set as BG',
  'chat.regenerate': 'Regenerate',
  'chat.imageSaved': 'Saved to album',
  'chat.backgroundSet': 'Background changed',
  'chat.deleteImageConfirm': 'Delete this image?',
  'chat.deleted': 'Deleted',
  'chat.deleteFailed': "Couldn't delete",
  'chat.creatorGuideTitle': '🎮 Tell me the game or character you want',
  'chat.creatorGuideDesc':
    'Describe your idea, tweak it until it feels right, then tap the button on the right to generate.',
  'chat.cardReadyHint': '✨ Ready! Tap to create your card.',
  'chat.createMyCard': 'Generate',
  'chat.createCardPrice': '{n} credits',
  'chat.createCardNeedsChat': 'Chat first',
  'chat.generateCardNeedMoreChat':
    'Tell me a bit about your character first — I need something to work with.',
  'chat.generateCardFailed': "Couldn't create the card",
  'chat.cardOverwriteTitle': 'You already made a card from this chat',
  'chat.cardOverwriteContent':
    "You already created {name}. Generating again replaces its avatar, background, and persona. Chat history stays, but the character's memory resets.",
  'chat.cardOverwriteOk': 'Overwrite',
  'chat.cardOverwriteNew': 'Create new',
  'chat.cardCannotOverwriteHint':
    "The original card is public and can't be overwritten, so a new card will be created.",
  'chat.generatingCard':
    "Generating your character card — it'll show up on the Create page when it's ready",
  'chat.cardTaskQueued': 'Submitted. Check progress on the Create page in about a minute.',
  'chat.insufficientScoreTitle': 'Not enough credits',
  'chat.insufficientScoreContent':
    'Creating a card costs {required} credits. Top up and try again.',
  'chat.generateCardTimeoutTitle': 'This Is Taking a While',
  'chat.generateCardTimeoutContent':
    "Your card is still generating. Check the Create page in a few minutes — if it's not there, try generating again.",
} as const

/**
 * The keys of this object are what the translations of the area are checked against, so renaming
 * one here breaks a table that still uses the old name. Several keys speak of points or score
 * where the reader sees "credits", as in drawer.sectionPoints, chat.costPoints and
 * chat.insufficientScoreTitle; search for both words before changing the term. The amounts also
 * fill slots of different names: {count} for a picture, {n} for the price of a card and {required}
 * when the credits do not suffice.
 */
export default texts

/**
 * Some texts describe what the app does and have to change with it. The overwrite question says
 * that avatar, background and persona are replaced, that the history stays and that the memory
 * resets. The guide speaks of a button on the right, and the notices about a card that is being
 * generated send the reader to the Create page.
 */
declare module '@/i18n/keys' {
  interface TextAreas {
    /**
     * Through "as const" the type keeps the exact wording of each text and not merely "string", so
     * chat.createCardPrice has the type '{n} credits', with the slot still readable in it. Without
     * it the keys would remain, but the values would widen to string.
     */
    roomTools: typeof texts
  }
}
