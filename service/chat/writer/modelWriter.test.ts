/*
 * Runs the writer against a real HTTP server on this machine and notes what its pen is told. Each
 * case pairs the server's behaviour with the exact list of calls, so that a missing, extra or
 * misplaced one fails. The last test leaves the writer out and reads a JSON value from an answer
 * with words around it.
 */
import { createServer, type RequestListener } from 'node:http'
import type { AddressInfo } from 'node:net'
import { expect, onTestFinished, test, vi } from 'vitest'
import type { Role } from '../../roles/role'
import { answerAsJson } from '../../model/languageModel'
import { modelWriter } from './modelWriter'
import type { Pen, Task } from './writer'

/**
 * Without several passes, mods or a reply form, the writer makes one request, and thoughts may
 * reach the pen.
 */
const task: Task = {
  role: { roleName: 'Mei', roleDetailDesc: 'Keeps lanterns.' } as Role,
  language: 'en',
  userName: 'Ann',
  messages: [],
  variation: '1',
  multiPass: false,
}

/**
 * One event of the stream: a data line and the blank line that ends it.
 */
const told = (delta: object, finish: string | null = null) =>
  `data: ${JSON.stringify({ choices: [{ delta, finish_reason: finish }] })}\n\n`

/**
 * The bodies that say 'secret' occur in no expected call: the pen hears only the kind of failure.
 */
const answers: [what: string, RequestListener, heard: string[]][] = [
  [
    'a reply in pieces, cut anywhere',
    (_, answer) => {
      const text =
        told({ reasoning_content: 'Hm' }) +
        told({ content: 'Gut' }) +
        told({ content: 'en Tag ☕' }, 'length')
      const bytes = Buffer.from(`: hello\n${text}data: [DONE]\n`)
      // Steps of seven bytes cut through lines and JSON, and can cut through the three bytes of ☕,
      // so the reader has to join bytes before it decodes them. The line that begins with a colon
      // is a comment of the stream and must leave no trace.
      for (let start = 0; start < bytes.length; start += 7)
        answer.write(bytes.subarray(start, start + 7))
      answer.end()
    },
    ['think Hm', 'write Gut', 'write en Tag ☕', 'finish length'],
  ],
  ['too many calls', (_, answer) => answer.writeHead(429).end('secret'), ['fail rate_limit']],
  ['a fault', (_, answer) => answer.writeHead(502).end('secret'), ['fail service_unavailable']],
  ['a wrong key', (_, answer) => answer.writeHead(401).end('secret'), ['fail server_error']],
  ['a lost line', (request) => request.socket.destroy(), ['fail connection_error']],
  ['no JSON', (_, answer) => answer.end('data: {oops\n'), ['fail connection_error']],
  ['a filter', (_, answer) => answer.end(told({}, 'content_filter')), ['fail content_filter']],
  ['a refusal', (_, answer) => answer.end(told({ refusal: 'No' })), ['fail model_refused']],
]

async function serve(listener: RequestListener) {
  vi.spyOn(console, 'error').mockReturnValue()
  const server = createServer(listener)
  // Port 0 lets the system pick a free one, which is known only once the server listens.
  await new Promise<void>((done) => server.listen(0, done))
  onTestFinished(() => void server.close())
  return { url: `http://localhost:${(server.address() as AddressInfo).port}/v1/` }
}

test.each(answers)('of a model: %s', async (_what, listener, expected) => {
  const model = await serve(listener)
  const heard: string[] = []
  // The writer returns at once, so the test waits for the call that ends a reply. If neither
  // finish nor fail came, it would run into its timeout.
  await new Promise<void>((done) => {
    const note = (name: string) => (value: unknown) => {
      heard.push(`${name} ${value}`)
      if (name === 'finish' || name === 'fail') done()
    }
    const pen = Object.fromEntries(
      ['think', 'write', 'finish', 'fail'].map((name) => [name, note(name)]),
    )
    modelWriter(model)(task, pen as unknown as Pen)
  })
  expect(heard).toEqual(expected)
})

test('a model’s whole answer as a value, whatever it puts around it', async () => {
  const question = { system: '', messages: [] }
  // The value is found inside a fence and after a greeting; an answer without any is rejected as a
  // server_error.
  const ask = async (content: string) =>
    answerAsJson(await serve((_, answer) => answer.end(told({ content }))), question)
  expect(await ask('Sure!\n```json\n{"name": "Mei"}\n```')).toEqual({ name: 'Mei' })
  await expect(ask('I’d rather not.')).rejects.toMatchObject({ kind: 'server_error' })
})
