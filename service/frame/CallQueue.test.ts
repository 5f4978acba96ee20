/*
 * Checks that a caller with many, large or abandoned calls holds up nobody else, and that saves
 * outlive their senders. Some tests drive a `CallQueue` directly, with made-up answers. The others
 * send calls to small endpoints on one shared app, either in memory or through a real port, where
 * a connection can stay unread or be cut.
 */
import { EventEmitter, once } from 'node:events'
import { createServer, type ServerResponse } from 'node:http'
import { connect, type AddressInfo } from 'node:net'
import { setImmediate, setTimeout } from 'node:timers/promises'
import { getRequestListener } from '@hono/node-server'
import { Hono } from 'hono'
import { expect, onTestFinished, test } from 'vitest'
import { appHeaders, testClient } from '../testing/testClient'
import { endpoint, serveEndpoint } from './endpoint'
import { EventStream } from './eventStream'
import { text } from './fields'
import { textBody } from './textBody'
import { CallQueue } from './CallQueue'

const client = testClient()
const { accountId, accountToken } = await client.signIn('ann@example.com')
const ann = { ...appHeaders(), accountId, accountToken }

/**
 * Blocks the event loop for 20 ms. A timer would let others in meanwhile, and the turn would not
 * count as long.
 */
function work() {
  for (const end = performance.now() + 20; performance.now() < end;);
}

/** A body that comes piece by piece, as from a network. */
const body = () =>
  new ReadableStream({
    // The wait makes a call pause for its body before it works.
    async pull(reader) {
      await setImmediate()
      reader.enqueue(Buffer.from('{"note":"Hello"}'))
      reader.close()
    },
  })

/**
 * Gives each large answer another digit than the one before. Equal texts would be shared and
 * counted only once.
 */
let told = 0
const heard: string[] = []
const app = new Hono()
for (const one of [
  endpoint('POST', '/dev/form', { account: 'required', fields: { note: text } }, work),
  endpoint('POST', '/dev/file', { account: 'required' }, async (call) => {
    await textBody(call, 100)
    work()
  }),
  endpoint('GET', '/dev/small', { open: true }, () => 'small'),
  endpoint('GET', '/dev/large', { open: true }, () => `${++told % 10}`.repeat(25_000_000)),
  endpoint('GET', '/dev/book', { open: true }, () => 'a'.repeat(15_000_000)),
  endpoint('GET', '/dev/silent', { open: true }, () => new Promise(() => {})),
  endpoint('GET', '/dev/list', { open: true }, () => heard.push('list')),
  endpoint('POST', '/dev/save', { open: true }, () => heard.push('save')),
  endpoint('POST', '/dev/stream', { open: true }, () =>
    new EventStream().answer(() => heard.push('left')),
  ),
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
    // Each call needs a body of its own, as a stream can be read only once. Fetch demands `duplex`
    // for a stream.
    const sent = () => ({ method: 'POST', headers: ann, body: body(), duplex: 'half' }) as const
    const all = Array.from({ length: 20 }, () => ask('ann', path, sent()))
    // The guest comes when the first answer is there and the other calls are still under way.
    while (!answered.length) await setImmediate()
    await ask('guest', '/dev/small')
    // The guest's own answer is among these.
    expect(answered.length).toBeLessThan(10)
    await Promise.all(all)
  },
)

