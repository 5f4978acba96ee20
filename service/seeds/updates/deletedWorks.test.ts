/*
 * Tests the steps that bring the remains of deleted characters, stories, novels and mods into
 * shape. Each test fills a store of its own the way an older build would have left it, calls the
 * steps directly or through `plantSeeds`, and then reads the records again. The second test runs
 * its steps twice over one store, with changes in between, so it also pins down what a later start
 * may alter. The last one needs a store on disk, because it edits the database by hand between
 * closing and reopening it.
 */
import { mkdtempSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { DatabaseSync } from '@photostructure/sqlite'
import { expect, test } from 'vitest'
import { plantSeeds } from '..'
import { addMessage } from '../../chat/message'
import { mods } from '../../mods/mod'
import { novelSessions } from '../../novels/session'
import { conversations } from '../../roles/conversation'
import { follows } from '../../roles/follow'
import { deletedRoles, remainsOf } from '../../roles/deletedRole'
import { lastOpenRoles, roles, type Role } from '../../roles/role'
import { resumeLeaving } from '../../leaving'
import { Store } from '../../store/store'
import { playThroughs } from '../../stories/playThrough'
import { deletedStories } from '../../stories/deletedStory'
import { rolePictures } from '../../studio/drawing/drawingTask'
import { readUpload } from '../../uploads/readUpload'
import { uploads } from '../../uploads/upload'
import { bindings, entries, worldbooks } from '../../worldbooks/worldbook'
import { seedRoles } from '../roles'
import { keepClosedWorks } from './closedWorks'
import { detachDeletedMods, giveChatsAFace, setRemainsApart, settlePictures } from './deletedWorks'

test('what was deleted in an older store has a name again, where somebody reads it', () => {
  const store = new Store(':memory:')
  const time = '2026-01-01T00:00:00Z'
  const chat = { accountId: '1', conversationTitle: '', createTime: time, lastUpdateTime: time }
  // In `read` the line at index 1 comes from the user, while `opened` holds nothing but the
  // greeting. That alone decides below which of the two characters gets a name again.
  const lines = { read: ['Hello.', 'Hi!', 'You again.'], opened: ['Hello.'] }
  for (const [id, said] of Object.entries(lines)) {
    store.put(conversations, { ...chat, conversationId: id, roleId: id })
    for (const [index, chatMessage] of said.entries()) {
      const message = { chatId: `${id} ${index}`, conversationId: id, chatMessage }
      addMessage(store, { ...message, chatRole: index === 1 ? 'USER' : 'AI', createTime: time })
    }
  }
  // This store holds neither a story `tale` nor a character of the project `novel`, so the
  // play-through and the session both point at nothing.
  store.put(playThroughs, { ...chat, conversationId: 'a', premiseId: 'tale', lastActiveTime: time })
  const game = { sessionId: 'b', accountId: '1', projectId: 'novel' }
  store.put(novelSessions, { ...game, lastChat: '', lastChatTime: time })

  // The character it names has no record any more, and the follow must go all the same.
  const follow = { accountId: '1', what: 'role', id: 'read', followedAt: time } as const
  store.put(follows, follow)

  giveChatsAFace(store)
  expect(store.list(follows)).toEqual([])
  const roleName = expect.objectContaining({ en: 'Deleted character' })
  // The greeting is the first message of the chat, so `Hello.` is expected and not the later `You
  // again.`
  expect(store.get(deletedRoles, 'read')).toMatchObject({ roleName, roleWelcome: 'Hello.' })
  expect(store.get(deletedRoles, 'opened')).toBeUndefined()
  const title = expect.objectContaining({ en: 'Deleted story' })
  expect(store.get(deletedStories, 'tale')).toMatchObject({ title })
  // Remains of a novel are found by their project, and they bear the words of a deleted story, not
  // those of a deleted character.
  expect(store.list(deletedRoles, { where: { projectId: 'novel' } })).toMatchObject([
    { roleName: title },
  ])
})

test('what an older build left of works moves, once, and closed ones are kept as they are', async () => {
  const store = new Store(':memory:')
  seedRoles(store)
  const role = store.get(roles, 'mr-hale')!
  const time = '2026-01-01T00:00:00Z'
  // Plants a private character and ben's chat with it under the same id. `own` is spread last, so
  // `accountId: ''` turns it into a work of nobody, and without that it keeps the account of the
  // seeded character.
  const put = (id: string, own: Partial<Role>) => {
    const chat = { conversationId: id, accountId: 'ben', roleId: id, conversationTitle: '' }
    store.put(conversations, { ...chat, isChat: true, createTime: time, lastUpdateTime: time })
    const unseen = { characterRoleId: id, roleVisibility: 'private', roleAvatar: '/uploads/face' }
    store.put(roles, { ...role, ...unseen, roleName: id, ...own } as Role)
  }
  // Uploads without an account are the ones that `settlePictures` has to hand on or delete.
  const nobodys = { accountId: '', format: 'image/png', content: '' } as const
  for (const fileId of ['face', 'unread', 'shared']) store.put(uploads, { ...nobodys, fileId })
  // Ann's drawing, which the welcome of `deleted` shows as `wish~2`. It belongs to somebody,
  // unlike the three uploads above.
  const wish = { taskId: 'wish', accountId: 'ann', prompt: 'A pier', width: 9, height: 16 }
  store.put(rolePictures, { ...wish, createdAt: 0 })
  const roleWelcome = '/pictures/drawn/wish~2.svg'
  // Shows three pictures at once: `face` from the defaults of `put`, `shared` as its background,
  // and a drawn one whose path stands in the text of the welcome.
  put('deleted', { accountId: '', roleBackground: '/uploads/shared', roleWelcome })
  put('unread', { accountId: '', roleAvatar: '/uploads/unread' })
  // Without its chat nobody reads this character, so its remains and its picture are expected to
  // go.
  store.delete(conversations, 'unread')
  put('known', { accountId: '', roleName: 'Private' })
  // Remains of `known` stand here already, under another name. They must win over the character
  // named `Private` that still stands among the others.
  store.put(deletedRoles, remainsOf({ ...role, characterRoleId: 'known', roleName: 'Open' }))
  put('closed', { roleAvatar: '/uploads/shared' })
  // Its reader hasn't signed in yet.
  store.put(conversations, { ...store.get(conversations, 'closed')!, accountId: '' })
  // Stands among the characters and among the remains at once. Being private, it could pass for a
  // closed work, yet `lastOpenRoles` must list `closed` alone.
  put('being deleted', { roleName: 'Private', roleAvatar: '' })
  store.put(deletedRoles, remainsOf({ ...role, characterRoleId: 'being deleted' }))

  // The order matters: `settlePictures` walks the remains, so the first two steps must have put
  // them there before it looks for pictures.
  const steps = [setRemainsApart, giveChatsAFace, settlePictures, keepClosedWorks, resumeLeaving]
  for (const step of steps) step(store)
  // Polled, since the remains that nobody reads may go only after the steps have returned.
  await expect.poll(() => store.has(deletedRoles, 'unread')).toBe(false)
  const names = ['deleted', 'known'].map((id) => store.get(deletedRoles, id)?.roleName)
  expect(names).toEqual(['deleted', 'Open'])
  expect(store.list(lastOpenRoles)).toMatchObject([{ roleName: 'closed' }])
  // With the drawing task gone, `wish~2` can only be read if the remains have a copy of their own.
  store.delete(rolePictures, 'wish')
  for (const fileId of ['face', 'wish~2']) expect(readUpload(store, fileId)).toBeDefined()
  expect(readUpload(store, 'unread')).toBeUndefined()

  // An older build has written since, and the last reader has gone.
  store.put(roles, { ...store.get(roles, 'closed')!, roleName: 'Private' })
  // `deleted` loses its only chat here, so the second round has to clear away what the first one
  // kept.
  store.delete(conversations, 'deleted')
  for (const step of steps) step(store)
  await expect.poll(() => store.has(deletedRoles, 'deleted')).toBe(false)
  // The character is called `Private` by now, but what was kept of it in the first round isn't
  // overwritten.
  expect(store.list(lastOpenRoles)).toMatchObject([{ roleName: 'closed' }])
  // Only the remains of `deleted` showed this picture. Those of `known` were made from the seeded
  // character and never had it.
  expect(readUpload(store, 'face')).toBeUndefined()
  // Its author shows it elsewhere.
  expect(readUpload(store, 'shared')).toBeDefined()
})

test('the private book of a mod that is gone goes, and one that another mod has stays', () => {
  const store = new Store(':memory:')
  plantSeeds(store)
  // Any planted book, entry and mod will do: they only lend their fields to the records below.
  const [book] = store.list(worldbooks, { limit: 1 })
  const [entry] = store.list(entries, { limit: 1 })
  const [mod] = store.list(mods, { limit: 1 })
  for (const worldbookId of ['left', 'used']) {
    store.put(worldbooks, { ...book!, worldbookId, accountId: '', visibility: 'private' })
    store.put(entries, { ...entry!, worldbookId, entryId: worldbookId })
    // `used` is bound to a mod that exists, `left` to an id that no mod has. Otherwise the two
    // books are alike.
    const targetId = worldbookId === 'used' ? mod!.modId : 'gone'
    store.put(bindings, { worldbookId, accountId: '', targetType: 'mod', targetId })
  }
  detachDeletedMods(store)
  expect(['left', 'used'].map((id) => store.has(worldbooks, id))).toEqual([false, true])
  // The entries share the fate of their book, so none is left behind without one.
  expect(['left', 'used'].map((id) => store.has(entries, id))).toEqual([false, true])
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
  // Closed first, so that the other connection below has the file to itself.
  older.close()
  const database = new DatabaseSync(join(dataDir, 'velmora.db'))
  // Takes the store back in time: the records no longer say what they count for, no update is
  // noted as done, and the version of the database is 0. Opening and planting must make up for all
  // three.
  database.exec(`
    UPDATE records SET counts_for = NULL WHERE kind IN ('${playThroughs.name}', '${novelSessions.name}');
    DELETE FROM records WHERE kind = 'seed';
    PRAGMA user_version = 0;`)
  database.close()

  const store = new Store(dataDir)
  plantSeeds(store)
  // One play-through and one session were put in before, and each must count again for its story
  // or novel, though neither work exists.
  expect([store.count(playThroughs, 'tale'), store.count(novelSessions, 'novel')]).toEqual([1, 1])
  store.close()
})
