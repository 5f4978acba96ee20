/*
 * Checks who may open a role and who may touch a conversation: guests, owners, strangers, authors
 * and administrators. The tests go through the test client, and change roles in the store midway
 * to see what stays open once a role turns private.
 */
import { expect, test } from 'vitest'
import { normalizeServerReport } from '@/chat/session/breakdown/serverReport'
import { putRole, roles } from '../roles/role'
import { testClient } from '../testing/testClient'
import { memoryAtoms, type MemoryAtom } from './memory'
import { addMessage } from './message'

const folder = '/ai/character/conversation'

test("nobody reads or changes another account's conversation", async () => {
  const client = testClient()
  const owner = await client.signIn('ann@example.com')
  const start = () => client.post(`${folder}/start`, { roleId: 'mei-lantern' })
  const { conversationId } = (await start()).data
  const history = `${folder}/historyMessageList?pageNum=1&pageSize=15&conversationId=${conversationId}`
  const [greeting] = (await client.get(history)).data.chats
  const { chatId } = greeting
  const memories = `/ai/character/memory/${conversationId}/atoms`
  // Only the fields that this test needs, hence the cast.
  const memory = { atomId: 'm1', conversationId, createTime: new Date().toISOString() }
  client.store.put(memoryAtoms, memory as MemoryAtom)

  // A function, so that each call sends all fourteen requests anew. The deletions of the chat and
  // the conversation come last, because in the owner's run they take effect.
  const attempts = () => [
    client.get(history),
    client.get(`${folder}/getPinnedChat?conversationId=${conversationId}`),
    client.get(`${folder}/getReplay?chatId=${chatId}`),
    client.get(memories),
    client.get(`${folder}/promptDiagnostics?conversationId=${conversationId}`),
    client.call('DELETE', `${memories}/m1`),
    client.post(`${folder}/saveAndStartNew`, { conversationId }),
    client.post(`${folder}/title`, { conversationId, title: 'Mine' }),
    client.post(`${folder}/pinChat`, { chatId, isPinned: true }),
    client.post(`${folder}/rewriteChatById`, { chatId, content: 'Mine' }),
    client.post(`${folder}/updateChatAiImages`, { chatId, aiImageUrls: '[]' }),
    client.post('/ai/character/role/loadConversation', { conversationId, chatId }),
    client.post(`${folder}/deleteChat`, { chatId }),
    client.post(`${folder}/delete`, { conversationId }),
  ]
  const statuses = async () => (await Promise.all(attempts())).map(({ status }) => status)

  await client.signIn('ben@example.com')
  // A 404 rather than a 403 doesn't give away that the conversation exists.
  expect(await statuses()).toEqual(Array(14).fill(404))
  // Claims the owner's id without the token. Either refusal is fine, as long as nothing gets
  // through.
  client.use(owner.accountId)
  for (const status of await statuses()) expect([401, 404]).toContain(status)

  client.use(owner.accountId, owner.accountToken)
  // The greeting is unchanged, so none of the refused requests had an effect.
  expect((await client.get(history)).data.chats).toEqual([greeting])
  // The same requests succeed for the owner, which proves that they were refused for who sent them
  // and not for a mistake in them.
  for (const status of await statuses()) expect(status).toBe(200)
})

test('each guest begins anew; an account goes on with the conversation that it has', async () => {
  const client = testClient()
  const start = async () => (await client.post(`${folder}/start`, { roleId: 'mei-lantern' })).data
  const first = await start()
  expect(first.historyConversation).toBe(false)
  expect(first.defaultRelay).toContain('still warm')
  // Two starts by a guest give two conversations, while the account below gets the same one twice.
  expect((await start()).conversationId).not.toBe(first.conversationId)
  await client.signIn('ann@example.com')
  expect((await start()).conversationId).toBe((await start()).conversationId)
})

test('a guest reads what a reply was made of, and the app estimates it for a deleted character', async () => {
  const { get, post, store } = testClient()
  const { conversationId } = (await post(`${folder}/start`, { roleId: 'mei-lantern' })).data
  // Puts messages straight into the store, so the test needs no reply from a model.
  const add = (chatId: string, chatRole: 'USER' | 'AI') =>
    addMessage(store, { chatId, conversationId, chatRole, chatMessage: 'Hello?', createTime: '' })
  add('question', 'USER')
  add('answer', 'AI')
  const read = async () => {
    const { data } = await get(`${folder}/promptDiagnostics?conversationId=${conversationId}`)
    // The app's own reader of the report decides whether it is usable. Null is what makes the app
    // fall back to its estimate.
    return normalizeServerReport(data)
  }
  expect(await read()).toMatchObject({ status: 'ok', roleId: 'mei-lantern' })
  // The conversation and its messages remain; only the character is gone.
  store.delete(roles, 'mei-lantern')
  expect(await read()).toBe(null)
})

test('a private role opens for its author and administrators only', async () => {
  const client = testClient()
  const start = async () =>
    (await client.post(`${folder}/start`, { roleId: 'draft-sailor' })).status
  // A guest asks first, before anybody has signed in.
  expect(await start()).toBe(404)
  // Collected by name, so that a failure shows the answers to all three at once. The member is the
  // author of this role.
  const statuses: Record<string, number> = {}
  for (const who of ['ann', 'member', 'admin']) {
    await client.signIn(`${who}@example.com`)
    statuses[who] = await start()
  }
  expect(statuses).toEqual({ ann: 404, member: 200, admin: 200 })
})

test('whoever deletes the last chat with a role that is private now can begin anew', async () => {
  const client = testClient()
  await client.signIn('ann@example.com')
  const roleId = 'mr-hale'
  const start = () => client.post(`${folder}/start`, { roleId })
  const { conversationId } = (await start()).data
  const role = client.store.get(roles, roleId)!
  // The role turns private after the account has begun a conversation, and the account isn't its
  // author.
  putRole(client.store, { ...role, roleVisibility: 'private' })
  await client.post(`${folder}/delete`, { conversationId })
  const anew = await start()
  // A new conversation in spite of the private role: having chatted before is enough, even when
  // the last conversation is deleted.
  expect(anew).toMatchObject({ status: 200, data: { historyConversation: false } })
  // The other way to delete names the role and not the conversation. The start after it must give
  // a new id as well.
  const item = { itemType: 'conversation', itemId: roleId }
  await client.post('/ai/character/role/deleteConversation', item)
  expect((await start()).data.conversationId).not.toBe(anew.data.conversationId)
})

test('a guest who has opened a role learns nothing new of it once it is private', async () => {
  const client = testClient()
  const { conversationId } = (await client.post(`${folder}/start`, { roleId: 'mr-hale' })).data
  const again = async () =>
    (await client.post(`${folder}/saveAndStartNew`, { conversationId })).status
  // Works while the role is public, so the refusals below are due to the change alone.
  expect(await again()).toBe(200)
  const role = client.store.get(roles, 'mr-hale')!
  putRole(client.store, { ...role, roleVisibility: 'private' })
  expect(await again()).toBe(404)
  await client.signIn('ann@example.com')
  // Signing in doesn't help, as this account has never chatted with the role. An account that has
  // may begin anew, as the test before shows.
  expect(await again()).toBe(404)
})
