/*
 * Checks that calls stay cheap when the store holds heaps of records. Some tests bound how many
 * records are read for an answer, others how long a deletion keeps the processor to itself, or how
 * much memory unread answers take. Most share one client and its store, so heaps laid by earlier
 * tests are still there later, and each sign-in changes who asks. The deletions get a store of
 * their own.
 */
import { randomBytes } from 'node:crypto'
import { once } from 'node:events'
import { mkdtempSync, rmSync } from 'node:fs'
import { createServer } from 'node:http'
import { connect, type AddressInfo } from 'node:net'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { memoryUsage } from 'node:process'
import { setTimeout } from 'node:timers/promises'
import { getRequestListener } from '@hono/node-server'
import { expect, test, vi } from 'vitest'
import { addMessage } from './chat/message'
import { accounts } from './frame/account'
import { contributions } from './mods/contributions/contribution'
import { listedMods } from './mods/market/listedMod'
import { reviews } from './mods/market/reviews/review'
import { mods } from './mods/mod'
import { novelSessions, novelTurns } from './novels/session'
import { comments } from './roles/comment'
import { conversations } from './roles/conversation'
import { follows } from './roles/follow'
import { coverOf, putRole, roles } from './roles/role'
import { playThroughs } from './stories/playThrough'
import { premises, putPremise } from './stories/premise'
import { plantTalk } from './testing/talk'
import { appHeaders, testClient } from './testing/testClient'
import { uploads } from './uploads/upload'
import { bindings, entries, worldbooks } from './worldbooks/worldbook'

/**
 * Three times the 100 reads that most tests here allow, so a call that reads a whole heap is found
 * out.
 */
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
  const proposal = store.list(contributions, { limit: 1 })[0]!
  const rootId = 'root'
  const { review, comment: written } = plantTalk(store)
  const comment = { ...written, characterRoleId: roleId }
  // The one comment here without a root. Those made in the loop are replies to it.
  store.put(comments, { ...comment, commentId: rootId, rootId: undefined })
  // A mod of Ann's own, as the proposals made below are asked for in her inbox.
  store.put(mods, { ...mod, modId: 'anns', accountId })
  const role = store.get(roles, roleId)!
  const [book] = store.list(worldbooks, { limit: 1 })
  // Each round adds one record to each of six heaps. The mods name the same parent, so all of them
  // are its descendants.
  for (let index = 0; index < many; index++) {
    const id = `heap-${index}`
    store.put(worldbooks, { ...book!, worldbookId: id, accountId })
    store.put(roles, { ...role, characterRoleId: id, accountId })
    store.put(reviews, { ...review, reviewId: id, modId })
    store.put(mods, { ...mod, modId: id, parentModId: modId })
    store.put(contributions, { ...proposal, contributionId: id, modId: 'anns', status: 'pending' })
    store.put(comments, { ...comment, commentId: id, rootId })
  }
})

/** How many records a call reads, among what else it takes apart. */
async function countReads(path: string) {
  // The spy still parses as usual and only counts.
  const read = vi.spyOn(JSON, 'parse')
  const answer = await client.get(path)
  // Taken as a number before the spy is removed, so it holds whatever happens to the recorded
  // calls.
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
  // Not counted: what the first call builds and keeps for later ones isn't held against the
  // second.
  await client.get(path)
  const { status, data, length } = await countReads(path)
  expect(status).toBe(200)
  // The answers differ in shape: some are wrapped once more, and the list has one of five names.
  // The tier has no list at all, which gives the 0 rows expected.
  const { items, replies, comments, roleList, lineage } = data.data ?? data
  const list = items ?? replies ?? comments ?? roleList ?? lineage?.descendants ?? []
  expect(list.length).toBe(rows)
  // This holds for the inbox too, which tells 300 rows, so a row there can't cost a read of its
  // own.
  expect(length).toBeLessThan(100)
})

