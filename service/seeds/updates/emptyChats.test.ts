/*
 * Plants chats with one character for two accounts and two guests, and checks which of them
 * `forgetEmptyChats` leaves.
 */
import { expect, test } from 'vitest'
import { addMessage } from '../../chat/message'
import { notepads } from '../../chat/notepad/notepad'
import { conversations } from '../../roles/conversation'
import { Store } from '../../store/store'
import { forgetEmptyChats } from './emptyChats'

test('of the empty chats of an older store one stays, beside whatever holds a word', () => {
  const store = new Store(':memory:')
  // Adds a chat with its greeting and returns a line of the user without storing it. Only
  // `written` passes that line on to `addMessage`; the others stay without a word.
  const put = (conversationId: string, accountId = 'ann', conversationTitle = '') => {
    // Each chat is a second younger than the one before: the first gets 0 ms, the second 1000 ms.
    const time = new Date(store.list(conversations).length * 1000).toISOString()
    const times = { createTime: time, lastUpdateTime: time }
    const conversation = { conversationId, accountId, roleId: 'mei', conversationTitle, ...times }
    store.put(conversations, conversation)
    const message = { conversationId, chatMessage: 'Hello', createTime: time }
    addMessage(store, { ...message, chatId: `${conversationId} 1`, chatRole: 'AI' })
    return { ...message, chatId: `${conversationId} 2`, chatRole: 'USER' as const }
  }
  addMessage(store, put('written'))
  put('oldest')
  put('older')
  put('titled', 'ann', 'Mine')
  put('noted')
  store.put(notepads, { conversationId: 'noted', content: 'She is kind.' })
  put('newest')
  put("ben's", 'ben')
  put("a guest's", '')
  put("another guest's", '')
  forgetEmptyChats(store)
  const left = store.list(conversations).map(({ conversationId }) => conversationId)
  // Newest first. Ben's only chat and those of guests stay although they are empty.
  const kept = ["another guest's", "a guest's", "ben's", 'newest', 'noted', 'titled', 'written']
  expect(left).toEqual(kept)
})
