/*
 * Lets test servers answer and checks what a caller hears of it, from the stream up to the JSON
 * found in a text. `serve` makes a model of a listener written in the test, while `openStandIn`
 * goes with `configuredModel()`, which reads the environment. `hear` turns the pieces of an answer
 * into lines such as "text Yes", so that whole answers compare as lists of strings. Some tests ask
 * the same model repeatedly, because what was learned from one answer changes how the next is
 * asked or read: there the order of calls matters.
 */
import type { RequestListener } from 'node:http'
import { json } from 'node:stream/consumers'
import { beforeEach, expect, onTestFinished, test, vi } from 'vitest'
import { testServer } from '@/platform/testServer'
import { openStandIn } from '../testing/models/standIn'
import { streamAnswer, wholeAnswer } from './answer'
import { describeModel } from './describeModel'
import { findJson } from './json'
import { configuredModel, type LanguageModel, type Question } from './languageModel'
import { addressOf } from './server'

// Many tests provoke failures that the code under test logs; muted, they don't fill the output.
beforeEach(() => void vi.spyOn(console, 'error').mockReturnValue())

const question: Question = { system: 'Be brief.', messages: [{ role: 'user', content: 'Hello' }] }

async function hear(model: LanguageModel, asked = question) {
  const heard: string[] = []
  try {
    // A piece gives one entry for each field that is set, and a retry is told by its error.
    for await (const piece of streamAnswer(model, asked))
      for (const [name, value] of Object.entries(piece))
        if (value) heard.push(`${name} ${typeof value === 'object' ? value.error : value}`)
  } catch (error) {
    // The failure becomes the last entry, so what came before it can still be checked.
    heard.push(`failed ${(error as Error).message}`)
  }
  return heard
}

/**
 * With both a name and a context, `namedModel` returns the model as it is and needs no list from
 * the server.
 */
const serve = async (listener: RequestListener): Promise<LanguageModel> => ({
  url: await testServer(listener),
  name: 'm',
  context: 9999,
})

/**
 * One event of a streamed chat completion; the empty line ends it.
 */
const told = (delta: object, finish_reason: string | null = null) =>
  `data: ${JSON.stringify({ choices: [{ delta, finish_reason }] })}\n\n`

test('a stream is read wherever it is cut', async () => {
  const model = await serve((_, answer) => {
    const sent = [{ reasoning_content: 'Hm' }, { content: 'Gut' }, { content: 'en Tag ☕' }]
    // A line that begins with a colon is a comment in an event stream, so "hello" must not be
    // heard.
    const bytes = Buffer.from(
      `: hello\n${sent.map((one) => told(one)).join('')}${told({}, 'length')}`,
    )
    // Every event is longer than seven bytes, so its JSON is written in parts that have to be
    // joined before parsing.
    for (let start = 0; start < bytes.length; start += 7)
      answer.write(bytes.subarray(start, start + 7))
    answer.end()
  })
  expect(await hear(model)).toEqual([
    'thought Hm',
    'text Gut',
    'text en Tag ☕',
    'finishReason length',
  ])
})

test('whoever can’t take a word back hears no thoughts of which only the end is marked', async () => {
  // One entry for each request: the first event, and the one that ends the answer.
  const sent: string[][] = []
  const model = await serve((_, answer) => {
    const [text, end] = sent.shift()!
    answer.write(text)
    // The slow answer stays open for 50 ms after its text, so the one asked beside it can end
    // first.
    setTimeout(() => answer.end(end), text!.includes('slowly') ? 50 : 0)
  })
  const say = (writer: string, content: string, end = 'stop') => {
    const choices = [{ delta: { content } }]
    sent.push([`data: ${JSON.stringify({ model: writer, choices })}\n\n`, told({}, end)])
    return wholeAnswer(model, question)
  }
  // The mark that would open the thoughts is missing, so "Hm" looks like text until the closing
  // one comes.
  const thinking = 'Hm</think>Yes'
  // An answer that is cut off may have been thinking still.
  await say('a', 'Hm', 'length')
  expect(await say('a', thinking)).toBe('Yes')
  // This model has marked thoughts before, yet an answer without any mark must come back whole.
  for (const text of ['No thoughts', 'None']) expect(await say('a', text)).toBe(text)
  // Another model was loaded.
  await Promise.all([say('b', 'None, slowly'), say('b', thinking)])
  expect(await say('b', thinking)).toBe('Yes')
})

