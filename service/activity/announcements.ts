import { readdir, readFile, stat } from 'node:fs/promises'
import { join } from 'node:path'
import { oneLinePreview } from '@/ui/format/oneLine'
import type { Words } from '../frame/words'

/** What everybody is told. */
export interface Announcement {
  id: string
  title: Words
  subtitle?: Words
  /** HTML or Markdown. */
  content: Words
  createTime: string
}

const longestTitle = 200

/** Those that the host has written, the newest first: a Markdown file each, which begins with its title. */
export async function announcementsIn(dataDir: string): Promise<Announcement[]> {
  const folder = join(dataDir, 'announcements')
  const files = await readdir(folder).catch(() => [])
  const read = files
    .filter((file) => file.endsWith('.md'))
    // One that can't be read keeps no other from being told.
    .map((file) => readAnnouncement(folder, file).catch(() => []))
  const found = (await Promise.all(read)).flat()
  return found.sort((one, other) => other.createTime.localeCompare(one.createTime))
}

async function readAnnouncement(folder: string, file: string): Promise<Announcement[]> {
  const path = join(folder, file)
  const text = new TextDecoder('utf-8', { fatal: true }).decode(await readFile(path)).trim()
  const [title = '', ...content] = text.split('\n')
  const createTime = (await stat(path)).mtime.toISOString()
  // Whoever closed the last one of this name hears of the new one. Copies of a folder keep whole seconds.
  const id = `${file} ${createTime.slice(0, 19)}`
  const shown = oneLinePreview(title.replace(/^#+/, ''), longestTitle)
  return shown ? [{ id, title: shown, content: content.join('\n').trim(), createTime }] : []
}
