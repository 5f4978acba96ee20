import { randomUUID } from 'node:crypto'
import { mkdirSync, mkdtempSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { beforeEach, expect, test, vi } from 'vitest'
import { realClock } from '@/platform/clock'
import { chatOf, openChat } from '../chat/turns/chatOf'
import { promptOf } from '../chat/writer/prompt/prompt'
import { accounts } from '../frame/account'
import { putRole, roles, type Role } from '../roles/role'
import { premises, putPremise } from '../stories/premise'
import { hurry } from '../testing/hurry'
import { testClient } from '../testing/testClient'
import { uploads } from '../uploads/upload'
import { entries, worldbooks } from '../worldbooks/worldbook'

const folder = '/ai/character'
const roleId = 'anns-keeper'
const premiseId = 'anns-tale'
/** What was open to everybody, and what Ann writes into it afterwards. */
const open = { roleName: 'Ottilie', roleWelcome: 'Mind the stair.', roleDetailDesc: 'Fears bells' }
/**
 * Matches only what is written after closing. The new description names Ottilie too, so finding
 * that name alone doesn’t prove that a reader got the open version; “her sister” gives the new one
 * away.
 */
const secret = /Mary Smith|Call me Mary|Baker Street|her sister/

let client: ReturnType<typeof testClient>
/** What the model has read for the last reply. */
let prompt: string
beforeEach(() => {
  hurry()
  client = testClient()
  const { store } = client
  openChat({
    store,
    clock: realClock,
    newId: randomUUID,
    // The reply comes on a timer, not within the call, because say() adds its listener only after
    // start has returned. The function given back cancels a reply that hasn’t begun.
    writer: (task, pen) => {
      prompt = JSON.stringify(promptOf(task))
      const end = setTimeout(() => {
        pen.write('Indeed.')
        pen.finish()
      })
      return () => clearTimeout(end)
    },
  })
})

type Session = Awaited<ReturnType<typeof client.signIn>>
const as = ({ accountId, accountToken }: Session) => client.use(accountId, accountToken)

/**
 * Signing in comes first, since the mark is put on the account that this stores. The client then
 * goes on as the administrator.
 */
async function signInAdmin() {
  const admin = await client.signIn('root@example.com')
  const { store } = client
  store.put(accounts, { ...store.get(accounts, admin.accountId)!, isAdmin: true })
  return admin
}

/**
 * The order of the spreads counts: own and open must come after the copied role, or it would keep
 * the id, owner and texts of the seeded one. The picture is stored under the same account.
 */
function publish({ accountId }: Session) {
  const { store } = client
  store.put(uploads, { fileId: 'face', accountId, format: 'image/png', content: '' })
  const role = store.get(roles, 'mr-hale')!
  const own = { characterRoleId: roleId, accountId, roleAvatar: '/uploads/face' }
  putRole(store, { ...role, ...own, ...open })
}

const start = async (): Promise<string> =>
  (await client.post(`${folder}/conversation/start`, { roleId })).data.conversationId

/**
 * Resolves once the reply has ended, so prompt then holds what the model read for this message.
 * The turn goes straight to the chat, whoever the client is signed in as, so the session has to be
 * passed.
 */
async function say(conversationId: string, message: string, { accountId }: Session) {
  const turn = { conversationId, message, clientTurnId: randomUUID() }
  const caller = { accountId, language: 'en', isPlainAccount: true } as const
  const stream = chatOf(client.store).start(turn as never, caller)
  await new Promise<void>((ended) => stream.whenEnded.add(ended))
}

/**
 * Tests pick these by position: the character’s own page is first, the first five name the
 * character, and the sixth holds the messages of the chat. A new path in between would shift what
 * they check.
 */
const places = (chat: string) => [
  `${folder}/role/detail?roleId=${roleId}`,
  `${folder}/role/historyConversation?roleId=${roleId}`,
  `${folder}/conversation/unified?pageNum=1&pageSize=10`,
  `${folder}/role/browseHistory?pageNum=0&pageSize=10`,
  `${folder}/followRole?pageNum=1&pageSize=10`,
  `${folder}/conversation/historyMessageList?conversationId=${chat}&pageNum=1&pageSize=10`,
]
/**
 * Answers come back in the order of the paths. The status is dropped, so a test that cares for it
 * has to ask by itself.
 */
const read = async (paths: string[]) =>
  Promise.all(paths.map(async (path) => JSON.stringify((await client.get(path)).data)))

test('what an author writes into a private character is told to nobody who knew it before', async () => {
  const ann = await client.signIn('ann@example.com')
  publish(ann)
  const book = { name: 'Tower', description: '', visibility: 'private', tags: [], iconUrl: '' }
  const made = await client.post(`${folder}/worldbook/create`, { ...book, language: 'en' })
  const { worldbookId } = made.data
  const write = (name: string, content: string) =>
    client.post(`${folder}/worldbook/entry/create`, {
      ...{ worldbookId, name, content, category: 'rule', keywords: [] },
      ...{ isConstant: true, triggerRegion: 'both' },
    })
  // Written while the character is open, so Ben’s chat may go on using it. Its keywords are empty,
  // yet the prompt is expected to hold it below, as the entry is constant.
  await write('Stair', 'Has 99 steps')
  const target = { targetType: 'character', targetId: roleId }
  await client.post(`${folder}/worldbook/bind`, { ...target, worldbookId })

  // Ben has to chat and follow before the closing, as that puts the character into the lists that
  // are read afterwards.
  const ben = await client.signIn('ben@example.com')
  const chat = await start()
  await say(chat, 'Good evening', ben)
  await client.post(`${folder}/role/follow`, { roleId })

  as(ann)
  const written = {
    roleName: 'Mary Smith',
    roleWelcome: 'Call me Mary',
    roleDesc: 'Lives in Baker Street',
    roleDetailDesc: 'Ottilie was her sister',
  }
  const save = (roleVisibility: string) =>
    client.post(`${folder}/role/create`, { characterRoleId: roleId, ...written, roleVisibility })
  // One call may close it and give it a book.
  const moment = vi.spyOn(Date.prototype, 'toISOString').mockReturnValue(new Date().toISOString())
  // The clock text stands still during both calls, so the closing and the new entry bear the same
  // time. An entry from the very moment of closing must already count as private: a comparison
  // that let equal times through would bring “Baker Street” into Ben’s prompt.
  await save('private')
  await write('Home', 'Is in Baker Street')
  moment.mockRestore()
  // Makes sure that the second entry was stored. Otherwise the prompt would lack it for the wrong
  // reason.
  expect(client.store.list(entries, { owner: worldbookId })).toHaveLength(2)

  as(ben)
  const seen = await read(places(chat))
  for (const answer of seen) expect(answer).not.toMatch(secret)
  for (const answer of seen.slice(0, 5)) expect(answer).toContain('Ottilie')
  const anew = await client.post(`${folder}/conversation/saveAndStartNew`, { conversationId: chat })
  expect(anew.data.defaultRelay).toBe(open.roleWelcome)
  // Fills prompt anew for the checks below: the name and description come from the open character,
  // the steps from the world book.
  await say(anew.data.conversationId, 'Who are you?', ben)
  for (const known of ['Ottilie', 'Fears bells', '99 steps']) expect(prompt).toContain(known)
  expect(prompt).not.toMatch(secret)
  // The store holds Ann’s new texts in full, so Ben’s answers are made from something other than
  // the current role.
  expect(client.store.get(roles, roleId)).toMatchObject(written)

  as(ann)
  // Opening it again, even as unlisted, ends the difference: Ben now reads the new name.
  await save('unlisted')
  as(ben)
  expect(await read(places(chat).slice(0, 1))).toEqual([expect.stringContaining('Mary Smith')])
})

test('where nobody knows what was open, its readers see a deleted character', async () => {
  const ann = await client.signIn('ann@example.com')
  publish(ann)
  await client.signIn('ben@example.com')
  const chat = await start()
  const { store } = client
  // Put into the store directly and not by putRole, which in the other tests leaves readers the
  // open version. Here none is kept, so they get the placeholder instead of the private role.
  store.put(roles, { ...store.get(roles, roleId)!, roleVisibility: 'private' })
  const [page, ...lists] = await read(places(chat).slice(0, 5))
  expect(page).toContain('Deleted character')
  for (const answer of lists) expect(answer).not.toContain('Ottilie')
})

test('what remains of a private character is made of what was open', async () => {
  const ann = await client.signIn('ann@example.com')
  publish(ann)
  const ben = await client.signIn('ben@example.com')
  const chat = await start()
  await say(chat, 'Good evening', ben)
  const { store } = client
  // Closes and renames in one step. The name from before this call is the one that must outlast
  // the deletion.
  putRole(store, {
    ...store.get(roles, roleId)!,
    roleVisibility: 'private',
    roleName: 'Mary Smith',
  })
  as(ann)
  await client.post(`${folder}/role/delete`, { roleId })
  as(ben)
  const [page] = await read(places(chat))
  expect(page).toContain('Ottilie')
  expect(page).not.toMatch(secret)
})

test.each([
  ['a public', []],
  ['a private', ['private']],
  ['an already deleted', ['deleted']],
])(
  'when an administrator deletes %s character, its chats show nothing more of it',
  async (_, before) => {
    const ann = await client.signIn('ann@example.com')
    publish(ann)
    const ben = await client.signIn('ben@example.com')
    const chat = await start()
    await say(chat, 'Good evening', ben)
    const { store } = client
    if (before.includes('private'))
      putRole(store, { ...store.get(roles, roleId)!, roleVisibility: 'private' })
    as(ann)
    if (before.includes('deleted')) await client.post(`${folder}/role/delete`, { roleId })
    await signInAdmin()
    // Asked as the administrator, to whom the page still answers in all three cases, so the
    // removal below has something to remove.
    expect((await client.get(places(chat)[0]!)).status).toBe(200)
    expect((await client.post(`${folder}/role/rootDelete`, { roleId })).status).toBe(200)

    as(ben)
    const seen = await read(places(chat))
    // The word uploads is looked for as well, since the address of the picture must vanish along
    // with the texts. Ben’s own message stays.
    for (const answer of seen) expect(answer).not.toMatch(/Ottilie|Mind the stair|uploads/)
    expect(seen[2]).toContain('Deleted character')
    expect(seen[5]).toContain('Good evening')
    expect((await client.app.request('/uploads/face')).status).toBe(404)
  },
)

test('an administrator deletes works of their own twice, and takes them from no reader', async () => {
  const admin = await signInAdmin()
  publish(admin)
  const { store } = client
  const story = { ...store.get(premises, 'tide-museum')!, premiseId, accountId: admin.accountId }
  putPremise(store, { ...story, title: 'Low water' })
  const ben = await client.signIn('ben@example.com')
  const chat = await start()
  await say(chat, 'Good evening', ben)
  await client.post('/story/conversation/start', { premiseId })

  as(admin)
  // One body carries both ids, so it serves both paths. Each path is called twice in a row, which
  // gives 200 and then 404.
  const statuses = []
  // Where an answer is lost, the app asks again.
  for (const path of [`${folder}/role/delete`, '/story/premise/delete'])
    for (let times = 0; times < 2; times++)
      statuses.push((await client.post(path, { roleId, premiseId })).status)
  expect(statuses).toEqual([200, 404, 200, 404])
  as(ben)
  const [page, told] = await read([
    places(chat)[0]!,
    `/story/premise/detail?premiseId=${premiseId}`,
  ])
  // Unlike rootDelete, the plain deletion leaves the work to those who had begun it, even when its
  // owner is an administrator.
  expect(page).toContain('Ottilie')
  expect(told).toContain('Low water')
})

test.each<[string, (role: Role) => void]>([
  ['another character', (role) => putRole(client.store, role)],
  [
    'a closed one, as its readers know it',
    (role) => {
      // The first call makes the picture part of what was open, the second closes the role and
      // changes its roleAvatar. Only the version kept for readers then still shows the picture.
      putRole(client.store, role)
      putRole(client.store, { ...role, roleVisibility: 'private', roleAvatar: '' })
    },
  ],
  [
    'an entry of a world book',
    ({ accountId, roleAvatar: content }) => {
      // Any seeded book and entry serve as patterns. The entry’s whole content becomes the address
      // of the picture, and the new ids keep the seeded ones unchanged.
      const [book] = client.store.list(worldbooks, { limit: 1 })
      const [entry] = client.store.list(entries, { limit: 1 })
      client.store.put(worldbooks, { ...book!, accountId, worldbookId: 'anns' })
      client.store.put(entries, { ...entry!, content, worldbookId: 'anns' })
    },
  ],
  [
    'an announcement',
    ({ roleAvatar }) => {
      // The announcement is a Markdown file in a temporary folder, and the store is pointed there
      // so that it is found.
      const dataDir = mkdtempSync(join(tmpdir(), 'velmora-'))
      mkdirSync(join(dataDir, 'announcements'))
      writeFileSync(join(dataDir, 'announcements/friday.md'), `# Friday\n\n![](${roleAvatar})`)
      Object.assign(client.store, { dataDir })
    },
  ],
])('a picture of a removed character stays where %s shows it', async (_, show) => {
  const ann = await client.signIn('ann@example.com')
  publish(ann)
  // The role handed over is a copy with an id of its own, so removing the first character doesn’t
  // touch it.
  show({ ...client.store.get(roles, roleId)!, characterRoleId: 'sister' })
  await signInAdmin()
  await client.post(`${folder}/role/rootDelete`, { roleId })
  expect((await client.app.request('/uploads/face')).status).toBe(200)
})

test('a picture that only two characters show goes when both are removed at the same time', async () => {
  const ann = await client.signIn('ann@example.com')
  publish(ann)
  const { store } = client
  putRole(store, { ...store.get(roles, roleId)!, characterRoleId: 'twin' })
  await signInAdmin()
  const remove = (roleId: string) => client.post(`${folder}/role/rootDelete`, { roleId })
  // Both requests are under way together. If each removal still saw the other character showing
  // the picture, neither would delete it.
  await Promise.all([roleId, 'twin'].map(remove))
  expect((await client.app.request('/uploads/face')).status).toBe(404)
})

test('readers of a rejected story go on with what they know, and count as before', async () => {
  const { store } = client
  const ann = await client.signIn('ann@example.com')
  const story = { ...store.get(premises, 'tide-museum')!, premiseId, accountId: ann.accountId }
  putPremise(store, { ...story, title: 'Low water', playCount: 0 })
  const ben = await client.signIn('ben@example.com')
  const begin = async () =>
    (await client.post('/story/conversation/start', { premiseId, forceNew: true })).data
  const { conversationId } = await begin()

  // Read from the store again, because starting has raised playCount to 1. Spreading the earlier
  // story would set it back to 0.
  const rejected = { ...store.get(premises, premiseId)!, reviewStatus: 'rejected' as const }
  putPremise(store, rejected)
  // The title changes only after the rejection, so this second put must not replace the version
  // that readers knew.
  putPremise(store, { ...rejected, title: 'Mary Smith' })
  const turn = { conversationId, premiseId, userInput: 'Hm', model: '' }
  expect((await client.post('/story/generate', turn)).status).toBe(200)
  expect((await begin()).premiseTitle).toBe('Low water')
  // The second start counts on the stored story, though Ben is shown the old title: playCount goes
  // from 0 to 1 and then 2.
  expect(store.get(premises, premiseId)).toMatchObject({ title: 'Mary Smith', playCount: 2 })
  const pages = [
    '/story/conversation/list',
    `/story/conversation/list?premiseId=${premiseId}`,
    `/story/premise/detail?premiseId=${premiseId}`,
  ]
  for (const answer of await read(pages)) {
    expect(answer).toContain('Low water')
    expect(answer).not.toMatch(secret)
  }

  // Here the administrator deletes the work of somebody else, so its readers lose the kept title
  // too.
  await signInAdmin()
  expect((await client.post('/story/premise/delete', { premiseId })).status).toBe(200)
  as(ben)
  for (const answer of await read(pages)) {
    expect(answer).toContain('Deleted story')
    expect(answer).not.toContain('Low water')
  }
})
