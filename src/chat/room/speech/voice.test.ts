import { expect, test } from 'vitest'
import type { ChatRoom } from '../room'
import { roleVoice } from './voice'

test.each([
  ['', 'preset-iris'],
  ['preset-wren', 'preset-wren'],
  ['none', ''],
])('who has chosen "%s" hears "%s"', (roleSpeech, heard) => {
  const room = { settings: { roleSpeech }, role: { roleSpeech: 'preset-iris' } } as ChatRoom
  expect(roleVoice(room)).toBe(heard)
})