test.each([
  ['recommend/v2?type=recommend', 200],
  // The app has these whole.
  ['role/list?', many],
  ['worldbook/list?', many],
  ['comment/replies?rootId=root', many],
])('whoever asks %s for two thousand rows gets %i', async (path, rows) => {
  // 2000 is more than any of these heaps. The recommendations stop at 200, the others give all
  // 300.
  const { data } = await client.get(`/ai/character/${path}&pageNum=1&pageSize=2000`)
  expect((data.roleList ?? data.list ?? data.replies).length).toBe(rows)
})

test('what a reader has is not read again for each closed role or story in a list', async () => {
  // From here on Ben asks, while the roles and stories below belong to Ann.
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
      // Put a second time, now private, so that Ben follows a role that has since been closed to
      // him. The story below is closed in the same way, by a rejection.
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
  // Allows fewer than 300 reads for 50 rows, about six each. Reading all 50 follows again for each
  // row would already take 2500.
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
  // This message is what makes the first chat one that must be kept. The second stays empty.
  const said = { chatId: 'said', conversationId: first, chatMessage: 'Hello', createTime: '' }
  addMessage(client.store, { ...said, chatRole: 'USER' })
  const second = await startNew(first)
  // Starts in turn from the empty chat and from the written one. Both must lead to the same empty
  // chat, or 300 taps would leave up to 300 chats.
  for (let tap = 0; tap < many; tap++) await startNew(tap % 2 ? first : second)
  const { data, length } = await countReads(
    `/ai/character/role/historyConversation?roleId=${roleId}`,
  )
  const ids = data.conversations.map((one: { conversationId: string }) => one.conversationId)
  expect(ids).toEqual([second, first])
  expect(length).toBeLessThan(100)
})

test('whoever opens a list waits for no heap that somebody has just written', async () => {
  const story = client.store.get(premises, 'tide-museum')!
  // Unlike in the first test, no call comes between these writes and the one that is counted, so
  // nothing can have been prepared by an earlier reader.
  for (let nth = 0; nth < many; nth++)
    putPremise(client.store, { ...story, premiseId: `new-${nth}`, accountId })
  const page = '/story/premise/list?page=1&pageSize=20&includeR18=0'
  const { status, length } = await countReads(page)
  expect(status).toBe(200)
  expect(length).toBeLessThan(100)
})

test.each(['identity', 'gzip'])(
  'the mods of an author, with all their rules, are read as they are told: %s',
  async (encoding) => {
    const { accountId, accountToken } = await client.signIn('fay@example.com')
    const mod = client.store.get(mods, modId)!
    for (let nth = 0; nth < 100; nth++) {
      // Random, as gzip would shrink a repeated letter to almost nothing, and the whole answer
      // would fit into a buffer. 100 texts of 40,000 characters stay large in both encodings.
      const description = randomBytes(20_000).toString('hex')
      client.store.put(mods, { ...mod, modId: `${nth}`, accountId, description })
    }
    expect((await client.get('/ai/mod/mine')).data.data.items).toHaveLength(100)
    const headers = { ...appHeaders(), accountId, accountToken, 'accept-encoding': encoding }
    const read = vi.spyOn(JSON, 'parse')
    // Only the first piece is read. The rest waits until somebody asks for it.
    const answer = (await client.app.request('/ai/mod/mine', { headers })).body!.getReader()
    await answer.read()
    // Whoever doesn't wait for the reader is done by then.
    await setTimeout(300)
    const { length } = read.mock.calls
    read.mockRestore()
    await answer.cancel()
    // Fewer than half of the 100 mods may have been read, since the reader took just one piece.
    expect(length).toBeLessThan(50)
  },
)

test('a search of the market looks at a part of what is as long as a book', async () => {
  const mod = client.store.get(mods, modId)!
  const description = 'a'.repeat(40_000)
  client.store.put(mods, { ...mod, modId: 'long', description })
  const listed = listedMods(client.store).find((one) => one.modId === 'long')
  // At most a tenth of the description, here fewer than 4,000 of 40,000 characters, may be kept
  // for searching.
  expect(listed?.about.length).toBeLessThan(description.length / 10)
})

