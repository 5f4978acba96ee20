import type { Conversation } from '../roles/conversation'
import type { Store } from '../store/store'
import { hasOwnWords } from './message'
import { directiveLists } from './notepad/directives'
import { notepads } from './notepad/notepad'

/** Whether somebody has put anything into a conversation: a word, a title, a note or an instruction. */
export const isUsed = (store: Store, { conversationId, conversationTitle, isChat }: Conversation) =>
  // Most conversations are marked as chats, and needn't be searched for a word.
  isChat ||
  !!conversationTitle ||
  hasOwnWords(store, conversationId) ||
  store.has(notepads, conversationId) ||
  store.has(directiveLists, conversationId)
