/*
 * Checks the list of chats and visual novels from outside, through the endpoints that list, pin,
 * unpin and delete its rows. Each test starts with a fresh client and a signed-in account, so pins
 * and conversations don't carry over from one test to the next.
 */
import { beforeEach, expect, test } from 'vitest'
import { novelSessions } from '../novels/session'
import { testClient } from '../testClient'

let client: ReturnType<typeof testClient>
beforeEach(async () => {
  client = testClient()
  await client.signIn('ann@example.com')
})

const path = '/ai/character/conversation'
/**
 * A chat is named by its role's id, not by the id of a conversation.
 */
const itemOf = (itemId: string) => ({ itemType: 'conversation', itemId })
const begin = (roleId: string) => client.post(`${path}/start`, { roleId })
async function listed(): Promise<string[]> {
  const { data } = await client.get(`${path}/unified?pageNum=1&pageSize=10`)
  return data.conversations.map((row: { conversationRoleId: string }) => row.conversationRoleId)
}

test('five conversations can be pinned, and stand first', async () => {
  const roleIds = ['sora-surf', 'mr-hale', 'bram-coach', 'noor-pastry', 'bai-fox', 'su-physician']
  for (const roleId of roleIds) await begin(roleId)
  const answers = []
  for (const roleId of roleIds)
    answers.push(await client.post(`${path}/pinConversation`, itemOf(roleId)))
  // The first five pins fill the limit, and the sixth is refused with a code that the app can
  // recognise.
  expect(answers.map(({ status }) => status)).toEqual([200, 200, 200, 200, 200, 400])
  expect(answers[5]!.data.error).toBe('PIN_LIMIT_REACHED')
  // It was begun last and would lead by time alone, but the five pinned rows go before it.
  expect((await listed()).at(-1)).toBe('su-physician')

  await client.post(`${path}/unpinConversation`, itemOf('mr-hale'))
  // Unpinning one leaves four, so the pin that was refused now fits.
  expect((await client.post(`${path}/pinConversation`, itemOf('su-physician'))).status).toBe(200)
})

test('a visual novel stands among the chats, can be pinned and deleted', async () => {
  const { accountId } = await client.signIn('novel@example.com')
  await begin('mr-hale')
  // The session is put into the store directly, with a time before that of the chat just begun, so
  // it comes second until it is pinned.
  client.store.put(novelSessions, {
    sessionId: 's1',
    accountId,
    projectId: 'summer-platform',
    hasSave: true,
    lastChat: '',
    lastChatTime: '2026-01-01T00:00:00Z',
  })
  const rows = async () =>
    (await client.get(`${path}/unified?pageNum=1&pageSize=10`)).data.conversations
  const novel = { itemType: 'galgame', itemId: 's1' }
  expect((await rows())[1]).toMatchObject({ itemType: 'galgame', roleName: 'Summer Platform' })
  await client.post(`${path}/pinConversation`, novel)
  expect((await rows())[0]).toMatchObject({ sessionId: 's1', isPinned: true })
  expect((await client.post('/ai/character/role/deleteConversation', novel)).status).toBe(200)
  // The novel's row is gone, while the chat beside it is untouched.
  expect(await listed()).toEqual(['mr-hale'])
})

test('deleting a chat takes its older conversations along', async () => {
  const { conversationId } = (await begin('mr-hale')).data
  // The role now has two conversations but still one row. If deleting took just the newer, the
  // older would show up in its place.
  await client.post(`${path}/saveAndStartNew`, { conversationId, save: true })
  expect(await listed()).toEqual(['mr-hale'])
  const remove = () => client.post('/ai/character/role/deleteConversation', itemOf('mr-hale'))
  expect((await remove()).status).toBe(200)
  expect(await listed()).toEqual([])
  // With no conversation left to delete, asking again is answered as not found.
  expect((await remove()).status).toBe(404)
})
