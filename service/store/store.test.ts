/*
 * Checks the store through its public calls: lists, removal, transactions, counts, names and the
 * locking of a folder. Kinds are built by hand and passed straight to a store, in memory where
 * that is enough, in a temporary folder where files or a second store matter. Several tests share
 * one store in memory, so they run in order and compare with what they found there, or use a kind
 * of their own.
 */
import { spawnSync } from 'node:child_process'
import { copyFileSync, mkdirSync, mkdtempSync, symlinkSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { DatabaseSync } from '@photostructure/sqlite'
import { expect, test } from 'vitest'
import type { Kind } from './kind'
import { outline } from './outline'
import { Store } from './store'
import { withFolder } from './cannotStart'

/**
 * `long` only makes a record large; owner and time come from `author` and `writtenAt`.
 */
interface Note {
  id: string
  author: string
  writtenAt: number
  long?: string
}

/** Made without `defineKind`, since other tests look at every kind of the service. */
const notes: Kind<Note> = {
  name: 'note',
  id: (note) => note.id,
  owner: { kind: 'account', id: (note) => note.author },
  time: (note) => note.writtenAt,
}

/**
 * Notes stay in here from test to test. The first test expects exactly its own four, so nothing
 * may put a note before it.
 */
const store = new Store(':memory:')
const put = (id: string, author: string, writtenAt: number) =>
  store.put(notes, { id, author, writtenAt })

test('lists one owner, newest first, page by page', () => {
  put('a', 'ann', 1)
  put('b', 'ben', 2)
  put('c', 'ann', 3)
  put('d', 'ann', 3)
  const ids = (options?: object) => store.list(notes, options).map((note) => note.id)
  // 'c' and 'd' share the time 3, and the later arrival comes first.
  expect(ids()).toEqual(['d', 'c', 'b', 'a'])
  expect(ids({ owner: 'ann', limit: 2 })).toEqual(['d', 'c'])
  expect(ids({ owner: 'ann', limit: 2, offset: 2 })).toEqual(['a'])
  // With `after` the order turns to oldest first, and the time itself is left out: 'a' at 1 is
  // missing.
  expect(ids({ owner: 'ann', after: 1 })).toEqual(['c', 'd'])
  // Storing a known id again replaces the record, and its columns with it: 'a' leaves ann for ben,
  // and its new time 9 puts it before 'b' at 2.
  put('a', 'ben', 9)
  expect(ids({ owner: 'ben' })).toEqual(['a', 'b'])
})

test('what is too much for memory is listed in part, and read one by one', () => {
  const filled = new Store(':memory:')
  const long = 'a'.repeat(15_000_000)
  for (const id of ['1', '2', '3']) filled.put(notes, { id, author: 'ann', writtenAt: +id, long })
  filled.put(notes, { id: '4', author: 'ben', writtenAt: 4 })
  // Three records of 15 million characters are too much for one list, so it ends early and drops
  // the oldest. `each` below still reaches what it is asked for.
  expect(filled.list(notes, { owner: 'ann' }).map(({ id }) => id)).toEqual(['3', '2'])
  const ids = []
  for (const { id } of filled.each(notes, { owner: 'ann', after: 1 })) ids.push(id)
  expect(ids).toEqual(['2', '3'])
})

test('what lies thousands of steps down goes, the innermost first', () => {
  const talk: Kind<{ id: string; below: string }> = {
    name: 'said',
    id: ({ id }) => id,
    owner: { kind: 'said', id: ({ below }) => below },
  }
  const deepest = 20_000
  for (let depth = 0; depth <= deepest; depth++)
    store.put(talk, { id: `${depth}`, below: depth ? `${depth - 1}` : '' })
  // One call takes the innermost record and returns true with others still left: 20000 is gone,
  // 19999 is still there.
  expect(store.forgetOne(talk, '0')).toBe(true)
  expect([deepest, deepest - 1].map((depth) => store.has(talk, `${depth}`))).toEqual([false, true])
})

test('a transaction that throws changes nothing', () => {
  const before = store.list(notes)
  const work = () => {
    // The inner transaction has ended well when the outer one throws, yet its deletion has to be
    // undone too.
    store.transaction(() => store.delete(notes, 'a'))
    throw new Error('halfway')
  }
  expect(() => store.transaction(work)).toThrow('halfway')
  expect(store.list(notes)).toEqual(before)
})

test('a list that was read meanwhile forgets what a transaction took back', () => {
  const listed = outline(notes, ({ id }) => ({ id }))
  const before = listed(store)
  const work = () => {
    put('e', 'ann', 5)
    // This read matters: it takes 'e' into the outline and empties its set of changed ids. Only
    // being told of 'e' once more after the rollback gets it out again.
    expect(listed(store)).toContainEqual({ id: 'e' })
    throw new Error('halfway')
  }
  expect(() => store.transaction(work)).toThrow('halfway')
  expect(listed(store)).toEqual(before)
})

test('counts move with their records, and nothing is left of what is gone', () => {
  const folder = mkdtempSync(join(tmpdir(), 'velmora-'))
  const likes: Kind<{ id: string; of: string }> = {
    name: 'like',
    id: ({ id }) => id,
    owner: 'nobody',
    countsFor: ({ of }) => [of],
  }
  const counting = new Store(folder)
  const counts = () => Object.fromEntries(counting.counts(likes))
  // Putting '2' twice counts once, so ann has 3 here. Moving '2' to ben leaves 2 and 1, and `add`
  // changes nothing where the id exists, so cal never appears.
  for (const id of ['1', '2', '2', '3']) counting.put(likes, { id, of: 'ann' })
  counting.put(likes, { id: '2', of: 'ben' })
  counting.add(likes, { id: '2', of: 'cal' })
  expect(counts()).toEqual({ ann: 2, ben: 1 })
  const halfway = () => {
    counting.delete(likes, '1')
    throw new Error('halfway')
  }
  expect(() => counting.transaction(halfway)).toThrow()
  expect(counts()).toEqual({ ann: 2, ben: 1 })
  for (const id of ['1', '2', '3']) counting.forget(likes, id)
  counting.close()
  const database = new DatabaseSync(`${folder}/velmora.db`)
  // Read from the table itself, where a row with the number 0 would show. There is no row with an
  // empty name either, since `keepCounts` marks only kinds made with `defineKind`.
  expect(database.prepare(`SELECT * FROM counts WHERE kind = 'like'`).all()).toEqual([])
  database.close()
})

// Half a surrogate pair and a zero character are text that a database may change or cut short.
// 'night' alone must not find either record.
test.each(['night\ud83c', 'night\0'])('a name from outside is told from others: %j', (id) => {
  const votes: Kind<{ id: string }> = {
    name: 'vote',
    id: ({ id }) => id,
    owner: { kind: 'account', id: ({ id }) => id },
    countsFor: ({ id }) => [id],
  }
  store.put(votes, { id })
  expect([...store.counts(votes).values()]).toEqual([1])
  expect([store.get(votes, id), ...store.list(votes, { owner: id })]).toEqual([{ id }, { id }])
  expect(store.has(votes, 'night')).toBe(false)
  // Both names use the same store: a vote left from the first would make the counts of the second
  // [1, 1].
  store.forget(votes, id)
  expect(store.count(votes, id)).toBe(0)
})

test('a folder belongs to one service, until that has ended in whatever way', () => {
  const folder = mkdtempSync(join(tmpdir(), 'velmora-'))
  // The child kills itself without closing its lock, so only the system can release it.
  // `writeSync` gets 'held' out before that, and proves that the lock was taken.
  const hold = `
    const lock = new (require('@photostructure/sqlite').DatabaseSync)(process.argv[1] + '/lock.db')
    lock.exec('BEGIN EXCLUSIVE')
    require('fs').writeSync(1, 'held')
    process.kill(process.pid, 'SIGKILL')`
  expect(String(spawnSync(process.execPath, ['-e', hold, folder]).stdout)).toBe('held')

  const first = new Store(folder)
  // Takes about three seconds, as `lockFolder` waits that long for a service that is just ending.
  expect(() => new Store(folder)).toThrow('Another service uses the data folder')
  first.close()
  const next = new Store(folder)
  // A second close must not throw, even while another store holds the folder.
  first.close()
  next.close()
})

test('who copies the one file of a store that was closed has all records', () => {
  const folder = mkdtempSync(join(tmpdir(), 'velmora-'))
  mkdirSync(`${folder}/copy`)
  const closing = new Store(folder)
  closing.put(notes, { id: 'a', author: 'ann', writtenAt: 1 })
  closing.close()
  // Only this file is copied. Records that SQLite still kept in a file beside it would be missing
  // from the copy.
  copyFileSync(`${folder}/velmora.db`, `${folder}/copy/velmora.db`)
  const copied = new Store(`${folder}/copy`)
  expect(copied.get(notes, 'a')).toMatchObject({ author: 'ann' })
  copied.close()
})

test('a folder that is no use is told in a sentence', () => {
  const folder = mkdtempSync(join(tmpdir(), 'velmora-'))
  writeFileSync(`${folder}/file`, '')
  writeFileSync(`${folder}/velmora.db`, 'no records '.repeat(1000))
  const open = (path: string) => () => withFolder(path, () => new Store(path))
  // Nothing can be made where this link leads, as on a disk that can only be read.
  symlinkSync(`${folder}/gone/folder`, `${folder}/link`, 'junction')
  for (const path of ['file', 'file/below', 'link'])
    expect(open(`${folder}/${path}`)).toThrow('Nothing can be written to the data folder')
  expect(open(folder)).toThrow('are damaged')
  // The error of a folder that another user has closed.
  const refuse = () => {
    // An error without a code is matched as "undefined attempt to write a readonly database", so
    // this sign can't be tied to the start of the text as the codes are.
    throw new Error('attempt to write a readonly database')
  }
  expect(() => withFolder(folder, refuse)).toThrow('Nothing can be written to the data folder')
})
