/*
 * Checks on real files how announcements are read from the host's folder. Both tests share one
 * temporary folder and run in order: the second writes into the folder that the first has made.
 */
import { mkdirSync, mkdtempSync, utimesSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { expect, test } from 'vitest'
import { announcementsIn } from './announcements'

const dataDir = mkdtempSync(join(tmpdir(), 'velmora-'))

const folder = join(dataDir, 'announcements')
/**
 * Sets the time of change by hand, as a day in January 2026, because the order and the ids come
 * from it.
 */
const write = (name: string, content: string | Buffer, day: number) => {
  writeFileSync(join(folder, name), content)
  utimesSync(join(folder, name), 0, new Date(2026, 0, day))
}

test('the host’s files are told, the newest first, and one that can’t be read is left out', async () => {
  // The folder doesn't exist yet, which counts as no announcements.
  expect(await announcementsIn(dataDir)).toEqual([])
  // Makes the announcements folder too. A folder named like a Markdown file fails when it is read.
  mkdirSync(join(folder, 'folder.md'), { recursive: true })
  write('b-older.md', 'Welcome', 1)
  write('a-newest.md', '\uFEFF# **Movie** night\r\n\r\nFriday at **eight**.\r\n', 3)
  // These bytes are not valid UTF-8, so the strict decoder throws.
  write('sound.md', Buffer.from([0xff, 0xfe, 0x00]), 4)
  write('empty.md', '\n', 5)
  write('notes.txt', 'Buy popcorn', 6)
  expect(await announcementsIn(dataDir)).toMatchObject([
    { title: 'Movie night', content: 'Friday at **eight**.' },
    { title: 'Welcome', content: '' },
  ])
})

test('one that is written anew under the same name is another one', async () => {
  const idOf = async (day: number) => {
    // Days 9 and 16 are later than any of the first test's, so this one comes first.
    write('friday.md', 'Movie night', day)
    return (await announcementsIn(dataDir))[0]!.id
  }
  const closed = await idOf(9)
  expect(await idOf(9)).toBe(closed)
  expect(await idOf(16)).not.toBe(closed)
})
