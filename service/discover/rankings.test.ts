/*
 * Checks the rankings of roles and authors against chats that are really held through the client,
 * at times set by a fake clock. `publish` stores a role and lets readers write to it on past days,
 * then brings the clock back to the present. The tests then compare the first rows with what was
 * written.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { accounts } from '../frame/account'
import { roles } from '../roles/role'
import { chatWith } from '../testing/chatWith'
import { testClient } from '../testing/testClient'

const folder = '/ai/character'
const now = Date.now()

let client: ReturnType<typeof testClient>
beforeEach(() => {
  vi.useFakeTimers({ toFake: ['Date'], now })
  client = testClient()
})
afterEach(() => void vi.useRealTimers())

/** A new role, which somebody has written to so often on each of the last days. */
async function publish(roleId: string, accountId: string, readers: number[][], isPro = false) {
  const role = client.store.get(roles, 'mei-lantern')!
  const publishedAt = new Date(now).toISOString()
  const its = { characterRoleId: roleId, accountId, publishedAt, talkNum: 0 }
  client.store.put(roles, { ...role, ...its })
  for (const [index, days] of readers.entries()) {
    // The reader signs in and opens the chat as many days back as there are entries. With `[1, 1]`
    // the messages fall two days and one day before `now`, each a minute past that hour.
    vi.setSystemTime(now - days.length * 24 * 3600_000)
    const reader = await client.signIn(`${roleId}-${index}@example.com`)
    const account = client.store.get(accounts, reader.accountId)!
    const unlimited = { from: 0, until: 1e11 }
    client.store.put(accounts, { ...account, [isPro ? 'member' : 'noLimitMember']: unlimited })
    const say = await chatWith(client, roleId)
    for (const [day, messages] of days.entries()) {
      vi.setSystemTime(now - (days.length - day) * 24 * 3600_000 + 60_000)
      for (let message = 0; message < messages; message++) say()
    }
  }
  vi.setSystemTime(now + 120_000)
}

test('rankings go by what people did with a role, and tell it', async () => {
  await publish('deep', '2001', [[6], [6]])
  await publish('missed', '2002', [
    [1, 1],
    [1, 1],
  ])
  await publish('busy', '2003', Array(8).fill([2]))
  await publish('precious', '2004', [[3]], true)
  client.use()
  const first = async (ranking: string) =>
    (await client.get(`${folder}/ranking/v2/${ranking}?limit=1`)).data.rankings[0]
  // `deep` has 12 messages in 2 chats, 12 / (2 + 3) = 2.4, while `busy` has 16 in 8, 16 / (8 + 3)
  // or about 1.45.
  expect(await first('newcard/engagement')).toMatchObject({ characterRoleId: 'deep' })
  // Only the readers of `missed` wrote on a second day.
  expect(await first('newcard/retention')).toMatchObject({ characterRoleId: 'missed' })
  expect(await first('author/longchat')).toMatchObject({ accountId: '2002' })
  expect(await first('author/msg-count')).toMatchObject({ accountId: '2003', totalMsg: 16 })
  expect(await first('author/volume')).toMatchObject({ accountId: '2003', uniqueUsers: 8 })
  expect(await first('author/rising')).toMatchObject({ accountId: '2003', uniqueUsers: 8 })
  const { rankings } = (await client.get(`${folder}/ranking/v2/author/paid`)).data
  // The list must have this one row: the other readers were given `noLimitMember`, not `member`.
  expect(rankings).toMatchObject([{ accountId: '2004', score: 3 }])
})

test.each(['hot/24h', 'author/volume'])('the first message ends an empty %s', async (ranking) => {
  const rows = async () => (await client.get(`${folder}/ranking/v2/${ranking}`)).data.rankings
  expect(await rows()).toEqual([])
  await client.signIn('ann@example.com')
  const say = await chatWith(client, 'mei-lantern')
  say()
  // The fake clock stands still until it is moved. The empty list was already served once, and
  // must be replaced by now.
  vi.setSystemTime(Date.now() + 6000)
  expect(await rows()).toHaveLength(1)
})
