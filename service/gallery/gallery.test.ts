/*
 * Follows one drawing from its order until it is collected, and checks after each step what the
 * two lists of the gallery tell.
 */
import { expect, test, vi } from 'vitest'
import { testClient } from '../testClient'
import { roleTasks } from '.'

const folder = '/ai/character/image'

test('a drawing joins the pictures of its role as soon as it is done', async () => {
  const client = testClient()
  const { accountId } = await client.signIn('ann@example.com')
  const order = { prompt: 'A lighthouse', width: 512, height: 768 }
  const { taskId } = (await client.post('/ai/flux/task/create', order)).data
  // The order named no role, so the task is tied to one directly in the store.
  client.store.put(roleTasks, { taskId, accountId, roleId: 'mr-hale' })

  const images = async () => (await client.get(`${folder}/listAllImages`)).data.roleList
  const tasks = async () => (await client.get(`${folder}/listTask?roleId=mr-hale`)).data.tasks
  expect(await images()).toMatchObject([{ roleId: 'mr-hale', imageList: [] }])
  expect(await tasks()).toEqual([{ taskId, taskState: 'RUNNING' }])

  // Only the date is faked: a minute later the drawing counts as done, while real timers go on.
  vi.useFakeTimers({ toFake: ['Date'], now: Date.now() + 60_000 })
  expect(await images()).toMatchObject([{ roleId: 'mr-hale', imageList: [{ id: taskId }] }])
  client.store.put(roleTasks, { taskId, accountId, roleId: 'mr-hale', isCollected: true })
  expect(await tasks()).toEqual([{ taskId, taskState: 'COMPLETE' }])
  vi.useRealTimers()
})
