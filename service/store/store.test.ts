import { spawnSync } from 'node:child_process'
import { mkdtempSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { expect, test } from 'vitest'
import type { Kind } from './kind'
import { Store } from './store'

interface Note {
  id: string
  author: string
  writtenAt: number
}

/** Not defined for all: other tests look at every kind of the service. */
const notes: Kind<Note> = {
  name: 'note',
  id: (note) => note.id,
  owner: { kind: 'account', id: (note) => note.author },
  time: (note) => note.writtenAt,
}

const store = new Store(':memory:')
const put = (id: string, author: string, writtenAt: number) =>
  store.put(notes, { id, author, writtenAt })

test('lists one owner, newest first, page by page', () => {
  put('a', 'ann', 1)
  put('b', 'ben', 2)
  put('c', 'ann', 3)
  put('d', 'ann', 3)
  const ids = (options?: object) => store.list(notes, options).map((note) => note.id)
  expect(ids()).toEqual(['d', 'c', 'b', 'a'])
  expect(ids({ owner: 'ann', limit: 2 })).toEqual(['d', 'c'])
  expect(ids({ owner: 'ann', limit: 2, offset: 2 })).toEqual(['a'])
  put('a', 'ben', 9)
  expect(ids({ owner: 'ben' })).toEqual(['a', 'b'])
})

test('a transaction that throws changes nothing', () => {
  const before = store.list(notes)
  const work = () => {
    store.transaction(() => store.delete(notes, 'a'))
    throw new Error('halfway')
  }
  expect(() => store.transaction(work)).toThrow('halfway')
  expect(store.list(notes)).toEqual(before)
})

test('a folder belongs to one service, until that has ended in whatever way', () => {
  const folder = mkdtempSync(join(tmpdir(), 'velmora-'))
  const hold = `
    const lock = new (require('libsql'))(process.argv[1] + '/lock.db')
    lock.exec('BEGIN EXCLUSIVE')
    process.kill(process.pid, 'SIGKILL')`
  expect(spawnSync(process.execPath, ['-e', hold, folder]).signal).toBe('SIGKILL')

  const first = new Store(folder)
  expect(() => new Store(folder)).toThrow('Another service uses the data folder')
  first.close()
  new Store(folder).close()
  rmSync(folder, { recursive: true })
})
