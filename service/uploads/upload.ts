import { randomUUID } from 'node:crypto'
import type { Account } from '../frame/account'
import type { Asker } from '../frame/endpoint'
import { fail } from '../frame/failure'
import { largestFile } from '../frame/fields'
import { defineKind } from '../store/kind'
import type { Store } from '../store/store'
import { formatOf, type FileFormat, type FileSort } from './formats'
import { withoutNotes } from './notes/withoutNotes'
import { pictureSize, type Size } from './pictureSize'
import { noPicture, noSound, tooLarge, tooManyPixels } from './texts'

/** What goes on showing pictures when its author has left. */
export interface KeptWork {
  kind: string
  id: string
}

export interface Upload {
  fileId: string
  /** Empty in the copy that a work keeps. */
  accountId: string
  /** A drawing is one that this service has made. */
  format: FileFormat | 'image/svg+xml'
  /** Base64. */
  content: string
  /** Of which file it is a copy, and for which work. */
  copyOf?: string
  keptFor?: KeptWork
}

export const uploads = defineKind<Upload>({
  name: 'upload',
  id: ({ fileId }) => fileId,
  owner: { kind: 'account', id: ({ accountId }) => accountId },
  deletedWith: {
    kind: ({ keptFor }) => keptFor?.kind ?? '',
    id: ({ keptFor }) => keptFor?.id ?? '',
  },
  countsFor: ({ copyOf, fileId }) => (copyOf ? [`${copyOf} ${fileId}`] : []),
})

/** The file, or a copy of it: what shows a picture names it as its author sent it. */
export const storedId = (store: Store, fileId: string): string | undefined =>
  store.has(uploads, fileId) ? fileId : [...store.counts(uploads, `${fileId} `).keys()][0]

/** A small file can hold more than a phone has room for. */
const mostPixels = 60_000_000

/** Whether every phone has room for it. */
const hasRoomFor = ({ width, height }: Size) => width * height <= mostPixels

/** How many pixels others get. Before its notes are left out, a picture may say anything. */
export const shownSize = (picture: Buffer) => pictureSize(withoutNotes(Buffer.from(picture)))

export function isShowable(picture: Buffer): boolean {
  const size = shownSize(picture)
  return !!size && hasRoomFor(size) && picture.length <= largestFile
}

/** Keeps a file that somebody sent, and answers where all can load it from this service. */
export async function keepUpload(
  { account, store }: Asker<Account>,
  file: File,
  sort: FileSort,
): Promise<string> {
  if (file.size > largestFile) fail(413, tooLarge)
  const content = Buffer.from(await file.arrayBuffer())
  const format = formatOf(content, sort) ?? fail(400, sort === 'image' ? noPicture : noSound)
  if (sort === 'image') {
    const size = shownSize(content) ?? fail(400, noPicture)
    if (!hasRoomFor(size)) fail(413, tooManyPixels)
  }
  const { fileId } = store.put(uploads, {
    fileId: randomUUID(),
    accountId: account.accountId,
    format,
    content: content.toString('base64'),
  })
  return `/uploads/${fileId}`
}
