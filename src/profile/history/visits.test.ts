/*
 * Checks the day limits that sort visits under headings, and the clean-up of the words shown for a
 * visit. Times are measured from noon on 14 January 2026, and each limit is tried from both sides.
 */
import { expect, test } from 'vitest'
import { byDay, lastWords } from './visits'

// No country changes its clocks in January.
const now = new Date(2026, 0, 14, 12)
/**
 * Built from local time, since byDay cuts at local midnight; the result is the same in any time
 * zone.
 */
const at = (...[date, hours = 0, minutes = 0]: [number, number?, number?]) => ({
  conversationId: '',
  lastUpdateTime: new Date(2026, 0, date, hours, minutes).toISOString(),
})

// An unreadable or absent time parses to NaN, which fails each comparison and so ends up in
// 'earlier'.
test.each([
  [at(14), 'today'],
  [at(13, 23, 59), 'yesterday'],
  [at(13), 'yesterday'],
  [at(12, 23, 59), 'thisWeek'],
  [at(7), 'thisWeek'],
  [at(6, 23, 59), 'earlier'],
  [{ conversationId: '', lastUpdateTime: 'soon' }, 'earlier'],
  [{ conversationId: '' }, 'earlier'],
])('%o belongs to %s', (visit, section) => {
  expect(byDay([visit], now)).toEqual([{ name: section, visits: [visit] }])
})

test('a visit shows the last words, else the first ones', () => {
  const visit = { conversationId: '', roleWelcome: '<p>Welcome</p>' }
  expect(lastWords(visit)).toBe('Welcome')
  expect(lastWords({ ...visit, lastChat: '*She* **waits**\n\nfor you' })).toBe('She waits for you')
  expect(lastWords({ ...visit, lastChat: 'a'.repeat(61) })).toBe(`${'a'.repeat(60)}…`)
})
