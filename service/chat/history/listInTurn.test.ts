/*
 * Checks that lists made by `listInTurn` neither block other callers nor pile up. The first test
 * goes through three endpoints with a real client; the others call the function directly with a
 * bare store and a made-up call, and record in which order the work is done. The order in which
 * the lists are asked for matters, since each joins the end of its account's line at once.
 */
import { expect, test } from 'vitest'
import type { Account } from '../../frame/account'
import type { Asker } from '../../frame/endpoint'
import { conversations } from '../../roles/conversation'
import { listedRoles } from '../../roles/listedRole'
import { Store } from '../../store/store'
import { testClient } from '../../testing/testClient'
import { addMessage } from '../message'
import { listInTurn } from './listInTurn'

test.each([
  ['role/historyConversation?roleId=mr-hale', 'of one role'],
  ['role/browseHistory?pageNum=0&pageSize=50', 'in the history'],
  ['conversation/unified?pageNum=1&pageSize=50', 'in the Chat tab'],
])('%s: whoever has many long chats %s keeps nobody else waiting', async (path, place) => {
  const client = testClient()
  const { accountId } = await client.signIn('ann@example.com')
  const { store } = client
  const lastUpdateTime = new Date().toISOString()
  // Shared by all the chats; only their ids and roles differ.
  const chat = { accountId, conversationTitle: 'Long', createTime: '', lastUpdateTime }
  const said = { chatRole: 'USER', chatMessage: '&'.repeat(200_000), createTime: '' } as const
  for (const { characterRoleId } of listedRoles(store).slice(0, 50)) {
    const conversationId = characterRoleId
    // The first path lists the chats of a single role, so there all fifty belong to it. The other
    // cases give each chat a role of its own, as the history shows only one row for each role.
    const roleId = place === 'of one role' ? 'mr-hale' : characterRoleId
    store.put(conversations, { ...chat, conversationId, roleId })
    for (const chatId of [`greeting ${conversationId}`, conversationId])
      addMessage(store, { ...said, chatId, conversationId })
  }
  let isListed = false
  // Not awaited here: the list has to be under way while the requests below are answered.
  const list = client.get(`/ai/character/${path}`).finally(() => (isListed = true))
  client.use()
  for (let nth = 0; nth < 3; nth++) await client.get('/ai/character/role/detail?roleId=mr-hale')
  // Three other requests have been answered by now. If the rows were made in one go, the list
  // would have been finished first.
  expect(isListed).toBe(false)
  // Two of the answers differ in the name of their list: `histories` is used where it exists, and
  // `conversations` stands in for it otherwise.
  const { conversations: rows, histories = rows } = (await list).data
  expect(histories).toHaveLength(50)
})

test('an account has one list made at a time, and none whose caller has left', async () => {
  const store = new Store(':memory:')
  const made: string[] = []
  const list = (accountId: string, name: string, leaving = new AbortController()) => {
    // On a port, whoever has left before the signal is asked for isn’t known to have gone.
    const signal = () => (leaving.signal.aborted ? new AbortController() : leaving).signal
    // A getter, so that the moment of asking counts, as on a port. If `listInTurn` read the signal
    // only when its turn came, it would get a fresh one and miss that the caller had left.
    const request = Object.defineProperty({}, 'signal', { get: signal })
    const call = { store, account: { accountId }, request } as unknown as Asker<Account>
    return listInTurn(
      call,
      () => (made.push(`${name} begins`), { page: [{}, {}] }),
      () => {
        made.push(name)
        // Leaves during the first of two rows, so the check before the second row must stop the
        // list.
        if (name === 'left midway') leaving.abort(new Error('gone'))
      },
    )
  }
  const leaving = new AbortController()
  const left = [list('ann', 'left midway'), list('ann', 'left before', leaving)]
  // Comes after the call, which has already taken the signal, but before its turn: this list must
  // fail without searching for anything.
  leaving.abort(new Error('gone'))
  const lists = [list('ann', 'first'), list('ann', 'second'), list('ben', 'other')]
  // Both fail with the reason given to `abort`. The lists behind them still get their turn, as a
  // failed list leaves the line like a whole one.
  await Promise.all(left.map((one) => expect(one).rejects.toThrow('gone')))
  await Promise.all(lists)
  // Ben's entries are taken out because his line runs beside Ann's, and may fall anywhere between
  // hers. What is left shows no mixing: `second` begins only after both rows of `first`.
  expect(made.filter((one) => !one.startsWith('other'))).toEqual([
    ...['left midway begins', 'left midway'],
    ...['first begins', 'first', 'first', 'second begins', 'second', 'second'],
  ])
  // Another account doesn't wait for Ann's line to empty.
  expect(made.indexOf('other')).toBeLessThan(made.indexOf('second'))
})

test('an account that asks for list after list fills no memory', async () => {
  const call = { store: new Store(':memory:'), account: { accountId: 'ann' } }
  const asked = { ...call, request: new Request('http://localhost') } as unknown as Asker<Account>
  const list = () => listInTurn(asked, () => ({ page: [{}] }), Boolean)
  // All thousand calls are made before any list can finish. The line takes 50, so the other 950
  // are refused, and `allSettled` is needed to collect refusals beside results.
  const lists = await Promise.allSettled(Array.from({ length: 1000 }, list))
  expect(lists.filter(({ status }) => status === 'fulfilled').length).toBeLessThan(100)
  // Once the line has emptied, the account is served again: being refused has no lasting effect.
  // `Boolean` turns the one record into `true`.
  expect(await list()).toEqual({ rows: [true] })
})
