/** Pictures that users have drawn for a character. */
const texts = {
  'chatDream.tabMine': 'Gallery',
  'chatDream.tabCreate': 'Create',
  'chatDream.delete': 'Delete',
  'chatDream.taskCompleteTips':
    'Your image is ready — tap to view. You can only have one image generating at a time, so handle it soon.',
  'chatDream.generating': 'Generating',
  'chatDream.generateError': "Couldn't generate",
  'chatDream.taskCompleteLabel': 'Ready',
  'chatDream.taskCompleteHint': 'Tap to review & pick',
  'chatDream.progressText': '{pct}% · generating…',
  'chatDream.emptyTitle': 'No dreams yet',
  'chatDream.emptyDesc':
    "Generate your first AI image from the Create tab and let the character's world grow.",
  'chatDream.emptyCta': 'Create your first dream',
  'chatDream.emptyHint': 'Or browse the Create tab to explore settings',
  'chatDream.currentBackground': 'Current BG',
  'chatDream.referenceImage': 'Reference Image (optional)',
  'chatDream.uploadLabel': 'Upload',
  'chatDream.referenceWeight': 'Reference strength',
  'chatDream.imageDescription': 'Prompt',
  'chatDream.descriptionPlaceholder':
    'A steampunk city floating above a sea of clouds, buildings of brass gears and bronze pipes, airships gliding between golden sunset-lit clouds.',
  'chatDream.autoGenerate': 'AI Suggest',
  'chatDream.fluxModelDesc': 'Photorealistic · 1024 × 576',
  'chatDream.generateButton': 'Generate Dream',
  'chatDream.deleteTaskTitle': 'Delete Image',
  'chatDream.deleteTaskContent':
    'MJ generation can fail for various reasons. Please delete and try again.',
  'chatDream.vipOnlyTips': 'This feature is in beta and currently VIP-only.',
  'chatDream.promptEmptyTips': "The prompt can't be empty.",
  'chatDream.descriptionEmptyTips': 'Enter a description.',
  'chatDream.roleNotLoaded': 'Character is still loading, please try again shortly',
  'chatDream.taskSelectAction': 'Keep',
  'chatDream.taskAbandonAction': 'Discard',
  'chatDream.taskCurrent': 'Current pick',
  'chatDream.saveImageButton': 'Save Image',
  'chatDream.aiGenerated': 'AI generated',
  'chatDream.today': 'Today',
  'chatDream.daysAgo': '{n}d ago',
  'chatDream.saveToAlbum': 'Save to album',
  'chatDream.downloading': 'Downloading...',
  'chatDream.saveSuccess': 'Saved',
  'chatDream.deleteConfirmTitle': 'Delete',
  'dream.reset_bg': 'Reset to default',
  'dream.new_bg': 'Set as background',
  'dream.delete_tips_1': "Deleted images can't be recovered. Delete it?",
} as const

/**
 * In chatDream.progressText the percent sign is part of the text, so the value for {pct} must be a
 * bare number: 40 gives "40% · generating…". chatDream.daysAgo takes {n} in the same way, so 2
 * gives "2d ago", and chatDream.today is a separate text without a slot.
 */
export default texts

/**
 * Without the export above, this block would declare the module afresh and hide its real exports
 * from the type checker.
 */
declare module '@/i18n/keys' {
  interface TextAreas {
    /**
     * The texts describe a flow in which one image is generated at a time and the finished one is
     * then kept or discarded. chatDream.taskCompleteTips states that limit in words, so it must
     * change if more images may run at once. Keys begin with either chatDream or dream, and the
     * background actions sit under the latter.
     */
    dreams: typeof texts
  }
}
