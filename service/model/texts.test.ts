/*
 * Checks that five shapes of answer, from a plain list to nested records, give the same two texts.
 */
import { expect, test } from 'vitest'
import { textsIn } from './texts'

test.each([
  [['A', 'B']],
  [{ suggestions: ['A', 'B'], name: 'C' }],
  [{ 1: 'A', 2: 'B' }],
  [[{ text: 'A', kind: 'do' }, { text: 'B' }]],
  [{ first: { kind: 'do', text: 'A' }, second: { text: 'B' } }],
])('%j is a list of texts', (answer) => {
  expect(textsIn(answer)).toEqual(['A', 'B'])
})
