/*
 * Follows card orders through the test client, from the request to the finished role, the failed
 * task or the refund. orderCard signs in, gives credits, stores one message and orders a card;
 * makeCard also lets the working time pass and reports what was spent and made. Timers are faked,
 * so a test decides when work ends and can edit, delete or order again while it is running. What
 * happened is then read from the store and the task list.
 */
import { mkdtempSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { roleIdeas } from '../../content/roleIdeas'
import { accounts } from '../../frame/account'
import { addPoints } from '../../shop/points'
import { roles, type Role } from '../../roles/role'
import { testClient } from '../../testing/testClient'
import { addMessage } from '../message'
import { memoryAtoms } from '../memory'
import { cardTasks, type CardTask } from '../cardTask'
import { workingTime } from './cardTasks'

const folder = '/ai/character/conversation'
// Only timeouts are faked. Date and the other ways of waiting stay real, so requests get their
// answers while the work on a card stands still.
beforeEach(() => void vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] }))
afterEach(() => void vi.useRealTimers())

/** Orders a card of a conversation in which the author says this. */
async function orderCard(said: string, client = testClient()) {
  const { accountId } = await client.signIn('ann@example.com')
  addPoints(client.store, accountId, 500, 'test')
  // Read after the gift and before the order, so that the difference to a later score is what the
  // card cost.
  const { score } = client.store.get(accounts, accountId)!
  const { conversationId } = (await client.post(`${folder}/start`, { roleId: 'mei-lantern' })).data
  const message = { conversationId, chatRole: 'USER', chatMessage: said } as const
  addMessage(client.store, { ...message, chatId: 'said', createTime: new Date().toISOString() })
  const order = { conversationId, summaryMode: 'none', skipV3: false, sourceRoleId: 'mei-lantern' }
  await client.post(`${folder}/createCardAsync`, order)
  const tasks = async () => (await client.get(`${folder}/createCard/tasks`)).data.tasks
  // No timer has been moved yet, so the task must still be running. Tests that build on this
  // helper start from that state.
  expect(await tasks()).toMatchObject([{ status: 'in_progress' }])
  return { client, accountId, score, tasks }
}

async function makeCard(said: string) {
  const { client, accountId, score, tasks } = await orderCard(said)
  // The async form lets promises settle between timers, which work made of several awaited steps
  // needs.
  await vi.advanceTimersByTimeAsync(workingTime)
  const spent = score - client.store.get(accounts, accountId)!.score
  return { spent, tasks: await tasks(), made: client.store.list(roles, { owner: accountId }) }
}

test('a conversation becomes a role with the name that was said, which only its author sees', async () => {
  const said = 'A keeper who counts ships. Call him Bram.'
  const { spent, tasks, made } = await makeCard(said)
  expect(tasks).toEqual([])
  expect(made).toMatchObject([{ roleName: 'Bram', roleDesc: said, roleVisibility: 'private' }])
  expect(spent).toBeGreaterThan(0)
})

// The first two samples and the fifth also mention other people, who must not decide the face:
// "her brother" still gives a woman, "His sister" a man.
test.each([
  ['women', 'She sings in the rain, and her brother can’t stand it.'],
  ['women', '她在雨里唱歌，其他人都躲着。'],
  ['women', '彼女は雨の中で歌う。'],
  ['women', '그녀는 빗속에서 노래한다.'],
  ['man', 'He sings in the rain. His sister hides.'],
  ['man', '他在雨里唱歌。'],
  ['man', '彼は雨の中で歌う。'],
  ['man', '그는 빗속에서 노래한다.'],
])('a role has the face of a %s who was spoken of: %s', async (sex, said) => {
  const { made } = await makeCard(said)
  // The avatar is traced back to the idea whose look it contains, and the sex of that idea is
  // compared.
  const idea = Object.values(roleIdeas).find(({ look }) => made[0]!.roleAvatar.includes(look))
  expect(idea!.sex).toBe(sex)
})

