import { beforeEach, expect, test } from 'vitest'
import { testClient } from '../../testClient'

let client: ReturnType<typeof testClient>
beforeEach(async () => {
  client = testClient()
  await client.signIn('member@example.com')
})

const read = async (modId: string) => (await client.get(`/ai/mod/detail?modId=${modId}`)).data.data
const derive = (parentModId: string) =>
  client.post('/ai/mod/derive', { parentModId, name: ' My own sky ' })

test('a copy of an open mod is a draft with its rules, and stays open', async () => {
  const { data } = (await derive('weather-glass')).data
  expect(data.attribution).toMatchObject({ parentName: 'Weather Glass' })
  const copy = await read(data.modId)
  expect(copy).toMatchObject({ name: 'My own sky', status: 0, version: '1.0.0' })
  expect(copy).toMatchObject({ hasOpenAncestor: true, implementationPublic: true })
  expect(JSON.parse(copy.sourceJson).card).toMatchObject({ title: 'The sky' })
  await client.signIn('other@example.com')
  expect((await client.get(`/ai/mod/detail?modId=${data.modId}`)).status).toBe(404)
})

test('the rules of a closed mod are its author’s', async () => {
  expect((await derive('grand-bestiary')).status).toBe(403)
  const closed = await read('grand-bestiary')
  expect(closed.name).toBeTruthy()
  expect(closed.sourceJson).toBeUndefined()
})
