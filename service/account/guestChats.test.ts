/*
 * Checks what becomes of several guest conversations at once, named in conversationIds with commas
 * between them. The first half follows them through each way of signing in and through clashes
 * with chats that the account already has. The second half starts a game as a guest with play,
 * signs in and looks at the stored messages, which are rewritten as cards on the way. Those tests
 * read the store directly, so they needn't switch the client to the account.
 */
import { beforeEach, expect, test } from 'vitest'
import { addMessage, messages } from '../chat/message'
import { firstLifelines } from '../hearing/comfort'
import { roles, type Role } from '../roles/role'
import { testClient } from '../testing/testClient'

const folder = '/ai/character'
const email = 'ann@example.com'
let client: ReturnType<typeof testClient>
beforeEach(() => void (client = testClient()))

/** A conversation of whoever calls. */
async function talk(chatMessage: string, roleId = 'mei-lantern'): Promise<string> {
  const { data } = await client.post(`${folder}/conversation/start`, { roleId })
  const { conversationId } = data
  const createTime = new Date().toISOString()
  const said = { conversationId, chatRole: 'USER', chatMessage, createTime } as const
  // chatId is the text itself, so a test can't say the same thing twice.
  addMessage(client.store, { ...said, chatId: chatMessage })
  return conversationId
}

const identity = async (provider: string) => {
  const claims = { provider, sub: '1', email, emailVerified: true }
  return (await client.post('/dev/identity', claims)).data.token
}

async function byEmail(conversationIds?: string) {
  await client.post(`${folder}/sendEmailCode`, { email })
  const [{ code }] = (await client.get(`/dev/outbox?email=${email}`)).data
  return client.post(`${folder}/emailLogin`, { email, code, conversationIds })
}

/**
 * The same ways as for a single conversation, but each passes on a list such as "id1,id2", in the
 * body or in the address.
 */
const ways: Record<string, (conversationIds: string) => ReturnType<typeof client.get>> = {
  email: byEmail,
  google: async (conversationIds) =>
    client.post(`${folder}/googleLogin`, { idToken: await identity('google'), conversationIds }),
  'google on a web page': async (conversationIds) => {
    const idToken = await identity('google')
    return client.get(`${folder}/googleLogin?idToken=${idToken}&conversationIds=${conversationIds}`)
  },
  apple: async (conversationIds) =>
    client.post(`${folder}/appleLogin`, {
      identityToken: await identity('apple'),
      conversationIds,
    }),
  'a link of the app': async (conversationIds) => {
    // The first sign-in only creates the account that the link is made for, and leaves the guest's
    // chats out.
    const { accountId } = (await byEmail()).data
    const { token } = (await client.post('/dev/webJump', { accountId })).data
    return client.post(`${folder}/validateWebJumpToken`, { token, conversationIds })
  },
}

async function chats() {
  const { data } = await client.get(`${folder}/conversation/unified?pageNum=1&pageSize=20`)
  return data.conversations.map(({ lastChat }: { lastChat: string }) => lastChat)
}

test.each(Object.entries(ways))('who signs in by %s keeps what a guest has said', async (_, by) => {
  // Two different roles, because two chats with one role would show up as a single entry in the
  // list.
  const said = [await talk('Is the bridge open?'), await talk('Who is there?', 'wen-sword')]
  const { accountId, accountToken } = (await by(said.join(','))).data
  client.use(accountId, accountToken)
  // Sorted, since the order of the two chats isn't what is tested.
  expect((await chats()).sort()).toEqual(['Is the bridge open?', 'Who is there?'])
})

test('an earlier chat with the role goes on, and that of the guest is kept beside it', async () => {
  await client.signIn(email)
  const known = await talk('Where did we stop?')
  client.use()
  const said = await talk('Hello?')
  const { accountId, accountToken } = (await byEmail(said)).data
  client.use(accountId, accountToken)
  expect(await chats()).toEqual(['Where did we stop?'])
  const { data } = await client.get(`${folder}/role/historyConversation?roleId=mei-lantern`)
  const ids = data.conversations.map((one: { conversationId: string }) => one.conversationId)
  // Nothing is lost: the role's history still holds both conversations, though the list above
  // shows one.
  expect(ids).toEqual([known, said])
})

test('what a guest has said goes on, and not a new chat without a word', async () => {
  await client.signIn(email)
  const conversationId = await talk('Where did we stop?')
  // Leaves the account with a fresh chat in which nobody has said anything. Unlike in the test
  // before, the guest's chat then takes its place in the list.
  await client.post(`${folder}/conversation/saveAndStartNew`, { conversationId })
  client.use()
  const { accountId, accountToken } = (await byEmail(await talk('Hello?'))).data
  client.use(accountId, accountToken)
  expect(await chats()).toEqual(['Hello?'])
})

