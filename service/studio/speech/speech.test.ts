import { expect, test } from 'vitest'
import { testClient } from '../../testing/testClient'

test('a text becomes a sound that a browser can play', async () => {
  const client = testClient()
  const wish = { text: 'Good evening.', speechSpeed: 1, voiceId: 'preset-iris' }
  const { url } = (await client.post('/ai/character/tts/v2', wish)).data
  const sound = await client.get(new URL(url).pathname, { key: '' })
  expect(sound.header.get('content-type')).toBe('audio/wav')
  expect(sound.data).toMatch(/^RIFF/)
  expect((await client.post('/ai/character/tts/v2', { text: 'No voice' })).status).toBe(400)
})
