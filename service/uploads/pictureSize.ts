import { formatOf, type FileFormat } from './formats'

export interface Size {
  width: number
  height: number
}

/** How many pixels a picture has, as its head says. What browsers would read in another way has none. */
export function pictureSize(file: Buffer): Size | undefined {
  const format = formatOf(file, 'image')
  try {
    return format && readers[format]?.(file)
  } catch {
    return undefined
  }
}

const readers: Partial<Record<FileFormat, (file: Buffer) => Size>> = {
  'image/png': (file) => ({ width: file.readUInt32BE(16), height: file.readUInt32BE(20) }),
  'image/jpeg': jpegSize,
  'image/gif': gifSize,
  'image/webp': webpSize,
}

/** The frames that hold the size; the others between C0 and CF are tables. */
const isStartOfFrame = (marker: number) =>
  marker >= 0xc0 && marker <= 0xcf && ![0xc4, 0xc8, 0xcc].includes(marker)
/** Those that a length follows. */
const isSegment = (marker: number) => marker >= 0xc0 && !(marker >= 0xd0 && marker <= 0xd9)

function jpegSize(file: Buffer): Size {
  for (let at = 2; ;) {
    const marker = file.readUInt8(at + 1)
    if (file[at] !== 0xff || !isSegment(marker)) throw new Error('No JPEG')
    if (isStartOfFrame(marker))
      return { width: file.readUInt16BE(at + 7), height: file.readUInt16BE(at + 5) }
    // Any number of FF may stand before a marker.
    at += marker === 0xff ? 1 : 2 + file.readUInt16BE(at + 2)
  }
}

/** Where the first frame reaches beyond the picture, browsers make room for it. */
function gifSize(file: Buffer): Size {
  const numberAt = (at: number) => file.readUInt16LE(at)
  const flags = file.readUInt8(10)
  let at = 13 + (flags & 0x80 ? 3 * 2 ** ((flags & 7) + 1) : 0)
  while (file.readUInt8(at) === 0x21) {
    at += 2
    while (file.readUInt8(at)) at += 1 + file.readUInt8(at)
    at++
  }
  return {
    width: Math.max(numberAt(6), numberAt(at + 1) + numberAt(at + 5)),
    height: Math.max(numberAt(8), numberAt(at + 3) + numberAt(at + 7)),
  }
}

function webpSize(file: Buffer): Size {
  const kind = file.toString('latin1', 12, 16)
  if (kind === 'VP8X')
    return { width: 1 + file.readUIntLE(24, 3), height: 1 + file.readUIntLE(27, 3) }
  if (kind === 'VP8 ')
    return { width: file.readUInt16LE(26) & 0x3fff, height: file.readUInt16LE(28) & 0x3fff }
  if (kind !== 'VP8L') throw new Error('No WebP')
  const bits = file.readUInt32LE(21)
  return { width: 1 + (bits & 0x3fff), height: 1 + ((bits >> 14) & 0x3fff) }
}