test('nobody gets the chat of somebody else', async () => {
  await client.signIn('ben@example.com')
  const bens = await talk('Between us')
  client.use()
  // Knowing the id isn't enough: this conversation belongs to Ben's account and not to a guest.
  const { accountId, accountToken } = (await byEmail(bens)).data
  client.use(accountId, accountToken)
  expect(await chats()).toEqual([])
})

/**
 * What stands there of a game that somebody has begun as a guest, once they have signed in. Its model
 * thinks at length.
 */
async function play(change: Partial<Role>, chatMessage: string, ...replies: string[]) {
  const { store } = client
  const roleId = 'dungeon-master'
  // Changed before the conversation starts, because the greeting is made from the role's welcome
  // at that moment.
  store.put(roles, { ...store.get(roles, roleId)!, ...change })
  const start = { roleId, inviteCode: '' }
  const { conversationId } = (await client.post(`${folder}/conversation/start`, start)).data
  const said = { conversationId, createTime: new Date().toISOString() }
  addMessage(store, { ...said, chatId: 'own', chatRole: 'USER', chatMessage })
  // Half a million characters of thinking go with each reply. The replies still have to become
  // cards, so the thinking mustn't count towards the length at which older messages are left
  // alone.
  const thought = { ...said, chatRole: 'AI', contentThinking: 'a'.repeat(500_000) } as const
  for (const reply of replies) addMessage(store, { ...thought, chatId: reply, chatMessage: reply })
  await byEmail(conversationId)
  // Reversed so that the greeting comes first, then the player's message, then the replies in the
  // order given, as the tests take them apart.
  return store.list(messages, { owner: conversationId }).reverse()
}

test('a game that a guest has begun goes on in cards, and help stays as it was said', async () => {
  const [greeting, own, reply, help] = await play(
    { roleWelcome: 'A door.\n\n- Knock' },
    'Knock',
    '*It opens.* Come in.',
    firstLifelines[0]!,
  )
  // Plain text turns into speech and the list item into a choice: "- Knock" becomes
  // <choice>Knock</choice>.
  expect(greeting).toMatchObject({
    isV3: true,
    chatMessage: expect.stringMatching(/<d>A door\.<\/d>.*<choice>Knock<\/choice>/s),
  })
  expect(own!.chatMessage).toBe('Knock')
  // What stands between asterisks becomes narration, the rest speech, in the order of the reply.
  expect(reply!.chatMessage).toMatch(/<n>It opens\.<\/n>.*<d>Come in\.<\/d>/s)
  // The comforting text also comes from the AI side, yet it has to stay exactly as it was, without
  // any card around it.
  expect(help!.chatMessage).toBe(firstLifelines[0])
})

test('a game that a guest has begun keeps its score, its secret and its language', async () => {
  // Shared by the contract and the welcome, so that both name the same score.
  const floor = '"status":[{"label":"Floor","current":7}]'
  const [greeting, , reply] = await play(
    {
      roleOutputContract: `<scene></scene>\n<state>{${floor}}</state>`,
      roleWelcome: `<speaker>Nix</speaker><d>Hm.</d>\n<state>{${floor},"secret":"The cat."}</state>`,
    },
    'ok',
    '여기는 5층.',
  )
  // The state block is gone from the visible text, and its secret is kept in a field of its own.
  expect(greeting).toMatchObject({
    chatMessage: '<speaker>Nix</speaker><d>Hm.</d>',
    secret: 'The cat.',
  })
  // The reply is Korean and names no speaker, so the name put before it has to be in Hangul.
  expect(reply!.chatMessage).toMatch(/<speaker>\p{Script=Hangul}[^<]*<\/speaker><d>여기는 5층/u)
})

test('a foreign word in a reply changes nobody’s name', async () => {
  // One Japanese word within an English sentence: the language is judged by more than a single
  // foreign word, and the speaker keeps the English name.
  const [, , reply] = await play({}, 'I knock at the door.', '“ようこそ,” says a lantern.')
  expect(reply!.chatMessage).toContain('<speaker>The Keeper</speaker>')
})

test('of an endless game that a guest has begun, only the end goes on in cards', async () => {
  // The player's message alone has 500,000 characters. Counted from the end, the reply still gets
  // its card, while the greeting before the long message stays as it was.
  const [greeting, , reply] = await play({}, 'a'.repeat(500_000), 'Come in.')
  expect([greeting!.isV3, reply!.isV3]).toEqual([false, true])
})
