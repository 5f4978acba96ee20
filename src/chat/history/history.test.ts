import { expect, test } from 'vitest'
import { keptAfterTap } from './restorePoint'
import { conversationDisplayTitle, normalizeConversationTitle } from './titles'

test.each([
  ['en', 2024, 'Mar 5, 14:07'],
  ['en', 2025, 'Mar 5, 2024, 14:07'],
  ['ko', 2024, '3월 5일 14:07'],
  ['ko', 2025, '2024년 3월 5일 14:07'],
  ['ja', 2025, '2024年3月5日 14:07'],
  ['zh-Hant', 2024, '3月5日 14:07'],
])('in %s, a conversation is named in %d by its start: %s', (locale, year, name) => {
  const createTime = new Date(2024, 2, 5, 14, 7).getTime()
  const now = new Date(year, 11, 1)
  const named = { conversationId: '1', conversationTitle: '  ', createTime }
  expect(conversationDisplayTitle(named, locale, now)).toBe(name)
  expect(conversationDisplayTitle({ ...named, conversationTitle: ' Tea ' }, locale, now)).toBe(
    'Tea',
  )
  expect(conversationDisplayTitle({ conversationId: '1', createTime: 'soon' }, locale)).toBe('')
})

test('a note has a hundred characters, of which an emoji is one', () => {
  const title = normalizeConversationTitle(`${'a'.repeat(99)}😀b`)
  expect(title).toBe(`${'a'.repeat(99)}😀`)
})

test.each([
  [5, 4, 4],
  [5, 0, 0],
  [2, 3, 4],
  [0, 0, 1],
])('of %d kept messages, a tap on number %d leaves %d', (kept, index, left) => {
  expect(keptAfterTap(kept, index)).toBe(left)
})