test('a later card takes the place of the first, which forgets its reader, until others may read it', async () => {
  const { client, accountId } = await orderCard('Counts ships.')
  await vi.advanceTimersByTimeAsync(workingTime)
  const made = () => client.store.list(roles, { owner: accountId })
  const texts = () => made().map((role) => [role.roleVisibility, role.roleDetailDesc])
  const [{ characterRoleId: targetRoleId }] = made() as [Role]
  const talk = (await client.post(`${folder}/start`, { roleId: targetRoleId })).data.conversationId
  // A memory in a talk with the made role. It has to be gone once the role is replaced, as it
  // belongs to the former character.
  client.store.put(memoryAtoms, { atomId: 'ink', conversationId: talk, createTime: '' } as never)

  const [{ conversationId }] = client.store.list(cardTasks, { owner: accountId }) as [CardTask]
  const order = { conversationId, summaryMode: 'none', skipV3: false, sourceRoleId: 'mei-lantern' }
  // The text also serves as the chatId, so each call needs words that were not used before.
  const sayMore = (chatMessage: string) => {
    const message = { chatId: chatMessage, conversationId, chatRole: 'USER', chatMessage } as const
    addMessage(client.store, { ...message, createTime: new Date().toISOString() })
    return client.post(`${folder}/createCardAsync`, { ...order, targetRoleId })
  }
  const existing = `${folder}/createCard/sourceRole?conversationId=${conversationId}`
  expect((await client.get(existing)).data.canOverwrite).toBe(true)
  // The mark is set by hand to show that a new card clears the review of the old one.
  client.store.put(roles, { ...made()[0]!, reviewStatus: 'suggest_r18' })
  // Who orders another one before the first is there has one card all the same.
  await sayMore('Rows.')
  // Half the time leaves the card with "Rows." unfinished when "Sings." is ordered. Both aim at
  // the same role, which must end up with all three lines.
  await vi.advanceTimersByTimeAsync(workingTime / 2)
  await sayMore('Sings.')
  await vi.advanceTimersByTimeAsync(workingTime)
  expect(made()[0]!.reviewStatus).toBeUndefined()
  expect(texts()).toEqual([['private', 'Counts ships.\nRows.\nSings.']])
  expect(client.store.list(memoryAtoms, { owner: talk })).toEqual([])
  // The answer was lost, and the app repeats the order, with or without the card to change.
  const credits = () => client.store.get(accounts, accountId)!.score
  const left = credits()
  // Nothing was said since the last order, so both requests count as repeats and the credits stay
  // as they are.
  for (const again of [{ ...order, targetRoleId }, order])
    await client.post(`${folder}/createCardAsync`, again)
  expect(credits()).toBe(left)

  await sayMore('Lies.')
  // The role goes public after the order and before the card is done. The check at the time of
  // ordering is therefore not enough: the finished card has to become a second, private role and
  // leave the public one alone.
  client.store.put(roles, { ...made()[0]!, roleVisibility: 'public' })
  expect((await client.get(existing)).data.canOverwrite).toBe(false)
  await vi.advanceTimersByTimeAsync(workingTime)
  expect(texts()).toEqual([
    ['private', 'Counts ships.\nRows.\nSings.\nLies.'],
    ['public', 'Counts ships.\nRows.\nSings.'],
  ])
})

test('a card that the service goes on with after its end takes no place of what was saved since', async () => {
  // The data lies in a directory because it has to outlive the first client, whose store is closed
  // halfway.
  const dataDir = mkdtempSync(join(tmpdir(), 'velmora-'))
  const { client, accountId } = await orderCard('Counts ships.', testClient(dataDir))
  await vi.advanceTimersByTimeAsync(workingTime)
  const [made] = client.store.list(roles, { owner: accountId }) as [Role]
  const [{ conversationId }] = client.store.list(cardTasks, { owner: accountId }) as [CardTask]
  // The other summaryMode makes this a new order although nothing more was said. With 'none' it
  // would repeat the first, which is already done.
  const order = { conversationId, summaryMode: 'smart', skipV3: false, sourceRoleId: 'mei-lantern' }
  const targetRoleId = made.characterRoleId
  await client.post(`${folder}/createCardAsync`, { ...order, targetRoleId })
  // The author saves an edit while the card is being made. Clearing the timers and closing the
  // store then stands for a service that ends in the middle of the work.
  client.store.put(roles, { ...made, roleDetailDesc: 'Rows.' })
  vi.clearAllTimers()
  client.store.close()

  const again = testClient(dataDir)
  await again.signIn('ann@example.com')
  await again.get(`${folder}/createCard/tasks`)
  await vi.advanceTimersByTimeAsync(workingTime)
  const texts = again.store.list(roles, { owner: accountId }).map((role) => role.roleDetailDesc)
  // Both texts survive: the edit in its role, and the new card in one of its own. They are sorted
  // because their order doesn't matter here.
  expect(texts.sort()).toEqual(['Counts ships.', 'Rows.'])
  again.store.close()
})

test('a card is made of what was said when it was ordered, though the chat is deleted since', async () => {
  const { client, accountId } = await orderCard('Counts ships.')
  const [{ conversationId }] = client.store.list(cardTasks, { owner: accountId }) as [CardTask]
  // The chat goes while the task is running, so the words must have been kept for the card before
  // this point.
  await client.post(`${folder}/delete`, { conversationId })
  await vi.advanceTimersByTimeAsync(workingTime)
  const made = client.store.list(roles, { owner: accountId })
  expect(made).toMatchObject([{ roleDetailDesc: 'Counts ships.' }])
})

