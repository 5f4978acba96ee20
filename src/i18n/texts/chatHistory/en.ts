/**
 * Holds the English texts for the conversation list, notes on conversations, rewinding and
 * rewriting messages, the memory and notebook pages, and editing the story recap. The object is
 * both the source of the wording and, through typeof, the source of the key names that the type
 * declaration at the end adds to TextAreas. Keys keep several prefixes, so the area is wider than
 * any one of them suggests.
 */
const texts = {
  'chat.history': 'Conversations',
  'chat.no_history': 'No chat history',
  'conversationTitle.actions': 'Conversation options',
  'conversationTitle.edit': 'Edit note',
  'conversationTitle.dialogTitle': 'Edit note',
  'conversationTitle.description': 'Use a note to tell this conversation apart.',
  'conversationTitle.placeholder': 'Give this chat a name',
  'conversationTitle.cancel': 'Cancel',
  'conversationTitle.save': 'Save',
  'conversationTitle.saved': 'Note saved',
  'conversationTitle.saveFailed': 'Save failed. Try again.',
  'chat.delete_role_confirm_title': 'Delete Chat',
  'chat.delete_chat_tips': 'Deleting this chat will clear its history. Delete it?',
  'historySelect.selected': '{n} item selected | {n} items selected',
  'historySelect.traceback': 'Rewind to Here',
  'historySelect.empty': 'No messages yet',
  'rewrite.cancelRewrite': 'Cancel Rewrite',
  'rewrite.confirmRewrite': 'Confirm Rewrite',
  'rewrite.text': 'Reply',
  'chat.aiNotebookTitle': 'AI Notebook',
  'chat.aboutMemory': 'About this page',
  'chat.memoryTip':
    'Memories are captured automatically from your chats, and the AI uses them in its replies.',
  'chat.memoryOffTip':
    "When it's on, memories are captured from your chats, and the AI uses them in its replies.",
  'chat.aiNotebookTip':
    'The character writes down what it wants to remember as you play, and leans on those notes to keep the story straight. Swipe a note left to delete it.',
  'chat.memoryEmpty': "No memories yet. Keep chatting and I'll remember!",
  'chat.memoryOff': 'No memories yet. Long-Term Memory is off.',
  'chat.aiNotebookEmpty':
    "The character hasn't written anything down yet. Play a few more turns and it will start keeping notes.",
  'chat.memorySourceAgent': 'By the character',
  'chat.memorySourceAuto': 'Auto-summarised',
  'chat.memoryExpand': 'Show more',
  'chat.memoryCollapse': 'Show less',
  'chat.memoryTimeNow': 'just now',
  'chat.memoryTimeMin': 'm ago',
  'chat.memoryTimeHour': 'h ago',
  'chat.memoryTimeDay': 'd ago',
  'chat.memoryTimeMonth': 'mo ago',
  'chat.memoryDeleteConfirm':
    'Delete this memory? It was picked up automatically from your chats and may come back later.',
  'chat.aiNotebookDeleteConfirm':
    'Delete this note? The character will no longer remember it, and the story may stop lining up.',
  'chat.memoryDeleted': 'Memory deleted',
  'chat.memoryDeleteFailed': "Couldn't delete. Please try again later.",
  'chat.summaryEditPlaceholder': 'Enter story recap content…',
  'chat.summaryEditSave': 'Save',
  'chat.summaryEditCancel': 'Cancel',
  'chat.summaryEditSaveSuccess': 'Saved',
  'chat.summaryErrorNotFound': 'Story recap not found',
  'chat.summaryErrorForbidden': 'You do not have permission to modify this story recap',
  'chat.summaryErrorServer': 'Server error. Please try again later.',
} as const

/**
 * Two ways of showing a number meet here. historySelect.selected carries {n} in a singular and a
 * plural form parted by a bar: 1 belongs with "1 item selected", 3 with "3 items selected". The
 * chat.memoryTime texts for minutes to months have no slot and are bare endings, so the number has
 * to stand before them: 5 and "m ago" make "5m ago". chat.memoryTimeNow is complete by itself and
 * takes no number.
 */
export default texts

/**
 * Links the wording to the shared key types at compile time, with no effect at run time.
 */
declare module '@/i18n/keys' {
  interface TextAreas {
    /**
     * The two delete questions warn of different results: a captured memory may come back, while a
     * deleted note is lost to the character. Keep them apart.
     */
    chatHistory: typeof texts
  }
}
