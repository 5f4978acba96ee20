/*
 * Fills lists up to one place below their end, then adds through the app's calls: the last entry
 * must fit, and one more must be refused. Records are put into the store directly, as thousands of
 * calls would only repeat the same path. The bodies at the top are valid forms, which the tests
 * send as they are or with one value made too large.
 */
import { expect, test } from 'vitest'
import { addMessage } from '../chat/message'
import { dialogueTemplates } from '../chat/settings/templates'
import { contributions } from '../mods/contributions/contribution'
import { mods } from '../mods/mod'
import { conversations } from '../roles/conversation'
import { roles } from '../roles/role'
import { premises } from '../stories/premise'
import type { Kind } from '../store/kind'
import { keptImages } from '../studio/dreams'
import { testClient } from '../testing/testClient'
import { entries, worldbooks } from '../worldbooks/worldbook'

/**
 * The content of a chat template is JSON within a text, so it is written as a string here.
 */
const talk = '[{"roleType":"ai","content":"Hello"}]'
const template = { title: 'Hello', description: '', content: talk, state: 'private' }
const story = {
  title: 'Tide',
  subtitle: '',
  description: 'Ebb',
  visibility: 'unlisted',
  coverImage: '',
  protagonistSetting: '',
  openingMessages: '',
  storyGoal: '',
  statSystems: '',
  worldbookId: '',
  genre: '',
  genres: [],
}
const character = { roleName: 'Ann', roleWelcome: 'Hello', roleVisibility: 'private' }
const mod = {
  writeContractVersion: 'mod.author.save.v1',
  operation: 'create',
  core: { name: 'Tide', description: '', category: 'gameplay', sourceJson: '{}' },
  releaseSettings: {},
  commerceSettings: {},
}

const book = {
  name: 'Tide',
  description: '',
  visibility: 'public',
  tags: [],
  iconUrl: '',
  language: 'en',
}

// A row names the kind, the field with its id, the path that creates one, and a body for it. The
// id field has to be the one that the kind is stored by, or the copies below would overwrite each
// other.
test.each([
  ['characters', roles, 'characterRoleId', '/ai/character/role/create', character],
  ['mods', mods, 'modId', '/ai/mod/author/save', mod],
  ['stories', premises, 'premiseId', '/story/premise/create', story],
  ['chat templates', dialogueTemplates, 'id', '/ai/character/talkex/create', template],
  ['world books', worldbooks, 'worldbookId', '/ai/character/worldbook/create', book],
])(
  'an account has a thousand %s, and is told when it wants more',
  async (_, kind: Kind<never>, id, path, body) => {
    const client = testClient()
    const { accountId } = await client.signIn('ann@example.com')
    // Gives the error's text if there is one, else the status, so that one value tells success
    // from the reason of a refusal. The key goes out under both header names, whichever the path
    // reads.
    const make = async (key: string) => {
      const keys = { 'x-idempotency-key': key, 'x-mod-attempt-key': key }
      const { status, data } = await client.post(path, body, keys)
      return data.error ?? status
    }
    // The first is made by a real call, so that its copies have all the fields and the owner that
    // the service gives a record.
    expect(await make('first')).toBe(200)
    const [first] = client.store.list(kind, { owner: accountId })
    client.store.transaction(() => {
      // Runs from 2 to 999 and adds 998 copies. With the first that makes 999, so 'last' becomes
      // the thousandth, and 'another' finds no room.
      for (let nth = 2; nth < 1000; nth++)
        client.store.put(kind, Object.assign({}, first, { [id]: `${nth}` }))
    })
    expect(await make('last')).toBe(200)
    // An app that has missed the answer asks again.
    if (kind === roles || kind === mods) expect(await make('last')).toBe(200)
    expect(await make('another')).toMatch(/^There are too many entries/)
  },
)

type Client = ReturnType<typeof testClient>