test.each([
  ['a filter', told({}, 'content_filter'), 'content_filter'],
  ['a filter that is an error', 'error: {"code":"content_filter"}\n', 'content_filter'],
  ['a refusal', told({ refusal: 'No' }), 'model_refused'],
  ['no JSON', 'data: {oops\n', 'connection_error'],
])('%s ends an answer', async (_what, sent, kind) => {
  // The status is 200 each time, so the failure has to be found in the stream itself.
  const model = await serve((_, answer) => answer.end(sent))
  expect(await hear(model)).toEqual([`failed ${kind}`])
})

// 3000 is far below the general limit of 64 * 1024 = 65,536 letters, so the first model has to be
// caught by its repetition. The second counts on with each piece and may reach that limit; 70,000
// leaves room for its last piece and for the "text " that `hear` puts before each.
test.each([
  ['repeats itself', () => 'And again, she looks up. ', 3000],
  ['finds no end', (count: number) => `${count} bottles on the wall. `.repeat(20), 70_000],
])('a model that %s is stopped', async (_does, write, most) => {
  let writes = true
  const model = await serve((_, answer) => {
    let count = 0
    const more = () => answer.write(told({ content: write(count++) })) || !answer.closed
    const timer = setInterval(more)
    answer.on('close', () => {
      clearInterval(timer)
      writes = false
    })
  })
  const heard = await hear(model)
  expect(heard.at(-1)).toBe('finishReason length')
  expect(heard.join('').length).toBeLessThan(most)
  // The connection has to be closed, too, or the model would write on unheard. The server notices
  // a little later, hence the poll.
  await expect.poll(() => writes).toBe(false)
})

// Of four refusals, three are followed by a pause and another try, and the fourth ends the answer.
// An hour is too long to wait, and a wrong key stays wrong, so neither is tried again.
test.each([
  ['busy for a moment', [{ status: 429, retryAfter: 0 }, { status: 503 }], 2, 'finishReason stop'],
  ['busy for good', Array(4).fill({ status: 429 }), 3, 'failed rate_limit'],
  ['busy for an hour', [{ status: 429, retryAfter: 3600 }], 0, 'failed rate_limit'],
  ['asked with a wrong key', [{ status: 401 }], 0, 'failed service_unavailable'],
])('a server that is %s', async (_how, moods, retries, end) => {
  const model = await openStandIn()
  model.next(...moods)
  const heard = await hear(configuredModel()!)
  expect(heard.filter((one) => one.startsWith('retrying'))).toHaveLength(retries)
  expect(heard.at(-1)).toBe(end)
})

test('an address without its beginning is one, and a server that is off is out of reach', async () => {
  const model = await openStandIn()
  const address = process.env.MODEL_URL!.replace('http://', '')
  vi.stubEnv('MODEL_URL', address)
  expect((await hear(configuredModel()!)).at(-1)).toBe('finishReason stop')
  expect(model.asked).toHaveLength(1)
  vi.stubEnv('MODEL_URL', 'localhost:1')
  // The only entry is the failure: a server out of reach is not asked again.
  expect(await hear(configuredModel()!)).toEqual(['failed service_unavailable'])
})

test('what is too long is asked again with less, and from then on at once', async () => {
  const model = await openStandIn({ context: 1000, tellsContext: false })
  // 61 messages of 200 letters make 12,200. The number is odd, so the user has the last word.
  const messages = Array.from({ length: 61 }, (_, index) => ({
    role: index % 2 ? ('assistant' as const) : ('user' as const),
    content: `${index} `.padEnd(200, 'la '),
  }))
  expect((await hear(configuredModel()!, { system: 'Be brief.', messages })).at(-1)).toBe(
    'finishReason stop',
  )
  expect(model.asked[0]!.messages.at(-1)!.content).toContain('60 la')
  expect(model.asked[0]!.messages[0]!.content).toBe('Be brief.')
  // Guards against cutting far more than the 1000 tokens require.
  expect(model.asked[0]!.tokens).toBeGreaterThan(300)
  const refused = model.refused
  // `configuredModel()` builds a new object here, so what the refusals taught has to outlast the
  // first one.
  await hear(configuredModel()!, { system: 'Be brief.', messages })
  expect(model.refused).toBe(refused)
})

