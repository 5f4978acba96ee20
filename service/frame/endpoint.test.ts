/*
 * Exercises the way a call takes through `serveEndpoint`: request token, caller, size of the body,
 * fields, handler, and the wrapping of the answer or refusal. Some tests call real paths through a
 * client that is made anew for each test; others serve a small endpoint on a `Hono` app of their
 * own, open to everybody, so that only the rule in question can refuse the call. The last two
 * check field readers directly.
 */
import { Hono } from 'hono'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { testClient } from '../testing/testClient'
import { endpoint, serveEndpoint } from './endpoint'
import {
  count,
  file,
  flag,
  line,
  listOf,
  number,
  optional,
  rowCount,
  text,
  textUpTo,
} from './fields'

/**
 * Refuses guests with 401, but only after the request token has passed. So 401 tells of a good
 * request token here, and 403 of a bad one.
 */
const userInfo = '/ai/character/userInfo'
let client: ReturnType<typeof testClient>
beforeEach(() => void (client = testClient()))
afterEach(() => void vi.useRealTimers().restoreAllMocks())

test('a request token is verified by its parts, its times and its MAC', async () => {
  // Only `Date` stands still; faked timers could hold up the asynchronous work of a call.
  vi.useFakeTimers({ now: 1735689600_000, toFake: ['Date'] })
  const good = '004fcc968412215b793766e4d82bdf8536537d89d181735689600k3x9q0zb1735689660'
  const statusOf = async (headers: object) => (await client.get(userInfo, headers)).status
  expect(await statusOf({ token: good })).toBe(401)

  // Each entry spoils one thing: the token is empty, the key is another, or a sign at the start,
  // middle or end is changed or added.
  for (const headers of [
    { token: '' },
    { key: 'another', token: good },
    { token: good.replace('004f', '004e') },
    { token: good.replace('k3x9q0zb', 'k3x9q0zc') },
    { token: good.replace(/.$/, '1') },
    { token: `${good}0` },
  ])
    expect(await statusOf(headers), JSON.stringify(headers)).toBe(403)

  // The token ends in 1735689660: 300 seconds later it still passes, 301 seconds later it doesn't.
  // The clock may not lag far behind either: 1735689299 is 301 seconds before the earlier time in
  // the token.
  vi.setSystemTime(1735689960_000)
  expect(await statusOf({ token: good })).toBe(401)
  vi.setSystemTime(1735689961_000)
  expect(await statusOf({ token: good })).toBe(403)
  vi.setSystemTime(1735689299_000)
  expect(await statusOf({ token: good })).toBe(403)
})

test('only a good account token of the named account proves a caller', async () => {
  const { accountId, accountToken } = await client.signIn('ann@example.com')
  const other = await client.signIn('ben@example.com')
  client.use()
  // `requireCaller` picks the code by whether an account token came at all, not by what is wrong
  // with it. The last token is good, but no account id came that it could prove.
  for (const [headers, errorCode] of [
    [{}, 'sign_in_required'],
    [{ accountId }, 'sign_in_required'],
    [{ accountId, accountToken: 'made up' }, 'session_expired'],
    [{ accountId, accountToken: other.accountToken }, 'session_expired'],
    [{ accountToken }, 'session_expired'],
  ] as const)
    expect(await client.get(userInfo, headers)).toMatchObject({ status: 401, data: { errorCode } })
  expect((await client.get(userInfo, { accountId, accountToken })).status).toBe(200)
})

test('refusals speak the language of the caller', async () => {
  for (const [language, error] of [
    ['en', 'Please sign in first.'],
    ['zh-Hans', '请先登录。'],
    ['zh-Hant', '請先登入。'],
    ['ja', '先にログインしてください。'],
    ['ko', '먼저 로그인해 주세요.'],
    ['fr', 'Please sign in first.'],
  ])
    expect((await client.get(userInfo, { language })).data.error).toBe(error)
})

