interface Size {
  width: number
  height: number
}

/** How many pixels a PNG or a JPEG has, as its head says. */
export function pictureSize(file: Buffer): Size | undefined {
  if (file.toString('latin1', 0, 4) === '\x89PNG')
    return file.length >= 24
      ? { width: file.readUInt32BE(16), height: file.readUInt32BE(20) }
      : undefined
  return file.toString('latin1', 0, 2) === '\xff\xd8' ? jpegSize(file) : undefined
}

/** The frames that hold the size; the others between C0 and CF are tables. */
const isStartOfFrame = (marker: number) =>
  marker >= 0xc0 && marker <= 0xcf && ![0xc4, 0xc8, 0xcc].includes(marker)

function jpegSize(file: Buffer): Size | undefined {
  let at = 2
  while (at + 9 <= file.length && file[at] === 0xff) {
    if (isStartOfFrame(file[at + 1]!))
      return { width: file.readUInt16BE(at + 7), height: file.readUInt16BE(at + 5) }
    at += 2 + file.readUInt16BE(at + 2)
  }
  return undefined
}
