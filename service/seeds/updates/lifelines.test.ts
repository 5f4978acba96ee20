/*
 * Checks that `markLifelines` sets the mark of a chat by its messages, whatever it said before.
 */
import { expect, test } from 'vitest'
import { addMessage } from '../../chat/message'
import { conversations } from '../../roles/conversation'
import { Store } from '../../store/store'
import { markLifelines } from './lifelines'

test('a chat of an older build says whether somebody was told of help there, and not only asked', () => {
  const store = new Store(':memory:')
  const createTime = '2026-01-01T00:00:00Z'
  const chat = { accountId: '1', roleId: 'mei', conversationTitle: '', createTime }
  // Three kinds of reply: `now` and `then` tell somebody of help, in two languages, while
  // `question` only asks whether it was meant.
  const now =
    'I’m glad you told me. You matter, and you don’t have to carry this alone: please call somebody you trust, or your local emergency number, right now.'
  const then =
    '꺼내기 힘든 말이었을 텐데. 당신은 정말 소중한 사람이니까, 혼자 견디지 말고 지금 바로 믿을 수 있는 사람이나 지역 긴급 전화로 연락을.'
  const question =
    'Did you mean that? Then please call somebody you trust, or your local emergency number, right now. If I got you wrong, just go on.'
  const said = {
    now: [now],
    then: [then],
    asked: [question],
    both: [question, now, question],
    other: ['Good evening.'],
  }
  for (const [conversationId, replies] of Object.entries(said)) {
    // Marks the chats the way an older build did, wherever the question occurs. So `asked` has to
    // lose its mark, `now` and `then` have to gain one, and `both` keeps its own, although a
    // question is its last message.
    const hasLifeline = replies.includes(question) || undefined
    store.put(conversations, { ...chat, conversationId, lastUpdateTime: createTime, hasLifeline })
    for (const [index, chatMessage] of replies.entries()) {
      const message = { conversationId, chatMessage, createTime }
      addMessage(store, { ...message, chatId: conversationId + index, chatRole: 'AI' })
    }
  }
  markLifelines(store)
  const marked = store.list(conversations).filter(({ hasLifeline }) => hasLifeline)
  expect(marked.map(({ conversationId }) => conversationId).sort()).toEqual(['both', 'now', 'then'])
})
