/*
 * Pins down how loosely written card fields are read: shares become whole percents from 0 to 100,
 * with 0 for what can't be computed, an unknown type falls back to choice or text depending on
 * send, and a blank send gives way to the value.
 */
import { expect, test } from 'vitest'
import { captionOf, kindOf, messageOf, progressOf } from './cardData'

test.each([
  [65, 100, 65],
  [1, 200, 1],
  [150, 100, 100],
  [-5, 100, 0],
  [5, 0, 0],
  [5, 'abc', 0],
  [' 5 ', '10', 50],
  [undefined, 100, 0],
  [{}, 100, 0],
])('%j of %j fills %i%%', (value, max, percent) => expect(progressOf({ value, max })).toBe(percent))

test.each([
  [{ type: ' Progress ' }, 'progress'],
  [{ type: 'meter', send: 'I check it.' }, 'choice'],
  [{ type: 'meter', send: ' ' }, 'text'],
  [{ type: 7 }, 'text'],
])('%j is drawn as %s', (field, kind) => expect(kindOf(field)).toBe(kind))

test.each([
  [{ value: 'Go north', send: 'I go north.' }, 'Go north', 'I go north.'],
  [{ value: 'Attack' }, 'Attack', 'Attack'],
  [{ value: 5, send: ' ' }, '5', '5'],
  [{ send: 'Wait' }, 'Wait', 'Wait'],
  [{}, '', ''],
])('%j reads "%s" and says "%s"', (field, caption, message) =>
  expect([captionOf(field), messageOf(field)]).toEqual([caption, message]),
)
