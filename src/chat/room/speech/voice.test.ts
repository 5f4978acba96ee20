/*
 * Holds the voice helpers to worked cases: which voice id a room ends up with, and how long a
 * reply is said to take.
 */
import { expect, test } from 'vitest'
import type { ChatRoom } from '../room'
import type { ChatMessage } from '../../session'
import { estimateTTSDuration, roleVoice } from './voice'

test.each([
  ['', 'preset-iris'],
  ['preset-wren', 'preset-wren'],
  ['none', ''],
])('who has chosen "%s" hears "%s"', (roleSpeech, heard) => {
  const room = { settings: { roleSpeech }, role: { roleSpeech: 'preset-iris' } } as ChatRoom
  expect(roleVoice(room)).toBe(heard)
})

// Seconds round up, so "Yes." takes 0:01. Sixteen Latin letters fill a second, which makes 16
// times 63 of them 1:03, the words between asterisks counting for nothing.
test.each([
  ['', '0:00'],
  ['*She waits.*', '0:00'],
  ['Yes.', '0:01'],
  [`*${'She waits. '.repeat(99)}* ${'a'.repeat(16 * 63)}`, '1:03'],
  ['夜'.repeat(40), '0:10'],
  ['よる'.repeat(35), '0:10'],
  ['밤'.repeat(70), '0:10'],
  // Nobody waits for a text to be cleaned that is too long to be heard.
  ['<'.repeat(40_000), '5:13'],
])('%.20s… takes %s to say', (content, duration) => {
  expect(estimateTTSDuration({ content } as ChatMessage)).toBe(duration)
})
