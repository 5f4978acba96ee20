/*
 * Checks when a picture named in a chat can be ordered without points. Messages are put straight
 * into the store, since the outcome depends on who spoke, on `finishReason` and on the `cg` tags
 * in the text. `order` then asks for a picture by the key `cg:` with conversation and `seq`, and
 * gives back the status.
 */
import { expect, test } from 'vitest'
import { accounts } from '../frame/account'
import { testClient } from '../testing/testClient'
import { addMessage, messages } from './message'

test('a picture is free where a paid reply of one’s own chat has it, and only there', async () => {
  const client = testClient()
  const { post, store } = client
  const { accountId } = await client.signIn('ann@example.com')
  const start = async () =>
    (await post('/ai/character/conversation/start', { roleId: 'mei-lantern' })).data.conversationId
  const conversationId = await start()
  const chatMessage = '<scene><cg seq="harbour" prompt="Rain"/></scene>'
  const said = { chatRole: 'AI', createTime: '', conversationId } as const
  // `finishReason` is what sets a reply apart from the greeting below, which is also said by the
  // AI but lacks it.
  const reply = { ...said, finishReason: 'stop' }
  addMessage(store, { ...reply, chatId: 'reply', chatMessage })
  const own = '<cg seq="own" prompt="Me"/>'
  addMessage(store, { ...said, chatId: 'own', chatRole: 'USER', chatMessage: own })
  const greeting = '<cg seq="greeting" prompt="Hello"/>'
  addMessage(store, { ...said, chatId: 'greeting', chatMessage: greeting })
  // Five pictures in one reply, to find the limit: the fourth can be ordered, the fifth cannot.
  const many = [1, 2, 3, 4, 5].map((seq) => `<cg seq="${seq}" prompt="Rain"/>`).join()
  addMessage(store, { ...reply, chatId: 'many', chatMessage: many })

  const order = async (picture: string) => {
    const wish = { prompt: 'Rain', width: 512, height: 512, idempotencyKey: `cg:${picture}` }
    return (await post('/ai/zimage/task/create', wish)).status
  }
  // Taken before the first order and compared after the last one of this account, so a charge for
  // any picture between them would show.
  const points = store.get(accounts, accountId)!.score
  expect(await order(`${conversationId}::harbour`)).toBe(200)
  expect(await order(`${conversationId}::own`)).toBe(404)
  expect(await order(`${conversationId}::greeting`)).toBe(404)
  expect(await order(`${conversationId}::4`)).toBe(200)
  expect(await order(`${conversationId}::5`)).toBe(404)
  expect(await order(`${conversationId}::other`)).toBe(404)
  // A key that names no conversation and picture finds nothing.
  expect(await order('anything')).toBe(404)

  const content = '<cg seq="added" prompt="More"/>'
  // Rewriting a paid reply must not add free pictures to it, or a reader could write in as many as
  // they like.
  await post('/ai/character/conversation/rewriteChatById', { chatId: 'reply', content })
  expect(await order(`${conversationId}::added`)).toBe(404)
  // The same holds for a summary, even one said by the AI, whose text is changed through its own
  // endpoint.
  addMessage(store, { ...said, chatId: 'recap', chatMessage, isSummary: true })
  await post('/ai/character/conversation/updateSummary', { chatId: 'recap', content })
  expect(await order(`${conversationId}::added`)).toBe(404)
  store.delete(messages, 'reply')
  // This picture was already ordered above, and the same order still succeeds after its reply is
  // deleted.
  expect(await order(`${conversationId}::harbour`)).toBe(200)
  expect(store.get(accounts, accountId)!.score).toBe(points)

  await client.signIn('ben@example.com')
  // The picture exists, but the conversation belongs to the other account.
  expect(await order(`${conversationId}::harbour`)).toBe(404)
})
