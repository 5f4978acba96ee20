/**
 * Holds the English labels for the user's chat settings: model, gender, style, length of the
 * replies and the levels of two scales, along with the entry for the AI notebook. The notebook
 * texts have keys that begin with chat but belong to this area.
 */
const texts = {
  'userDefine.normalModel': 'Normal Model',
  'userDefine.claude3': 'Kiro Claude Sonnet 4.5',
  'userDefine.velmoraFree': 'VelmoraFree',
  'userDefine.notLoaded': 'Your settings have not loaded yet. Please try again in a moment.',
  'userDefine.male': 'Male',
  'userDefine.female': 'Female',
  'userDefine.other': 'Other',
  'userDefine.chatStyle': 'Chat Style',
  'userDefine.immersiveStyle': 'Immersive Style',
  'userDefine.replyShort': 'Short',
  'userDefine.replyMedium': 'Medium',
  'userDefine.replyLong': 'Long',
  'userDefine.moralLow': 'Low',
  'userDefine.moralMedium': 'Medium',
  'userDefine.moralHigh': 'High',
  'userDefine.sandboxLight': 'Light',
  'userDefine.sandboxStandard': 'Standard',
  'userDefine.sandboxImmersive': 'Immersive',
  'userDefine.sandboxDeep': 'Deep',
  'chat.aiNotebookEntry': 'AI Notebook',
  'chat.aiNotebookBadge': 'Ultra',
  'chat.aiNotebookDesc': 'Written by the character. Cannot be turned off.',
  'userDefine.loadFailed': "Your settings didn't load, so nothing can be saved yet.",
} as const

/**
 * Two notices are easily confused: notLoaded asks for a little patience, while loadFailed says
 * that loading went wrong and that nothing can be saved yet.
 */
export default texts

declare module '@/i18n/keys' {
  interface TextAreas {
    userDefine: typeof texts
  }
}
