import { mkdtempSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import Database from 'libsql'
import { expect, test } from 'vitest'
import { plantSeeds } from '..'
import { addMessage } from '../../chat/message'
import { novelSessions } from '../../novels/session'
import { conversations } from '../../roles/conversation'
import { follows } from '../../roles/follow'
import { coverOf, roles } from '../../roles/role'
import { Store } from '../../store/store'
import { playThroughs } from '../../stories/playThrough'
import { premises } from '../../stories/premise'
import { giveChatsAFace } from './deletedWorks'

test('what was deleted in an older store has a name again, where somebody reads it', () => {
  const store = new Store(':memory:')
  const time = '2026-01-01T00:00:00Z'
  const chat = { accountId: '1', conversationTitle: '', createTime: time, lastUpdateTime: time }
  const lines = { read: ['Hello.', 'Hi!', 'You again.'], opened: ['Hello.'] }
  for (const [id, said] of Object.entries(lines)) {
    store.put(conversations, { ...chat, conversationId: id, roleId: id })
    for (const [index, chatMessage] of said.entries()) {
      const message = { chatId: `${id} ${index}`, conversationId: id, chatMessage }
      addMessage(store, { ...message, chatRole: index === 1 ? 'USER' : 'AI', createTime: time })
    }
  }
  store.put(playThroughs, { ...chat, conversationId: 'a', premiseId: 'tale', lastActiveTime: time })
  const game = { sessionId: 'b', accountId: '1', projectId: 'novel' }
  store.put(novelSessions, { ...game, lastChat: '', lastChatTime: time })

  const follow = { accountId: '1', what: 'role', id: 'read', followedAt: time } as const
  store.put(follows, follow)

  giveChatsAFace(store)
  expect(store.list(follows)).toEqual([])
  const roleName = expect.objectContaining({ en: 'Deleted character' })
  expect(store.get(roles, 'read')).toMatchObject({ accountId: '', roleName, roleWelcome: 'Hello.' })
  expect(store.get(roles, 'opened')).toBeUndefined()
  const title = expect.objectContaining({ en: 'Deleted story' })
  expect(store.get(premises, 'tale')).toMatchObject({ accountId: '', title })
  expect(coverOf(store, 'novel')).toMatchObject({ accountId: '', roleName: title })
})

test('what was played in an older store keeps stories and novels that are deleted now', () => {
  const dataDir = mkdtempSync(join(tmpdir(), 'velmora-'))
  const older = new Store(dataDir)
  plantSeeds(older)
  const time = '2026-01-01T00:00:00Z'
  const way = { accountId: '1', createTime: time, lastActiveTime: time }
  older.put(playThroughs, { ...way, conversationId: 'a', premiseId: 'tale' })
  const game = { sessionId: 'b', accountId: '1', projectId: 'novel' }
  older.put(novelSessions, { ...game, lastChat: '', lastChatTime: time })
  older.close()
  const database = new Database(join(dataDir, 'velmora.db'))
  database.exec(`
    UPDATE records SET counts_for = NULL WHERE kind IN ('${playThroughs.name}', '${novelSessions.name}');
    DELETE FROM records WHERE kind = 'seed';
    PRAGMA user_version = 0;`)
  database.close()

  const store = new Store(dataDir)
  plantSeeds(store)
  expect([store.count(playThroughs, 'tale'), store.count(novelSessions, 'novel')]).toEqual([1, 1])
  store.close()
  rmSync(dataDir, { recursive: true })
})