test('no browser keeps an answer or a refusal for whoever comes next', async () => {
  // Asked before the sign-in, so that the loop sees a refusal, an account's answer and an unknown
  // path.
  const ofGuest = await client.get(userInfo)
  await client.signIn('ann@example.com')
  for (const { header } of [ofGuest, await client.get(userInfo), await client.get('/api/nothing')])
    expect(header.get('cache-control')).toBe('no-store')
  const picture = await client.get('/pictures/portraits/odo-riddles/cover.svg')
  expect(picture.header.get('cache-control')).toContain('max-age')
})

test('unknown paths, unreadable bodies and preflights get their answers', async () => {
  for (const path of ['/api/nothing', '/ai/character/nothing', '/api/dev/outbox', '/dev/nothing'])
    expect(await client.get(path)).toMatchObject({ status: 404, data: { error: /\w/ } })
  const sendCode = '/api/ai/character/sendEmailCode'
  // A list or a bare text is no record, which `readBody` refuses. The records get as far as the
  // fields, where the email is missing or malformed.
  for (const body of [[], 'text', null, { email: 5 }, { email: 'ann@' }, {}])
    expect((await client.call('POST', sendCode, body)).status, JSON.stringify(body)).toBe(400)
  // A browser's preflight only names the headers that the real call will carry, so it must be
  // answered without a good request token.
  const preflight = await client.call('OPTIONS', sendCode, undefined, {
    origin: 'https://app.example',
    token: '',
    'access-control-request-headers': 'key,token',
  })
  expect(preflight.header.get('access-control-allow-origin')).toBe('*')
  expect(preflight.header.get('access-control-allow-headers')).toBe('key,token')
})

test('an answer has the form of its family, a fault tells nothing of its cause', async () => {
  // Keeps the expected fault out of the test output and counts it: the cause belongs in the log,
  // once, and not in the answer.
  const log = vi.spyOn(console, 'error').mockReturnValue()
  const app = new Hono()
  const add = (path: `/dev/${string}`, code: 0 | 200 | undefined, answer: () => unknown) =>
    serveEndpoint(app, client.store, endpoint('GET', path, { open: true, code }, answer))
  const read = async (path: string) => (await app.request(path)).json()
  const broken = () => {
    throw new Error('password of the database')
  }

  add('/dev/plain', undefined, () => undefined)
  add('/dev/mod', 0, () => [1])
  add('/dev/novel', 200, () => ({ a: 1 }))
  add('/dev/broken', 0, broken)
  expect(await read('/dev/plain')).toEqual({})
  expect(await read('/dev/mod')).toEqual({ code: 0, data: [1] })
  expect(await read('/dev/novel')).toEqual({ code: 200, message: '', data: { a: 1 } })
  const error = 'Something went wrong on our side. Please try again.'
  expect(await read('/dev/broken')).toEqual({ code: 500, message: error, error })
  expect(log).toHaveBeenCalledOnce()
})

test('fields are read alike from path, query and body', async () => {
  const app = new Hono()
  const fields = { id: text, page: number, on: flag, tags: optional(listOf(text)) }
  serveEndpoint(
    app,
    client.store,
    endpoint('POST', '/dev/roles/:id', { open: true, fields }, (call) => call.fields),
  )
  const read = async (path: string, body: object) =>
    (await app.request(path, { method: 'POST', body: JSON.stringify(body) })).json()
  // Path beats body and body beats query, so `id` is 7 and not "other". `more` is dropped, as only
  // declared fields are read.
  expect(await read('/dev/roles/7?page=2&on=false', { id: 'other', more: 1 })).toEqual({
    id: '7',
    page: 2,
    on: false,
  })
  expect(await read('/dev/roles/7', { page: 2, on: true, tags: ['a', 3] })).toMatchObject({
    on: true,
    tags: ['a', '3'],
  })
  // An empty text must not become page 0, which is what `Number('')` would give.
  expect(await read('/dev/roles/7', { page: '', on: true })).toMatchObject({ error: /\w/ })
})

/**
 * 39 characters six times are 234, above the 200 of `line`. The refusal quotes the first 20.
 */
