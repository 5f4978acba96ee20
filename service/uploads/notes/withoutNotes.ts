import { formatOf, type FileFormat } from '../formats'
import { keepAvif } from './avif'
import { keepFlac } from './flac'
import { keepGif } from './gif'
import { keepJpeg } from './jpeg'
import { Kept } from './Kept'
import { keepMpeg } from './mpeg'
import { keepPng } from './png'
import { keepRiff } from './riff'

/** Numbers are read from a view, which is several times as fast as a Buffer. */
const readers: Record<FileFormat, (file: Buffer, view: DataView, kept: Kept) => void> = {
  'image/png': keepPng,
  'image/jpeg': keepJpeg,
  'image/gif': keepGif,
  'image/webp': keepRiff,
  'image/avif': keepAvif,
  'audio/wav': keepRiff,
  'audio/mpeg': keepMpeg,
  'audio/flac': keepFlac,
}

/**
 * What is seen or heard of a file, without what devices and people note in it: a place, a phone, a
 * title. It takes the place of the file in memory. What can't be read stays as it is.
 */
export function withoutNotes(file: Buffer<ArrayBuffer>): Buffer<ArrayBuffer> {
  const format = formatOf(file, 'image') ?? formatOf(file, 'audio')
  if (!format) return file
  const kept = new Kept(file)
  try {
    readers[format](file, new DataView(file.buffer, file.byteOffset, file.length), kept)
  } catch {
    // It breaks off here.
  }
  return kept.bytes()
}
