import { setImmediate } from 'node:timers/promises'
import { Hono } from 'hono'
import { expect, test } from 'vitest'
import { appHeaders, testClient } from '../testing/testClient'
import { endpoint, serveEndpoint } from './endpoint'
import { text } from './fields'
import { textBody } from './textBody'
import { Turns } from './turns'

const client = testClient()
const { accountId, accountToken } = await client.signIn('ann@example.com')
const ann = { ...appHeaders(), accountId, accountToken }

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

const app = new Hono()
for (const one of [
  endpoint('POST', '/dev/form', { account: 'required', fields: { note: text } }, work),
  endpoint('POST', '/dev/file', { account: 'required' }, async (call) => {
    await textBody(call, 100)
    work()
  }),
  endpoint('GET', '/dev/small', { open: true }, () => 'small'),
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
    const sent = () => ({ method: 'POST', headers: ann, body: body(), duplex: 'half' }) as const
    const all = Array.from({ length: 20 }, () => ask('ann', path, sent()))
    while (!answered.length) await setImmediate()
    await ask('guest', '/dev/small')
    expect(answered.length).toBeLessThan(10)
    await Promise.all(all)
  },
)

test('ten large files may wait, and are all taken', async () => {
  const turns = new Turns()
  const calls = Array.from({ length: 12 }, () => turns.wait('ann', 10_000_000))
  const outcomes = await Promise.allSettled(calls)
  expect(outcomes.filter(({ status }) => status === 'rejected')).toMatchObject([
    { reason: { status: 429 } },
  ])
})
