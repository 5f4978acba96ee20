/*
 * Checks withoutNotes on tiny files that are put together as text, where each character becomes
 * one byte. The helpers build the parts of each format, and the first table sets a file full of
 * notes beside what must be left of it. Each file is then cut at many lengths, and the secret may
 * not show up in any result. The second table fills large files with repeated parts, to bound
 * memory and time.
 */
import { expect, test } from 'vitest'
import { withoutNotes } from './withoutNotes'

const secret = 'Elm Street 12'

const bytes = (text: string) => Buffer.from(text, 'latin1')
/**
 * Four bytes, highest first. Only the last one is filled, so this holds for numbers up to 255; low
 * has the same limit.
 */
const long = (number: number) => bytes('\0\0\0\0').fill(number, 3).toString('latin1')
const low = (number: number) => `${String.fromCharCode(number)}\0\0\0`

/** Which side is up, behind a phone's name and before a place. */
const intel = `II*\0${low(8)}\x02\0\x0f\x01\x02\0${low(14)}${low(38)}\x12\x01\x03\0${low(1)}${low(6)}${low(0)}${secret}`
/**
 * The secret begins at byte 38: 8 of head, 2 for the count, two entries of 12, and 4 zeros. The
 * first entry points there.
 */
const motorola = `MM\0*${long(8)}\0\x02\x01\x0f\0\x02${long(14)}${long(38)}\x01\x12\0\x03${long(1)}\0\x06\0\0${long(0)}${secret}`
/**
 * 26 bytes: onlySide moves the entry from byte 22 to byte 10, sets the count to 1 and clears what
 * follows.
 */
const intelSide = `II*\0${low(8)}\x01\0\x12\x01\x03\0${low(1)}${low(6)}${low(0)}`
const motorolaSide = `MM\0*${long(8)}\0\x01\x01\x12\0\x03${long(1)}\0\x06\0\0${long(0)}`

/**
 * The length counts its own two bytes: 'scan' gives 6.
 */
const segment = (marker: string, text: string) =>
  `\xff${marker}\0${String.fromCharCode(text.length + 2)}${text}`
const profile =
  segment('\xe2', 'ICC_PROFILE\0\x01\x02one') + segment('\xe2', 'ICC_PROFILE\0\x02\x02two')
/**
 * Neither FF 00 nor FF D0 may end the scan, or the c behind them would be lost.
 */
const scan = `${segment('\xda', 'scan')}a\xff\0b\xff\xd0c`
const jpeg = (exif: string, notes = '') =>
  `\xff\xd8${segment('\xe0', 'JFIF\0')}${notes}${segment('\xe1', `Exif\0\0${exif}`)}${profile}${notes}${scan}${notes}${scan}\xff\xd9`
/**
 * The first character is the marker. E1 and E2 also mark parts that stay, so here the name has to
 * decide.
 */
const inJpeg = ['\xe1http://ns', '\xe2MPF\0', '\xed', '\xfe'].map((kind) =>
  segment(kind[0]!, kind.slice(1) + secret),
)

const chunk = (name: string, text = '', sum = long(0)) => long(text.length) + name + text + sum
const png = (exif: string, notes = '') =>
  `\x89PNG\r\n\x1a\n${chunk('IHDR', 'size')}${exif}${notes}${chunk('acTL')}${chunk('iCCP', 'p3')}${chunk('IDAT', 'dots')}${notes}${chunk('IEND')}`

const block = (label: string, text: string) =>
  `!${label}${String.fromCharCode(text.length)}${text}\0`
/**
 * The flags 80 announce a table of 3 * 2 = 6 bytes, '!,!,!,'. They look like the beginnings of
 * parts, so a reader that didn't skip them would go astray.
 */
const gif = (notes = '') =>
  `GIF89a\x01\0\x01\0\x80\0\0!,!,!,${notes}${block('\xff', 'NETSCAPE2.0')}${notes}${block('\xf9', 'time')},\0\0\0\0\x01\0\x01\0\0\x02\x02ab\0${notes};`

const part = (name: string, text: string) =>
  name + low(text.length) + text + (text.length % 2 ? '\0' : '')
const riff = (text: string) => `RIFF${low(text.length)}${text}`

/**
 * 32 kbit at 44.1 kHz: 144 * 32 / 44.1 is 104 rounded down, which is 4 bytes of head and 100 dots.
 */
