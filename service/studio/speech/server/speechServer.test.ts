/*
 * Runs a client of the service against a small HTTP server that plays the speech server, and
 * checks which address a text gets, what is heard there and how often the server is asked.
 * `speakers` builds both ends, points the environment at the fake and notes each speech request in
 * `asked` together with its open response. A test can thus answer at once through `speak`, or pass
 * an empty function and end the responses later in an order of its own. The last table needs no
 * server: it calls `voiceFor` directly.
 */
import type { RequestListener, ServerResponse } from 'node:http'
import { expect, onTestFinished, test, vi } from 'vitest'
import { partsOf } from '@/platform/speech/words'
import { testServer } from '@/platform/testServer'
import { testClient } from '../../../testing/testClient'
import { voiceFor } from './serverVoices'
import { describeSpeech } from './speechServer'

interface Asked {
  input: string
  voice: string
}

const sound = (answer: ServerResponse) => answer.setHeader('content-type', 'audio/mpeg')

/** A speech server that answers like this, and a client of the service that it speaks for. */
async function speakers(speak: (answer: ServerResponse, asked: Asked) => unknown) {
  const asked: (Asked & { answer: ServerResponse })[] = []
  const listener: RequestListener = async (request, answer) => {
    // The look-up of voices lands here too. A 404 without JSON makes `listVoices` fall back to its
    // usual names, which are in the order of the presets.
    if (request.url !== '/v1/audio/speech') return answer.writeHead(404).end()
    let body = ''
    for await (const piece of request) body += piece
    // Noted before `speak` runs, so a request is counted even where the answer fails or never
    // comes.
    asked.push({ ...JSON.parse(body), answer })
    speak(answer, asked.at(-1)!)
  }
  const url = await testServer(listener)
  vi.stubEnv('SPEECH_URL', url)
  vi.stubEnv('SPEECH_KEY', 'secret-key')
  const log = vi.spyOn(console, 'warn').mockReturnValue()
  onTestFinished(() => void vi.unstubAllEnvs())
  const client = testClient()
  const hear = async (text: string, more = {}) => {
    const wish = { text, voiceId: 'preset-cedar', ...more }
    const { url } = (await client.post('/ai/character/tts/v2', wish)).data
    // The address carries the words for the listener's device along with the sound. The host is
    // dropped because the test client asks by path.
    const { file, words } = partsOf(url)
    return { path: new URL(file).pathname, words }
  }
  return { asked, client, hear, log, url }
}

/**
 * A made sound has 64 hex digits for a name; a hum is a `.wav` whose name is worked out from text,
 * voice and speed alone.
 */
const made = /^\/sounds\/speech\/[\da-f]{64}\.mp3$/
const hum = /\.wav$/

test('a long reply is spoken piece by piece, once, and only for whom it was asked', async () => {
  // Each answer is its input in angle brackets. With these taken out, the joined sound must equal
  // the text, so no piece is lost, doubled or out of order.
  const { asked, client, hear, url } = await speakers((answer, { input }) =>
    sound(answer).end(`<${input}>`),
  )
  await client.signIn('ann@example.com')
  // 12 times 51 characters, less the last space, makes 611: enough for more than one request.
  const text = 'She waited by the bridge until the lamps went out. '.repeat(12).trim()
  const { path, words } = await hear(text)
  expect(path).toMatch(made)
  expect(words).toMatchObject({ text, hum: expect.stringMatching(hum) })
  const { data } = await client.get(path, { key: '' })
  expect(data.replaceAll(/[<>]/g, '')).toBe(text)
  // `preset-cedar` is the second preset, so it gets the second usual name, and every piece must
  // keep to it.
  expect(new Set(asked.map(({ voice }) => voice))).toEqual(new Set(['ash']))
  const times = asked.length
  expect(times).toBeGreaterThan(1)
  expect((await hear(text)).path).toBe(path)
  expect(asked).toHaveLength(times)
  expect((await client.get(path, { range: 'bytes=0-1' })).status).toBe(206)

  // From here on the client is a stranger. Without an account or the invite code of a known one,
  // `madeFor` returns nothing and the hum itself is the address.
  client.use()
  expect((await hear(text)).path).toMatch(hum)
  expect((await hear(text, { inviteCode: '1001' })).path).toMatch(made)
  expect(await describeSpeech({ url })).toBe(`The characters speak by tts-1 at ${url}.`)
})

