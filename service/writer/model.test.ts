/*
 * Runs modelWriter against a real local HTTP server, once for each row of a table that pairs a
 * server's behaviour with the pen calls it must lead to. The writer talks to the server over the
 * network as it would to a model, and a recording pen turns each call into a line of text. A run
 * ends at the first finish or fail, and only then are the recorded lines compared, so order counts
 * as well as content.
 */
import { createServer, type RequestListener } from 'node:http'
import type { AddressInfo } from 'node:net'
import { expect, test, vi } from 'vitest'
import type { Role } from '../roles/role'
import { modelWriter } from './model'
import type { Pen, Task } from './writer'

const task: Task = {
  role: { roleName: 'Mei', roleDetailDesc: 'Keeps lanterns.' } as Role,
  language: 'en',
  userName: 'Ann',
  messages: [],
  variation: '1',
  multiPass: false,
}

/**
 * One event as the model streams it: a data line and the blank line that ends it. The finish
 * reason stays null until a row sets it.
 */
const told = (delta: object, finish: string | null = null) =>
  `data: ${JSON.stringify({ choices: [{ delta, finish_reason: finish }] })}\n\n`

const answers: [what: string, RequestListener, heard: string[]][] = [
  [
    'a reply in pieces, cut anywhere',
    (_, answer) => {
      const text =
        told({ reasoning_content: 'Hm' }) +
        told({ content: 'Gut' }) +
        told({ content: 'en Tag ☕' }, 'length')
      // The leading colon line is a comment in an event stream and must be skipped, as must the
      // closing [DONE].
      const bytes = Buffer.from(`: hello\n${text}data: [DONE]\n`)
      // Seven bytes at a time cuts through lines and JSON, and can cut through the three bytes of
      // the cup, so the reader has to join the pieces itself.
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

test.each(answers)('of a model: %s', async (_what, listener, expected) => {
  // The failing rows log on purpose; this keeps their errors out of the test output.
  vi.spyOn(console, 'error').mockReturnValue()
  const server = createServer(listener)
  // Port 0 lets the system pick a free port, which is read back below once the server listens.
  await new Promise<void>((done) => server.listen(0, done))
  const heard: string[] = []
  await new Promise<void>((done) => {
    const note = (name: string) => (value: unknown) => {
      heard.push(`${name} ${value}`)
      // Both calls end a reply. If neither came, the promise would stay open and the test would
      // run into its time limit.
      if (name === 'finish' || name === 'fail') done()
    }
    const pen = Object.fromEntries(
      ['think', 'write', 'finish', 'fail'].map((name) => [name, note(name)]),
    )
    const { port } = server.address() as AddressInfo
    modelWriter({ url: `http://localhost:${port}/v1/` })(task, pen as unknown as Pen)
  })
  expect(heard).toEqual(expected)
  server.close()
})
