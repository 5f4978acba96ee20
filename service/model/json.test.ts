/*
 * Checks that numbers JSON doesn't allow are mended, while the same signs within texts stay.
 */
import { expect, test } from 'vitest'
import { parseLoosely } from './json'

// "+5" becomes 5, but 45/100 is kept as a text, not divided.
test.each([
  ['{"by": +5}', { by: 5 }],
  ['{"value": 45/100, "max": 100}', { value: '45/100', max: 100 }],
  ['[+1, -2, 1/2]', [1, -2, '1/2']],
  ['{"text": "It says: +5, 1/2",}', { text: 'It says: +5, 1/2' }],
  ['{"text": "Rain.\nLife: 45/100"}', { text: 'Rain.\nLife: 45/100' }],
  ["{'text': 'Life: 45/100'}", { text: 'Life: 45/100' }],
])('%s is read, though it is no JSON', (written, value) => {
  expect(parseLoosely(written)).toEqual(value)
})