test.each([
  'http://host:1',
  'http://host:1/',
  'http://host:1/v1',
  'http://host:1/v1/',
  'http://host:1/v1/chat/completions',
])('%s is an address', (url) => {
  // What an address already has of the path must not be added twice.
  expect(addressOf({ url }, 'chat/completions')).toBe('http://host:1/v1/chat/completions')
})

test('the start tells which model there is, or what is wrong and where', async () => {
  const { url } = await openStandIn()
  expect(await describeModel({ url, name: 'm', context: 4096 })).toContain('m at')
  expect(await describeModel({ url, name: 'other' })).toMatch(/no model other.*: m\./)
  expect(await describeModel({ url: 'http://localhost:1' })).toContain(
    'can’t be reached at http://localhost:1/',
  )
  // A list that is null counts as empty, not as a server out of reach.
  const { url: empty } = await serve((_, answer) => answer.end('{"object":"list","data":null}'))
  expect(await describeModel({ url: empty, name: 'gemma3' })).toMatch(/no models.*pull gemma3/)
})

test.each([
  ['the only model of a server answers', '{"data":[{"id":"gemma3:4b"}]}', 'gemma3:4b'],
  ['a list that never comes holds up no answer', undefined, undefined],
])('without a name, %s', async (_what, list, asked) => {
  let name: string | undefined
  const { url } = await serve(async (request, answer) => {
    // Without a list the request stays open, and only the limit of `namedModel` ends the wait.
    if (request.method === 'GET') return void (list && answer.end(list))
    name = ((await json(request)) as { model?: string }).model
    answer.end(told({ content: 'Yes' }, 'stop'))
  })
  // Empty values count as unset: '' leaves no name, and Number('') is 0, which becomes undefined.
  for (const [variable, value] of [
    ['MODEL_URL', url],
    ['MODEL_NAME', ''],
    ['MODEL_CONTEXT', ''],
  ] as const)
    vi.stubEnv(variable, value)
  onTestFinished(() => void vi.unstubAllEnvs())
  const begin = performance.now()
  expect(await hear(configuredModel()!)).toContain('text Yes')
  expect(name).toBe(asked)
  expect(performance.now() - begin).toBeLessThan(5000)
})

// "{the}" and "[smiles]" are passed over because a letter follows the bracket. The last case
// offers 10,000 places to begin, of which `findJson` tries ten.
test.each([
  ['a fence', '```json\n{"a": [1]}\n```', { a: [1] }],
  ['words and brackets', 'Here is {the} JSON:\n{"a": "}"}\nOr [more].', { a: '}' }],
  ['commas too many', '{"a": [1, 2,], "b": ",}",}', { a: [1, 2], b: ',}' }],
  [
    'a quote within a text',
    '{"a": "She says "no" twice", "b": 1}',
    { a: 'She says "no" twice', b: 1 },
  ],
  ['single quotes', "{'a': 'b'}", { a: 'b' }],
  ['a comment', '{"a": 1, // why not\n"b": 2}', { a: 1, b: 2 }],
  [
    'a last bracket too few',
    '```json\n{"a": [{"b": 1}], "c": [2\n```\nEnjoy!',
    { a: [{ b: 1 }], c: [2] },
  ],
  ['texts of several lines', '{"a": "1\n2",\n "b": "\\n"}', { a: '1\n2', b: '\n' }],
  ['no JSON', 'I’d rather not. [smiles]', undefined],
  ['brackets without end', '{"a": '.repeat(10_000), undefined],
])('JSON is found in %s', (_what, text, found) => {
  expect(findJson(text)).toEqual(found)
})
