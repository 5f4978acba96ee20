import { once } from 'node:events'
import { mkdtempSync, rmSync } from 'node:fs'
import { createServer } from 'node:http'
import { connect, type AddressInfo } from 'node:net'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { memoryUsage } from 'node:process'
import { getRequestListener } from '@hono/node-server'
import { expect, test, vi } from 'vitest'
import { addMessage } from './chat/message'
import { contributions } from './mods/contributions/contribution'
import { reviews } from './mods/market/reviews/review'
import { mods } from './mods/mod'
import { novelSessions } from './novels/session'
import { comments } from './roles/comment'
import { conversations } from './roles/conversation'
import { follows } from './roles/follow'
import { coverOf, putRole, roles } from './roles/role'
import { playThroughs } from './stories/playThrough'
import { premises, putPremise } from './stories/premise'
import { testClient } from './testing/testClient'
import { uploads } from './uploads/upload'

const many = 300
const roleId = 'matteo-chef'
const modId = 'weather-glass'
const chat = '/ai/character/conversation'

const client = testClient()
const { accountId } = await client.signIn('ann@example.com')

/** All below one mod, one comment and one author. */
client.store.transaction(() => {
  const { store } = client
  const mod = store.get(mods, modId)!
  const review = store.list(reviews, { limit: 1 })[0]!
  const proposal = store.list(contributions, { limit: 1 })[0]!
  const rootId = 'root'
  const comment = { ...store.list(comments, { limit: 1 })[0]!, characterRoleId: roleId }
  store.put(comments, { ...comment, commentId: rootId, rootId: undefined })
  store.put(mods, { ...mod, modId: 'anns', accountId })
  const role = store.get(roles, roleId)!
  for (let index = 0; index < many; index++) {
    const id = `heap-${index}`
    store.put(roles, { ...role, characterRoleId: id, accountId })
    store.put(reviews, { ...review, reviewId: id, modId })
    store.put(mods, { ...mod, modId: id, parentModId: modId })
    store.put(contributions, { ...proposal, contributionId: id, modId: 'anns', status: 'pending' })
    store.put(comments, { ...comment, commentId: id, rootId })
  }
})

/** How many records a call reads, among what else it takes apart. */
async function countReads(path: string) {
  const read = vi.spyOn(JSON, 'parse')
  const answer = await client.get(path)
  const { length } = read.mock.calls
  read.mockRestore()
  return { ...answer, length }
}

test.each([
  [`/ai/mod/market/reviews?modId=${modId}&sort=helpful`, 20],
  [`/ai/mod/market/detail?modId=${modId}`, 100],
  ['/ai/mod/contribution/inbox?modId=anns', many],
  [`/ai/character/comment/list?roleId=${roleId}&pageNum=1&pageSize=20`, 1],
  ['/ai/character/comment/replies?rootId=root&pageNum=2&pageSize=20', 20],
  ['/ai/character/role/list?pageNum=1&pageSize=10', 10],
  ['/ai/mod/author/tier', 0],
])('%s reads no heap to answer with one page', async (path, rows) => {
  await client.get(path)
  const { status, data, length } = await countReads(path)
  expect(status).toBe(200)
  const { items, replies, comments, roleList, lineage } = data.data ?? data
  const list = items ?? replies ?? comments ?? roleList ?? lineage?.descendants ?? []
  expect(list.length).toBe(rows)
  expect(length).toBeLessThan(100)
})

test('what a reader has is not read again for each closed role or story in a list', async () => {
  const ben = await client.signIn('ben@example.com')
  const followed = 50
  client.store.transaction(() => {
    const role = client.store.get(roles, roleId)!
    const story = client.store.get(premises, 'tide-museum')!
    const time = new Date().toISOString()
    for (let index = 0; index < followed; index++) {
      const id = `private-${index}`
      const own = { ...role, characterRoleId: id, accountId }
      putRole(client.store, own)
      putRole(client.store, { ...own, roleVisibility: 'private' })
      client.store.put(follows, { accountId: ben.accountId, what: 'role', id, followedAt: time })
      client.store.put(conversations, {
        conversationId: id,
        accountId: ben.accountId,
        roleId: id,
        conversationTitle: '',
        createTime: time,
        lastUpdateTime: time,
      })
      const played = { ...story, premiseId: id, accountId }
      putPremise(client.store, played)
      putPremise(client.store, { ...played, reviewStatus: 'rejected' })
      const run = { conversationId: id, premiseId: id, lastActiveTime: time }
      client.store.put(playThroughs, { ...run, accountId: ben.accountId })
    }
  })
  const { data, length } = await countReads('/ai/character/followRole?pageNum=1&pageSize=100')
  expect(data.roleList.length).toBe(followed)
  expect(length).toBeLessThan(6 * followed)
  const runs = await countReads('/story/conversation/list')
  expect(runs.data.data.length).toBe(followed)
  expect(runs.length).toBeLessThan(6 * followed)
})

