import { mkdirSync, mkdtempSync, rmSync, utimesSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { afterAll, expect, test } from 'vitest'
import { announcementsIn } from './announcements'

const dataDir = mkdtempSync(join(tmpdir(), 'velmora-'))
afterAll(() => rmSync(dataDir, { recursive: true }))

test('the host’s files are told, the newest first, and one that can’t be read is left out', async () => {
  expect(await announcementsIn(dataDir)).toEqual([])
  const folder = join(dataDir, 'announcements')
  mkdirSync(join(folder, 'folder.md'), { recursive: true })
  const write = (name: string, content: string | Buffer, day: number) => {
    writeFileSync(join(folder, name), content)
    utimesSync(join(folder, name), 0, new Date(2026, 0, day))
  }
  write('b-older.md', 'Welcome', 1)
  write('a-newest.md', '\uFEFF# **Movie** night\r\n\r\nFriday at **eight**.\r\n', 3)
  write('sound.md', Buffer.from([0xff, 0xfe, 0x00]), 4)
  write('empty.md', '\n', 5)
  write('notes.txt', 'Buy popcorn', 6)
  expect(await announcementsIn(dataDir)).toMatchObject([
    { id: 'a-newest.md', title: 'Movie night', content: 'Friday at **eight**.' },
    { id: 'b-older.md', title: 'Welcome', content: '' },
  ])
})
