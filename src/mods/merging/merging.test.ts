/*
 * Checks three-way merging, where two sides have changed one common base. `mergeTexts` does it for
 * the lines of a text, and `mergeValues` for nested records and lists, asking a callback wherever
 * both sides clash. The table cases run in the order base, mine, theirs, expected. The last tests
 * turn to comparison: `isSame` for whole values and `changesBetween` for long lists of lines.
 */
import { expect, test, vi } from 'vitest'
import { changesBetween } from './changes'
import { isSame } from '@/ui/drafts/draftContent'
import { mergeTexts } from './mergeTexts'
import { mergeValues, type Contradiction } from './mergeValues'

const text = (...lines: string[]) => lines.join('\n')

test.each([
  ['a change of one side', ['a', 'b', 'c'], ['a', 'b', 'c'], ['a', 'B', 'c'], ['a B c']],
  [
    'changes at two places',
    ['a', 'b', 'c', 'd'],
    ['A', 'b', 'c', 'd'],
    ['a', 'b', 'c', 'D'],
    ['A b c D'],
  ],
  ['the same change', ['a', 'b'], ['a', 'x'], ['a', 'x'], ['a x']],
  ['a contradiction', ['a', 'b', 'c'], ['a', 'M', 'c'], ['a', 'T', 'c'], ['a', 'M | T', 'c']],
  ['lines that only one side still has', ['a', 'b'], ['a'], ['a', 'b', 'c'], ['a', ' | b c']],
  ['new lines at the same place', ['a'], ['a', 'm'], ['a', 't'], ['a', 'm | t']],
  ['a text that began empty', [], ['m'], [], ['m']],
])('merges %s', (_, base, mine, theirs, expected) => {
  const merged = mergeTexts(text(...base), text(...mine), text(...theirs))
  // A part with `lines` is settled, any other holds both sides. A side without lines prints as
  // nothing, so ' | b c' means that mine has no line there while theirs has two.
  const shown = merged.map((part) =>
    'lines' in part ? part.lines.join(' ') : `${part.mine.join(' ')} | ${part.theirs.join(' ')}`,
  )
  expect(shown).toEqual(expected)
})

const oil = { label: 'Oil', rule: 'Burns.', max: 80 }
const wick = { label: 'Wick', rule: 'Glows.', max: 10 }

test.each<[string, unknown, unknown, unknown, unknown]>([
  ['members', { a: 1, b: 1 }, { a: 2, b: 1 }, { b: 3, a: 1 }, { a: 2, b: 3 }],
  [
    'the rules of one field',
    [oil],
    [{ ...oil, max: 9 }],
    [{ ...oil, rule: 'Smokes.' }],
    [{ ...oil, max: 9, rule: 'Smokes.' }],
  ],
  ['fields that both have added', [], [oil], [wick], [oil, wick]],
  ['a field that goes and one that comes', [oil], [], [oil, wick], [wick]],
  [
    'a field that was removed here and changed there',
    [oil],
    [],
    [{ ...oil, max: 9 }],
    [{ ...oil, max: 9 }],
  ],
  [
    'a new name and a new rule',
    [oil, wick],
    [{ ...oil, label: 'Fuel' }, wick],
    [{ ...oil, max: 9 }, wick],
    [{ ...oil, label: 'Fuel', max: 9 }, wick],
  ],
  [
    'another order and a new rule',
    [oil, wick],
    [wick, oil],
    [oil, { ...wick, max: 9 }],
    [{ ...wick, max: 9 }, oil],
  ],
  [
    'two of one name',
    [oil, oil],
    [oil, { ...oil, max: 9 }],
    [{ ...oil, max: 8 }, oil],
    [
      { ...oil, max: 8 },
      { ...oil, max: 9 },
    ],
  ],
])('puts together %s', (_, base, mine, theirs, merged) => {
  // Throwing makes a case fail as soon as the merge asks about anything, even if the result would
  // have been right.
  const settle = () => {
    throw new Error('Nothing contradicts')
  }
  // The order of the result counts too. With both fields swapped in mine and a new max in theirs,
  // mine's order stays and wick still gets its 9. Two fields of one label pair up by turn: the
  // first takes 8, the second 9.
  expect(mergeValues(base, mine, theirs, settle)).toEqual(merged)
})

test('hundreds of texts that both sides have mended merge by themselves', () => {
  const texts = (...changed: number[]) => {
    const lines = Array.from({ length: 30 }, (_, at) =>
      changed.includes(at) ? `new ${at}` : `${at}`,
    )
    return Object.fromEntries(Array.from({ length: 200 }, (_, at) => [`${at}`, text(...lines)]))
  }
  const settle = vi.fn()
  expect(mergeValues(texts(), texts(1, 27), texts(15), settle)).toEqual(texts(1, 15, 27))
  expect(settle).not.toHaveBeenCalled()
})

test('contradictions are told with their place, and settled one by one', () => {
  const met: Contradiction[] = []
  const base = { text: 'a\nb\nc', fields: [oil] }
  const mine = { text: 'a\nM\nc', fields: [{ ...oil, max: 9 }] }
  const theirs = { text: 'a\nT\nc', fields: [{ ...oil, max: 8 }] }
  const settledAs = (choice: 'mine' | 'theirs' | 'both' | 'custom', customText?: string) =>
    mergeValues(base, mine, theirs, (one) => {
      // `met` grows with each call of `settledAs`, so its two entries have to be checked before
      // the later calls add more.
      met.push(one)
      return { choice, customText }
    })
  // Lines can stand one after the other, M before T. A number can't hold both, so mine's 9 stays.
  expect(settledAs('both')).toEqual({ text: 'a\nM\nT\nc', fields: [{ ...oil, max: 9 }] })
  expect(met).toEqual([
    { place: ['text'], mine: 'M', theirs: 'T' },
    { place: ['fields', 'Oil', 'max'], mine: 9, theirs: 8 },
  ])
  expect(settledAs('theirs')).toEqual(theirs)
  // The same typed '7' becomes a line in the text but the number 7 in `max`.
  expect(settledAs('custom', '7')).toEqual({ text: 'a\n7\nc', fields: [{ ...oil, max: 7 }] })
})

test('neither the order of members nor one without a value makes a difference', () => {
  expect(isSame({ a: [{ b: 1, c: 2 }], d: undefined }, { a: [{ c: 2, b: 1 }] })).toBe(true)
  expect(isSame({ a: [1, 2] }, { a: [2, 1] })).toBe(false)
  // Even an empty object inherits a `constructor`, which must not pass for a member of its own.
  expect(isSame({ constructor: 1 }, {})).toBe(false)
})

test('long texts are compared in time: a few changes whole, a rewritten text from end to end', () => {
  const lines = (word: string) => Array.from({ length: 12_000 }, (_, at) => `${word}${at}`)
  // The remainder is 0 for 0, 100 and so on up to 11900, which makes the 120 new lines expected
  // below.
  const mended = lines('a').map((line, at) => (at % 100 ? line : 'new'))
  const changed = changesBetween(lines('a'), mended).filter(({ kind }) => kind === 'added')
  expect(changed).toHaveLength(120)
  // No line between 'same' and 'end' occurs on both sides, so those two are all that can be equal.
  const rewritten = changesBetween(['same', ...lines('a'), 'end'], ['same', ...lines('b'), 'end'])
  expect(rewritten.filter(({ kind }) => kind === 'equal')).toHaveLength(2)
})
