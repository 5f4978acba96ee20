const sideTag = 0x112
/** Nothing shorter can tell a side. */
const shortest = 22

/** Leaves of Exif only which side is up, and answers how long that is. */
export function onlySide(exif: Buffer): number {
  if (exif.length < shortest) return 0
  const isIntel = exif[0] === 0x49
  const numberAt = (at: number, size: 2 | 4) => {
    if (at + size > exif.length) return 0
    return isIntel ? exif.readUIntLE(at, size) : exif.readUIntBE(at, size)
  }
  const start = numberAt(4, 4)
  const end = Math.min(exif.length, start + 2 + 12 * numberAt(start, 2))
  for (let at = start + 2; at + 12 <= end; at += 12)
    if (numberAt(at, 2) === sideTag) {
      exif.copyWithin(10, at, at + 12)
      exif.write(isIntel ? 'II*\0\x08\0\0\0\x01\0' : 'MM\0*\0\0\0\x08\0\x01', 'latin1')
      exif.fill(0, 22)
      return exif.length < 26 ? shortest : 26
    }
  return 0
}
