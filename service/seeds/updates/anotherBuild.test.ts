/*
 * Checks that a store is put right when it is opened after another build has written to it. Each
 * test fills a database through the client, closes the store, changes the file with plain SQL and
 * opens it again to compare. A `user_version` of 7 plays the part of the other build.
 */
import { mkdtempSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { DatabaseSync, type DatabaseSyncInstance } from '@photostructure/sqlite'
import { beforeEach, expect, test, vi } from 'vitest'
import { messages } from '../../chat/message'
import { conversations } from '../../roles/conversation'
import { Store } from '../../store/store'
import { testClient } from '../../testing/testClient'
import { worldbookFollows, worldbooks } from '../../worldbooks/worldbook'

let dataDir: string
beforeEach(() => void (dataDir = mkdtempSync(join(tmpdir(), 'velmora-'))))

/** A store with a chat, in which something is to be remembered. */
async function beginning() {
  const client = testClient(dataDir)
  const { store } = client
  await client.signIn('ann@example.com')
  const { data } = await client.post('/ai/character/conversation/start', { roleId: 'mei-lantern' })
  const { conversationId } = data as { conversationId: string }
  const [greeting] = store.list(messages, { owner: conversationId })
  store.put(messages, { ...greeting!, isPinned: true })
  return { store, conversationId }
}

/**
 * Works on the file itself, past the store. The database closes as soon as the work returns, so
 * the work must be synchronous and hand back finished rows.
 */
function change<T>(work: (database: DatabaseSyncInstance) => T): T {
  const database = new DatabaseSync(`${dataDir}/velmora.db`)
  const result = work(database)
  database.close()
  return result
}

/**
 * The fixed order lets two snapshots be compared with toEqual. The broken record is left out,
 * since it exists only in the later one.
 */
const kept = () =>
  change((database) => [
    database.prepare(`SELECT * FROM records WHERE id <> 'broken' ORDER BY kind, id`).all(),
    database.prepare('SELECT * FROM counts ORDER BY kind, counted').all(),
  ])

test('whatever another build listed and counted by is made anew', async () => {
  const { store } = await beginning()
  store.close()
  const before = kept()
  // Half of a surrogate pair. JSON.stringify writes it as an escape, so the column gets valid JSON
  // whose string is not valid Unicode.
  const half = JSON.stringify(['night\ud83c'])
  // The bodies of the existing records stay as they were, so the overwritten columns have to be
  // worked out again. The added message has a body cut off in the middle, which must not keep the
  // others from being restored.
  change((database) => {
    database.exec(`
      UPDATE records SET owner = 'x', owner_kind = NULL, goes_with = 'x', time = NULL, counts_for = NULL;
      INSERT INTO records (kind, id, body) VALUES ('message', 'broken', '{"conversationId":');
      PRAGMA user_version = 7;`)
    // It would end the process that reads it.
    database.prepare(`UPDATE records SET counts_for = ? WHERE kind = 'account'`).run(half)
  })
  // Set before the first opening, so the counts below include what that one reports.
  const told = vi.spyOn(console, 'error').mockReturnValue()
  new Store(dataDir).close()
  expect(kept()).toEqual(before)
  // Not all is done yet, and whoever goes back to the other build has its columns made anew.
  const writer = change((database) => database.prepare('PRAGMA user_version').get())
  // The 7 is gone, and 0 is also what SQLite gives a new file.
  expect(writer).toMatchObject({ user_version: 0 })
  testClient(dataDir).store.close()
  expect(told).toHaveBeenCalledTimes(2)
  // Now it was this build that wrote last.
  testClient(dataDir).store.close()
  expect(told).toHaveBeenCalledTimes(2)
})

test('what another build left out of a record is put in again, and nothing is counted twice', async () => {
  const { store, conversationId } = await beginning()
  const chat = store.get(conversations, conversationId)!
  const [book] = store.list(worldbooks, { limit: 1 })
  store.put(worldbookFollows, { worldbookId: book!.worldbookId, accountId: chat.accountId })
  // A copy of a stored message under another chatId, at a later position. The conversation is
  // expected to be marked as a chat afterwards, though `chat` was read before this.
  store.put(messages, { ...store.list(messages)[0]!, conversationId, chatId: 'hi', position: 2 })
  store.close()
  // Only the version changes, so all that was already counted is still there when the store opens.
  change((database) => database.exec('PRAGMA user_version = 7'))
  const again = testClient(dataDir).store
  expect(again.get(conversations, conversationId)).toEqual({ ...chat, isChat: true })
  // The book was read before it was followed, so its own record must come through both the follow
  // and the opening unchanged.
  expect(again.get(worldbooks, book!.worldbookId)).toEqual(book)
  again.close()
})
