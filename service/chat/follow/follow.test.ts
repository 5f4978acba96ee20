/*
 * Follows roles and authors through the endpoints and checks what is reported as news and in which
 * order followed roles are listed. Where a test needs an older visit or another rating, it writes
 * the record to the store directly rather than waiting for it.
 */
import { expect, test } from 'vitest'
import { testClient } from '../../testing/testClient'
import { accounts } from '../../frame/account'
import { roles } from '../../roles/role'
import { views } from '../../roles/view'

test('a followed role is news from its change until it is opened', async () => {
  const client = testClient()
  const { accountId } = await client.signIn('ann@example.com')
  // A novel, which opens a page of its own.
  const characterRoleId = 'clockwork-heart'
  const news = async () => (await client.get('/ai/character/follow/updates?limit=10')).data.items
  await client.post('/ai/character/role/follow', { roleId: characterRoleId })
  // Following alone leaves no visit on record, and a followed role without one is not reported as
  // changed.
  expect(await news()).toEqual([])

  // Sets the last visit far back, so that the role's last edit is later than it.
  client.store.put(views, { accountId, characterRoleId, lastViewedAt: '2020-01-01T00:00:00.000Z' })
  const projectId = 'clockwork-heart'
  const item = { type: 'role_update', roleId: characterRoleId, cardType: 'galgame', projectId }
  expect(await news()).toMatchObject([item])

  await client.post('/ai/character/role/markViewed', { roleId: characterRoleId })
  // The new visit is later than the edit, so the news is gone.
  expect(await news()).toEqual([])
})

test('a new role for adults is news to those followers of its author who are shown such roles', async () => {
  const client = testClient()
  const { accountId } = await client.signIn('ann@example.com')
  const role = client.store.get(roles, 'pixel-barista')!
  // Looks for this one role, as its author may have published others that are news, too.
  const isNews = async () => {
    const { items } = (await client.get('/ai/character/follow/updates?limit=10')).data
    return items.some(({ roleId }: { roleId: string }) => roleId === role.characterRoleId)
  }
  await client.post('/ai/character/user/follow', { authorId: role.accountId })
  expect(await isNews()).toBe(true)
  // Only the rating changes here; the follow and the time of publishing stay, so the rating alone
  // hides the role.
  client.store.put(roles, { ...role, contentRating: 'R18' })
  expect(await isNews()).toBe(false)
  const account = client.store.get(accounts, accountId)!
  // Both settings are turned on together before the role is expected back.
  client.store.put(accounts, { ...account, enableNsfw: true, nsfwMixInRecommend: true })
  expect(await isNews()).toBe(true)
})

test('followed roles come in the order that is asked for', async () => {
  const client = testClient()
  await client.signIn('member@example.com')
  const rows = async (sort: string): Promise<{ roleName: string; talkNum: number }[]> =>
    (await client.get(`/ai/character/followRole?pageNum=1&pageSize=20&sort=${sort}`)).data.roleList
  const names = (await rows('roleName')).map(({ roleName }) => roleName)
  // Sorting a copy of the answer must leave it as it is, whatever roles the account follows. Names
  // compare by English rules, and the chat counts below run from high to low.
  expect(names).toEqual(names.toSorted((one, other) => one.localeCompare(other, 'en')))
  const chats = (await rows('talkNumReal')).map(({ talkNum }) => talkNum)
  expect(chats).toEqual(chats.toSorted((one, other) => other - one))
})
