/*
 * Stores a recap whose greeting is nested 1100 levels deep, shows that listing by isSummary then
 * throws, and expects the same listing to work after one run of keepStandingAsText.
 */
import { expect, test } from 'vitest'
import { addMessage, messages } from '../../chat/message'
import { Store } from '../../store/store'
import { keepStandingAsText } from './standingAsText'

test('a chat goes on that a deeply nested greeting had ended', ({ skip }) => {
  skip(process.platform === 'win32', 'Node writes no JSON that is nested so deeply there.')
  const store = new Store(':memory:')
  let standing = {}
  for (let depth = 0; depth < 1100; depth++) standing = { standing }
  const recap = {
    chatId: 'recap',
    conversationId: 'chat',
    chatRole: 'AI',
    isSummary: true,
  } as const
  addMessage(store, { ...recap, chatMessage: 'They met.', createTime: '', standing } as never)
  const recaps = () => store.list(messages, { owner: 'chat', where: { isSummary: 1 } })
  // The failure has to be seen first: without it the last expectation could pass although the
  // nesting was too shallow to matter.
  expect(recaps).toThrow('malformed JSON')
  keepStandingAsText(store)
  expect(recaps()).toMatchObject([{ ...recap, standingText: JSON.stringify(standing) }])
})
