/*
 * These tests check the list of chats: what gets into it, in which order, and how pinning,
 * deleting and starting anew change it. Each test signs in on a fresh client. Chats are opened
 * through the API, while messages and novel sessions are mostly put straight into the store, so
 * that no reply has to be written. Most expectations then read the first page of the list.
 */
import { randomUUID } from 'node:crypto'
import { beforeEach, expect, test } from 'vitest'
import { novelSessions, novelTurns } from '../../novels/session'
import { testClient } from '../../testing/testClient'
import { conversations } from '../../roles/conversation'
import { addMessage, lastMessage } from '../message'

let client: ReturnType<typeof testClient>
beforeEach(async () => {
  client = testClient()
  await client.signIn('ann@example.com')
})

const path = '/ai/character/conversation'
/**
 * A chat is pinned and deleted by the id of its role, since the list has one row for each role.
 */
const itemOf = (itemId: string) => ({ itemType: 'conversation', itemId })
const open = async (roleId: string): Promise<string> =>
  (await client.post(`${path}/start`, { roleId })).data.conversationId
const say = (conversationId: string, chatMessage: string) =>
  addMessage(client.store, {
    chatId: randomUUID(),
    conversationId,
    chatRole: 'USER',
    chatMessage,
    createTime: new Date().toISOString(),
  })
/**
 * Opening a chat is not enough to have it listed; it takes a message of the user.
 */
const begin = async (roleId: string) => say(await open(roleId), 'Hello')
const rows = async () =>
  (await client.get(`${path}/unified?pageNum=1&pageSize=10`)).data.conversations
async function listed(): Promise<string[]> {
  return (await rows()).map((row: { conversationRoleId: string }) => row.conversationRoleId)
}

// Six roles are pinned in turn, and the sixth is refused. It was written to last and would
// otherwise stand first, but without a pin it comes after the five. Once one pin is gone, four are
// left and there is room again.
test('five conversations can be pinned, and stand first', async () => {
  const roleIds = ['sora-surf', 'mr-hale', 'bram-coach', 'noor-pastry', 'bai-fox', 'su-physician']
  for (const roleId of roleIds) await begin(roleId)
  const answers = []
  for (const roleId of roleIds)
    answers.push(await client.post(`${path}/pinConversation`, itemOf(roleId)))
  expect(answers.map(({ status }) => status)).toEqual([200, 200, 200, 200, 200, 400])
  expect(answers[5]!.data.error).toBe('PIN_LIMIT_REACHED')
  expect((await listed()).at(-1)).toBe('su-physician')

  await client.post(`${path}/unpinConversation`, itemOf('mr-hale'))
  expect((await client.post(`${path}/pinConversation`, itemOf('su-physician'))).status).toBe(200)
})

test('a visual novel stands among the chats, can be pinned and deleted', async () => {
  const { accountId } = await client.signIn('novel@example.com')
  await begin('mr-hale')
  const game = { sessionId: 's1', accountId, projectId: 'summer-platform', lastChat: '' }
  client.store.put(novelSessions, { ...game, lastChatTime: '2026-01-01T00:00:00Z' })
  // Only sessions that have begun are listed, so this one is given a copy of a turn that the store
  // already holds.
  client.store.put(novelTurns, { ...client.store.list(novelTurns)[0]!, sessionId: 's1' })
  const novel = { itemType: 'galgame', itemId: 's1' }
  // The session's time lies before the greeting that was just sent, so the novel comes second
  // until it is pinned.
  expect((await rows())[1]).toMatchObject({ itemType: 'galgame', roleName: 'Summer Platform' })
  await client.post(`${path}/pinConversation`, novel)
  expect((await rows())[0]).toMatchObject({ sessionId: 's1', isPinned: true })
  expect((await client.post('/ai/character/role/deleteConversation', novel)).status).toBe(200)
  expect(await listed()).toEqual(['mr-hale'])
})

// An untouched chat is handed back instead of a new one. The note makes the first chat used, so
// the next call creates a second. Asking from the first chat again returns that second one, which
// is still empty.
test('a new chat is the last one that nobody has put anything into', async () => {
  const startNew = async (conversationId: string): Promise<string> =>
    (await client.post(`${path}/saveAndStartNew`, { conversationId })).data.conversationId
  const first = await open('mr-hale')
  expect(await startNew(first)).toBe(first)
  await client.post(`${path}/notepad/save`, { conversationId: first, content: 'He owes me tea.' })
  const second = await startNew(first)
  expect(second).not.toBe(first)
  expect(await startNew(first)).toBe(second)
})

