import { keepFlac } from './flac'
import type { Kept } from './Kept'
import { nameOf } from './names'

const [tag, flac] = [nameOf('ID3\0') >> 8, nameOf('fLaC')]

/** Tags stand before the sound, behind it, and between recordings that were joined. */
export function keepMpeg(file: Buffer, view: DataView, kept: Kept) {
  let start = 0
  while (view.getUint32(start) >> 8 === tag) start += 10 + tagSize(view.getUint32(start + 6))
  if (view.getUint32(start) === flac) return keepFlac(file, view, kept, start)
  let heard = start
  for (let at = start; at < file.length;) {
    const end = at + frameSize(file, at)
    // A tag may hold what looks like one frame, but not like two.
    const isSound = end > at && (at === heard || frameSize(file, end) > 0)
    if (isSound) kept.add(at, (heard = end))
    at = isSound ? end : at + 1
  }
  // Older kinds, which few players know.
  if (heard === start) kept.add(start, file.length)
}

/** Seven bits of each byte count. */
const tagSize = (size: number) =>
  (size & 0x7f) + ((size & 0x7f00) >> 1) + ((size & 0x7f0000) >> 2) + ((size & 0x7f000000) >> 3)

const kbits = [32, 40, 48, 56, 64, 80, 96, 112, 128, 160, 192, 224, 256, 320]
const lowKbits = [8, 16, 24, 32, 40, 48, 56, 64, 80, 96, 112, 128, 144, 160]
const rates = [44.1, 48, 32]

/** Of MP3 and AAC. What is no frame has none. */
function frameSize(file: Buffer, at: number): number {
  if (file[at] !== 0xff || at + 6 > file.length) return 0
  const [kind, sound] = [file[at + 1]!, file[at + 2]!]
  if ((kind & 0xf6) === 0xf0) return (file.readUInt32BE(at + 2) >> 5) & 0x1fff
  if ((kind & 0xe6) !== 0xe2) return 0
  const version = (kind >> 3) & 3
  const kbit = (version === 3 ? kbits : lowKbits)[(sound >> 4) - 1]
  const rate = rates[(sound >> 2) & 3]
  if (!kbit || !rate) return 0
  return Math.floor(((version ? 144 : 288) * kbit) / rate) + ((sound >> 1) & 1)
}
