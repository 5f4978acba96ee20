/*
 * Checks that a role which is no longer public stays known to the right people and that others
 * hear nothing of it. `beginning` builds a public role with traces of several people: a chat,
 * comments, a follow, a view, an image and a switched mod. The tests then change the role's state,
 * ask for it as each reader, and let `leaksTo` look for its words in what the others can still
 * fetch. The last test does the same for a visual novel and the people who already play it.
 */
import { afterEach, expect, test, vi } from 'vitest'
import { openSession } from '../frame/sessions'
import { leaksTo } from '../testing/leaks'
import { testClient } from '../testing/testClient'
import { conversations, conversationsWith } from './conversation'
import { putRole, roles, type Role } from './role'

const roleId = 'keeper-of-hours'
/** Nobody may hear these who may not know of the role. */
const secret = /Ottilie|drowned belfry|mind the stair|Is she real/i

/** A role that people knew when it was public. */
async function beginning() {
  vi.spyOn(console, 'info').mockReturnValue()
  const client = testClient()
  const { store } = client
  const known = store.get(roles, 'mr-hale')!
  // Starts from the stored role each time, so changes from one call don't carry over to the next.
  // `words` is declared below, which works because `put` isn't called before that.
  const put = (changes: Partial<Role>) =>
    putRole(store, { ...known, accountId: '1001', ...words, ...changes })
  const words = {
    characterRoleId: roleId,
    roleName: 'Ottilie',
    roleDesc: 'Lives in a drowned belfry.',
    roleWelcome: 'Please mind the stair.',
    theme: { css: '.drowned-belfry {}' },
  }
  // It must be public first, or the stranger couldn't leave the traces that follow.
  put({ roleVisibility: 'public' })

  const folder = '/ai/character'
  const say = async (content: string, answered = {}) =>
    (await client.post(`${folder}/comment/create`, { roleId, content, ...answered })).data.commentId
  const talker = await client.signIn('talker@example.com')
  await client.post(`${folder}/conversation/start`, { roleId })
  const commentId = await say('Is she real?')

  // The stranger does everything but start a conversation. In the table below, that is what
  // separates them from the talker once the role is private.
  const stranger = await client.signIn('stranger@example.com')
  const rootId = await say('Who knows.')
  await client.post(`${folder}/role/follow`, { roleId })
  await client.post(`${folder}/role/markViewed`, { roleId })
  const imageUrlList = ['https://example.com/a.png']
  await client.post(`${folder}/image/addImage`, { roleId, imageUrlList })
  await client.post('/ai/role/mod/toggle', { roleId, modId: 'weather-glass', enabled: true })
  client.use(talker.accountId, talker.accountToken)
  // Answers the stranger's comment, so that there is also something addressed to the stranger that
  // could speak of the role.
  await say('Somebody does.', { rootId })

  const session = (accountId: string) => ({
    accountId,
    accountToken: openSession(store, accountId),
  })
  // The order counts: the test collects names in this order and compares them with the lists of
  // the table.
  const readers = {
    guest: {},
    stranger,
    talker,
    author: session('1001'),
    admin: session('1002'),
  }
  client.use()
  return { client, put, readers, commentId }
}

afterEach(() => void vi.restoreAllMocks())

const everybody = ['guest', 'stranger', 'talker', 'author', 'admin']

// When the role is private or waits for review, the talker keeps it but the stranger doesn't,
// although the stranger commented and followed. Once it is deleted, even its author no longer
// finds it.
test.each([
  ['public', everybody],
  ['unlisted', everybody],
  ['private', ['talker', 'author', 'admin']],
  ['waitReview', ['talker', 'author', 'admin']],
  ['deleted', ['talker', 'admin']],
] as const)(
  'a role that is %s is there for %j, and nobody else hears of it',
  async (state, who) => {
    const { client, put, readers, commentId } = await beginning()
    if (state === 'deleted') {
      const { store } = client
      const [chat] = conversationsWith(store, readers.talker.accountId, roleId)
      // The talker's conversation has to be marked as a chat before the deletion, as the row for
      // deleted roles expects the talker to keep it.
      store.put(conversations, { ...chat!, isChat: true })
      await client.post('/ai/character/role/delete', { roleId }, readers.author)
    } else put({ roleVisibility: state, contentLastEditedAt: '2099-01-01T00:00:00Z' })

    const found: string[] = []
    for (const [name, reader] of Object.entries(readers)) {
      const { status } = await client.get(`/ai/character/role/detail?roleId=${roleId}`, reader)
      if (status === 200) found.push(name)
    }
    expect(found).toEqual(who)

    // Tells `leaksTo` which id to send for which field name: the role's id for names such as
    // `roleId` or `slug`, the talker's comment for `commentId` and `rootId`.
    const named = [
      { fields: /roleId$|^slug$|^targetId$/i, id: roleId },
      { fields: /^(commentId|rootId)$/, id: commentId },
    ]
    // Readers who may see the role are skipped, so nothing is searched for leaks in the public and
    // unlisted cases.
    for (const name of ['guest', 'stranger'] as const)
      if (!found.includes(name))
        expect(await leaksTo(readers[name], { client, named, secret })).toEqual([])
  },
)

test('a visual novel that its author makes private is told of to no stranger', async () => {
  vi.spyOn(console, 'info').mockReturnValue()
  const client = testClient()
  const { store, get, post } = client
  const projectId = 'summer-platform'
  const novel = store.list(roles).find((role) => role.projectId === projectId)!
  await client.signIn('ann@example.com')
  const start = async () => (await post('/galgame/ai/session/start', { projectId })).status
  const read = () =>
    Promise.all(
      ['project/detail', 'chapter/start', 'endings/list'].map(
        async (what) => (await get(`/galgame/ai/${what}?projectId=${projectId}`)).status,
      ),
    )
  expect(await read()).toEqual([200, 200, 200])
  putRole(store, { ...novel, roleVisibility: 'private' })
  // Nobody has started the novel yet at this point. That is why the start is refused too, and why
  // it has to be tried before the successful one below.
  expect([await start(), ...(await read())]).toEqual([404, 404, 404, 404])
  putRole(store, novel)
  expect(await start()).toBe(200)
  // Whoever plays it already goes on, and may begin again.
  putRole(store, { ...novel, roleVisibility: 'private' })
  // The same private state as before, and the one difference is the session that was started in
  // between.
  expect([await start(), ...(await read())]).toEqual([200, 200, 200, 200])
})
