import { formatOf, type FileFormat } from '../../uploads/formats'

/**
 * A picture as it is seen, without what its server wrote beside it: many add the prompt, which holds
 * what an author or a chat keeps to itself. A file that breaks off is refused.
 */
export function withoutText(file: Buffer): { format: FileFormat; content: string } {
  const format = formatOf(file, 'image')
  const read = format && readers[format]
  if (!read) throw new Error('its server answers neither a JPEG nor a PNG')
  try {
    return { format, content: Buffer.concat([...read(file)]).toString('base64') }
  } catch {
    throw new Error('its server answers a broken file')
  }
}

const readers: Partial<Record<FileFormat, (file: Buffer) => Generator<Buffer>>> = {
  'image/jpeg': partsOfJpeg,
  'image/png': partsOfPng,
}

/** JFIF's and Adobe's, without which colours change. The other ones between E0 and EF, and FE, hold text. */
const isText = (marker: number) =>
  marker === 0xfe || (marker >= 0xe1 && marker <= 0xef && marker !== 0xee)

function* partsOfJpeg(file: Buffer): Generator<Buffer, void> {
  yield file.subarray(0, 2)
  for (let at = 2; ;) {
    const marker = file.readUInt8(at + 1)
    if (file[at] !== 0xff) throw new Error('No JPEG')
    if (marker === 0xd9) return yield file.subarray(at, at + 2)
    // Any number of FF may stand before a marker.
    let end = marker === 0xff ? at + 1 : at + 2 + file.readUInt16BE(at + 2)
    if (marker === 0xda) end = endOfScan(file, end)
    if (marker !== 0xff && !isText(marker)) yield file.subarray(at, end)
    at = end
  }
}

/** Where the next marker stands. Those within a scan are followed by 0, or count its stretches. */
function endOfScan(file: Buffer, start: number): number {
  for (let at = file.indexOf(0xff, start); at >= 0; at = file.indexOf(0xff, at + 2)) {
    const marker = file.readUInt8(at + 1)
    if (marker && !(marker >= 0xd0 && marker <= 0xd7)) return at
  }
  throw new Error('It breaks off')
}

const seen = ['IHDR', 'PLTE', 'tRNS', 'IDAT', 'IEND']

function* partsOfPng(file: Buffer) {
  yield file.subarray(0, 8)
  for (let at = 8, name = ''; name !== 'IEND';) {
    const end = at + 12 + file.readUInt32BE(at)
    name = file.toString('latin1', at + 4, at + 8)
    if (end > file.length) throw new Error('It breaks off')
    if (seen.includes(name)) yield file.subarray(at, end)
    at = end
  }
}