const [premiseId, projectId] = ['tide-museum', 'clockwork-heart']

// Each row ends with two functions instead of numbers, as the games and plays are counted both
// before and after the taps.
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
    // Three starts without a turn in between must leave one new game and one more play, not three.
    for (let tap = 0; tap < 3; tap++) expect((await client.post(path, fields)).status).toBe(200)
    expect([games(), plays()]).toEqual(before.map((count) => count + 1))
  },
)

type Client = ReturnType<typeof testClient>

/** A character with many pictures, which are large or small. */
function putPictured({ store }: Client, accountId: string, content: string) {
  const files = Array.from({ length: 20 }, (_, nth) => `picture-${nth}`)
  for (const fileId of files)
    store.put(uploads, { fileId, accountId, format: 'image/png', content })
  const roleWelcome = files.map((fileId) => `/uploads/${fileId}`).join(' ')
  store.put(roles, {
    ...store.get(roles, roleId)!,
    characterRoleId: 'pictured',
    accountId,
    roleWelcome,
  })
}

/**
 * Twenty of these come to about 100 million characters.
 */
const large = 'a'.repeat(5 * 2 ** 20)

type Session = Awaited<ReturnType<Client['signIn']>>

// Each case fills a store and returns the call to be measured, with its path below /ai/character.
// The call is made by whoever the client speaks for at the end of the preparation.
test.each<[string, (client: Client, author: Session) => Promise<[path: string, body: object]>]>([
  [
    'an account with many large pictures',
    async (leaver, { accountId }) => {
      putPictured(leaver, accountId, large)
      return ['deleteAccount', {}]
    },
  ],
  [
    'an account with many small characters',
    async ({ store }, { accountId }) => {
      const role = store.get(roles, roleId)!
      store.transaction(() => {
        for (let nth = 0; nth < many; nth++)
          store.put(roles, { ...role, accountId, characterRoleId: `${nth}` })
      })
      return ['deleteAccount', {}]
    },
  ],
  [
    'an account with a long world book that somebody has',
    async ({ store }, { accountId }) => {
      const [book] = store.list(worldbooks, { limit: 1 })
      const [entry] = store.list(entries, { limit: 1 })
      const [binding] = store.list(bindings, { limit: 1 })
      const [worldbookId, content] = ['long', 'a'.repeat(500_000)]
      // Public and bound by Ben, so the book is in somebody else's use when its author leaves. Its
      // 50 entries come to 25 million characters.
      store.put(worldbooks, { ...book!, accountId, worldbookId, visibility: 'public' })
      store.put(bindings, { ...binding!, worldbookId, accountId: 'ben' })
      for (let nth = 0; nth < 50; nth++)
        store.put(entries, { ...entry!, worldbookId, entryId: `${nth}`, content })
      return ['deleteAccount', {}]
    },
  ],
  [
    'one character with many pictures, whose author has written much,',
    async (admin, { accountId }) => {
      const { store } = admin
      // The pictures are empty here. The weight lies in the author's 50 other roles, which stay
      // but have 500,000 characters each.
      putPictured(admin, accountId, '')
      const role = { ...store.get(roles, roleId)!, accountId, roleDetailDesc: 'a'.repeat(500_000) }
      for (let nth = 0; nth < 50; nth++) store.put(roles, { ...role, characterRoleId: `${nth}` })
      // Signing in makes this account the one that asks, and the next line makes it an
      // administrator.
      const { accountId: adminId } = await admin.signIn('root@example.com')
      store.put(accounts, { ...store.get(accounts, adminId)!, isAdmin: true })
      return ['role/rootDelete', { roleId: 'pictured' }]
    },
  ],
  [
    'the last chat with a deleted character that shows large pictures',
    async (reader, author) => {
      putPictured(reader, author.accountId, large)
      const { accountId, accountToken } = await reader.signIn('ben@example.com')
      const lastUpdateTime = new Date().toISOString()
      const chat = { conversationId: 'last', accountId, roleId: 'pictured', isChat: true } as const
      const told = { conversationTitle: '', createTime: lastUpdateTime, lastUpdateTime }
      reader.store.put(conversations, { ...chat, ...told })
      // Ann leaves first, while Ben still has a chat with her character. Then Ben asks again, and
      // deleting this last chat is what gets measured.
      reader.use(author.accountId, author.accountToken)
      await reader.post('/ai/character/deleteAccount', {})
      reader.use(accountId, accountToken)
      return ['conversation/delete', chat]
    },
  ],
  [
    'a visual novel of which a save was loaded many times',
    async ({ store }, { accountId }) => {
      const [turn] = store.list(novelTurns, { limit: 1 })
      const game = { accountId, projectId, lastChat: '', lastChatTime: '2026-01-01T00:00:00Z' }
      store.transaction(() => {
        for (let nth = 0; nth < many; nth++) {
          const sessionId = `game-${nth}`
          // Only game-0 is still open: for 0 the spread adds nothing, and the other 299 are over.
          store.put(novelSessions, { ...game, sessionId, ...(nth && { isOver: true }) })
          for (let turnNumber = 1; turnNumber <= 20; turnNumber++)
            store.put(novelTurns, { ...turn!, sessionId, turnNumber })
        }
      })
      return ['role/deleteConversation', { itemType: 'galgame', itemId: 'game-0' }]
    },
  ],
])('%s is deleted in steps that others don’t notice', async (_, prepare) => {
  const dataDir = mkdtempSync(join(tmpdir(), 'velmora-'))
  const deleter = testClient(dataDir)
  // All preparation ends here, before the clock starts, so only the deletion is measured.
  const [path, body] = await prepare(deleter, await deleter.signIn('ann@example.com'))
  // Time of the processor, whatever else the machine does.
  const turns = [process.cpuUsage().user]
  // Stands for the other callers: it notes the time whenever the deletion lets go of the thread.
  // The gap between two notes is a step in which nobody else was heard.
  const others = setInterval(() => turns.push(process.cpuUsage().user))
  expect((await deleter.post(`/ai/character/${path}`, body)).status).toBe(200)
  clearInterval(others)
  const end = process.cpuUsage().user
  // Notes of 10, 40 and 55 with an end of 60 give steps of 30, 15 and 5. A deletion in one go
  // would show as one step with nearly all of the time.
  const steps = turns.map((begin, nth) => (turns[nth + 1] ?? end) - begin)
  // The pictures have to be gone as well, not only the records that showed them.
  expect(deleter.store.list(uploads)).toEqual([])
  // Node may collect garbage in the longest one.
  expect(Math.max(...steps)).toBeLessThan((end - turns[0]!) * (2 / 3))
  deleter.store.close()
  // It is large. Windows can't delete it before the end.
  if (process.platform !== 'win32') rmSync(dataDir, { recursive: true })
})

test('twenty who ask for the same large file and never read it hold it once', async () => {
  const size = 10 * 2 ** 20
  const server = createServer(getRequestListener(client.app.fetch)).listen(0)
  const { port } = server.address() as AddressInfo
  const content = Buffer.alloc(size).toString('base64')
  const upload = { fileId: 'large', accountId: 'ann', format: 'image/png', content } as const
  client.store.put(uploads, upload)
  // Measured after the upload is stored, so that the difference is what the answers hold.
  const before = memoryUsage().arrayBuffers
  const readers = await Promise.all(
    Array.from({ length: 20 }, async () => {
      const socket = connect(port)
      socket.write('GET /uploads/large HTTP/1.1\r\nHost: localhost\r\n\r\n')
      // The answer has begun by now, and as nobody reads on, the server is left with the rest.
      await once(socket, 'readable')
      return socket
    }),
  )
  // Taken while all twenty are still connected, since hanging up would free what they hold.
  const held = memoryUsage().arrayBuffers - before
  for (const socket of readers) socket.destroy()
  server.close()
  // A copy for each reader would take 200 MB. Less than 20 MB leaves room for one copy and some
  // pieces on their way.
  expect(held).toBeLessThan(2 * size)
})
