import { expect, test } from 'vitest'
import { addMessage } from '../../chat/message'
import { conversations } from '../../roles/conversation'
import { Store } from '../../store/store'
import { markLifelines } from './lifelines'

test('an older chat in which somebody was told of help says so, in the words of then, too', () => {
  const store = new Store(':memory:')
  const createTime = '2026-01-01T00:00:00Z'
  const chat = { accountId: '1', roleId: 'mei', conversationTitle: '', createTime }
  const said = {
    now: 'I’m glad you told me. You matter, and you don’t have to carry this alone: please call somebody you trust, or your local emergency number, right now.',
    then: '꺼내기 힘든 말이었을 텐데. 당신은 정말 소중한 사람이니까, 혼자 견디지 말고 지금 바로 믿을 수 있는 사람이나 지역 긴급 전화로 연락을.',
    other: 'Good evening.',
  }
  for (const [conversationId, chatMessage] of Object.entries(said)) {
    store.put(conversations, { ...chat, conversationId, lastUpdateTime: createTime })
    const message = { conversationId, chatMessage, createTime }
    addMessage(store, { ...message, chatId: conversationId, chatRole: 'AI' })
  }
  markLifelines(store)
  const marked = store.list(conversations).filter(({ hasLifeline }) => hasLifeline)
  expect(marked.map(({ conversationId }) => conversationId).sort()).toEqual(['now', 'then'])
})
