/*
 * Tests the endpoints of world books from the outside, through one client that all tests share.
 * Before each test the member signs in again, so a test may switch to another account without
 * disturbing the next. The helpers create books and entries by the same calls a user would make,
 * and return ids or answers to check.
 */
import { beforeEach, expect, test } from 'vitest'
import { testClient } from '../testing/testClient'

const client = testClient()
const base = '/ai/character/worldbook'
const entry = { name: 'Tide', category: 'rule', content: 'It turns at noon.', isConstant: false }
const fields = { name: 'Isles', description: '', tags: ['sea'], iconUrl: '', language: 'en' }

const signIn = () => client.signIn('member@example.com')
const makeBook = async (visibility = 'private') =>
  (await client.post(`${base}/create`, { ...fields, visibility })).data.worldbookId as string
/**
 * What is in more comes last and so replaces any of the defaults, such as the empty keywords.
 */
const addEntry = (worldbookId: string, more: object) =>
  client.post(`${base}/entry/create`, {
    ...entry,
    keywords: [],
    triggerRegion: 'both',
    worldbookId,
    ...more,
  })

beforeEach(signIn)

test('only its owner changes a book; others copy what is public and see nothing of the rest', async () => {
  const hidden = await makeBook()
  const open = await makeBook('public')
  await addEntry(open, { keywords: ['tide'] })
  await client.signIn('reader@example.com')
  const statusOf = async (call: Promise<{ status: number }>) => (await call).status
  expect(await statusOf(client.get(`${base}/detail?worldbookId=${hidden}`))).toBe(403)
  expect(await statusOf(client.get(`${base}/entry/list?worldbookId=${hidden}`))).toBe(403)
  expect(await statusOf(client.post(`${base}/fork`, { worldbookId: hidden }))).toBe(403)
  expect(await statusOf(addEntry(open, {}))).toBe(403)
  expect(await statusOf(client.post(`${base}/delete`, { worldbookId: open }))).toBe(403)
  // Copying a public book gives the reader a book of their own, which starts out private although
  // its source is public, and brings the entry along.
  const { data } = await client.post(`${base}/fork`, { worldbookId: open })
  const copy = await client.get(`${base}/detail?worldbookId=${data.worldbookId}`)
  expect(copy.data).toMatchObject({ isOwner: true, visibility: 'private', entryCount: 1 })
})

test('keywords of one letter are refused, shared ones are told', async () => {
  const worldbookId = await makeBook()
  await addEntry(worldbookId, { keywords: ['Tide'] })
  const { data } = await addEntry(worldbookId, { keywords: ['tide', 'x', 'moon'] })
  // Case is ignored when keywords are compared, so 'Tide' and 'tide' are shared by 2 entries. The
  // array has to match in length too, which proves that 'moon' got no warning.
  expect(data).toMatchObject({
    filteredKeywords: ['x'],
    keywordWarnings: [{ keyword: 'tide', sharedCount: 2 }],
  })
})

test('a role has one book, and late removals of the former one leave it alone', async () => {
  const target = { targetType: 'character', targetId: 'own-medic' }
  const bound = async () =>
    (await client.get(`${base}/bindings?${new URLSearchParams(target)}`)).data.list
  const [first, second] = [await makeBook(), await makeBook()]
  await client.post(`${base}/bind`, { ...target, worldbookId: first })
  await client.post(`${base}/bind`, { ...target, worldbookId: second })
  // By now the role has the second book, so this request to remove the first must change nothing.
  await client.post(`${base}/unbind`, { ...target, worldbookId: first })
  expect(await bound()).toMatchObject([{ worldbookId: second }])
  // Deleting a book must also take away its binding, or the role would still list it.
  await client.post(`${base}/delete`, { worldbookId: second })
  expect(await bound()).toEqual([])
  // The book is the member's own and still there, so the refusal concerns the role.
  const foreign = { ...target, targetId: 'juno-medic', worldbookId: first }
  expect((await client.post(`${base}/bind`, foreign)).status).toBe(403)
})

test('entries keep the order they are given', async () => {
  const worldbookId = await makeBook()
  const ids: string[] = []
  for (const name of ['one', 'two', 'three'])
    ids.push((await addEntry(worldbookId, { name })).data.entryId)
  // Only the third is named; the other two follow as they were, which gives three 1, one 2, two 3.
  await client.post(`${base}/entry/reorder`, { worldbookId, entryIds: [ids[2]] })
  const { data } = await client.get(`${base}/entry/list?worldbookId=${worldbookId}`)
  expect(data.list.map(({ name }: { name: string }) => name)).toEqual(['three', 'one', 'two'])
})
