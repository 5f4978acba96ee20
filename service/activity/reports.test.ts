/*
 * Reports a character, a comment and a mod through the test client, then reads what administrators
 * find in their Activity tab. Every test starts with a new client and with ADMINS naming one host.
 * The client acts for whoever signed in last, so the order of sign-ins decides who reports and who
 * reads.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { testClient } from '../testing/testClient'
import { uploads } from '../uploads/upload'

const folder = '/ai/character'
const hour = 3600_000

let client: ReturnType<typeof testClient>
beforeEach(() => {
  vi.stubEnv('ADMINS', 'host@friends.example')
  // Only Date is replaced. Timers stay real, so awaited requests can settle while the last test
  // moves the clock.
  vi.useFakeTimers({ toFake: ['Date'] })
  client = testClient()
})
afterEach(() => {
  vi.useRealTimers()
  vi.unstubAllEnvs()
})

/**
 * Signs in as the reader and leaves the client signed in so. A test that goes on as the reporter
 * has to sign in again. The Japanese texts expected below come from the language asked for here.
 */
const toldTo = async (email: string) => {
  await client.signIn(email)
  const path = `${folder}/interaction/list?type=system&pageNum=0&pageSize=20`
  return (await client.get(path, { language: 'ja' })).data.list
}

const written = { roleId: 'mei-lantern', content: 'You are all fools.' }
const report = { targetType: 'mod', modId: 'weather-glass', reason: 'privacy' }

test.each([
  [
    'a character',
    async () => ({
      path: `${folder}/reportProblem`,
      body: { roleId: 'mei-lantern', type: 'Privacy violation', description: 'My street.' },
    }),
    '「灯守りのメイ」が通報されました。\nPrivacy violation\nMy street.',
    '/pages/chat/roleDetail?roleId=mei-lantern',
  ],
  [
    'a comment',
    async () => {
      // The reporter is signed in by now, so the comment is her own. Its id exists only after this
      // request, which is why each case is a function.
      const { commentId } = (await client.post(`${folder}/comment/create`, written)).data
      return { path: `${folder}/comment/report`, body: { commentId } }
    },
    '「灯守りのメイ」へのコメントが通報されました。\n“You are all fools.”',
    '/pages/chat/roleComment?roleId=mei-lantern&commentId=',
  ],
  [
    'a mod',
    async () => ({ path: '/ai/mod/market/report', body: { ...report, details: 'My street.' } }),
    'プライバシーの侵害\nMy street.',
    '/pages/mod/modMarket?modId=weather-glass',
  ],
])('%s is reported to administrators, and nobody learns by whom', async (_, find, text, link) => {
  // Notices are written for the administrators found at the time of the report, so the host signs
  // in before it.
  await toldTo('host@friends.example')
  const reporter = await client.signIn('ann@friends.example')
  const { path, body } = await find()
  expect((await client.post(path, body)).status).toBe(200)
  // The notice has to outlast the account that caused it.
  await client.post(`${folder}/deleteAccount`, {})

  const [told] = await toldTo('host@friends.example')
  expect(told).toMatchObject({ type: 'system', isRead: 0 })
  expect(told.told.text).toContain(text)
  expect(told.told.deepLink).toContain(link)
  // The whole notice is searched as text, so that the id can't slip through in some other field.
  expect(JSON.stringify(told)).not.toContain(reporter.accountId)
  // This administrator is told as well, though ADMINS doesn't name the address. Somebody who is no
  // administrator gets nothing.
  expect(await toldTo('admin@example.com')).toHaveLength(1)
  expect(await toldTo('ben@friends.example')).toEqual([])
})

test('its pictures outlast the reporter, and are none of a foreign host', async () => {
  const { accountId } = await client.signIn('ann@friends.example')
  const upload = { accountId, format: 'image/png', content: 'AAAA' } as const
  client.store.put(uploads, { ...upload, fileId: 'proof' })
  // Of these three, only the first is kept: the second is on another host, and no upload is stored
  // for the third.
  const imageUrl = 'http://localhost/uploads/proof,https://evil.example/a.png,/uploads/missing'
  const body = { roleId: 'mei-lantern', type: 'Other', imageUrl }
  await client.post(`${folder}/reportProblem`, body)
  await client.post(`${folder}/deleteAccount`, {})
  const [{ told }] = await toldTo('host@friends.example')
  expect(told.pictures).toEqual(['http://localhost/uploads/proof'])
  expect((await client.get('/uploads/proof')).status).toBe(200)
})

test('ten reports are taken from an account until it has paused for an hour', async () => {
  await client.signIn('ann@friends.example')
  const send = async () => (await client.post('/ai/mod/market/report', report)).status
  const sent = []
  for (let count = 0; count < 11; count++) sent.push(await send())
  // The counts found are 0 to 9 for the first ten reports. The eleventh finds 10 and is refused.
  expect(sent).toEqual([...Array(10).fill(200), 429])
  vi.setSystemTime(Date.now() + hour + 1)
  expect(await send()).toBe(200)
  // Ten and the one after the pause. The refused one told nobody, and equal reports aren't merged,
  // as each notice gets a random id.
  expect(await toldTo('host@friends.example')).toHaveLength(11)
})