test.each([
  ['refuses', (answer: ServerResponse) => answer.writeHead(401).end('{}'), 'it answers 401'],
  [
    'answers a page',
    (answer: ServerResponse) => answer.setHeader('content-type', 'text/html').end('<html>'),
    'it answers text/html in place of an mp3',
  ],
  ['is gone', (answer: ServerResponse) => answer.destroy(), 'UND_ERR_SOCKET'],
])('when the server %s, the device speaks, and no log holds a word', async (_, speak, reason) => {
  const { client, hear, log, url } = await speakers(speak)
  await client.signIn('ann@example.com')
  const { path, words } = await hear('Between us.')
  // The made address leads nowhere, but the words that came with it still hold the text and the
  // hum to fall back on.
  expect((await client.get(path)).status).toBe(404)
  expect(words).toMatchObject({ text: 'Between us.', hum: expect.stringMatching(hum) })
  expect(log.mock.calls).toContainEqual([`The speech server failed: ${reason}.`])
  expect(JSON.stringify(log.mock.calls)).not.toMatch(/Between us|secret-key/)
  expect(await describeSpeech({ url })).toContain(`devices speak for them: ${url}/v1/audio/speech`)
})

test('a sound that breaks off is not played again', async () => {
  const { client, hear } = await speakers((answer) => {
    // The header and the first bytes get through, so an address is given out before the connection
    // breaks. The first listener sees the break, and the half sound must not be kept for a second
    // one.
    sound(answer).write('half')
    setTimeout(() => answer.destroy(), 50)
  })
  await client.signIn('ann@example.com')
  const { path } = await hear('Good evening.')
  expect(path).toMatch(made)
  await expect(client.get(path)).rejects.toThrow('broke off')
  expect((await client.get(path)).status).toBe(404)
})

/** Time passes only when it is told to. */
function holdClock() {
  // Only these three are held, so network traffic goes on. `vi.waitFor` also moves a held clock on
  // by its interval at each check.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout', 'Date'] })
  onTestFinished(() => void vi.useRealTimers())
}

test('a server that says nothing is waited for once, and then left alone', async () => {
  const { asked, client, hear } = await speakers(() => {})
  await client.signIn('ann@example.com')
  holdClock()
  const first = hear('Good evening.')
  await vi.waitFor(() => expect(asked).toHaveLength(1))
  await vi.advanceTimersByTimeAsync(20_000)
  expect((await client.get((await first).path)).status).toBe(404)
  // This is another text, so only the earlier silence can explain why no second request arrives.
  await hear('Good night.')
  expect(asked).toHaveLength(1)
})

test('whoever taps one reply after the other has the first and the last one made', async () => {
  const { asked, client, hear } = await speakers(() => {})
  await client.signIn('ann@example.com')
  void hear('One.')
  await vi.waitFor(() => expect(asked).toHaveLength(1))
  // "One." is still unanswered here. If these three waited for their turn, the `Promise.all` below
  // would never end, as "One." is answered only after it.
  const taps = ['Two.', 'Three.', 'Four.'].map((text) => hear(text))
  const last = hear('Five.')
  // Those in between are told at once that nothing comes.
  await Promise.all(taps)
  sound(asked[0]!.answer).end('1')
  await vi.waitFor(() => expect(asked.map(({ input }) => input)).toEqual(['One.', 'Five.']))
  sound(asked[1]!.answer).end('5')
  expect((await client.get((await last).path)).data).toBe('5')
})

test('whoever comes back to a reply while it is made hears all of it', async () => {
  const { asked, client, hear } = await speakers(() => {})
  await client.signIn('ann@example.com')
  const texts = ['She waited by the bridge until the lamps went out. '.repeat(12).trim(), 'Two.']
  void hear(texts[0]!)
  await vi.waitFor(() => expect(asked).toHaveLength(1))
  const two = hear(texts[1]!)
  // The long text is asked for again while its first piece is open and "Two." waits. It must join
  // the sound already being made, not start anew or get a part of it.
  const again = hear(texts[0]!)
  await two
  for (let piece = 0; piece < 3; piece++) {
    await vi.waitFor(() => expect(asked.length).toBeGreaterThan(piece))
    sound(asked[piece]!.answer).end(asked[piece]!.input)
  }
  expect((await client.get((await again).path)).data).toBe(texts[0])
})

