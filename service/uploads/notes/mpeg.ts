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
    const end = at + frameSize(view, at)
    // A tag may hold what looks like one frame, but not like two.
    const isSound = end > at && (at === heard || frameSize(view, end) > 0)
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
function frameSize(view: DataView, at: number): number {
  if (at + 6 > view.byteLength) return 0
  const head = view.getUint32(at)
  if (head >>> 20 === 0xfff && !(head & 0x60000)) return (view.getUint32(at + 2) >> 5) & 0x1fff
  if (head >>> 21 !== 0x7ff || (head & 0x60000) !== 0x20000) return 0
  const version = (head >> 19) & 3
  const kbit = (version === 3 ? kbits : lowKbits)[((head >> 12) & 15) - 1]
  const rate = rates[(head >> 10) & 3]
  if (!kbit || !rate) return 0
  return Math.floor(((version ? 144 : 288) * kbit) / rate) + ((head >> 9) & 1)
}
