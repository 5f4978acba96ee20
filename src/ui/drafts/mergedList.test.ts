/*
 * Merges three versions of a list, told apart by row ids, and compares the result including its
 * order.
 */
import { expect, test } from 'vitest'
import { mergedList } from './mergedList'

/**
 * The first letter is the id, so 'b2' is a changed row b and no new one.
 */
const rows = (...texts: string[]) => texts.map((text) => ({ id: text[0], text }))

test.each([
  ['nothing was changed here', ['a', 'b2', 'c'], ['a', 'b'], ['a', 'b2', 'c']],
  [
    'a row was added here, another one elsewhere',
    ['a', 'b', 'c'],
    ['a', 'b', 'd'],
    ['a', 'b', 'c', 'd'],
  ],
  ['a row was taken away here, another one elsewhere', ['a'], ['b'], []],
  ['a row was changed here, another one elsewhere', ['a', 'b2'], ['a3', 'b'], ['a3', 'b2']],
])('%s', (_, newest, now, merged) => {
  const before = rows('a', 'b')
  const idOf = ({ id }: { id?: string }) => id
  expect(mergedList(rows(...newest), before, rows(...now), idOf)).toEqual(rows(...merged))
})
