/*
 * Checks how a proposal's changes are shown: diffField by lines, inlineParts within a line, and
 * highlightedParts for spans given by position. Rows are turned into short texts first, so that a
 * whole diff reads as a list.
 */
import { expect, test } from 'vitest'
import { diffField, inlineParts, type DiffRow } from './diffField'
import { highlightedParts } from './mergePlan'

const show = (row: DiffRow) =>
  row.type === 'gap'
    ? `…${row.count}`
    : `${{ equal: ' ', added: '+', removed: '-' }[row.type]}${row.text}`
/**
 * The changed line counts from 1; 0 changes none.
 */
const lines = (count: number, changed = 0) =>
  Array.from({ length: count }, (_, at) => (at + 1 === changed ? 'new' : `L${at + 1}`)).join('\n')

test.each<[string, unknown, unknown, string[]]>([
  ['the same text', 'a\nb', 'a\nb', []],
  ['a last line break', 'a', 'a\n', []],
  ['no texts', undefined, 3, []],
  ['a text that goes', 'x', '', ['-x']],
  [
    'one line of many',
    lines(10),
    lines(10, 6),
    ['…3', ' L4', ' L5', '-L6', '+new', ' L7', ' L8', '…2'],
  ],
  ['lines that take the place of others', 'r1\nr2', 'a1\na2', ['-r1', '-r2', '+a1', '+a2']],
])('a diff of %s', (_, base, theirs, rows) => {
  const diff = diffField(base, theirs)
  expect(diff.rows.map(show)).toEqual(rows)
  expect(diff.changed).toBe(rows.length > 0)
})

test('within a changed line only what differs is marked', () => {
  const { left, right } = inlineParts('a b 😀', 'a B 😀')
  expect(left).toEqual([
    { text: 'a ', changed: false },
    { text: 'b', changed: true },
    { text: ' 😀', changed: false },
  ])
  expect(right[1]).toEqual({ text: 'B', changed: true })
})

// The first line stands next to a change, so it is shown as a row and not folded into a gap.
test('texts too long to compare end in time, and their common beginning counts as unchanged', () => {
  const long = (word: string) => Array.from({ length: 4000 }, (_, at) => `${word}${at}`).join('\n')
  const diff = diffField(`same\n${long('a')}`, `same\n${long('b')}`)
  expect(diff).toMatchObject({ addedLines: 4000, removedLines: 4000 })
  expect(diff.rows[0]).toEqual({ type: 'equal', text: 'same' })
})

// The emoji takes one position, though two in a JavaScript string, so "c" is at 3. An end of 9
// stops at the text's end, and a span that ends before its start marks nothing.
test('spans are cut at the end of the text and count signs', () => {
  expect(
    highlightedParts('a😀bc', [
      { start: 1, end: 2 },
      { start: 3, end: 9 },
      { start: 3, end: 1 },
    ]),
  ).toEqual([
    { text: 'a', changed: false },
    { text: '😀', changed: true },
    { text: 'b', changed: false },
    { text: 'c', changed: true },
  ])
})
