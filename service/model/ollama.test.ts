/*
 * Plays an Ollama server, or one that merely resembles it, and records which calls two questions
 * in a row cause. Each case gives what the server tells of its loaded models, the calls expected
 * in their order, and the capacity known afterwards. What the first question learned decides which
 * calls the second still makes.
 */
import { expect, test, vi } from 'vitest'
import { testServer } from '@/platform/testServer'
import { wholeAnswer } from './answer'
import { capacityOf } from './context'
import { patience } from './patience'

const after = AbortSignal.timeout.bind(AbortSignal)
vi.spyOn(AbortSignal, 'timeout').mockImplementation((time) =>
  after(time === patience.nextPiece ? 300 : time),
)

const choices = [{ message: { content: 'Yes' }, finish_reason: 'stop' }]
/**
 * Sizes grow with the position: "m:latest" in second place holds 8192, while "a:1b" alone holds
 * 4096, which also serves as the smallest size for a model not listed by its name.
 */
const loaded = (...names: string[]) => ({
  models: names.map((name, index) => ({ name, context_length: 4096 * (index + 1) })),
})

test.each<
  [what: string, ps: object, calls: string, holds?: number, name?: string, status?: number]
>([
  ['no list', {}, 'ps ask ask', undefined, 'm', 404],
  ['an error in its place', { error: 'Unexpected endpoint' }, 'ps ask ask'],
  ['none yet', {}, 'ps ask ps ask', undefined, 'm', 502],
  ['nothing, and never answers', {}, 'ps ask ask', undefined, 'm', 0],
  ['the model with its tag', loaded('a:1b', 'm:latest'), 'ps load ps ask ps ask', 8192],
  ['no sizes, before 0.10', { models: [{ name: 'm:latest' }] }, 'ps load ps ask ask'],
  ['another name of the model', loaded('a:1b'), 'ps load ps ask ps load ps ask', 4096],
  ['nothing of what runs in its cloud', loaded('a:1b'), 'ask ask', undefined, 'm:1b-cloud'],
])('a server lists %s', async (_what, ps, calls, holds, name = 'm', status = 200) => {
  const warn = vi.spyOn(console, 'warn').mockReturnValue().mockClear()
  const heard: string[] = []
  const url = await testServer(({ url }, response) => {
    response.setHeader('content-type', 'application/json')
    // The look-up of the models is recorded as an empty text, which `??` keeps and the filter
    // below drops.
    heard.push({ '/api/ps': 'ps', '/api/chat': 'load', '/v1/models': '' }[url!] ?? 'ask')
    // A status of 0 leaves the request open, so only the client's time limit ends it.
    if (url === '/api/ps' && !status) return
    if (url === '/api/ps') response.statusCode = status
    response.end(JSON.stringify(url === '/api/ps' ? ps : { data: [{ id: name }], choices }))
  })
  const model = { url, name }
  for (const content of ['Hello', 'Again'])
    await wholeAnswer(model, { system: 'Be brief.', messages: [{ role: 'user', content }] })
  expect(heard.filter(Boolean).join(' ')).toBe(calls)
  expect(capacityOf(model)).toBe(holds)
  expect(warn).toHaveBeenCalledTimes(calls === 'ps load ps ask ask' ? 1 : 0)
})
