/**
 * Holds the English texts for chat templates: browsing and using them, the form that creates one,
 * and the messages for missing fields. The wording states limits but does not enforce them, so the
 * numbers in it must follow the checks made elsewhere.
 */
const texts = {
  'chat.template_square': 'Template Library',
  'chat.my_template': 'My Templates',
  'chat.conversation_count': 'conversation | conversations',
  'chat.template_use': 'Use',
  'chat.template_import': 'Import',
  'chat.template_restore': 'Restore Settings',
  'chat.template_create': 'Create Template',
  'chat.template_delete_confirm_title': 'Delete Chat Template',
  'chat.template_delete_tips': "Deleted chat templates can't be recovered. Delete this one?",
  'chat.conversation_rounds': 'Conversation Rounds',
  'chat.usage_count': 'Usage Count',
  'chat.chat_example': 'Example Dialogue',
  'chat.template_title': 'Title',
  'chat.template_title_placeholder': 'Enter a template title',
  'chat.template_description': 'Description',
  'chat.template_description_placeholder': 'Add a short description for this template',
  'chat.template_is_public': 'Let others use this template',
  'chat.chat_example_user': 'What you say',
  'chat.chat_example_ai': 'How the character replies',
  'chat.chat_example_placeholder': 'Enter example dialogue',
  'chat.chat_add': 'Add Turn',
  'chat.chat_sub': 'Remove Turn',
  'chat.chat_num_limit': 'A chat template can have up to 5 turns',
  'chat.template_limit': "Template content can't exceed 1,500 characters.",
  'message.template_title_required': 'Enter a template title.',
  'message.template_desc_required': 'Please add a template description.',
} as const

/**
 * The limits are typed out as 5 turns and 1,500 characters, with no slot to fill.
 * chat.conversation_count holds just the singular and plural noun, so the number has to be shown
 * apart from it.
 */
export default texts

declare module '@/i18n/keys' {
  interface TextAreas {
    chatTemplates: typeof texts
  }
}
