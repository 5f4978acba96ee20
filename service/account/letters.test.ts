import { beforeEach, expect, test, vi } from 'vitest'
import { openMailbox } from '../testing/mailbox'
import { testClient } from '../testing/testClient'

const minute = 60_000
const email = 'ann@example.org'
let client: ReturnType<typeof testClient>
let mailbox: Awaited<ReturnType<typeof openMailbox>>
let log: string[]

beforeEach(async () => {
  vi.useFakeTimers({ toFake: ['Date'] })
  client = testClient()
  mailbox = await openMailbox()
  log = []
  for (const level of ['info', 'log', 'warn', 'error'] as const)
    vi.spyOn(console, level).mockImplementation((...said) => void log.push(said.join(' ')))
  return () => {
    vi.useRealTimers()
    vi.restoreAllMocks()
  }
})

const pass = (time: number) => vi.setSystemTime(Date.now() + time)
const askCode = (to = email, headers = {}) =>
  client.post('/ai/character/sendEmailCode', { email: to }, headers)
const newestCode = () => /Subject: (\d+)/.exec(mailbox.letters[0]!)![1]!
const login = async (code: string) =>
  (await client.post('/ai/character/emailLogin', { email, code })).status

test('a code stands in the letter alone, in the language of who signs in', async () => {
  expect((await askCode(email, { language: 'ja' })).status).toBe(200)
  const code = newestCode()
  expect(mailbox.letters[0]).toContain(`Subject: ${code} はVelmora`)
  expect(mailbox.letters[0]).toContain(`To: ${email}`)
  expect(log).toEqual([])
  expect((await client.get('/dev/outbox')).data).toEqual([])
  expect(await login(code)).toBe(200)

  // Nobody gets letters there, and without its code there is no administrator.
  expect((await askCode('admin@example.com')).status).toBe(200)
  expect(log).toEqual([expect.stringMatching(/admin@example\.com: \d{6}/)])
  expect(mailbox.letters).toHaveLength(1)
})

test.each([
  ['refuses the address', { RCPT: '550 Nobody' }, 400, 'doesn’t take emails'],
  ['refuses everybody', { RCPT: '554 5.7.1 Relay access denied' }, 503, 'try again'],
  ['has no room', { RCPT: '552 5.2.2 Mailbox full' }, 503, 'try again'],
  ['takes it later', { RCPT: '451 Busy' }, 503, 'try again'],
  ['refuses the letter', { '.': '554 Spam' }, 503, 'try again'],
  ['says nothing', { EHLO: '' }, 503, 'try again'],
])('a server that %s is told, and the next code can be had at once', async (...row) => {
  const [, refusals, status, reason] = row
  vi.spyOn(AbortSignal, 'timeout').mockImplementation(() => {
    const patience = new AbortController()
    mailbox.whenSilent = () => patience.abort()
    return patience.signal
  })
  expect((await askCode()).status).toBe(200)
  const code = newestCode()
  pass(minute)
  Object.assign(mailbox.refusals, refusals)
  const refused = await askCode()
  expect(refused.status).toBe(status)
  expect(refused.data.error).toContain(reason)
  expect(log).toEqual([expect.stringContaining('A code was not sent')])
  expect(log[0]).not.toMatch(/\d{6}|example\.org/)

  mailbox.refusals = {}
  expect((await askCode()).status).toBe(200)
  expect(newestCode()).toBe(code)
  expect(await login(code)).toBe(200)
})

test('a server that is off, or settings that are wrong, are told', async () => {
  for (const address of ['smtp://127.0.0.1:1', 'mail.example.org']) {
    vi.stubEnv('MAIL_URL', address)
    expect((await askCode()).status).toBe(503)
  }
  expect(log[1]).toContain('MAIL_URL has to look like')
})

test('a network gets 20 letters an hour, and those that never left don’t count', async () => {
  const from = (network: string) => ({ 'x-forwarded-for': network })
  const ask = async (nth: number, network = '203.0.113.7') =>
    (await askCode(`${nth}@example.org`, from(network))).status
  mailbox.refusals.RCPT = '550 Nobody'
  expect(await ask(0)).toBe(400)
  mailbox.refusals = {}
  const asked = await Promise.all(Array.from({ length: 25 }, (_, nth) => ask(nth)))
  expect(asked.filter((status) => status === 200)).toHaveLength(20)
  expect(asked.filter((status) => status === 429)).toHaveLength(5)
  expect(mailbox.letters).toHaveLength(20)
  expect(await ask(30, '203.0.113.8')).toBe(200)
  pass(60 * minute)
  expect(await ask(30)).toBe(200)
})

test.each([
  ['refuses for good', '550 Nobody', [...Array(60).fill(400), 429]],
  ['can’t take now', '451 Busy', Array(61).fill(503)],
])('what the mail server %s is asked of it so often', async (_, refusal, answers) => {
  mailbox.refusals.RCPT = refusal
  const statuses = []
  for (let nth = 0; nth < 61; nth++) statuses.push((await askCode(`${nth}@example.org`)).status)
  expect(statuses).toEqual(answers)
  mailbox.refusals = {}
  const network = { 'x-forwarded-for': '203.0.113.8' }
  expect((await askCode(email, network)).status).toBe(200)
  pass(60 * minute)
  expect((await askCode('ben@example.org')).status).toBe(200)
})

test('a network has a thousand codes an hour that leave in no letter, and takes none from others', async () => {
  vi.stubEnv('MAIL_URL', '')
  const owner = { 'x-forwarded-for': '203.0.113.7' }
  expect((await askCode(email, owner)).status).toBe(200)
  const [{ code }] = (await client.get('/dev/outbox')).data
  const statuses = []
  for (let nth = 0; nth < 1001; nth++) statuses.push((await askCode(`${nth}@example.com`)).status)
  expect(statuses.indexOf(429)).toBe(1000)
  expect((await askCode('ben@example.com', owner)).status).toBe(200)
  expect(await login(code)).toBe(200)
})

test('who asks for codes of somebody else on and on fills no mailbox, and keeps nobody out', async () => {
  let letters = 0
  for (let minutes = 0; minutes < 120; minutes++) {
    const network = { 'x-forwarded-for': `203.0.113.${minutes}` }
    if ((await askCode(email, network)).status === 200) letters++
    pass(minute)
  }
  expect(letters).toBeLessThan(20)
  expect(await login(newestCode())).toBe(200)
  // The owner was here, and needn't wait for that.
  expect((await askCode()).status).toBe(200)
  pass(minute)
  expect((await askCode()).status).toBe(200)
})
