/*
 * Checks what a suspended account may still do. One account is given a comment, a conversation, a
 * worldbook, a story and a role, and is banned only then. The first test sends requests that would
 * put something before others or make something new, and expects a refusal; the second expects
 * reading, paying, hiding and deleting to work. Both share one client and store, and the second
 * ends by deleting the account, so it has to stay last.
 */
import { afterAll, beforeAll, expect, test, vi } from 'vitest'
import { orderTypes } from '@/shop/catalogue/products'
import { memoryAtoms, type MemoryAtom } from '../chat/memory'
import { accounts, unixSeconds } from '../frame/account'
import { stories } from '../roleHome/story'
import { roles } from '../roles/role'
import { testClient } from '../testing/testClient'

const folder = '/ai/character'
const roleId = 'mr-hale'
let client: ReturnType<typeof testClient>
let own: { commentId: string; conversationId: string; roleId: string; worldbookId: string }
const book = { name: 'Isles', description: '', visibility: 'public', tags: [], iconUrl: '' }

beforeAll(async () => {
  client = testClient()
  const { accountId } = await client.signIn('ann@example.com')
  const comment = { roleId, content: 'Late again?' }
  // Gathers the ids from the three answers. The roleId stands last so that it wins over one in an
  // answer: the comment and the chat belong to mr-hale, while anns-own is the role that gets
  // deleted later.
  own = {
    ...(await client.post(`${folder}/comment/create`, comment)).data,
    ...(await client.post(`${folder}/conversation/start`, { roleId })).data,
    ...(await client.post(`${folder}/worldbook/create`, { ...book, language: 'en' })).data,
    roleId: 'anns-own',
  }
  const story = { storyId: 'anns-story', accountId, characterRoleId: roleId }
  // Put straight into the store with just the fields these tests need, which the cast lets
  // through.
  client.store.put(stories, { ...story, storyVisibility: 'public' } as never)
  const role = client.store.get(roles, roleId)!
  client.store.put(roles, { ...role, characterRoleId: own.roleId, accountId })
  const account = client.store.get(accounts, accountId)!
  // The ban lasts an hour from now, in Unix seconds, so it can't run out during the tests. It
  // comes after everything above because a banned account couldn't have written the comment.
  const ban = { from: unixSeconds(), until: unixSeconds() + 3600, reason: 'Spam' }
  client.store.put(accounts, { ...account, ban })
})
afterAll(() => void vi.restoreAllMocks())

const drawing = { prompt: 'A lighthouse', width: 512, height: 512 }
const proposal = { modId: 'open-cipher', proposedSourceJson: '{}' }

test.each([
  ['comment/create', { roleId, content: 'Hello' }],
  ['role/follow', { roleId }],
  ['role/create', { roleName: 'Ann', roleWelcome: 'Hi', roleVisibility: 'public' }],
  ['role/create', { roleName: 'Ann', roleWelcome: 'Hi', roleVisibility: 'private' }],
  ['role/create', { characterRoleId: 'anns-own', roleDesc: 'What is public stays as it was.' }],
  ['role/create', { characterRoleId: 'anns-own', roleVisibility: 'unlisted' }],
  ['story/changeVisible', { storyId: 'anns-story', storyVisibility: 'public' }],
  ['changeUserInfo', { nickName: 'Another' }],
  ['/story/premise/publish', { premiseId: 'tide-museum' }],
  ['/story/generate', { conversationId: 'c', premiseId: 'tide-museum', userInput: 'Go' }],
  ['/ai/mod/contribution/submit', proposal],
  ['/ai/zimage/task/create', drawing],
])('a banned account is refused %s, in words', async (path, body) => {
  // Paths with a leading slash are complete; the others lie under the common folder, so
  // comment/create becomes /ai/character/comment/create.
  const { status, data } = await client.post(
    path.startsWith('/') ? path : `${folder}/${path}`,
    body,
  )
  expect([status, data.errorCode]).toEqual([403, 'account_banned'])
  expect(data.error).toContain('suspended')
})

test('a banned account reads, has what it paid for, and takes back what it gave', async () => {
  const { conversationId, worldbookId } = own
  const statusOf = async (call: Promise<{ status: number }>) => (await call).status
  const post = (path: string, body: object) => statusOf(client.post(`${folder}/${path}`, body))
  expect(await statusOf(client.get(`${folder}/role/detail?roleId=${roleId}`))).toBe(200)
  expect(await post('createAppleIAPOrder', { orderType: orderTypes[0] })).toBe(200)
  // A new nickName is refused above, but the language may change when no name comes with it.
  expect(await post('changeUserInfo', { language: 'ja', nickName: undefined })).toBe(200)
  // Spread after the book, this turns its public into private. The same edit is refused while the
  // book stays public and passes once it shuts it.
  const shut = { visibility: 'private', worldbookId }
  expect(await post('worldbook/update', { ...book, worldbookId })).toBe(403)
  expect(await post('worldbook/update', { ...book, ...shut })).toBe(200)
  const hidden = { characterRoleId: own.roleId, roleVisibility: 'private' }
  expect(await post('role/create', hidden)).toBe(200)
  const story = { storyId: 'anns-story', storyVisibility: 'private' }
  expect(await post('story/changeVisible', story)).toBe(200)
  const remove = (path: string) => statusOf(client.call('DELETE', `${folder}/${path}`))
  expect(await remove('recommend/author-block/1001')).toBe(200)
  // No chat has produced a memory here, so one is placed by hand. It is removed before the
  // conversation, whose id its path needs.
  client.store.put(memoryAtoms, { atomId: 'rain', conversationId } as MemoryAtom)
  expect(await remove(`memory/${conversationId}/atoms/rain`)).toBe(200)
  expect(await post('conversation/delete', { conversationId })).toBe(200)
  expect(await post('comment/delete', { commentId: own.commentId })).toBe(200)
  expect(await post('role/delete', { roleId: own.roleId })).toBe(200)
  // Has to be the last call, since all the others act for this account.
  expect(await post('deleteAccount', {})).toBe(200)
})
