/*
 * Checks that a message pinned in an older store is still returned as pinned after the next start.
 * SQL takes the store back to the older state: messages count for nothing, and the seed record
 * `pinnedMessages` is gone.
 */
import { mkdtempSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import Database from 'libsql'
import { expect, test } from 'vitest'
import { messages } from '../../chat/message'
import { testClient } from '../../testing/testClient'

test('what was marked in an older store is still remembered', async () => {
  const dataDir = mkdtempSync(join(tmpdir(), 'velmora-'))
  // Both starts use the same directory and sign in with the same address, so the second can ask
  // for the conversation begun in the first.
  const start = async () => {
    const client = testClient(dataDir)
    await client.signIn('ann@example.com')
    return client
  }
  const older = await start()
  const begun = await older.post('/ai/character/conversation/start', { roleId: 'mei-lantern' })
  const { conversationId } = begun.data
  const [greeting] = older.store.list(messages, { owner: conversationId })
  older.store.put(messages, { ...greeting!, isPinned: true })
  older.store.close()
  const database = new Database(`${dataDir}/velmora.db`)
  database.exec(`
    UPDATE records SET counts_for = NULL WHERE kind = 'message';
    DELETE FROM records WHERE kind = 'seed' AND id = 'pinnedMessages';`)
  database.close()

  const { get, store } = await start()
  const path = `/ai/character/conversation/getPinnedChat?conversationId=${conversationId}`
  // toMatchObject compares the lengths of arrays, so a second pinned message would fail this too.
  expect((await get(path)).data.chats).toMatchObject([{ chatId: greeting!.chatId }])
  store.close()
  rmSync(dataDir, { recursive: true })
})
