/**
 * Holds the English texts for the settings of a chat: the user's name and identity, the
 * character's voice and system prompt, the chat style reference, sandbox level, content rules and
 * story summary. The object's type supplies the key names and literal texts that are merged into
 * TextAreas below. Several texts explain how a setting behaves, so they have to change together
 * with that behaviour.
 */
const texts = {
  'chat.setting_personal': 'Personal',
  'chat.setting_username': 'My name',
  'chat.setting_username_placeholder': 'What should the character call you?',
  'chat.setting_sex': 'Gender',
  'chat.setting_sex_placeholder': 'How the character sees your gender',
  'chat.setting_userDefine': 'My identity',
  'chat.setting_userDefine_placeholder': 'How the character sees who you are',
  'chat.setting_role': 'Character Settings',
  'chat.setting_audio': 'Voice',
  'chat.setting_audio_placeholder': 'Choose a voice',
  'chat.setting_systemPrompt': 'System Prompt',
  'chat.setting_systemPrompt_placeholder': 'Enter a system prompt',
  'chat.setting_systemPromptTitle': 'About the System Prompt',
  'chat.setting_systemPromptContent':
    'The system prompt stands above the character card and is read first for every reply. Use it for rules that always hold, such as a language, a point of view or a writing style. Leave it empty if the character is fine as it is.',
  'chat.setting_conversation': 'Conversation',
  'chat.setting_chat_template': 'Chat style reference',
  'chat.setting_configured': 'Configured',
  'chat.setting_chat_template_add': 'Add',
  'chat.setting_chat_template_replace': 'Replace',
  'chat.setting_chat_template_clean': 'Clear',
  'mod.setting.entry': 'Gameplay Modules',
  'chat.setting_ai_memory': 'AI Memory',
  'chat.setting_advanced': 'Advanced',
  'chat.setting_templateStyle': 'Chat style',
  'chat.setting_limitLevel': 'Moral sense',
  'chat.sandboxLevel': 'Sandbox Level',
  'chat.sandboxHint_light': '💬 Minimal intervention, best for casual chat and cooperative models',
  'chat.sandboxHint_standard': '⭐ Recommended for most character cards and models',
  'chat.sandboxHint_immersive':
    '📖 Adds writing guidance, best for literary-quality immersive experiences',
  'chat.sandboxHint_deep':
    '🔒 Strongest fiction frame, only use when the model frequently refuses to roleplay',
  'chat.jailbreak': 'Content Rules',
  'chat.jailbreakTips':
    'Customize how the AI frames content boundaries. Leave empty for the default.',
  'chat.jailbreakTipContent':
    'These rules tell the character what may happen in the story and what may not. They never lift the rules of the platform.',
  'chat.jailbreakResetDefault': 'Reset to default',
  'modelSelect.autoCompact': 'Story Summary',
  'modelSelect.autoCompactV2Tips':
    'When on, Velmora watches the conversation length and recaps the story at the right moment, helping the AI remember key plot points.',
  'compactSetting.autoCompactForcedNotice':
    'The current model does not support turning off Story Summary',
  'compactSetting.customTitle': 'Extra Instructions',
  'compactPreference.extraLabel': 'Extra instructions (optional)',
  'compactPreference.extraPlaceholder':
    'Example: Focus on long-term promises, relationship changes, key items, or combat details; do not treat small talk as important.',
  'compactPreference.saveSuccess': 'Story recap preference saved',
} as const

/**
 * Some labels differ from their keys, so search by key: chat.jailbreak shows "Content Rules" and
 * chat.setting_limitLevel shows "Moral sense". The sandbox hints come as four keys, ending in
 * light, standard, immersive and deep; a new level needs its own hint here. The content rules text
 * tells users that an empty field means the default, and the system prompt text says that one may
 * stay empty, so both fields have to accept empty input.
 */
export default texts

/**
 * TextAreas is an interface, so this declaration merges with those of the other areas instead of
 * replacing them.
 */
declare module '@/i18n/keys' {
  interface TextAreas {
    /**
     * Taking the type from the object keeps the two in step: adding or removing a text above
     * changes the known keys without a second edit here.
     */
    chatSettings: typeof texts
  }
}
