/*
 * Runs card orders through the service's own endpoints with a test client, then moves fake timers
 * past the working time to see what is left in the store. One helper places an order and confirms
 * that it is running, and a second lets it finish and works out the points spent. The tests cover
 * a card that is made, one that fails, and one that fails once its author is gone.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { accounts } from '../../frame/account'
import { addPoints } from '../../shop/points'
import { roles } from '../../roles/role'
import { testClient } from '../../testing/testClient'
import { addMessage } from '../message'
import { cardTasks, workingTime } from './cardTasks'

const folder = '/ai/character/conversation'
// Date stays real, so creation times and the wait worked out from them are true times; just the
// timers are moved by hand.
beforeEach(() => void vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] }))
afterEach(() => void vi.useRealTimers())

/** Orders a card of a conversation in which the author says this. */
async function orderCard(said: string) {
  const client = testClient()
  const { accountId } = await client.signIn('ann@example.com')
  addPoints(client.store, accountId, 500, 'test')
  // The score is read after the 500 points are added and before the order, so the later difference
  // is what the card cost.
  const { score } = client.store.get(accounts, accountId)!
  const { conversationId } = (await client.post(`${folder}/start`, { roleId: 'mei-lantern' })).data
  const message = { conversationId, chatRole: 'USER', chatMessage: said } as const
  addMessage(client.store, { ...message, chatId: 'said', createTime: new Date().toISOString() })
  const order = { conversationId, summaryMode: 'none', skipV3: false, sourceRoleId: 'mei-lantern' }
  await client.post(`${folder}/createCardAsync`, order)
  const tasks = async () => (await client.get(`${folder}/createCard/tasks`)).data.tasks
  expect(await tasks()).toMatchObject([{ status: 'in_progress' }])
  return { client, accountId, score, tasks }
}

async function makeCard(said: string) {
  const { client, accountId, score, tasks } = await orderCard(said)
  // The async form also lets the promises of the finishing step settle before the store is read.
  await vi.advanceTimersByTimeAsync(workingTime)
  const spent = score - client.store.get(accounts, accountId)!.score
  return { spent, tasks: await tasks(), made: client.store.list(roles, { owner: accountId }) }
}

test('a conversation becomes a role that only its author sees', async () => {
  const { spent, tasks, made } = await makeCard('A keeper who counts ships')
  expect(tasks).toEqual([])
  expect(made).toMatchObject([{ roleDesc: 'A keeper who counts ships', roleVisibility: 'private' }])
  expect(spent).toBeGreaterThan(0)
})

test('a card that could not be made costs nothing', async () => {
  vi.spyOn(console, 'error').mockReturnValue()
  const { spent, tasks, made } = await makeCard('[fail]')
  expect(tasks).toMatchObject([{ status: 'failed' }])
  // The order was paid for, so a difference of 0 shows that the payment came back.
  expect([made, spent]).toEqual([[], 0])
})

test('a card that fails after its author has left leaves no trace of them', async () => {
  vi.spyOn(console, 'error').mockReturnValue()
  const { client, accountId } = await orderCard('[fail]')
  client.store.delete(accounts, accountId)
  // The timer is still pending and holds its own copy of the task, which a careless finish would
  // write back.
  client.store.delete(cardTasks, client.store.list(cardTasks, { owner: accountId })[0]!.taskId)
  await vi.advanceTimersByTimeAsync(workingTime)
  expect(client.store.list(cardTasks, { owner: accountId })).toEqual([])
})
