/*
 * Checks how a stored page and the rows on screen are joined, using short id lists in place of
 * whole rows.
 */
import { expect, test } from 'vitest'
import { keepOwnFields, mergeHistoryPage, withoutGoneRows } from './mergeHistory'
import { idsOf, rowsOf } from './testRows'

// Each case gives the shown rows, the page and the result. In the last one u5, the first row of
// the page, isn't shown, so u1 and a2 are dropped rather than leave a hidden gap.
test.each([
  ['nothing', '', 'u1 a2', 'u1 a2'],
  ['newer rows', 'u3 a4', 'u1 a2', 'u1 a2 u3 a4'],
  ['older pages and a live turn', 'u1 a2 u3 a4 u5 a6', 'u3 a4', 'u1 a2 u3 a4 u5 a6'],
  ['a part of the page', 'a4 u5', 'u3 a4', 'u3 a4 u5'],
  ['rows that are too old to join on', 'u1 a2 u7', 'u5 a6 u7', 'u5 a6 u7'],
])('among %s', (_, shown, page, merged) => {
  const rows = (ids: string) => rowsOf(...ids.split(' ').filter(Boolean))
  expect(idsOf(mergeHistoryPage(rows(shown), rows(page)))).toBe(merged)
})

test('a row that was made here gives way to the stored one', () => {
  const [local] = rowsOf('17 Hello')
  expect(idsOf(mergeHistoryPage([{ ...local!, chatId: 'u1' }], rowsOf('u1 Hello')))).toBe('u1')
})

// The numeric id marks the row as made here; u3 has a string id, so it counts as stored and must
// be on the page.
test('a message that is gone leaves, a row that was only made here stays', () => {
  const [local] = rowsOf('a9 Oops')
  const shown = [...rowsOf('u1', 'a2', 'u3'), { ...local!, id: 9 }]
  expect(idsOf(withoutGoneRows(shown, rowsOf('u1', 'a2')))).toBe('u1 a2 9')
})

test('a fold that the user has opened stays open when the stored row comes', () => {
  const [shown, stored] = [...rowsOf('a2 Hello'), ...rowsOf('a2 Hello')]
  const page = [{ ...stored!, thinkingCollapsed: true }]
  const [row] = keepOwnFields(page, [{ ...shown!, thinkingCollapsed: false }])
  expect(row!.thinkingCollapsed).toBe(false)
})