test.each([
  ['twice as fast as it is heard, the next one begins', 1000, 'Two.'],
  ['more slowly, the next one hears their device in time', 8000, undefined],
])('while a sound is made %s', async (_, time, next) => {
  const { asked, client, hear } = await speakers(() => {})
  await client.signIn('ann@example.com')
  holdClock()
  const long = 'She waited by the bridge until the lamps went out. '.repeat(12).trim()
  void hear(long)
  await vi.waitFor(() => expect(asked).toHaveLength(1))
  // The second listener has another account, so this is about a turn between two people, not about
  // one who taps on.
  await client.signIn('ben@example.com')
  const two = hear('Two.')
  await vi.advanceTimersByTimeAsync(time)
  sound(asked[0]!.answer).end('1')
  await vi.waitFor(() => expect(asked.length).toBeGreaterThan(1))
  // Brings the time told to the clock to ten seconds in both rows: 1000 + 9000 and 8000 + 2000. By
  // then "Two." has either been asked for or been given up.
  await vi.advanceTimersByTimeAsync(10_000 - time)
  if (next) await vi.waitFor(() => expect(asked.map(({ input }) => input)).toContain(next))
  else expect((await client.get((await two).path)).status).toBe(404)
  expect(asked.some(({ input }) => input === 'Two.')).toBe(!!next)
})

test('whoever speaks a language that the server does not waits for no turn', async () => {
  // The only voice tells of English by its first letter, so for Korean `voiceFor` finds nobody and
  // returns undefined.
  vi.stubEnv('SPEECH_VOICES', 'af_bella')
  const { asked, client, hear } = await speakers(() => {})
  await client.signIn('ann@example.com')
  void hear('Good evening.')
  await vi.waitFor(() => expect(asked).toHaveLength(1))
  await client.signIn('ben@example.com')
  // With the clock held and the first request never answered, waiting for a turn could not end.
  // The 404 must therefore come without one.
  holdClock()
  expect((await client.get((await hear('안녕하세요.')).path)).status).toBe(404)
})

/**
 * The first letter tells the language and the second the gender. The names in `piper` tell a
 * language only.
 */
const kokoro = 'af_bella,af_heart,am_adam,am_onyx,bf_emma,jf_alpha,jm_kumo,zm_yunxi'.split(',')
const piper = ['en_US-amy-medium', 'ja_JP-ayumi']

// Out of order, gender and rank decide: Iris is the second female preset, so she gets the second
// of af_bella, af_heart and bf_emma. In order, the place decides: Cedar is second and gets
// af_heart, though for Japanese that voice is not able and gender decides again. Iris is third of
// two names, and 2 % 2 = 0 gives "one".
test.each([
  [kokoro, false, 'preset-amber', 'en-US', 'af_bella'],
  [kokoro, false, 'preset-iris', 'en-US', 'af_heart'],
  [kokoro, false, 'preset-cedar', 'en-US', 'am_adam'],
  [kokoro, false, 'preset-cedar', 'ja-JP', 'jm_kumo'],
  [kokoro, false, 'preset-amber', 'zh-TW', 'zm_yunxi'],
  [kokoro, false, 'preset-amber', 'ko-KR', undefined],
  [piper, false, 'preset-onyx', 'ja-JP', 'ja_JP-ayumi'],
  // Whoever runs the service has chosen them.
  [kokoro, true, 'preset-cedar', 'en-US', 'af_heart'],
  [kokoro, true, 'preset-cedar', 'ja-JP', 'jm_kumo'],
  [['one', 'two'], true, 'preset-cedar', 'ko-KR', 'two'],
  [['one', 'two'], true, 'preset-iris', 'ko-KR', 'one'],
] as const)('of %j (in order: %s), %s in %s is %s', (names, areInOrder, speaker, lang, voice) => {
  // The lists written out in the table are readonly through `as const`, and `Voices` wants a
  // mutable array, hence the copy.
  expect(voiceFor({ names: [...names], areInOrder }, speaker, lang)).toBe(voice)
})
