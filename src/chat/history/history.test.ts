/*
 * Checks the small helpers of the chat history: titles, the rewind point, recap text and the age
 * of memories. Most cases are tables of input and expected result, handed to functions that need
 * no service. Only the ages need loaded texts, because their wording comes from the translations.
 */
import { expect, test, vi } from 'vitest'
import { loadTexts, setLocale } from '@/i18n'
import { relativeTime } from './memories'
import { joinRecap, splitRecap } from './recapText'
import { keptAfterTap } from './restorePoint'
import { conversationDisplayTitle, normalizeConversationTitle } from './titles'

// Reads find nothing and writes are dropped, so no setting carries over between the tests.
vi.stubGlobal('localStorage', { getItem: () => null, setItem() {} })

test.each([
  ['en', 2024, 'Mar 5, 14:07'],
  ['en', 2025, 'Mar 5, 2024, 14:07'],
  ['ko', 2024, '3월 5일 14:07'],
  ['ko', 2025, '2024년 3월 5일 14:07'],
  ['ja', 2025, '2024年3月5日 14:07'],
  ['zh-Hant', 2024, '3月5日 14:07'],
])('in %s, a conversation is named in %d by its start: %s', (locale, year, name) => {
  // Month 2 is March, and the date is built in local time, so 14:07 is expected in whatever time
  // zone the tests run.
  const createTime = new Date(2024, 2, 5, 14, 7).getTime()
  const now = new Date(year, 11, 1)
  // A title of nothing but spaces is trimmed to an empty text and gives way to the start time.
  const named = { conversationId: '1', conversationTitle: '  ', createTime }
  expect(conversationDisplayTitle(named, locale, now)).toBe(name)
  expect(conversationDisplayTitle({ ...named, conversationTitle: ' Tea ' }, locale, now)).toBe(
    'Tea',
  )
  expect(conversationDisplayTitle({ conversationId: '1', createTime: 'soon' }, locale)).toBe('')
})

test('a note has a hundred characters, of which an emoji is one', () => {
  // 99 letters and the emoji make 100 characters, though the emoji takes two units of a string.
  // Cutting by units would split it in half.
  const title = normalizeConversationTitle(`${'a'.repeat(99)}😀b`)
  expect(title).toBe(`${'a'.repeat(99)}😀`)
})

test.each([
  [5, 4, 4],
  [5, 0, 0],
  [2, 3, 4],
  [0, 0, 1],
])('of %d kept messages, a tap on number %d leaves %d', (kept, index, left) => {
  // With 5 kept, index 4 is still among them, so 4 stay. With 2 kept, index 3 is not, so
  // everything through it stays, which makes 4.
  expect(keptAfterTap(kept, index)).toBe(left)
})

test.each([
  [
    '<ANALYSIS> a </ANALYSIS><SUMMARY> b\n</SUMMARY>',
    'b',
    '<analysis> a </analysis>\n<summary>c</summary>',
  ],
  ['<summary>b</summary>', 'b', '<summary>c</summary>'],
  ['<analysis>a</analysis> b', '<analysis>a</analysis> b', 'c'],
])('of the recap %j, "%s" is edited, and %j is saved', (content, edited, saved) => {
  const recap = splitRecap(content)
  expect(recap.summary).toBe(edited)
  // The edited text is trimmed, and the tags are written anew in lower case whatever case they
  // came in.
  expect(joinRecap(recap, ' c ')).toBe(saved)
})

test.each([
  [-5, 'just now'],
  [59, '59m ago'],
  [60, '1h ago'],
  [45 * 24 * 60, '1mo ago'],
])('a memory of %d minutes is from "%s"', async (minutes, text) => {
  // The units come from the translated texts, so language and texts must be there before the age
  // is worded.
  await setLocale('en')
  await loadTexts(['chatHistory'])
  const now = Date.now()
  // Both sides use the same `now`, so no minute can pass in between. The time 5 minutes ahead
  // counts as zero minutes, and 45 days make one whole month.
  expect(relativeTime(new Date(now - minutes * 60_000).toISOString(), now)).toBe(text)
})
