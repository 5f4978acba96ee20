/*
 * Authors delete their works or their whole account here, while readers who have used those works
 * go on seeing them. `publish` writes a character, a story and a novel to the store, `play` lets a
 * reader use all three through the routes, and `removals` deletes them in one way or the other.
 * The tests then read as a reader and as a stranger, and check that the remains go with the last
 * reader. The store lies in a folder of its own for each test, so that a test can close it, open
 * it again and see what lasted.
 */
import { mkdtempSync, readFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { setImmediate } from 'node:timers/promises'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { takeGuestChats } from '../chat/guestChats'
import { chatOf } from '../chat/turns/chatOf'
import { Refusal } from '../chat/turns/refusal'
import { accounts } from '../frame/account'
import { comments } from '../roles/comment'
import { conversations } from '../roles/conversation'
import { deletedRoles } from '../roles/deletedRole'
import { coverOf, roles } from '../roles/role'
import { allKinds } from '../store/kind'
import { deletedStories } from '../stories/deletedStory'
import { premises } from '../stories/premise'
import { rolePictures } from '../studio/drawing/drawingTask'
import { worlds } from '../studio/worlds/world'
import { hurry } from '../testing/hurry'
import { plantTalk } from '../testing/talk'
import { testClient } from '../testing/testClient'
import { copyId, picturesIn } from '../uploads/keepPictures'
import { storedId, uploads } from '../uploads/upload'

const folder = '/ai/character'
/**
 * The first two ids are new, but 'summer-platform' is a novel that the store already has.
 * `publish` makes Ann the owner of its cover.
 */
const [roleId, premiseId, projectId] = ['anns-keeper', 'anns-tale', 'summer-platform']
/** What only the author and the model know. */
const secret = 'Is afraid of bells'

let dataDir: string
let client: ReturnType<typeof testClient>
beforeEach(() => {
  dataDir = mkdtempSync(join(tmpdir(), 'velmora-'))
  client = testClient(dataDir)
  hurry()
})
// Closes whichever client is current, as some tests put a new one in place of the first.
afterEach(() => client.store.close())

type Session = Awaited<ReturnType<typeof client.signIn>>
const as = ({ accountId, accountToken }: Session) => client.use(accountId, accountToken)

/** A character, a story and a novel. */
function publish({ accountId }: Session) {
  const { store } = client
  store.put(uploads, { fileId: 'anns-face', accountId, format: 'image/png', content: '' })
  const own = { accountId, roleDetailDesc: secret }
  const role = store.get(roles, 'mr-hale')!
  const face = { roleName: 'Ottilie', roleAvatar: '/uploads/anns-face' }
  // The name and the picture are what readers should keep, whereas the description with the secret
  // is what they should not.
  store.put(roles, { ...role, ...own, ...face, characterRoleId: roleId })
  const said = { commentId: 'said', characterRoleId: roleId, content: 'Is she real?' }
  // A comment by somebody else below Ann's character. It isn't part of what readers keep, so its
  // text has to disappear with the character.
  store.put(comments, { ...plantTalk(store).comment, ...said })
  const story = store.get(premises, 'tide-museum')!
  // Each member of the cast carries the secret too, so that the story can leak it as well as the
  // character.
  const cast = story.cast.map((role) => ({ ...role, secret }))
  store.put(premises, { ...story, cast, premiseId, accountId, title: 'Low water' })
  store.put(roles, { ...coverOf(store, projectId)!, ...own })
}

/**
 * Starts a turn directly on the chats and not through a route. Without an account it speaks as a
 * guest. A refusal is thrown at once, before anything is returned, which a later test relies on.
 */
const say = (conversationId: string, accountId?: string) =>
  chatOf(client.store).start(
    {
      conversationId,
      message: 'Good evening',
      clientTurnId: `${Math.random()}`,
      isPlain: !accountId,
    } as never,
    { accountId, language: 'en', isPlainAccount: true },
  )

/** Talks with the character, and plays the story and the novel. */
async function play({ accountId }: Session) {
  const chat = (await client.post(`${folder}/conversation/start`, { roleId })).data.conversationId
  // `start` returns before the answer is complete. Waiting for the end makes sure that the turn is
  // over before anyone deletes the character.
  await new Promise<void>((ended) => say(chat, accountId).whenEnded.add(ended))
  const { data: run } = await client.post('/story/conversation/start', { premiseId })
  await client.post('/story/generate', goOn(run.conversationId))
  const { data: game } = await client.post('/galgame/ai/session/start', { projectId })
  // The session is found whether or not the answer wraps it in a further `data`.
  const { sessionId } = (game.data ?? game).session
  await client.post('/galgame/ai/generate', nextTurn(sessionId))
  return { chat, run: run.conversationId as string, game: sessionId as string }
}

const goOn = (conversationId: string) => ({ conversationId, premiseId, userInput: 'Hm', model: '' })
/**
 * `lastSeenTurn` is 0 for the first turn of a session and 1 for the one after it.
 */
const nextTurn = (sessionId: string, lastSeenTurn = 0) => ({
  sessionId,
  userChoice: '',
  userMessage: '',
  lastSeenTurn,
  prefetch: false,
})

/**
 * Kept as text, because `answers` below turns each successful answer into a string.
 */
const noChats = JSON.stringify({ conversations: [] })

/**
 * Both ways act for whoever the client is at that moment. The same keys fill in the titles of the
 * tests.
 */
const removals: Record<string, () => Promise<unknown>> = {
  works: async () => {
    await client.post(`${folder}/role/delete`, { roleId })
    await client.post('/story/premise/delete', { premiseId })
    await client.post('/galgame/ai/project/delete', { projectId })
  },
  account: () => client.post(`${folder}/deleteAccount`, {}),
}

// `test.each` spreads an inner array over the arguments, so each list is wrapped once more to
// arrive whole as `deleted`. The third case deletes the works first and the account afterwards, so
// what remained of the works has to survive a second deletion.
test.each([[['works']], [['account']], [['works', 'account']]])(
  'whoever has talked with a character, or played a story, goes on reading when its author deletes the %s',
  async (deleted) => {
    const ann = await client.signIn('ann@example.com')
    publish(ann)
    const ben = await client.signIn('ben@example.com')
    const { chat, run, game } = await play(ben)
    as(ann)
    for (const what of deleted) await removals[what]!()
    // From here on all answers come from what was written to disk, and nothing from the memory of
    // the first client.
    client.store.close()
    client = testClient(dataDir)

    const answers = async (paths: string[]) => {
      const found = await Promise.all(paths.map((path) => client.get(path)))
      // A success becomes its text and a failure its status, so a single comparison can cover
      // both.
      return found.map(({ status, data }) => (status === 200 ? JSON.stringify(data) : status))
    }
    // The order matters: character, chats with it, story, novel. The expected lists below follow
    // it.
    const open = [
      `${folder}/role/detail?roleId=${roleId}`,
      `${folder}/role/historyConversation?roleId=${roleId}`,
      `/story/premise/detail?premiseId=${premiseId}`,
      `/galgame/ai/project/detail?projectId=${projectId}`,
    ]
    await client.signIn('cal@example.com')
    // Cal has read none of it, so the pages don't exist for Cal, while the list of chats is there
    // but empty.
    expect(await answers(open)).toEqual([404, noChats, 404, 404])

    as(ben)
    const summer = expect.stringContaining('Summer Platform')
    const ottilie = expect.stringContaining('Ottilie')
    const tale = expect.stringContaining('Low water')
    expect(await answers(open)).toEqual([ottilie, ottilie, tale, summer])
    const [tab, visits, talk, told, read] = await answers([
      `${folder}/conversation/unified?pageNum=1&pageSize=10`,
      `${folder}/role/browseHistory?pageNum=0&pageSize=10`,
      `${folder}/conversation/historyMessageList?conversationId=${chat}&pageNum=1&pageSize=10`,
      `/story/chat/history?conversationId=${run}&page=1&pageSize=10`,
      `/galgame/ai/chat/history?sessionId=${game}&limit=10&offset=0`,
    ])
    expect([tab, visits]).toEqual([ottilie, ottilie])
    // The same list is checked twice, as it holds the chat with the character and the novel side
    // by side.
    expect(tab).toEqual(summer)
    expect(talk).toContain('Good evening')
    expect(told).toContain('"userInput":"Hm"')
    expect(read).toContain('"turnNumber":1')
    // The picture answers at its old address even after the account that uploaded it is gone.
    expect((await client.app.request('/uploads/anns-face')).status).toBe(200)

    // Nothing is added to it.
    const { data: home } = await client.get(open[0]!)
    expect(home).toMatchObject({ talkNum: 1, previewShowComments: false })
    // Ben's greeting was accepted before with the same words, so it is the deletion that refuses
    // it now.
    expect(() => say(chat, ben.accountId)).toThrow(new Refusal('role_deleted'))
    const { status } = await client.post('/story/generate', goOn(run))
    const comment = { roleId, content: 'Gone?' }
    const refused = await Promise.all([
      client.post(`${folder}/conversation/saveAndStartNew`, { conversationId: chat }),
      client.post(`${folder}/conversation/questionGuide`, { conversionId: chat }),
      client.post(`${folder}/comment/create`, comment),
      client.post('/story/conversation/start', { premiseId, forceNew: true }),
      client.post('/galgame/ai/generate', nextTurn(game, 1)),
    ])
    // The first status belongs to the story's next turn, and the others keep the order of the
    // requests above. The novel is the odd one out and answers 403 where the rest answer 410.
    expect([status, ...refused.map(({ status }) => status)]).toEqual([410, 410, 410, 410, 410, 403])
    // What remains of it goes with the last chat, and the page of the chats is empty.
    await client.post(`${folder}/conversation/delete`, { conversationId: chat })
    // Only the chat with the character is deleted, so the story and the novel still open for Ben.
    expect(await answers(open)).toEqual([404, noChats, tale, summer])
    // After deleting just the works, Ann still has her account and with it her upload. The picture
    // has to go only where she has left too.
    if (deleted.includes('account'))
      expect((await client.app.request('/uploads/anns-face')).status).toBe(404)
    // `writeBack` comes before the file is read, so that the deletions have reached it.
    client.store.writeBack()
    const stored = readFileSync(join(dataDir, 'velmora.db'), 'utf8')
    // The raw file is searched and not the store, which also catches text that no query would
    // return any more.
    for (const trace of [secret, 'Is she real?']) expect(stored).not.toContain(trace)
    if (deleted.includes('account')) expect(stored).not.toContain(ann.accountId)

    const novel = { itemType: 'galgame', itemId: game }
    await client.post(`${folder}/role/deleteConversation`, novel)
    // The novel goes with its own chat, and the story is untouched by that.
    expect(await answers(open)).toEqual([404, noChats, tale, 404])
    // The story goes with the last account that has played it.
    await removals.account!()
    // The account deleted just before is Ben's, as the client has acted for him since the
    // reopening.
    expect(client.store.has(deletedStories, premiseId)).toBe(false)
  },
)

// The last two columns are the name that Ben sees and the statuses of the pictures in his list. A
// guest's chat alone doesn't hold the remains of a character, so Ben finds a nameless one without
// a picture. Where Ann has a chat of her own, her reading preserves the name and the picture until
// he signs in.
test.each([
  ['the guest alone', false, 'Deleted character', []],
  ['its author, too,', true, 'Ottilie', [200]],
])(
  'a guest who signs in after a character is deleted keeps the chat, where %s had one',
  async (_, authorReads, name, picture) => {
    const ann = await client.signIn('ann@example.com')
    publish(ann)
    if (authorReads) await play(ann)
    // The client turns into a guest, so the chat that starts next belongs to no account.
    client.use()
    const { data } = await client.post(`${folder}/conversation/start`, { roleId })
    const { conversationId } = data
    await new Promise<void>((ended) => say(conversationId).whenEnded.add(ended))
    as(ann)
    await removals.works!()
    const ben = await client.signIn('ben@example.com')
    // Ben takes over the chat only now, when the character has already been deleted.
    takeGuestChats(client.store, client.store.get(accounts, ben.accountId)!, conversationId)
    as(ann)
    // Ann was a reader too in the second case. Once she has left, it is Ben's chat that has to
    // hold what remains.
    await removals.account!()
    as(ben)
    const tab = await client.get(`${folder}/conversation/unified?pageNum=1&pageSize=10`)
    expect(tab.data.conversations).toMatchObject([{ conversationId, roleName: name }])
    const pictures = picturesIn(tab.data).map((id) => client.app.request(`/uploads/${id}`))
    // An empty list also states something: the answer names no picture at all, so there is none
    // that fails to load.
    expect((await Promise.all(pictures)).map(({ status }) => status)).toEqual(picture)
  },
)

test('readers keep a drawn picture, and never its wish, until the last of them has gone', async () => {
  const ann = await client.signIn('ann@example.com')
  publish(ann)
  const { store } = client
  // The prompt is what the author asked for in private. Readers may keep the drawing but not these
  // words.
  const wish = { prompt: 'My sister Mary at the pier', width: 576, height: 1024, createdAt: 0 }
  store.put(rolePictures, { ...wish, taskId: 'drawn', accountId: ann.accountId })
  const roleAvatar = '/pictures/drawn/drawn~2.svg'
  store.put(roles, { ...store.get(roles, roleId)!, roleAvatar })
  const read = (path = roleAvatar) => client.get(path, { token: '' })
  // The drawing as it was before the deletion, for comparison with what readers get later.
  const { data: picture } = await read()
  const ben = await client.signIn('ben@example.com')
  const { chat } = await play(ben)
  const cal = await client.signIn('cal@example.com')
  const { chat: last } = await play(cal)
  as(ann)
  await removals.account!()

  as(ben)
  expect((await client.get(`${folder}/role/detail?roleId=${roleId}`)).data.roleAvatar).toContain(
    roleAvatar,
  )
  // The whole store is searched, so the wish may not live on in a copy made for the readers
  // either.
  expect(JSON.stringify(allKinds().map((kind) => store.list(kind)))).not.toContain('Mary')
  await client.post(`${folder}/conversation/delete`, { conversationId: chat })
  // Ben's going changes nothing while Cal still has a chat. The same drawing comes back, although
  // the wish it was made from is gone.
  expect(await read()).toMatchObject({ status: 200, data: picture })
  as(cal)
  await client.post(`${folder}/conversation/delete`, { conversationId: last })
  // Cal was the last reader, so the drawing goes with this chat.
  expect((await read()).status).toBe(404)
})

test('a picture that somebody sent is no drawing, whatever its address says', async () => {
  const { accountId } = await client.signIn('ann@example.com')
  client.store.put(uploads, { fileId: 'sent', accountId, format: 'image/png', content: '' })
  // The address has the form of a drawing's and ends in `.svg`, but its id is that of an upload.
  // The stored format decides the content type.
  const { header } = await client.get('/pictures/drawn/sent.svg')
  expect(header.get('content-type')).toBe('image/png')
})

/** Ann's character shows large pictures in its greeting, and Ben alone reads it when she leaves. */
async function leaveGreeting() {
  const { store } = client
  const ann = await client.signIn('ann@example.com')
  const { accountId } = ann
  publish(ann)
  // Each picture has 5 × 2^20, or 5,242,880, characters. Five of them take long enough to keep
  // that a test can step in between.
  const content = 'a'.repeat(5 * 2 ** 20)
  const files = Array.from({ length: 5 }, (_, nth) => `greeting-${nth}`)
  for (const fileId of files)
    store.put(uploads, { fileId, accountId, format: 'image/png', content })
  // The pictures stand as addresses within the text of the greeting, so keeping them means finding
  // them there first.
  const roleWelcome = files.map((fileId) => `/uploads/${fileId}`).join(' ')
  store.put(roles, { ...store.get(roles, roleId)!, roleWelcome })
  const ben = await client.signIn('ben@example.com')
  const { chat: conversationId } = await play(ben)
  as(ann)
  // Ann's deletion has begun but not ended when this returns, and the client still acts for her.
  return { files, ben, conversationId, left: removals.account!() }
}

test('no picture stays where the last reader goes while they are kept', async () => {
  const { files, ben, conversationId, left } = await leaveGreeting()
  // The copy of the first picture is there and the later ones may still be missing, which is the
  // moment for Ben to go.
  while (!client.store.has(uploads, copyId(files[0]!, roleId))) await setImmediate()
  as(ben)
  await client.post(`${folder}/conversation/delete`, { conversationId })
  await left
  // Neither the originals nor the copies may be left, including those made after Ben deleted the
  // chat.
  expect(files.map((fileId) => storedId(client.store, fileId))).toEqual(files.map(() => undefined))
})

test('what the last reader has left goes on going after the service was ended', async () => {
  vi.spyOn(console, 'error').mockReturnValue()
  const { files, ben, conversationId, left } = await leaveGreeting()
  // Ann's deletion is allowed to finish here, so that the one cut short is Ben's alone.
  await left
  as(ben)
  const deleted = client.post(`${folder}/conversation/delete`, { conversationId })
  while (client.store.has(conversations, conversationId)) await setImmediate()
  // The chat is gone but the record of the deleted character isn't yet, which shows that the store
  // is closed before the work is done.
  expect(client.store.count(deletedRoles, roleId)).toBe(1)
  client.store.close()
  await deleted
  client = testClient(dataDir)
  // No request sets this off. The reopened service finds what was left and removes it in the
  // background.
  await expect.poll(() => client.store.count(deletedRoles, roleId)).toBe(0)
  expect(files.map((fileId) => storedId(client.store, fileId))).toEqual(files.map(() => undefined))
})

test('what only its author had of a character goes with the account', async () => {
  const ann = await client.signIn('ann@example.com')
  publish(ann)
  await play(ann)
  await removals.works!()
  const { data } = await client.get(`${folder}/role/historyConversation?roleId=${roleId}`)
  // Ann had a chat with her own character, so after deleting it she is a reader like others and
  // still finds that chat.
  expect(data.conversations).toHaveLength(1)
  await removals.account!()
  const { store } = client
  const stored = JSON.stringify(allKinds().map((kind) => store.list(kind)))
  // With her account the last reader goes, and so do the remains that were kept for her.
  for (const trace of [roleId, premiseId, 'anns-face']) expect(stored).not.toContain(trace)
})

// A new store comes with some stories and worlds. Opening the same folder again may not take a
// deleted one for missing and add it once more.
test('stories and worlds that a new store began with stay away once they are deleted', () => {
  const [story] = client.store.list(premises)
  const [world] = client.store.list(worlds)
  client.store.delete(premises, story!.premiseId)
  client.store.delete(worlds, world!.worldId)
  client.store.close()
  client = testClient(dataDir)
  expect(client.store.has(premises, story!.premiseId)).toBe(false)
  expect(client.store.has(worlds, world!.worldId)).toBe(false)
})