test('"Start new" uses an empty chat again, and keeps what was written', async () => {
  await client.signIn('cem@example.com')
  const startNew = async (conversationId: string) => {
    const { data } = await client.post(`${chat}/saveAndStartNew`, { conversationId })
    return data.conversationId as string
  }
  const first = (await client.post(`${chat}/start`, { roleId })).data.conversationId
  const said = { chatId: 'said', conversationId: first, chatMessage: 'Hello', createTime: '' }
  addMessage(client.store, { ...said, chatRole: 'USER' })
  const second = await startNew(first)
  for (let tap = 0; tap < many; tap++) await startNew(tap % 2 ? first : second)
  const { data, length } = await countReads(
    `/ai/character/role/historyConversation?roleId=${roleId}`,
  )
  const ids = data.conversations.map((one: { conversationId: string }) => one.conversationId)
  expect(ids).toEqual([second, first])
  expect(length).toBeLessThan(100)
})

const [premiseId, projectId] = ['tide-museum', 'clockwork-heart']

test.each([
  [
    'story',
    '/story/conversation/start',
    { premiseId, forceNew: true },
    () => client.store.count(playThroughs, premiseId),
    () => client.store.get(premises, premiseId)!.playCount,
  ],
  [
    'visual novel',
    '/galgame/ai/session/start',
    { projectId },
    () => client.store.count(novelSessions, projectId),
    () => coverOf(client.store, projectId)!.talkNum,
  ],
])(
  'a %s that is begun anew without a turn is used again',
  async (_, path, fields, games, plays) => {
    await client.signIn('dee@example.com')
    const before = [games(), plays()]
    for (let tap = 0; tap < 3; tap++) expect((await client.post(path, fields)).status).toBe(200)
    expect([games(), plays()]).toEqual(before.map((count) => count + 1))
  },
)

test('an account with many large pictures is deleted in steps that others don’t notice', async () => {
  const dataDir = mkdtempSync(join(tmpdir(), 'velmora-'))
  const leaver = testClient(dataDir)
  const { store } = leaver
  const { accountId } = await leaver.signIn('ann@example.com')
  const content = 'a'.repeat(5 * 2 ** 20)
  for (let nth = 1; nth <= 20; nth++)
    store.put(uploads, { fileId: `${nth}`, accountId, format: 'image/png', content })
  const turns = [performance.now()]
  const others = setInterval(() => turns.push(performance.now()))
  expect((await leaver.post('/ai/character/deleteAccount', {})).status).toBe(200)
  clearInterval(others)
  const end = performance.now()
  const steps = turns.map((begin, nth) => (turns[nth + 1] ?? end) - begin)
  expect(store.list(uploads)).toEqual([])
  expect(Math.max(...steps)).toBeLessThan((end - turns[0]!) / 3)
  store.close()
  rmSync(dataDir, { recursive: true })
})

test('twenty who ask for the same large file and never read it hold it once', async () => {
  const size = 10 * 2 ** 20
  const server = createServer(getRequestListener(client.app.fetch)).listen(0)
  const { port } = server.address() as AddressInfo
  const content = Buffer.alloc(size).toString('base64')
  const upload = { fileId: 'large', accountId: 'ann', format: 'image/png', content } as const
  client.store.put(uploads, upload)
  const before = memoryUsage().arrayBuffers
  const readers = await Promise.all(
    Array.from({ length: 20 }, async () => {
      const socket = connect(port)
      socket.write('GET /uploads/large HTTP/1.1\r\nHost: localhost\r\n\r\n')
      await once(socket, 'readable')
      return socket
    }),
  )
  const held = memoryUsage().arrayBuffers - before
  for (const socket of readers) socket.destroy()
  server.close()
  expect(held).toBeLessThan(2 * size)
})
