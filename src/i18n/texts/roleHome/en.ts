/**
 * Holds the English texts for a character's home page: its sections, counters, chat settings,
 * screenshot mode and the buttons that lead into a chat. The table is exported for use and its
 * type is registered as the roleHome area.
 */
const texts = {
  'roleHome.tabHome': 'Role Home',
  'roleHome.tabComments': 'Comments',
  'roleDetail.comments': 'Comment | Comments',
  'roleDetail.sectionIntro': 'About',
  'roleDetail.sectionWelcome': 'Opening',
  'roleDetail.sectionAuthor': 'Author',
  'roleDetail.chatCount': 'Chat | Chats',
  'roleDetail.fans': 'Fan | Fans',
  'roleDetail.audit': 'Review',
  'roleDetail.edit': 'Edit',
  'roleDetail.follow': 'Follow',
  'roleDetail.followed': 'Following',
  'roleDetail.chatSettings': 'Chat Settings',
  'roleDetail.openGallery': 'Open Gallery',
  'roleDetail.modelSelect': 'Model Selection',
  'roleDetail.permanentMemory': 'Long-Term Memory',
  'roleDetail.autoVoice': 'Auto Voice',
  'roleDetail.sectionFunctions': 'Functions',
  'roleDetail.chatSettingsDesc': 'Voice · Prompts · Sandbox',
  'roleDetail.openGalleryDesc': 'Tap to view',
  'roleDetail.enabled': 'Enabled',
  'roleDetail.disabled': 'Disabled',
  'roleDetail.collapse': 'Collapse',
  'roleDetail.expandAll': 'Expand All',
  'roleDetail.ctaStartChat': 'Start Chat',
  'roleDetail.ctaContinueChat': 'Continue Chat',
  'roleDetail.ctaReturnChat': 'Back to Chat',
  'roleDetail.screenshotEnter': 'Screenshot Share Mode',
  'roleDetail.screenshotExit': 'Exit Screenshot Share',
  'roleDetail.screenshotHint': 'For easy sharing to social networks',
  'roleDetail.permanentMemoryRequiresMember': 'Long-Term Memory is a members-only feature.',
  'roleDetail.autoVoiceRequiresMember': 'Auto voice is a members-only feature.',
  'roleDetail.created': 'Created',
  'roleDetail.moreAria': 'More',
  'roleDetail.shareAria': 'Share',
} as const

/**
 * comments, chatCount and fans are labels with singular and plural forms but no {n}, unlike the
 * counts on the character card. The three chat buttons cover separate situations: starting,
 * continuing, and going back to a chat.
 */
export default texts

declare module '@/i18n/keys' {
  interface TextAreas {
    /**
     * The zh-Hant table checks its keys against this same table, so renaming openGallery here
     * breaks it.
     */
    roleHome: typeof texts
  }
}
