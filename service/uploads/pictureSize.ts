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
  'image/avif': avifSize,
}

const pixelsIn = ({ width, height }: Size) => width * height
const largestOf = (sizes: Size[]): Size =>
  sizes.reduce((one, other) => (pixelsIn(one) < pixelsIn(other) ? other : one))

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

/** Where the first frame is larger than the picture, browsers make room for it. */
function gifSize(file: Buffer): Size {
  const sizeAt = (at: number) => ({
    width: file.readUInt16LE(at),
    height: file.readUInt16LE(at + 2),
  })
  const flags = file.readUInt8(10)
  let at = 13 + (flags & 0x80 ? 3 * 2 ** ((flags & 7) + 1) : 0)
  while (file.readUInt8(at) === 0x21) {
    at += 2
    while (file.readUInt8(at)) at += 1 + file.readUInt8(at)
    at++
  }
  return largestOf([sizeAt(6), sizeAt(at + 5)])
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

/** It may be put together from several pictures, or be a film. Each tells its size. */
function avifSize(file: Buffer): Size {
  const sizes: Size[] = []
  for (let rest = file; rest.length;) {
    const size = Math.max(8, rest.readUInt32BE() || rest.length)
    const box = rest.subarray(0, size)
    rest = rest.subarray(size)
    const name = box.toString('latin1', 4, 8)
    if (name === 'meta')
      for (const one of placesOf('ispe', box))
        sizes.push({ width: box.readUInt32BE(one + 8), height: box.readUInt32BE(one + 12) })
    if (name === 'moov')
      for (const one of placesOf('av01', box))
        sizes.push({ width: box.readUInt16BE(one + 28), height: box.readUInt16BE(one + 30) })
  }
  return largestOf(sizes)
}

function* placesOf(name: string, box: Buffer) {
  for (let at = 0; (at = box.indexOf(name, at + 1)) > 0;) yield at
}
