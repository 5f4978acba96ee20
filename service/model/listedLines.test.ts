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

test.each(['', 'I’m sorry, I can’t help with that.'])('%j is none', (answer) => {
  expect(() => listedLines(answer)).toThrow('server_error')
})
