/*
 * Checks how a count picks the form of a message and how values are put into it.
 */
import { expect, test } from 'vitest'
import { formatMessage, selectPluralBranch } from './format'

// Without a finite count the message stays whole, bars included. Of four forms the last is out of
// reach, since the highest index used is 2.
test.each([
  ['{n} fan | {n} fans', 1, '{n} fan'],
  ['{n} fan | {n} fans', 0, '{n} fans'],
  ['{n} fan | {n} fans', 1.5, '{n} fans'],
  ['{n} fan | {n} fans', NaN, '{n} fan | {n} fans'],
  ['{n} fan | {n} fans', undefined, '{n} fan | {n} fans'],
  ['none | one | some | never', 0, 'none'],
  ['none | one | some | never', 1, 'one'],
  ['none | one | some | never', 0.5, 'some'],
  ['none | one | some | never', 9, 'some'],
  ['{n}フォロワー', 1, '{n}フォロワー'],
])('"%s" for %s is "%s"', (message, count, form) => {
  expect(selectPluralBranch(message, count)).toBe(form)
})

// Values go in through a replacer function in a single pass, so "$&" has no special meaning and a
// "{b}" that came in as a value is not filled again. "{toString}" stays because only a value's own
// names count.
test.each([
  ['{user} left {reason}', { user: 'Mia' }, 'Mia left {reason}'],
  ['Hi {name}', { name: '$& {name} $1' }, 'Hi $& {name} $1'],
  ['{toString}', {}, '{toString}'],
  ['{a}{b}', { a: '{b}', b: 2 }, '{b}2'],
])('"%s" takes its values as they are typed', (message, values, text) => {
  expect(formatMessage(message, values)).toBe(text)
})
