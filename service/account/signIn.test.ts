import { mkdtempSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { accounts } from '../frame/account'
import { testClient } from '../testing/testClient'

const minute = 60_000
const email = 'ann@example.com'
let client: ReturnType<typeof testClient>

beforeEach(() => {
  vi.useFakeTimers({ toFake: ['Date'] })
  client = testClient()
})
afterEach(() => void vi.useRealTimers())

const pass = (time: number) => vi.setSystemTime(Date.now() + time)
const askCode = () => client.post('/ai/character/sendEmailCode', { email })
const newestCode = async () => (await client.get(`/dev/outbox?email=${email}`)).data[0].code
const login = (code: string, more = {}) =>
  client.post('/ai/character/emailLogin', { email, code, ...more })

async function codeByMail() {
  await askCode()
  return (await newestCode()) as string
}

const wrong = (code: string) => String((Number(code) + 1) % 1_000_000).padStart(6, '0')

test('a new address makes an account with a trial, later sign-ins find it again', async () => {
  const first = await login(await codeByMail())
  expect(first.data).toMatchObject({
    isNewUser: true,
    showTrialPopup: true,
    noLimitTrialRemaining: 3600,
  })
  pass(minute)
  const second = await client.signIn(' Ann@Example.com ')
  expect(second).toMatchObject({ accountId: first.data.accountId, isNewUser: false })
  expect((await client.get('/ai/character/userInfo')).data).toMatchObject({
    id: Number(second.accountId),
    accountToken: second.accountToken,
    isNoLimitMember: true,
    email,
  })
})

test.each([
  ['a campaign', { utmSource: 'spring' }, { utmSource: 'spring' }],
  ['no heap', { utmSource: Array(90_000).fill({}) }, {}],
])('an account keeps %s that its owner came by', async (_, attribution, kept) => {
  const { data } = await login(await codeByMail(), { attribution })
  expect(client.store.get(accounts, data.accountId)?.attribution).toEqual(kept)
})

test.each([
  ...['ann@example.com.', '<ann@example.com>', '"ann"@example.com', 'ann@[example.com]'],
  ...['ann(1)@example.com', 'ann@example。com.org', 'ann\u200b@example.com', 'a,ann@example.com'],
])('%j would reach the mailbox of another address, and opens no account', async (other) => {
  expect((await client.post('/ai/character/sendEmailCode', { email: other })).status).toBe(400)
})

test('an address and a code in full-width letters are the same ones', async () => {
  const { accountId } = await client.signIn(email)
  const code = (await codeByMail()).replace(/\d/g, (digit) => '０１２３４５６７８９'[+digit]!)
  const { data } = await login(code, { email: 'ａｎｎ＠ｅｘａｍｐｌｅ．ｃｏｍ' })
  expect(data.accountId).toBe(accountId)
})

test('a code works once, for ten minutes, and not after five wrong tries', async () => {
  const used = await codeByMail()
  expect((await login(wrong(used))).status).toBe(400)
  expect((await login(used)).status).toBe(200)
  expect((await login(used)).status).toBe(400)

  pass(minute)
  const late = await codeByMail()
  pass(10 * minute + 1)
  expect((await login(late)).status).toBe(400)

  const guessed = await codeByMail()
  for (let tries = 0; tries < 5; tries++) await login(wrong(guessed))
  expect((await login(guessed)).status).toBe(400)
})

test('a good code is sent again after a minute, and lasts ten minutes more', async () => {
  const code = await codeByMail()
  pass(20_000)
  expect(await askCode()).toMatchObject({ status: 429, data: { retryAfterSeconds: 40 } })
  pass(9 * minute)
  expect(await codeByMail()).toBe(code)
  pass(9 * minute)
  expect((await login(code)).status).toBe(200)
})

test('while somebody asks for codes and guesses without end, the owner signs in', async () => {
  const guess = async () => {
    for (let tries = 0; tries < 20; tries++) await login('000000')
  }
  await askCode()
  await guess()
  // The owner needn't wait for a code that works.
  expect((await askCode()).status).toBe(200)
  for (let minutes = 0; minutes < 3; minutes++) {
    await guess()
    pass(minute)
    await askCode()
  }
  const code = await newestCode()
  expect(code).toMatch(/^\d{12}$/)
  expect((await login(code.replace(/(\d{4})/g, '$1 '))).status).toBe(200)

  pass(23 * 60 * minute)
  expect(await codeByMail()).toHaveLength(12)
  pass(2 * 60 * minute)
  expect(await codeByMail()).toHaveLength(6)
})

test.each([
  ['four times at each code, also between sign-ins of its owner', 4, 10 * minute + 1, 12],
  ['once a day, as whoever mistypes does', 1, 24 * 60 * minute + 1, 6],
])('somebody guesses %s', async (_, guesses, pause, digits) => {
  for (let codes = 0; codes < 6; codes++) {
    const code = await codeByMail()
    for (let tries = 0; tries < guesses; tries++) await login(wrong(code))
    if (codes % 2) expect((await login(code)).status).toBe(200)
    pass(pause)
  }
  expect(await codeByMail()).toHaveLength(digits)
})

test('while many guess at codes of many addresses, nobody gets one that can be guessed', async () => {
  for (let tries = 0; tries < 1001; tries++)
    await client.post('/ai/character/emailLogin', { email: `${tries}@example.com`, code: '000000' })
  expect(await codeByMail()).toHaveLength(12)
  pass(61 * minute)
  expect(await codeByMail()).toHaveLength(6)
})

test('signing out ends that session for everybody who has its key, and no other', async () => {
  const { accountId, accountToken } = await client.signIn(email)
  pass(minute)
  const { accountToken: onPhone } = await client.signIn(email)
  const statusWith = async (token: string) => {
    client.use(accountId, token)
    return (await client.get('/ai/character/userInfo')).status
  }
  expect(await statusWith(accountToken)).toBe(200)
  const signOut = async () => (await client.post('/ai/character/logout', {})).status
  expect(await signOut()).toBe(200)
  expect(await statusWith(accountToken)).toBe(401)
  expect(await signOut()).toBe(200)
  expect(await statusWith(onPhone)).toBe(200)
})

test('a blocked account gets no session', async () => {
  expect(await client.signIn('blocked@example.com')).toEqual({
    accountId: '',
    isNewUser: false,
    showTrialPopup: false,
    noLimitTrialRemaining: 0,
  })
})

test('a session survives a restart and ends after 30 days without use', async () => {
  const folder = mkdtempSync(join(tmpdir(), 'velmora-'))
  const before = testClient(folder)
  const { accountId, accountToken } = await before.signIn(email)
  await before.post('/ai/character/changeUserInfo', { language: 'ko' })
  before.store.close()

  const after = testClient(folder)
  after.use(accountId, accountToken)
  const day = 24 * 60 * minute
  for (const [days, status] of [
    [29, 200],
    [29, 200],
    [31, 401],
  ] as const) {
    pass(days * day)
    expect((await after.get('/ai/character/userInfo')).status).toBe(status)
  }
  expect((await after.signIn(email)).isNewUser).toBe(false)
  expect((await after.get('/ai/character/userInfo')).data.language).toBe('ko')
  after.store.close()
})
