/*
 * Follows drawings of a role through ordering, listing, keeping and deleting, with one client that
 * changes between accounts. A task without a picture server counts as drawn at once, so
 * `beingDrawn` sets it to `ordered` by hand to get a stretch of `RUNNING`. In both tests ben then
 * tries to remove what belongs to the first account, and the lists must not change.
 */
import { expect, test } from 'vitest'
import { testClient } from '../../testing/testClient'
import { rolePictures } from '../drawing/drawingTask'
import { roleTasks } from '.'

const folder = '/ai/character/image'

/** A picture server has the drawing until the answer is called. */
function beingDrawn({ store }: ReturnType<typeof testClient>, taskId: string) {
  const drawing = store.get(rolePictures, taskId)!
  store.put(rolePictures, { ...drawing, state: 'ordered' })
  // Puts back the record as it was when `beingDrawn` was called, so changes made to it in between
  // are lost.
  return () => store.put(rolePictures, drawing)
}

test('a drawing joins the pictures of its role as soon as it is done', async () => {
  const client = testClient()
  const { accountId, accountToken } = await client.signIn('ann@example.com')
  const order = { prompt: 'A lighthouse', width: 512, height: 768 }
  const { taskId } = (await client.post('/ai/flux/task/create', order)).data
  // Ties the drawing to its role directly in the store, where the app would call `updateTask`.
  client.store.put(roleTasks, { taskId, accountId, roleId: 'mr-hale' })
  const finish = beingDrawn(client, taskId)

  const images = async () => (await client.get(`${folder}/listAllImages`)).data.roleList
  const tasks = async () => (await client.get(`${folder}/listTask?roleId=mr-hale`)).data.tasks
  // The role is listed although it has no picture yet.
  expect(await images()).toMatchObject([{ roleId: 'mr-hale', imageList: [] }])
  expect(await tasks()).toEqual([{ taskId, taskState: 'RUNNING' }])

  finish()
  expect(await images()).toMatchObject([{ roleId: 'mr-hale', imageList: [{ id: taskId }] }])
  // The empty `roleId` shows that pictures are found by id alone.
  const remove = () => client.post(`${folder}/deleteImage`, { roleId: '', imageUrlList: [taskId] })
  await client.signIn('ben@example.com')
  await remove()
  client.use(accountId, accountToken)
  // Ben’s call went through without an error but left the task uncollected.
  expect(await tasks()).toEqual([{ taskId, taskState: 'SUCCESS' }])
  // Its user has seen the first of its pictures only, and loses no other.
  for (let tap = 0; tap < 2; tap++) await remove()
  // The first tap collects the task and keeps the other two versions. The second finds it
  // collected and must not add them again.
  expect(await tasks()).toEqual([{ taskId, taskState: 'COMPLETE' }])
  const left = ['~2.svg', '~3.svg'].map((end) => ({ imageUrl: expect.stringContaining(end) }))
  expect(await images()).toMatchObject([{ imageList: left }])
})

test('a member has one picture drawn at a time, keeps what came of it, and nobody else can', async () => {
  const client = testClient()
  const order = { prompt: 'A lighthouse', width: 576, height: 1024 }
  const roleId = 'mr-hale'
  await client.signIn('ann@example.com')
  // Ann is no member, and is refused for that before any drawing is counted.
  expect((await client.get(`${folder}/canTask`)).status).toBe(403)

  const member = await client.signIn('member@example.com')
  expect((await client.get(`${folder}/canTask`)).status).toBe(200)
  const { taskId } = (await client.post('/ai/flux/task/create', order)).data
  const mark = async (taskState: string) =>
    (await client.post(`${folder}/updateTask`, { roleId, taskId, taskState })).data.message
  expect(await mark('RUNNING')).toBe('success')
  // Comes after the first `mark`, which writes the role into the drawing. Taken earlier, the
  // record that `finish` puts back would lack it.
  const finish = beingDrawn(client, taskId)
  expect((await client.get(`${folder}/canTask`)).status).toBe(409)

  finish()
  const detail = await client.get(`/ai/flux/task/detail?taskId=${taskId}`)
  const [first, second] = detail.data.resultImgPath.split(',')
  const kept = { roleId, imageUrlList: [first, second] }
  // Sending the same addresses twice must leave two pictures, not four.
  for (let tap = 0; tap < 2; tap++) await client.post(`${folder}/addImage`, kept)
  await mark('COMPLETE')
  const images = async () =>
    (await client.get(`${folder}/listImage?pageNum=1&pageSize=10&roleId=${roleId}`)).data.imageList
  const [{ id }] = await images()
  expect((await images()).map(({ imageUrl }: { imageUrl: string }) => imageUrl)).toEqual([
    first,
    second,
  ])

  await client.signIn('ben@example.com')
  expect(await images()).toEqual([])
  expect((await client.get(`/ai/flux/task/detail?taskId=${taskId}`)).status).toBe(404)
  await client.post(`${folder}/deleteImage`, { roleId, imageUrlList: [id] })
  // Unlike `deleteImage`, which passes over ids of others in silence, this one answers with 404.
  expect((await client.post(`${folder}/deleteTask`, { taskId })).status).toBe(404)
  client.use(member.accountId, member.accountToken)
  expect(await images()).toHaveLength(2)
  await client.post(`${folder}/deleteImage`, { roleId, imageUrlList: [id] })
  expect(await images()).toHaveLength(1)
})
