/*
 * Plays whole days of check-ins against a test client, with a date that moves only when a test
 * moves it. Each test signs in one fresh account through setUp, acts through the endpoints and
 * reads the outcome from the status endpoint or the user info. One test also puts characters
 * straight into the store, because whether a newcomer can be met depends on when a character was
 * published. Steps build on the streak and tasks left by earlier ones, so their order within a
 * test matters.
 */
import { afterEach, expect, test, vi } from 'vitest'
import { published, roles } from '../../roles/role'
import { testClient } from '../../testing/testClient'

const folder = '/ai/character/checkin'

// The real clock comes back after each test, so that a moved date doesn't leak into the next one.
afterEach(() => void vi.useRealTimers())

async function setUp() {
  // Only Date is faked: real timers keep running, so awaited requests aren't held up. At ten in
  // the morning UTC, a step of half a day first lands at 22:00 on the same date.
  vi.useFakeTimers({ toFake: ['Date'], now: Date.parse('2026-03-02T10:00:00Z') })
  const client = testClient()
  await client.signIn('ann@example.com')
  const status = async () => (await client.get(`${folder}/status`)).data
  const checkIn = () => client.post(`${folder}/daily`, {})
  const pass = (days: number) => vi.setSystemTime(Date.now() + days * 24 * 3600_000)
  return { ...client, status, checkIn, pass }
}

test('a streak grows by a day, brings its chests, and begins anew after a missed day', async () => {
  const { status, checkIn, pass, get } = await setUp()
  const pools: string[] = []
  for (let day = 1; day <= 29; day++) {
    const { status: code, data } = await checkIn()
    expect(code).toBe(200)
    pools.push(data.poolType)
    expect((await status()).cumulativeDays).toBe(day)
    // The clock stays on day 29, since the checks below expect today's check-in to be there.
    if (day < 29) pass(1)
  }
  const chestOf = (day: number) => pools[day - 1]
  // The account is no member, so days 1 and 2 are normal and day 3 is the first milestone. Day 29
  // is ((29 - 1) % 28) + 1 = 1, the first day of a new cycle.
  expect([1, 3, 7, 14, 21, 28, 29].map(chestOf)).toEqual([
    'normal',
    'milestone',
    'weekly',
    'milestone_14',
    'milestone_21',
    'milestone_28',
    'normal',
  ])
  expect(await status()).toMatchObject({ cycleDays: 1, checkedInToday: true })
  expect((await status()).weekProgress.filter(Boolean)).toHaveLength(1)
  expect((await get('/ai/character/userInfo')).data.checkedInToday).toBe(true)
  // Two days on, one whole date was skipped: the last check-in is neither today nor yesterday, so
  // the streak reads as 0 before anything new is written.
  pass(2)
  expect(await status()).toMatchObject({ cumulativeDays: 0, cycleDays: 0, checkedInToday: false })
})

test('a chest is opened once a day, and holds what it says', async () => {
  const { status, checkIn, get } = await setUp()
  const before = await status()
  const { data: chest } = await checkIn()
  expect(await checkIn()).toMatchObject({
    status: 400,
    data: { error: 'already checked in today' },
  })
  const after = await status()
  expect(after.tempScoreInfo.total).toBe(chest.tempScore)
  expect(after.freeQuotaRemaining).toBe(before.freeQuotaRemaining + chest.deepseekQuota)
  expect((await get('/ai/character/userInfo')).data.tempScoreTotal).toBe(chest.tempScore)
})

test('whoever is new all day long can be met for a daily task, and nobody else', async () => {
  const { status, pass, store } = await setUp()
  const isAsked = async () =>
    (await status()).tasks.some(({ type }: { type: string }) => type === 'new_card')
  expect(await isAsked()).toBe(true)
  // Ten days outlast the seven for which a character counts as new, so the characters from the
  // start no longer bring the task.
  pass(10)
  const role = { ...store.get(roles, 'mei-lantern')!, publishedAt: undefined }
  const hidden = { contentRating: 'R18', recommendStatus: 'demoted', projectId: 'novel' }
  // Each copy has one field that rules it out by itself, so a lost condition would make the task
  // appear below.
  for (const [field, value] of Object.entries(hidden))
    store.put(roles, published({ ...role, characterRoleId: field, [field]: value }))
  // A character published today doesn't count yet in any case. A day later, only the hidden fields
  // can keep these out.
  pass(1)
  expect(await isAsked()).toBe(false)
  store.put(roles, published(role))
  const asked: boolean[] = []
  // Twice a day, before and after the hour at which it was published.
  for (let half = 0; half < 16; half++, pass(0.5)) asked.push(await isAsked())
  // Published at 10:00 on day 0, it counts on days 1 to 6, which are halves 2 to 13. On day 7 the
  // end of the day is 7 days and 14 hours after publishing, past the limit.
  expect(asked).toEqual(Array.from({ length: 16 }, (_, half) => half >= 2 && half < 14))
})

test('daily tasks are counted where they happen, and each is rewarded once', async () => {
  const { status, post } = await setUp()
  const role = { roleId: 'mei-lantern' }
  const claim = (taskType: string) => post(`${folder}/claimTask`, { taskType })
  expect((await claim('favorite_role')).status).toBe(400)
  await post('/ai/character/role/follow', role)
  await post('/ai/character/comment/create', { ...role, content: 'Lovely' })
  for (const taskType of ['search_role', 'view_score', 'switch_model', 'share_role'])
    await post(`${folder}/taskProgress`, { taskType })
  const { tasks } = await status()
  const open = tasks.filter((task: { completed: boolean }) => !task.completed)
  expect(open.map((task: { type: string }) => task.type)).toEqual([
    'chat_5',
    'new_card',
    'all_complete',
  ])
  // Both claims are sent at once. The first notes the task as claimed in its transaction, so the
  // second finds it taken.
  const claims = await Promise.all([claim('favorite_role'), claim('favorite_role')])
  expect(claims.map((answer) => answer.status)).toEqual([200, 400])
  expect((await status()).tempScoreInfo.total).toBe(claims[0]!.data.tempScoreReward)
})
