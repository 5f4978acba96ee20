import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { testClient } from '../testClient'
import { requestTokenHeaders } from './requestToken'

const userInfo = '/ai/character/userInfo'
let client: ReturnType<typeof testClient>
beforeEach(() => void (client = testClient()))
afterEach(() => void vi.useRealTimers())

test('a request token is verified by its parts, its times and its MAC', async () => {
  vi.useFakeTimers({ now: 1735689600_000, toFake: ['Date'] })
  const good = '004fcc968412215b793766e4d82bdf8536537d89d181735689600k3x9q0zb1735689660'
  const statusOf = async (headers: object) => (await client.get(userInfo, headers)).status
  expect(await statusOf({ token: good })).toBe(401)

  for (const headers of [
    { token: '' },
    { key: 'another', token: good },
    { token: good.replace('004f', '004e') },
    { token: good.replace('k3x9q0zb', 'k3x9q0zc') },
    { token: good.replace(/.$/, '1') },
    { token: `${good}0` },
  ])
    expect(await statusOf(headers), JSON.stringify(headers)).toBe(403)

  vi.setSystemTime(1735689960_000)
  expect(await statusOf({ token: good })).toBe(401)
  vi.setSystemTime(1735689961_000)
  expect(await statusOf({ token: good })).toBe(403)
  vi.setSystemTime(1735689299_000)
  expect(await statusOf({ token: good })).toBe(403)
  expect(requestTokenHeaders(1735689600_000).token).toBe(good)
})

test('only a good account token of the named account proves a caller', async () => {
  const { accountId, accountToken } = await client.signIn('ann@example.com')
  const other = await client.signIn('ben@example.com')
  client.use()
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

test('unknown paths, unreadable bodies and preflights get their answers', async () => {
  for (const path of ['/api/nothing', '/ai/character/nothing', '/api/dev/outbox', '/dev/nothing'])
    expect(await client.get(path)).toMatchObject({ status: 404, data: { error: /\w/ } })
  const sendCode = '/api/ai/character/sendEmailCode'
  for (const body of [[], 'text', null, { email: 5 }, { email: 'ann@' }, {}])
    expect((await client.call('POST', sendCode, body)).status, JSON.stringify(body)).toBe(400)
  const preflight = await client.call('OPTIONS', sendCode, undefined, {
    origin: 'https://app.example',
    token: '',
    'access-control-request-headers': 'key,token',
  })
  expect(preflight.header.get('access-control-allow-origin')).toBe('*')
  expect(preflight.header.get('access-control-allow-headers')).toBe('key,token')
})