test('ten large files may wait, and are all taken', async () => {
  const queue = new CallQueue()
  // Each call counts 10,010,000 bytes with its fixed share. The first begins at once and holds
  // nothing, the next ten hold 100,100,000, and the twelfth would pass the limit of 110,000,000.
  const calls = Array.from({ length: 12 }, () => queue.wait('ann', 10_000_000))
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
  // Writes all calls to one connection without waiting for answers, and leaves the reading to the
  // test.
  const ask = (...calls: string[]) => {
    const line = connect(port)
    for (const call of calls) line.write([`${call} HTTP/1.1`, ...lines, '', ''].join('\r\n'))
    return line
  }
  const load = (name: string) => fetch(`http://localhost:${port}/dev/${name}`, { headers })
  return { ask, load }
}

test('all guests of a class can open the same large book at once', async () => {
  const { load } = onPort()
  // The shared text counts once, and each reader adds 100,000 letters: about 16,000,000 for ten,
  // which stays below the 20,000,000 at which calls wait.
  const answers = await Promise.all(Array.from({ length: 10 }, () => load('book')))
  for (const answer of answers) expect(await answer.json()).toHaveLength(15_000_000)
})

test('a guest who never reads keeps no other guest waiting', async () => {
  const { ask, load } = onPort()
  const greedy = ask('GET /dev/large')
  // By now the answer has begun to arrive. Nobody reads on, so most of its 25,000,000 letters stay
  // on their way.
  await once(greedy, 'readable')
  // The timer gives undefined, which fails the match. Its five seconds are far less than the
  // minute after which an idle answer times out, so that can't be what lets the guest in.
  expect(await Promise.race([load('small'), setTimeout(5000)])).toMatchObject({ status: 200 })
  greedy.destroy()
})

/** An answer whose caller leaves, or has all of it, when it is destroyed. */
function fakeAnswer(method = 'GET') {
  // Both ends of an answer look alike to the queue, which only listens for `close`.
  const told = new EventEmitter()
  const destroy = () => told.emit('close')
  const answer = Object.assign(told, { destroy, setTimeout() {}, req: { method, rawHeaders: [] } })
  return answer as unknown as ServerResponse
}

test('a large answer doesn’t wait for others piece by piece', async () => {
  const content = new CallQueue().send('ann', 'a'.repeat(10_000_000), fakeAnswer())
  const reader = new Response(content).body!.getReader()
  let pieces = 0
  while (!(await reader.read()).done) pieces++
  expect(pieces).toBeLessThan(10)
})

test('thousands of saves whose senders have left fill no memory', async () => {
  const queue = new CallQueue()
  const unread = fakeAnswer()
  // More than 20,000,000 unread letters, so none of the calls below can begin yet.
  queue.send('ann', 'a'.repeat(30_000_000), unread)
  let saved = 0
  for (let nth = 0; nth < 5000; nth++) {
    const answer = fakeAnswer('POST')
    void queue.wait('ann', 0, answer).then(() => saved++)
    // The first hundred saves stay in line without their senders. Each later one is forgotten, and
    // its promise never resolves.
    answer.destroy()
  }
  unread.destroy()
  // Calls begin in the order in which they came, so when this one does, the hundred saves before
  // it have begun.
  await queue.wait('ann')
  expect(saved).toBe(100)
})

test('a device that waits for ever or has left keeps no other of its account waiting, and what it saved is kept', async () => {
  const { ask, load } = onPort(ann)
  // Its handler never finishes, but a turn ends at the first pause, so the next call can begin.
  const silent = ask('GET /dev/silent')
  const greedy = ask(...Array<string>(3).fill('GET /dev/large'))
  await once(greedy, 'readable')
  const hasty = [ask('GET /dev/list'), ask('POST /dev/save'), ask('POST /dev/stream')]
  const next = load('small')
  // Undefined comes from the timer, which shows that the small call is still waiting behind the
  // large answer.
  expect(await Promise.race([next, setTimeout(50)])).toBeUndefined()
  for (const line of hasty) line.destroy()
  // Gives the server time to notice who has left. If the large answer went first, the abandoned
  // list could still begin.
  await setTimeout(50)
  greedy.destroy()
  expect((await next).status).toBe(200)
  // The list is missing because a waiting GET is dropped when its sender leaves, while a POST is
  // still made. Sorting makes the order of the two irrelevant.
  expect(heard.sort()).toEqual(['left', 'save'])
  silent.destroy()
})