const frame = `\xff\xfb\x10\0${'.'.repeat(100)}`
const id3 = `ID3\x04\0\0${long(secret.length)}${secret}`
const flacBlock = (kind: string, text: string) => kind + long(text.length).slice(1) + text

const box = (name: string, text: string) => long(text.length + 8) + name + text
/** Its list of places names the last part of the file. */
const avif = (note: string) => {
  const kinds = box('iinf', `${long(0)}\0\x01${box('infe', `\x02\0\0\0\0\x07\0\0Exif\0`)}`)
  // The note lies at 101: 12 for ftyp, 77 for meta, 8 for the head of mdat and 4 for the dots. Any
  // change to the boxes before it moves this number.
  const places = `${long(0)}\x44\0\0\x01\0\x07\0\0\0\x01${long(101)}${long(note.length)}`
  const index = box('meta', long(0) + kinds + box('iloc', places))
  return box('ftyp', 'avif') + index + box('mdat', `dots${note}`) + box('uuid', note)
}

test.each([
  ['JPEG', jpeg(intel, inJpeg.join('')) + jpeg(motorola) + secret, jpeg(intelSide)],
  ['JPEG of another phone', jpeg(motorola), jpeg(motorolaSide)],
  [
    'JPEG with an Exif too short for a side',
    jpeg(`I\x01\0\x12${low(1)}\0\0\0\0\0\0\0`),
    jpeg('').replace(segment('\xe1', 'Exif\0\0'), ''),
  ],
  [
    'PNG',
    png(chunk('eXIf', motorola), chunk('tEXt', secret) + chunk('iTXt', secret)) + secret,
    png(chunk('eXIf', motorolaSide, '\xd6\x67\x4b\x69')),
  ],
  ['GIF', gif(block('\xfe', secret) + block('\xff', `XMP DataXMP${secret}`)) + secret, gif()],
  [
    'WebP',
    riff(
      `WEBP${part('VP8X', '\x0c')}${part('ANMF', 'dots')}${part('EXIF', intel)}${part('XMP ', secret)}`,
    ),
    riff(`WEBP${part('VP8X', '\x08')}${part('ANMF', 'dots')}${part('EXIF', intelSide)}`),
  ],
  ['AVIF', avif(secret.repeat(9)), avif('\0'.repeat(9 * secret.length))],
  [
    'WAV',
    riff(
      `WAVE${part('bext', secret)}${part('fmt ', 'kind')}${part('data', 'sound')}${part('LIST', secret)}`,
    ),
    riff(`WAVE${part('fmt ', 'kind')}${part('data', 'sound')}`),
  ],
  [
    'MP3',
    id3 + frame + frame + id3 + frame + frame + `APETAGEX${secret}TAG${secret}`,
    frame.repeat(4),
  ],
  [
    'FLAC',
    `fLaC${flacBlock('\0', '.'.repeat(34))}${flacBlock('\x84', secret)}sound`,
    `fLaC${flacBlock('\x80', '.'.repeat(34))}sound`,
  ],
])('of a %s stays what is seen or heard, also where it breaks off', (_, file, shown) => {
  expect(withoutNotes(bytes(file)).toString('latin1')).toBe(shown)
  // Each round needs a new Buffer, as withoutNotes overwrites the one it gets. From 16 bytes on,
  // formatOf has all that it looks at.
  for (let end = 16; end < file.length; end++)
    expect(withoutNotes(bytes(file.slice(0, end))).toString('latin1')).not.toContain(secret)
})

/** Its list names more notes than it has room for. */
const index = box(
  'meta',
  long(0) + box('iinf', `${long(0)}\xff\xff`) + box('iloc', long(0) + long(0)),
)

test.each([
  ['JPEG of fill bytes', jpeg(''), '\xff'],
  ['PNG of empty chunks', png(''), chunk('tEXt')],
  ['AVIF of such indexes', box('ftyp', 'avif'.padEnd(index.length - 8)), index],
])('a %s takes no memory but its own, and not long', (_, head, rest) => {
  const file = Buffer.alloc(4 * 2 ** 20, bytes(rest))
  // The repeated parts must line up behind the head. In the PNG the chunk that is cut off ends at
  // 36, three times the 12 bytes of an empty chunk; the ftyp box is padded to the length of one
  // index.
  file.write(head.slice(0, 33), 'latin1')
  const begin = performance.now()
  // The same ArrayBuffer shows that the result is a view of the file's memory and not a copy.
  expect(withoutNotes(file).buffer).toBe(file.buffer)
  expect(performance.now() - begin).toBeLessThan(5000)
})