/** Each fills a list but for one place, and returns the call that adds something of that name. */
test.each<[string, (client: Client, accountId: string) => (name: string) => [string, object]]>([
  [
    'a gallery',
    ({ store }, accountId) => {
      const image = { accountId, roleId: 'mr-hale', imageUrl: '' }
      // Puts 9,999 images under another character than the one that the call adds to, so the end
      // counts for the account's whole gallery and not for one character.
      for (let nth = 1; nth < 10_000; nth++) store.put(keptImages, { ...image, id: `${nth}` })
      const roleId = 'matteo-chef'
      return (name) => [
        '/ai/character/image/addImage',
        { roleId, imageUrlList: [`https://a.example/${name}`] },
      ]
    },
  ],
  [
    'what a chat is to remember',
    ({ store }, accountId) => {
      const [chat] = store.list(conversations, { limit: 1 })
      // Hands a chat that the store already has to the new account, as the call pins only for the
      // account that signed in.
      const { conversationId } = store.put(conversations, { ...chat!, accountId })
      const said = { conversationId, chatRole: 'USER', chatMessage: '', createTime: '' } as const
      // Pins 499 messages. The two that follow are stored without a pin, so pinning 'last' makes
      // 500, and 'another' would be one too many.
      for (let nth = 1; nth < 500; nth++)
        addMessage(store, { ...said, chatId: `${nth}`, isPinned: true })
      for (const chatId of ['last', 'another']) addMessage(store, { ...said, chatId })
      return (chatId) => ['/ai/character/conversation/pinChat', { chatId, isPinned: true }]
    },
  ],
  [
    'what is said of a proposal',
    ({ store }, accountId) => {
      const proposal = store.list(contributions).find(({ status }) => status === 'pending')!
      // With 199 comments there, 'last' is the 200th. The same text sent again later has to be
      // answered with 200, though the list is full by then.
      const comments = Array.from({ length: 199 }, () => ({ accountId, text: '', time: '' }))
      const { contributionId } = store.put(contributions, { ...proposal, accountId, comments })
      return (text) => ['/ai/mod/contribution/comment', { contributionId, text }]
    },
  ],
  [
    'a world book',
    ({ store }, accountId) => {
      const [known] = store.list(worldbooks, { limit: 1 })
      // The new id makes this a second book beside the known one, so that just the entries put
      // below belong to it.
      const { worldbookId } = store.put(worldbooks, { ...known!, accountId, worldbookId: 'full' })
      const entry = { ...store.list(entries, { limit: 1 })[0]!, worldbookId, content: 'Tide' }
      // The end of a book is one of letters, not of entries. With 'last' at 2,000 letters the
      // contents come to 4,999,004, and with 'another' they would come to 5,001,000.
      store.put(entries, { ...entry, entryId: 'long', content: 'a'.repeat(4_997_000) })
      for (const entryId of ['last', 'another']) store.put(entries, { ...entry, entryId })
      const content = 'a'.repeat(2000)
      return (entryId) => ['/ai/character/worldbook/entry/update', { entryId, content }]
    },
  ],
])('%s has an end, and keeps what it has', async (_, fill) => {
  const client = testClient()
  const { accountId } = await client.signIn('ann@example.com')
  // The puts of a list share one transaction, which is over before the first call goes out. It
  // hands on what fill returns.
  const call = client.store.transaction(() => fill(client, accountId))
  const add = async (name: string) => (await client.post(...call(name))).status
  // The parts of an array are awaited in order, so 'last' has taken its place before 'another' is
  // sent.
  expect([await add('last'), await add('another')]).toEqual([200, 400])
  // An app that has missed the answer asks again.
  expect(await add('last')).toBe(200)
})

// Each body breaks one limit: 21 tags, an address of 2,001 letters, or a message of 10,000. The
// long message is put in place of "Hello", so the content stays valid JSON and is refused for its
// length alone.
test.each([
  ['worldbook/create', { ...book, tags: Array(21).fill('sea') }],
  ['worldbook/create', { ...book, iconUrl: 'a'.repeat(2001) }],
  ['talkex/create', { ...template, content: talk.replace('Hello', 'a'.repeat(10_000)) }],
])('lists hold only what a form takes: %s', async (path, body) => {
  const client = testClient()
  await client.signIn('ann@example.com')
  expect((await client.post(`/ai/character/${path}`, body)).status).toBe(400)
})
