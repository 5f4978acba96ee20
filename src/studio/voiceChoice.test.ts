/*
 * Covers how a voice id is read from a bare string or a role's `roleSpeech`, and what the choice
 * of a voice hands back.
 */
import { expect, test, vi } from 'vitest'
import { getRoleVoiceId, hasRoleVoice } from '@/chat/speech'
import { buildRoleAudioResult } from './voiceChoice'

vi.mock('@/chat/speech', () => import('@/chat/speech/roleVoice'))

// Ids lose their surrounding spaces, so ' 7 ' gives '7', while the number 7 counts as no voice.
test.each([
  [' preset-iris ', 'preset-iris'],
  [{ roleSpeech: ' 7 ' }, '7'],
  [{ roleSpeech: 7 }, ''],
  [undefined, ''],
  [null, ''],
])('%j names the voice "%s"', (from, id) => {
  expect(getRoleVoiceId(from)).toBe(id)
  expect(hasRoleVoice({}, from)).toBe(id !== '')
})

test.each([
  [{ voiceName: 'Iris', gender: 'female' }, ' preset-iris ', 'preset-iris', 'Iris'],
  [undefined, undefined, '', ''],
])('the choice of %j answers its id and name', (voice, id, roleSpeech, text) => {
  expect(buildRoleAudioResult(voice, id)).toEqual({ ...voice, roleSpeech, value: roleSpeech, text })
})
