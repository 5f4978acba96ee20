import { onlySide } from './exif'
import type { Kept } from './Kept'
import { nameOf, namesOf } from './names'

const pixels = ['IHDR', 'PLTE', 'tRNS', 'IDAT', 'IEND', 'acTL', 'fcTL', 'fdAT']
const colours = ['gAMA', 'cHRM', 'sRGB', 'iCCP', 'cICP', 'sBIT', 'mDCV', 'cLLI']
const seen = namesOf(...pixels, ...colours)
const last = nameOf('IEND')

/** Each of its parts is a length, four letters, so many bytes, and their checksum. */
export function keepPng(file: Buffer, view: DataView, kept: Kept) {
  // Browsers go by the first.
  let exif = nameOf('eXIf')
  kept.add(0, 8)
  for (let at = 8, name = 0, next; name !== last; at = next) {
    next = at + 12 + view.getUint32(at)
    name = view.getUint32(at + 4)
    if (seen.has(name)) kept.add(at, next)
    if (name !== exif) continue
    exif = -1
    const length = onlySide(file.subarray(at + 8, next - 4))
    const end = at + 8 + length
    view.setUint32(at, length)
    view.setUint32(end, checksum(file.subarray(at + 4, end)))
    if (length) kept.add(at, end + 4)
  }
}

/** Node has one only since 20.15 and 22.2. */
function checksum(bytes: Buffer): number {
  let sum = -1
  for (const byte of bytes) {
    sum ^= byte
    for (let bit = 0; bit < 8; bit++) sum = (sum >>> 1) ^ (sum & 1 ? 0xedb88320 : 0)
  }
  return ~sum >>> 0
}
