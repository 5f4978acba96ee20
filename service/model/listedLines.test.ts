/*
 * Checks that list items come out bare of their marks and quotation marks, whatever sentences
 * surround them, and that an answer without a list throws.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { listedLines } from './listedLines'

beforeEach(() => void vi.spyOn(console, 'error').mockReturnValue())

test.each([
  '- I stay.\n- *I leave.*',
  'Here are two replies:\n\n1. "I stay."\n2. *I leave.*\n\nWhich one?',
  '- "- I stay. "\n- - *I leave.*\n- - -',
  '• “I stay.”\n\n• *I leave.*',
  'I stay.\n*I leave.*',
])('%j is a list', (answer) => {
  expect(listedLines(answer)).toEqual(['I stay.', '*I leave.*'])
})

test('numbers are no marks where they say something, and nothing is listed twice', () => {
  // Only "2." has nothing to say and is dropped. The last line loses its "3) " and then equals the
  // first, so three texts remain.
  const answer = '- 10.30 tonight\n- 42.\n1. 3.5 miles\n2.\n- 42.\n3) 10.30 tonight'
  expect(listedLines(answer)).toEqual(['10.30 tonight', '42.', '3.5 miles'])
})

test.each(['', 'I’m sorry, I can’t help with that.'])('%j is none', (answer) => {
  expect(() => listedLines(answer)).toThrow('server_error')
})
