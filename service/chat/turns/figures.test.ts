/*
 * Two tests compare `talkNum`, `followNum` and `totalTalks` before and after chatting, following
 * and deleting an account. The first works on one store on disk, which it closes, alters with SQL
 * and opens again. Its steps build on each other, and its expectations are relative to the numbers
 * read at the start.
 */
import { mkdtempSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { DatabaseSync } from '@photostructure/sqlite'
import { expect, test } from 'vitest'
import { chatWith } from '../../testing/chatWith'
import { testClient } from '../../testing/testClient'
import { isRead } from '../forgetUnread'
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

  await client.signIn('ann@example.com')
  const say = await chatWith(client, roleId)
  // Opening a conversation adds no talk yet, and neither does a message whose admission is undone.
  expect(await figures()).toEqual([talks, follows])
  undoAdmission(client.store, say().turn)
  expect(await figures()).toEqual([talks, follows])
  say()
  say()
  await client.post(`${folder}/role/follow`, { roleId })
  await client.signIn('member@example.com')
  const sayOwn = await chatWith(client, roleId)
  sayOwn()
  // The two messages in the second account's conversation add one talk together, and the member's
  // own chat with the role adds none.
  expect(await figures()).toEqual([talks + 1, follows + 1])
  expect(await totalTalks()).toBe(all + 1)

  client.store.close()
  const database = new DatabaseSync(`${dataDir}/velmora.db`)
  // Without the counts table, its triggers and the stored `isChat`, the figures expected below can
  // come only from what opening the store works out anew.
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
})

test('what is done with the sample account shows in no figure, and yet keeps what it reads', async () => {
  const client = testClient()
  for (const [email, figure] of [
    ['member@example.com', 0],
    ['ann@example.com', 1],
  ] as const) {
    await client.signIn(email)
    const say = await chatWith(client, 'bai-fox')
    say()
    await client.post(`${folder}/role/follow`, { roleId: 'bai-fox' })
    const { data } = await client.get(`${folder}/role/detail?roleId=bai-fox`)
    // The second round expects 1, not 2: what the sample account did is still left out once
    // another account has added its own.
    expect(data).toMatchObject({ talkNum: figure, followNum: figure })
  }
  expect(isRead(client.store, { characterRoleId: 'orrin-smith' })).toBe(true)
})
