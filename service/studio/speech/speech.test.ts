/*
 * Has a text spoken without signing in, which gives the computed hum, and fetches that WAV whole
 * and in part. The range `0-3` counts both ends, so it yields four bytes. A wish without a voice
 * is refused.
 */
import { expect, test } from 'vitest'
import { testClient } from '../../testing/testClient'

test('a text becomes a sound that a browser can play', async () => {
  const client = testClient()
  const wish = { text: 'Good evening.', speechSpeed: 1, voiceId: 'preset-iris' }
  const { url } = (await client.post('/ai/character/tts/v2', wish)).data
  const sound = await client.get(new URL(url).pathname, { key: '' })
  expect(sound.header.get('content-type')).toBe('audio/wav')
  expect(sound.data).toMatch(/^RIFF/)
  const beginning = await client.get(new URL(url).pathname, { key: '', range: 'bytes=0-3' })
  expect([beginning.status, beginning.data]).toEqual([206, 'RIFF'])
  expect((await client.post('/ai/character/tts/v2', { text: 'No voice' })).status).toBe(400)
})