test('a card that could not be made costs nothing', async () => {
  vi.spyOn(console, 'error').mockReturnValue()
  const { spent, tasks, made } = await makeCard('[fail]')
  expect(tasks).toMatchObject([{ status: 'failed' }])
  // The price is taken with the order, so a difference of 0 means that it was paid back.
  expect([made, spent]).toEqual([[], 0])
})

test('a card that fails long after its order is told of all the same', async () => {
  vi.spyOn(console, 'error').mockReturnValue()
  const { client, accountId, tasks } = await orderCard('[fail]')
  await vi.advanceTimersByTimeAsync(workingTime)
  const [task] = client.store.list(cardTasks, { owner: accountId }) as [CardTask]
  // The order is moved back by an hour and set running again. A list that went by the time of the
  // order would drop the failure at once.
  const createdAt = task.createdAt - 3600_000
  client.store.put(cardTasks, { ...task, createdAt, state: 'running' })
  // No new order is sent between the task put back and its second failure; this request for the
  // list is all that happens.
  expect(await tasks()).toMatchObject([{ status: 'in_progress' }])
  await vi.advanceTimersByTimeAsync(workingTime)
  expect(await tasks()).toMatchObject([{ status: 'failed' }])
})

test('whoever waits for twenty cards orders and pays the next one later', async () => {
  const { client, accountId } = await orderCard('Counts ships.')
  const [task] = client.store.list(cardTasks, { owner: accountId }) as [CardTask]
  // Nineteen copies and the first order make twenty. Each has its own taskId, or it would
  // overwrite another, and its own lastChatId, so that it counts as a different order.
  for (let nth = 1; nth < 20; nth++)
    client.store.put(cardTasks, { ...task, taskId: `${nth}`, lastChatId: `${nth}` })
  const { conversationId, sourceRoleId } = task
  const order = { conversationId, summaryMode: 'smart', skipV3: false, sourceRoleId }
  const credits = () => client.store.get(accounts, accountId)!.score
  const left = credits()
  expect((await client.post(`${folder}/createCardAsync`, order)).status).toBe(429)
  // The refusal comes before the payment, so the credits are untouched.
  expect(credits()).toBe(left)
  await vi.advanceTimersByTimeAsync(workingTime)
  // It is enough that the first card is done: nineteen running tasks are below the limit.
  expect((await client.post(`${folder}/createCardAsync`, order)).status).toBe(200)
})

test('a second try takes the place of a failure', async () => {
  vi.spyOn(console, 'error').mockReturnValue()
  const { client, accountId, tasks } = await orderCard('[fail]')
  await vi.advanceTimersByTimeAsync(workingTime)
  const [{ conversationId }] = client.store.list(cardTasks, { owner: accountId }) as [CardTask]
  const order = { conversationId, summaryMode: 'none', skipV3: false, sourceRoleId: 'mei-lantern' }
  await client.post(`${folder}/createCardAsync`, order)
  // The list must hold exactly one entry, so the failed task may not stand beside the new one.
  expect(await tasks()).toMatchObject([{ status: 'in_progress' }])
})

test('a card that was deleted is made anew', async () => {
  const { client, accountId, tasks } = await orderCard('Counts ships.')
  await vi.advanceTimersByTimeAsync(workingTime)
  const [{ conversationId }] = client.store.list(cardTasks, { owner: accountId }) as [CardTask]
  // The order below equals the finished one. It is only worked on again because the role it led to
  // is gone.
  client.store.delete(roles, client.store.list(roles, { owner: accountId })[0]!.characterRoleId)
  const order = { conversationId, summaryMode: 'none', skipV3: false, sourceRoleId: 'mei-lantern' }
  await client.post(`${folder}/createCardAsync`, order)
  expect(await tasks()).toMatchObject([{ status: 'in_progress' }])
})

test('a card that fails after its author has left leaves no trace of them', async () => {
  vi.spyOn(console, 'error').mockReturnValue()
  const { client, accountId } = await orderCard('[fail]')
  client.store.delete(accounts, accountId)
  // Account and task are removed while the work is still waiting for its timer. When it fails,
  // writing the failure or the refund must not bring either back.
  client.store.delete(cardTasks, client.store.list(cardTasks, { owner: accountId })[0]!.taskId)
  await vi.advanceTimersByTimeAsync(workingTime)
  expect(client.store.list(cardTasks, { owner: accountId })).toEqual([])
})
