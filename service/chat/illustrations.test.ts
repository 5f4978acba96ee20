/*
 * These tests drive the picture endpoints over HTTP through a test client that starts afresh in
 * each test. The first orders drawings, counts what they cost and fetches the finished picture.
 * The other two change the list of pictures kept with a reply, by sending the new list together
 * with the one the device had seen before. What is saved is read back through the message history,
 * so each expectation covers both storing and showing.
 */
import { expect, test } from 'vitest'
import { testClient } from '../testing/testClient'
import { messages } from './message'
import { userDefines } from './settings/userDefine'

// Four of the five accepted orders are paid for, at 15 points each: the first with chat/1, the one
// with chat/2 and the two without a key. The repeated chat/1 costs nothing, which leaves 140 of
// 200 points.
test('a picture is drawn and paid for once for one key, in the size that was asked for', async () => {
  const client = testClient()
  const { get, post } = client
  await client.signIn('ann@example.com')
  const wish = { prompt: 'By the sea', width: 288, height: 512, roleId: 'bai-fox' }
  const order = async (idempotencyKey?: string) =>
    (await post('/ai/zimage/task/create', { ...wish, idempotencyKey })).data.taskId
  const taskId = await order('chat/1')
  expect(await order('chat/1')).toBe(taskId)
  expect(await order('chat/2')).not.toBe(taskId)
  expect(await order()).not.toBe(await order())
  expect((await get('/ai/character/userInfo')).data.score).toBe(200 - 4 * 15)

  const { data } = await get(`/ai/zimage/task/detail?taskId=${taskId}`)
  const { taskState, resultImgPath } = data
  expect(taskState).toBe('SUCCESS')
  // The result is a full address, of which the test client takes only the path.
  const picture = await get(new URL(resultImgPath).pathname, { key: '' })
  expect(picture.header.get('content-type')).toBe('image/svg+xml')
  expect(picture.data).toMatch(/^<svg [^>]*width="288" height="512"/)

  await client.signIn('ben@example.com')
  // The task exists, but belongs to the account that was signed in before.
  expect((await get(`/ai/zimage/task/detail?taskId=${taskId}`)).status).toBe(404)
  expect((await post('/ai/zimage/task/create', { ...wish, width: 1e9 })).status).toBe(400)
})

test('a device adds and removes pictures of a reply, and none that another one has added meanwhile', async () => {
  const client = testClient()
  const { get, post } = client
  await client.signIn('ann@example.com')
  const folder = '/ai/character/conversation'
  const { conversationId } = (await post(`${folder}/start`, { roleId: 'bai-fox' })).data
  const history = `${folder}/historyMessageList?pageNum=1&pageSize=15&conversationId=${conversationId}`
  const reply = async () => (await get(history)).data.chats[0]
  const { chatId } = await reply()
  const addresses = (names: string[]) => names.map((name) => `http://localhost/uploads/${name}`)
  const save = async (now: string[], before?: string[]) => {
    // Without an earlier list, the field stays undefined and drops out of the JSON body.
    const seen = before && JSON.stringify(addresses(before))
    const list = { chatId, aiImageUrls: JSON.stringify(addresses(now)), before: seen }
    await post(`${folder}/updateChatAiImages`, list)
    const shown: string[] = JSON.parse((await reply()).aiImageUrls)
    return shown.map((address) => address.replace('http://localhost/uploads/', ''))
  }
  expect(await save(['a'], [])).toEqual(['a'])
  // This device had not seen picture a, so its list without a is no wish to remove it.
  expect(await save(['b'], [])).toEqual(['a', 'b'])
  expect(await save([], ['b'])).toEqual(['a'])
  // With no earlier list to compare with, the new one replaces all that was there.
  expect(await save(['c'])).toEqual(['c'])
})

test('a picture that was ordered at one address of the service shows and goes at every other', async () => {
  const client = testClient()
  const { accountId } = await client.signIn('ann@example.com')
  const folder = '/ai/character'
  const roleId = 'bai-fox'
  const { conversationId } = (await client.post(`${folder}/conversation/start`, { roleId })).data
  const { chatId } = client.store.list(messages, { owner: conversationId })[0]!
  // These headers make the service answer as if it had been called at another address, which it
  // then uses for the pictures it shows.
  const phone = { 'x-forwarded-host': 'velmora.example', 'x-forwarded-proto': 'https' }
  const seen = async () => {
    const history = `historyMessageList?pageNum=1&pageSize=15&conversationId=${conversationId}`
    const { chats } = (await client.get(`${folder}/conversation/${history}`, phone)).data
    const { data } = await client.get(`${folder}/role/getUserDefine?roleId=${roleId}`, phone)
    return [chats[0].aiImageUrls, data.backgroundUrl]
  }
  const save = (aiImageUrls: string, before: string, headers?: object) =>
    client.post(
      `${folder}/conversation/updateChatAiImages`,
      { chatId, aiImageUrls, before },
      headers,
    )
  const backgroundUrl = 'http://localhost/uploads/rain'
  const onPhone = 'https://velmora.example/uploads/rain'
  const pictures = JSON.stringify([backgroundUrl])

  await save(pictures, '')
  await client.post(`${folder}/role/setUserDefine`, { roleId, backgroundUrl })
  expect(await seen()).toEqual([JSON.stringify([onPhone]), onPhone])

  // Older builds stored pictures and backgrounds with the address of the service.
  client.store.put(messages, { ...client.store.get(messages, chatId)!, aiImageUrls: pictures })
  // This puts the full address into the store directly, past the endpoint that saves a background.
  client.store.put(userDefines, { accountId, roleId, backgroundUrl })
  expect(await seen()).toEqual([JSON.stringify([onPhone]), onPhone])
  // The phone names the picture by its own address, while the store holds the localhost one. Both
  // must count as the same picture, or it would stay.
  await save('[]', JSON.stringify([onPhone]), phone)
  expect(await seen()).toEqual(['[]', onPhone])
})