test('a greeting in the words of its reader stays for as long as the character does', async () => {
  const { store } = client
  const conversationId = await open('mr-hale')
  const { chatId, chatMessage } = lastMessage(store, conversationId)!
  // Whoever confirms a greeting as it was has put nothing into their own words.
  for (const content of [chatMessage, 'It rains.']) {
    await client.post(`${path}/rewriteChatById`, { chatId, content })
    // False in the first round, where the greeting is confirmed unchanged, and true in the second,
    // where it has become the reader's own.
    const historyConversation = content !== chatMessage
    const again = await client.post(`${path}/start`, { roleId: 'mr-hale' })
    expect(again.data).toMatchObject({ conversationId, historyConversation })
  }
  await client.post(`${path}/saveAndStartNew`, { conversationId })
  expect(lastMessage(store, conversationId)?.chatMessage).toBe('It rains.')
  // A rewritten greeting makes the chat worth keeping, but it is no message to the role, so the
  // role stays out of the list.
  expect(await listed()).toEqual([])

  await client.signIn('admin@example.com')
  await client.post('/ai/character/role/rootDelete', { roleId: 'mr-hale' })
  expect(store.has(conversations, conversationId)).toBe(false)
})

test('a role is listed from the first message to it, with the chat that a tap opens', async () => {
  const first = await open('mr-hale')
  expect(await listed()).toEqual([])
  say(first, 'Good morning')
  expect(await rows()).toMatchObject([{ conversationId: first, lastChat: 'Good morning' }])

  const { data } = await client.post(`${path}/saveAndStartNew`, { conversationId: first })
  const second: string = data.conversationId
  expect(await open('mr-hale')).toBe(second)
  // Nobody has written in the second chat, but the role counts as written to because of the first.
  // The row shows the chat that a tap would open.
  expect(await rows()).toMatchObject([{ conversationId: second }])

  const remove = (conversationId: string) =>
    client.post('/ai/character/role/deleteConversation', { ...itemOf('mr-hale'), conversationId })
  await client.post(`${path}/pinConversation`, itemOf('mr-hale'))
  expect((await remove(second)).status).toBe(200)
  // The answer was lost, and the user tries again.
  expect((await remove(second)).status).toBe(404)
  // The pin belongs to the role, and outlives the second chat because the first keeps the role in
  // the list.
  expect(await rows()).toMatchObject([{ conversationId: first, isPinned: true }])
  expect(await open('mr-hale')).toBe(first)
  expect((await remove(first)).status).toBe(200)
  expect(await listed()).toEqual([])
})

test('lists of chats tell how the last message begins, without its markup', async () => {
  const longest = 40_000
  // The title alone has 1000 characters, and the text is filled up to 40,000. A list that cut the
  // raw message would show markup instead of its words.
  const card = `<card title="${'a'.repeat(1000)}">It rains.</card>`
  say(await open('mr-hale'), card.padEnd(longest, '~'))
  const folder = '/ai/character/role'
  const lists = [
    await rows(),
    (await client.get(`${folder}/browseHistory?pageNum=0&pageSize=10`)).data.histories,
    (await client.get(`${folder}/historyConversation?roleId=mr-hale`)).data.conversations,
  ]
  // Takes the first row of each of the three lists, which must all shorten the text to less than
  // 4000 characters.
  for (const [{ lastChat }] of lists) {
    expect(lastChat).toMatch(/^It rains\.~/)
    expect(lastChat.length).toBeLessThan(longest / 10)
  }
})

// With four roles, two pages of two come out even: the second is full and still the last. Pages of
// three leave a single row for the second.
test('a list ends with its last page', async () => {
  for (const roleId of ['sora-surf', 'mr-hale', 'bram-coach', 'noor-pastry']) await begin(roleId)
  const more = async (pageNum: number, pageSize: number) =>
    (await client.get(`${path}/unified?pageNum=${pageNum}&pageSize=${pageSize}`)).data.hasNextPage
  expect([await more(1, 2), await more(2, 2)]).toEqual([true, false])
  expect([await more(1, 3), await more(2, 3)]).toEqual([true, false])
})
