import { mkdtempSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import Database from 'libsql'
import { expect, test } from 'vitest'
import { testClient } from '../../testing/testClient'
import { realSurroundings } from './chatOf'
import { admit } from './admission'
import { undoAdmission } from './turn'

const folder = '/ai/character'
const roleId = 'own-medic'

test('authors see who chats with their roles and follows them, also in an older store', async () => {
  const dataDir = mkdtempSync(join(tmpdir(), 'velmora-'))
  let client = testClient(dataDir)
  const figures = async () => {
    const { data } = await client.get(`${folder}/role/detail?roleId=${roleId}`)
    return [data.talkNum, data.followNum]
  }
  const totalTalks = async () => (await client.get(`${folder}/createStats`)).data.data.totalTalks
  await client.signIn('member@example.com')
  const [talks, follows] = await figures()
  const all = await totalTalks()

  async function chat(email: string) {
    const { accountId } = await client.signIn(email)
    const { data } = await client.post(`${folder}/conversation/start`, { roleId })
    const { conversationId } = data
    const say = () =>
      admit(
        realSurroundings(client.store),
        { conversationId, message: 'Hello' } as never,
        { accountId, language: 'en' } as never,
      )
    return { say }
  }

  const ann = await chat('ann@example.com')
  expect(await figures()).toEqual([talks, follows])
  undoAdmission(client.store, ann.say().turn)
  expect(await figures()).toEqual([talks, follows])
  ann.say()
  ann.say()
  await client.post(`${folder}/role/follow`, { roleId })
  const own = await chat('member@example.com')
  own.say()
  expect(await figures()).toEqual([talks + 1, follows + 1])
  expect(await totalTalks()).toBe(all + 1)

  client.store.close()
  const database = new Database(`${dataDir}/velmora.db`)
  database.exec(`
    DROP TABLE counts; DROP TRIGGER count_new; DROP TRIGGER count_gone; DROP TRIGGER count_changed;
    ALTER TABLE records DROP COLUMN counts_for;
    UPDATE records SET body = json_remove(body, '$.isChat') WHERE kind = 'conversation';
    PRAGMA user_version = 0;`)
  database.close()
  client = testClient(dataDir)
  expect(await figures()).toEqual([talks + 1, follows + 1])

  await client.signIn('ann@example.com')
  await client.post(`${folder}/deleteAccount`, {})
  expect(await figures()).toEqual([talks, follows])
  client.store.close()
  rmSync(dataDir, { recursive: true })
})
