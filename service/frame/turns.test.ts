/*
 * Tests that somebody who sends much, reads nothing or hangs up doesn't keep others waiting. A
 * small app serves endpoints that are slow, large or never done. Some tests ask it directly, and
 * those about unread answers go through a real port, as only a raw socket can leave an answer
 * unread. The account and the store are shared by all of them.
 */
import { once } from 'node:events'
import { createServer } from 'node:http'
import { connect, type AddressInfo } from 'node:net'
import { setImmediate, setTimeout } from 'node:timers/promises'
import { getRequestListener } from '@hono/node-server'
import { Hono } from 'hono'
import { expect, onTestFinished, test } from 'vitest'
import { appHeaders, testClient } from '../testing/testClient'
import { endpoint, serveEndpoint } from './endpoint'
import { text } from './fields'
import { textBody } from './textBody'
import { Turns } from './turns'

const client = testClient()
const { accountId, accountToken } = await client.signIn('ann@example.com')
const ann = { ...appHeaders(), accountId, accountToken }

/**
 * Blocks the thread for 20 ms on purpose. A timer would let other calls go on meanwhile, and their
 * order would show nothing.
 */
function work() {
  for (const end = performance.now() + 20; performance.now() < end;);
}

/** It comes piece by piece, as from a network. */
const body = () =>
  new ReadableStream({
    async pull(reader) {
      await setImmediate()
      reader.enqueue(Buffer.from('{"note":"Hello"}'))
      reader.close()
    },
  })

/**
 * Goes up only when /dev/counted is run, so the last test can tell that a call was never begun.
 */
let counted = 0
const app = new Hono()
for (const one of [
  endpoint('POST', '/dev/form', { account: 'required', fields: { note: text } }, work),
  endpoint('POST', '/dev/file', { account: 'required' }, async (call) => {
    await textBody(call, 100)
    work()
  }),
  endpoint('GET', '/dev/small', { open: true }, () => 'small'),
  endpoint('GET', '/dev/large', { open: true }, () => 'a'.repeat(25_000_000)),
  endpoint('GET', '/dev/silent', { open: true }, () => new Promise(() => {})),
  endpoint('GET', '/dev/counted', { open: true }, () => ++counted),
])
  serveEndpoint(app, client.store, one)

test.each(['/dev/form', '/dev/file'])(
  'whoever sends twenty to %s keeps nobody else waiting',
  async (path) => {
    const answered: string[] = []
    const ask = async (name: string, path: string, sent?: RequestInit) => {
      expect((await app.request(path, sent)).status).toBe(200)
      answered.push(name)
    }
    // A stream can be read only once, so each request gets a new body. A request with a stream as
    // its body also needs “duplex”.
    const sent = () => ({ method: 'POST', headers: ann, body: body(), duplex: 'half' }) as const
    const all = Array.from({ length: 20 }, () => ask('ann', path, sent()))
    // The guest asks once the first of the twenty has its answer, while others still wait.
    while (!answered.length) await setImmediate()
    await ask('guest', '/dev/small')
    // The guest's own answer is among these, so at most eight of the twenty came before it.
    expect(answered.length).toBeLessThan(10)
    await Promise.all(all)
  },
)

test('ten large files may wait, and are all taken', async () => {
  const turns = new Turns()
  // One more than fits: one goes ahead, ten wait, and the twelfth is refused with 429.
  const calls = Array.from({ length: 12 }, () => turns.wait('ann', 10_000_000))
  const outcomes = await Promise.allSettled(calls)
  expect(outcomes.filter(({ status }) => status === 'rejected')).toMatchObject([
    { reason: { status: 429 } },
  ])
})

function onPort(headers: Record<string, string> = {}) {
  const server = createServer(getRequestListener(app.fetch)).listen(0)
  onTestFinished(() => void server.close())
  const { port } = server.address() as AddressInfo
  const lines = Object.entries({ host: 'localhost', ...headers }).map((pair) => pair.join(': '))
  // Writes all requests on one connection without waiting for an answer in between, and never
  // reads.
  const ask = (...names: string[]) => {
    const line = connect(port)
    for (const name of names)
      line.write([`GET /dev/${name} HTTP/1.1`, ...lines, '', ''].join('\r\n'))
    return line
  }
  return { ask, askForSmall: () => fetch(`http://localhost:${port}/dev/small`, { headers }) }
}

test('a guest who never reads keeps no other guest waiting', async () => {
  const { ask, askForSmall } = onPort()
  const greedy = ask('large')
  await once(greedy, 'readable')
  // The timer gives undefined after five seconds, so a guest left waiting fails the comparison.
  expect(await Promise.race([askForSmall(), setTimeout(5000)])).toMatchObject({ status: 200 })
  greedy.destroy()
})

test('no device keeps others of its account waiting that waits for ever or has left', async () => {
  const { ask, askForSmall } = onPort(ann)
  const silent = ask('silent')
  const greedy = ask('large', 'large', 'large')
  await once(greedy, 'readable')
  const hasty = ask('counted')
  const next = askForSmall()
  // The small answer must still be waiting here, or its arrival further down would show nothing.
  expect(await Promise.race([next, setTimeout(50)])).toBeUndefined()
  hasty.destroy()
  // The server needs a moment to notice that this caller has left, before the greedy one makes
  // room.
  await setTimeout(50)
  greedy.destroy()
  expect((await next).status).toBe(200)
  expect(counted).toBe(0)
  silent.destroy()
})
