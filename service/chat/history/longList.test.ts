/*
 * Checks that long lists leave room for other callers, that an account's lists are made one after
 * another, and that their number is limited. The first test asks the endpoint for the chats of one
 * role; the other two call `rowsInTurn` directly and follow its order through a log of names. They
 * rely on calls joining the line in the order in which they are made.
 */
import { expect, test } from 'vitest'
import type { Account } from '../../frame/account'
import type { Asker } from '../../frame/endpoint'
import { conversations } from '../../roles/conversation'
import { Store } from '../../store/store'
import { testClient } from '../../testing/testClient'
import { addMessage } from '../message'
import { rowsInTurn } from './longList'

test('whoever has many long chats listed keeps nobody else waiting', async () => {
  const client = testClient()
  await client.signIn('ann@example.com')
  const folder = '/ai/character'
  const roleId = 'mr-hale'
  const { conversationId } = (await client.post(`${folder}/conversation/start`, { roleId })).data
  // A chat started in the usual way serves as the pattern, so the copies have its account, role
  // and other fields.
  const chat = client.store.get(conversations, conversationId)!
  const said = { chatRole: 'USER', chatMessage: '&'.repeat(40_000), createTime: '' } as const
  for (let nth = 0; nth < 300; nth++) {
    // Only the id differs, from 0 to 299, so all the copies fall into the list of the same role.
    client.store.put(conversations, { ...chat, conversationId: `${nth}` })
    addMessage(client.store, { ...said, chatId: `${nth}`, conversationId: `${nth}` })
  }
  let isListed = false
  const path = `${folder}/role/historyConversation?roleId=${roleId}`
  // Left running on purpose; awaiting it here would leave nothing to compare the other requests
  // with.
  const list = client.get(path).then(() => (isListed = true))
  client.use()
  for (let nth = 0; nth < 3; nth++) await client.get(`${folder}/role/detail?roleId=${roleId}`)
  // Still false after three answers, which shows that the work on the rows was interrupted for
  // them.
  expect(isListed).toBe(false)
  await list
})

test('an account has one list made at a time, and none whose caller has left', async () => {
  const store = new Store(':memory:')
  const made: string[] = []
  const list = (accountId: string, name: string, leaving = new AbortController()) => {
    // On a port, whoever has left before the signal is asked for isn’t known to have gone.
    const signal = () => (leaving.signal.aborted ? new AbortController() : leaving).signal
    // Reads the signal anew at each access. Taking it late would give one that never aborts, and
    // the list of a caller who has left would be made after all.
    const request = Object.defineProperty({}, 'signal', { get: signal })
    const call = { store, account: { accountId }, request } as unknown as Asker<Account>
    return rowsInTurn(
      call,
      () => (made.push(`${name} begins`), [{}, {}]),
      () => {
        made.push(name)
        // The first row is still recorded, and the step for the second one throws. That is why the
        // name stands only once in the expected order.
        if (name === 'left midway') leaving.abort(new Error('gone'))
      },
    )
  }
  const leaving = new AbortController()
  const left = [list('ann', 'left midway'), list('ann', 'left before', leaving)]
  // By now the second list has its signal but waits behind the first, so it must be dropped before
  // it begins.
  leaving.abort(new Error('gone'))
  const lists = [list('ann', 'first'), list('ann', 'second'), list('ben', 'other')]
  await Promise.all(left.map((one) => expect(one).rejects.toThrow('gone')))
  await Promise.all(lists)
  // No entry of `left before` may show up, and each list of Ann's must be whole before her next
  // begins. Ben's are left out, as their place among hers isn't fixed.
  expect(made.filter((one) => !one.startsWith('other'))).toEqual([
    ...['left midway begins', 'left midway'],
    ...['first begins', 'first', 'first', 'second begins', 'second', 'second'],
  ])
  // Lines are kept by account, so Ben is served while Ann's second list still waits.
  expect(made.indexOf('other')).toBeLessThan(made.indexOf('second'))
})

test('an account that asks for list after list fills no memory', async () => {
  const call = { store: new Store(':memory:'), account: { accountId: 'ann' } }
  const asked = { ...call, request: new Request('http://localhost') } as unknown as Asker<Account>
  const list = () => rowsInTurn(asked, () => [{}], Boolean)
  // The calls are made in one go: 50 fill the line and the rest are refused with 429. The bound of
  // 100 leaves room to change the limit a little.
  const lists = await Promise.allSettled(Array.from({ length: 1000 }, list))
  expect(lists.filter(({ status }) => status === 'fulfilled').length).toBeLessThan(100)
  // Refused calls must not count towards the line, or the account would stay shut out after the
  // others have finished.
  expect(await list()).toEqual([true])
})
