/*
 * Checks that a conversation begun without an account moves to whoever signs in and names it by
 * conversationId. A test talks as a guest, signs in by one of the ways, hands the returned account
 * to the client and then reads its chats. Signing in here doesn't switch the client by itself,
 * which is why client.use follows each time.
 */
import { beforeEach, expect, test } from 'vitest'
import { addMessage } from '../chat/message'
import { testClient } from '../testing/testClient'

const folder = '/ai/character'
const roleId = 'mei-lantern'
const email = 'ann@example.com'
let client: ReturnType<typeof testClient>
// A new client for each test, so no chats carry over. With void nothing is returned, as Vitest
// would take a returned function for a cleanup.
beforeEach(() => void (client = testClient()))

/** A conversation of whoever calls. */
async function talk(chatMessage: string): Promise<string> {
  const { data } = await client.post(`${folder}/conversation/start`, { roleId })
  const { conversationId } = data
  const createTime = new Date().toISOString()
  const said = { conversationId, chatRole: 'USER', chatMessage, createTime } as const
  // The text serves as chatId too, so messages within one test need different texts.
  addMessage(client.store, { ...said, chatId: chatMessage })
  return conversationId
}

const identity = async (provider: string) => {
  const claims = { provider, sub: '1', email, emailVerified: true }
  return (await client.post('/dev/identity', claims)).data.token
}

async function byEmail(conversationId?: string) {
  // Addresses at example.com get no letter even with a mail server: the code goes to the outbox,
  // where the next line picks it up.
  await client.post(`${folder}/sendEmailCode`, { email })
  const [{ code }] = (await client.get(`/dev/outbox?email=${email}`)).data
  return client.post(`${folder}/emailLogin`, { email, code, conversationId })
}

/**
 * Each entry signs in with the guest's conversation and gives back the answer, so that one test
 * can run through them all.
 */
const ways: Record<string, (conversationId: string) => ReturnType<typeof client.get>> = {
  email: byEmail,
  google: async (conversationId) =>
    client.post(`${folder}/googleLogin`, { idToken: await identity('google'), conversationId }),
  'google on a web page': async (conversationId) => {
    const idToken = await identity('google')
    return client.get(`${folder}/googleLogin?idToken=${idToken}&conversationId=${conversationId}`)
  },
  apple: async (conversationId) =>
    client.post(`${folder}/appleLogin`, {
      identityToken: await identity('apple'),
      conversationId,
    }),
  'a link of the app': async (conversationId) => {
    // A link needs an existing account, so this signs in by email first, without naming the
    // conversation. Only the second sign-in, with the token of the link, brings it along.
    const { accountId } = (await byEmail()).data
    const { token } = (await client.post('/dev/webJump', { accountId })).data
    return client.post(`${folder}/validateWebJumpToken`, { token, conversationId })
  },
}

async function chats() {
  const { data } = await client.get(`${folder}/conversation/unified?pageNum=1&pageSize=20`)
  return data.conversations.map(({ lastChat }: { lastChat: string }) => lastChat)
}

test.each(Object.entries(ways))('who signs in by %s keeps what a guest has said', async (_, by) => {
  const { accountId, accountToken } = (await by(await talk('Is the bridge open?'))).data
  client.use(accountId, accountToken)
  expect(await chats()).toEqual(['Is the bridge open?'])
})

test('an earlier chat with the role goes on, and that of the guest is kept beside it', async () => {
  await client.signIn(email)
  const known = await talk('Where did we stop?')
  client.use()
  const said = await talk('Hello?')
  const { accountId, accountToken } = (await byEmail(said)).data
  client.use(accountId, accountToken)
  // The list shows just the account's own chat with this role; the guest's is found in the role's
  // history below.
  expect(await chats()).toEqual(['Where did we stop?'])
  const { data } = await client.get(`${folder}/role/historyConversation?roleId=${roleId}`)
  const ids = data.conversations.map((one: { conversationId: string }) => one.conversationId)
  expect(ids).toEqual([known, said])
})

test('nobody gets the chat of somebody else', async () => {
  await client.signIn('ben@example.com')
  const bens = await talk('Between us')
  client.use()
  // Ann names Ben's conversation as if it were her own guest chat, and her list has to stay empty.
  const { accountId, accountToken } = (await byEmail(bens)).data
  client.use(accountId, accountToken)
  expect(await chats()).toEqual([])
})
