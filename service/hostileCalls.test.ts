import { expect, onTestFinished, test, vi } from 'vitest'
import { chatOf } from './chat/turns/chatOf'
import type { Endpoint } from './frame/endpoint'
import { file } from './frame/fields'
import { openSession } from './frame/sessions'
import { endpoints } from './service'
import { entries } from './shop/points/ledger'
import { appHeaders, testClient } from './testing/testClient'
import { usualCall } from './testing/usualCalls'

const broken = { toString: 1 }
const odd = [-1e9, 1e308, 1.5, '1e308', '', null, [null], [broken], broken, new File([], 'a')]
const oddTexts = ['[null]', '[{"toString":1}]', '{}', 'constructor', '\ud800']

/** JSON that takes long to read. */
class Long {
  constructor(readonly json: string) {}
}
const long = [
  `"${'a'.repeat(2 ** 20 - 5000)}"`,
  `[${Array(100_000).fill('"a"').join()}]`,
  '['.repeat(100_000) + ']'.repeat(100_000),
  `"${'['.repeat(19_000)}${']'.repeat(19_000)}"`,
  `"${'（<(['.repeat(9900)}"`,
  `"a@${'.'.repeat(39_000)}@"`,
  `"${' '.repeat(39_000)}a"`,
].map((json) => new Long(json))

/** Each gets its turn, but not at every place: all of them everywhere take a minute. */
let turn = 0
const some = <Value>(values: Value[], share: number) => values.filter(() => turn++ % share === 0)

/** Copies of a value, each with another of its parts replaced. JSON texts have parts, too. */
function* withOddParts(value: unknown): Generator<unknown> {
  if (typeof value === 'string' && /^[[{]/.test(value))
    for (const changed of withOddParts(JSON.parse(value))) yield JSON.stringify(changed)
  if (typeof value !== 'object' || !value || value instanceof File) return
  for (const [name, part] of Object.entries(value))
    for (const other of [...some([...odd, ...oddTexts], 4), ...withOddParts(part)])
      yield Object.assign(Array.isArray(value) ? [...value] : { ...value }, { [name]: other })
}

type Sent = Record<string, unknown>

function* variationsOf(usual: Sent): Generator<Sent> {
  yield usual
  yield* withOddParts(usual) as Generator<Sent>
  for (const name of Object.keys(usual))
    for (const json of some(long, 7)) yield { ...usual, [name]: json }
}

const jsonOf = (value: unknown) => (value instanceof Long ? value.json : JSON.stringify(value))
const textOf = (value: unknown) =>
  typeof value === 'string' ? value.replace(/\p{Surrogate}/gu, '') : (jsonOf(value) ?? '')
const bodyOf = (sent: Sent) =>
  `{${Object.entries(sent).map(([name, value]) => `"${name}":${jsonOf(value) ?? 'null'}`)}}`

function requestOf({ method, path, rules }: Endpoint, sent: Sent): [string, RequestInit] {
  const address = path.replace(/:(\w+)/g, (_, name) =>
    encodeURIComponent(textOf(sent[name]).slice(0, 2000) || '-'),
  )
  if (method === 'GET') {
    const query = Object.entries(sent).map(([name, value]) => [name, textOf(value).slice(0, 9000)])
    return [`${address}?${new URLSearchParams(query)}`, {}]
  }
  const isUpload = Object.values(rules.fields ?? {}).includes(file)
  if (!isUpload) return [address, { method, body: bodyOf(sent) }]
  const body = new FormData()
  for (const [name, value] of Object.entries(sent))
    body.append(name, value instanceof File ? value : textOf(value))
  return [address, { method, body }]
}

/** Seconds of the processor, whatever else the machine does. */
async function timeOf(work: () => unknown): Promise<number> {
  const before = process.cpuUsage()
  await work()
  const { user, system } = process.cpuUsage(before)
  return (user + system) / 1e6
}

/** What ends a thing comes after what works with it. */
const order = ({ method, path }: Endpoint) =>
  path.endsWith('/deleteAccount') ? 2 : Number(/delete/i.test(method + path))

test('whatever is sent, no call is a fault, takes long, or gives points', async () => {
  const log = vi.spyOn(console, 'error').mockReturnValue()
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] })
  const clock = setInterval(() => vi.advanceTimersByTime(20_000), 2)
  onTestFinished(() => {
    clearInterval(clock)
    vi.useRealTimers()
  })
  const { app, store } = testClient()
  const [member, admin] = ['1001', '1002'].map((accountId) => ({
    accountId,
    accountToken: openSession(store, accountId),
  }))
  const faults: unknown[] = []
  const note = (seconds: number, isFault: boolean, ...what: unknown[]) => {
    if (isFault || seconds > 1) faults.push([...what, seconds, log.mock.lastCall])
  }

  const frame = { conversationId: 'seed-bai-fox', message: 'Hi', model: 'a', chatId: '1' }
  for (const sent of variationsOf({ ...frame, clientTurnId: 'a', language: 'en', rewrite: false }))
    for (const query of [{ protocolVersion: '2' }, {}] as Record<string, string>[]) {
      const line = { send: () => {}, end: () => {}, cut: () => {} }
      const caller = { accountId: '1001', language: 'en', isPlain: false } as const
      const peer = chatOf(store).connect(line, caller, query)
      const clientTurnId = sent.clientTurnId === 'a' ? String(turn++) : sent.clientTurnId
      log.mockClear()
      const seconds = await timeOf(() => {
        peer.receive(bodyOf({ ...sent, clientTurnId }))
        vi.advanceTimersByTime(60_000)
      })
      note(seconds, log.mock.calls.length > 0, 'socket', sent)
    }

  for (const endpoint of endpoints.toSorted((one, other) => order(one) - order(other))) {
    const headers = appHeaders()
    const usual = usualCall(endpoint)
    const send = async (sent: Sent, caller?: object) => {
      const [address, request] = requestOf(endpoint, sent)
      let status = 0
      const seconds = await timeOf(async () => {
        const answer = await app.request(address, {
          ...request,
          headers: { ...headers, ...caller },
        })
        status = answer.status
        await answer.body?.cancel()
      })
      note(seconds, status >= 500, endpoint.path, sent, status)
    }
    // Whoever is let in gets furthest.
    const insider = endpoint.rules.account === 'admin' ? admin : member
    const callers = [insider, insider, insider, undefined, insider, insider, member, admin]
    let calls = 0
    for (const sent of variationsOf(usual)) await send(sent, callers[calls++ % callers.length])
  }

  expect(faults).toEqual([])
  const purposes = ['reply', 'card', 'picture', 'mod', 'story', 'novel']
  const gifts = store.list(entries).filter((one) => purposes.includes(one.reason) && one.points > 0)
  expect(gifts).toEqual([])
}, 60_000)
