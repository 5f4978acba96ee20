/*
 * Follows one role's settings through the API: a 404 before anything is saved, a 401 for a save
 * while signed out, then two partial saves that have to add up.
 */
import { expect, test } from 'vitest'
import { testClient } from '../testClient'

const path = '/ai/character/role'

test('the settings of a role keep what a later save does not name', async () => {
  const client = testClient()
  const read = () => client.get(`${path}/getUserDefine?roleId=mei-lantern`)
  expect(await read()).toMatchObject({ status: 404, data: { error: 'record not found' } })
  expect((await client.post(`${path}/setUserDefine`, { roleId: 'mei-lantern' })).status).toBe(401)

  await client.signIn('ann@example.com')
  const talkExample = [{ roleType: 'ai', content: 'Hello' }]
  await client.post(`${path}/setUserDefine`, { roleId: 'mei-lantern', userName: 'A', talkExample })
  // Names neither userName nor talkExample, so finding both below shows that saves are merged.
  await client.post(`${path}/setUserDefine`, { roleId: 'mei-lantern', showAll: true })
  const { data } = await read()
  expect(data).toMatchObject({ userName: 'A', showAll: true })
  expect(JSON.parse(data.talkExample)).toEqual(talkExample)
})