const long = 'The long night of the lantern keepers. '.repeat(6)
test.each([
  ['a line break, which a form sends as two signs', { note: 'a\nb' }, undefined],
  [
    'a name above its limit',
    { name: long },
    '“The long night of th…” is too long. 200 characters fit.',
  ],
  ['too many tags', { tags: ['a', 'b', 'c'] }, 'There are too many entries. 2 fit.'],
  ['no text', { name: {} }, 'Some of the details are missing or not valid.'],
])('whoever sends %s is told: %s', async (_, sent, told) => {
  const app = new Hono()
  const fields = {
    name: optional(line),
    note: optional(textUpTo(3)),
    tags: optional(listOf(line, 2)),
  }
  serveEndpoint(
    app,
    client.store,
    endpoint('POST', '/dev/form', { open: true, fields }, () => {}),
  )
  // Encoding the form turns "a\nb" into four characters. It fits the limit of 3 only because
  // `asTyped` restores the single line break before the fields are read.
  const form = new FormData()
  if ('note' in sent) form.append('note', sent.note)
  const body = 'note' in sent ? form : JSON.stringify(sent)
  const answer = await app.request('/dev/form', { method: 'POST', body })
  expect((await answer.json()).error).toBe(told)
})

test('a body may be as large as people write, and a file larger', async () => {
  const app = new Hono()
  const add = (name: 'note' | 'picture', field: typeof text | typeof file) => {
    // `optional` has to carry over `largestCall` from the field it wraps, or the picture would
    // fall back to the general limit of 1 MiB.
    const rules = { open: true, fields: { content: optional<unknown>(field) } } as const
    serveEndpoint(
      app,
      client.store,
      endpoint('POST', `/dev/${name}`, rules, () => {}),
    )
  }
  add('note', text)
  add('picture', file)
  const send = async (name: string, megabytes: number) => {
    const body = new FormData()
    body.append('content', new File([Buffer.alloc(megabytes * 2 ** 20)], 'a.png'))
    return (await app.request(`/dev/${name}`, { method: 'POST', body })).status
  }
  // The file alone fills the 1 MiB, and the form around it exceeds it. An upload field raises the
  // limit to 11 MiB, so 10 fit with their form and 12 don't.
  expect(await send('note', 1)).toBe(413)
  expect(await send('picture', 10)).toBe(200)
  expect(await send('picture', 12)).toBe(413)
})

test('a form of countless parts or a long boundary is refused, and a picture may hold any bytes', async () => {
  const app = new Hono()
  serveEndpoint(
    app,
    client.store,
    endpoint('POST', '/dev/form', { open: true, fields: { content: file } }, async ({ fields }) =>
      Buffer.from(await fields.content.arrayBuffer()).equals(content),
    ),
  )
  // Holds 900 times the "\r\n--" at which `readForm` splits, so a picture's own bytes count as
  // parts too. With 50 real parts that makes 951 pieces, still below 1000. All bytes are ASCII and
  // survive being put into a string.
  const content = Buffer.from('\r\n--\n\r--\0'.repeat(900))
  const send = async (parts: number, boundary = 'border') => {
    const part = (names: string, value: unknown) =>
      `--${boundary}\r\nContent-Disposition: form-data; ${names}\r\n\r\n${value}\r\n`
    const file = part('name="content"; filename="a.png"', content)
    const body = `${file}${part('name=""', '').repeat(parts - 1)}--${boundary}--\r\n`
    const headers = { 'content-type': `multipart/form-data; boundary=${boundary}` }
    const answer = await app.request('/dev/form', { method: 'POST', headers, body })
    return answer.status === 200 ? answer.json() : answer.status
  }
  // The third call has one part, but its content type is 230 characters long, above the 200
  // allowed.
  expect([await send(50), await send(1000), await send(1, 'b'.repeat(200))]).toEqual([
    true,
    400,
    400,
  ])
})

// 0 is a valid `place` and is refused by `count` alone; 1e20 is whole, but above the highest place
// of 1e9.
test.each([0, -1, 1.5, 1e20, 'Infinity', ''])('there is no page %j', (page) => {
  expect(() => count(page)).toThrow()
})

test('a page has two hundred rows at most', () => {
  // Too many rows are lowered to 200, not refused; 1e9 is the most that `count` lets through.
  expect(['30', 200, 1e9].map((rows) => rowCount(rows))).toEqual([30, 200, 200])
})
