import { onlySide } from './exif'
import type { Kept } from './Kept'
import { nameOf } from './names'

const [start, end, scan] = [0xd8, 0xd9, 0xda]
/** Markers from here on hold notes, but for these three, which tell how colours are meant. */
const firstNote = 0xe0
const colours = new Map([
  [0xe0, nameOf('JFIF')],
  [0xe2, nameOf('ICC_')],
  [0xee, nameOf('Adob')],
])

/**
 * Each of its parts is FF, a marker, a length and so many bytes; behind a scan follows the picture
 * itself. Phones put a second picture or a film behind the end of the first.
 */
export function keepJpeg(file: Buffer, view: DataView, kept: Kept) {
  // Browsers go by the first.
  let exif = nameOf('Exif')
  kept.add(0, 2)
  for (let at = markerFrom(file, 2), next; at < file.length; at = markerFrom(file, next)) {
    const marker = view.getUint8(at + 1)
    if (marker === start || marker === end) return kept.add(at, at + 2)
    if (at + 8 > file.length) return
    next = at + 2 + view.getUint16(at + 2)
    if (marker === scan) next = markerFrom(file, next)
    const name = view.getUint32(at + 4)
    if (marker === 0xe1 && name === exif) {
      exif = -1
      const length = onlySide(file.subarray(at + 10, next))
      if (!length) continue
      view.setUint16(at + 2, 8 + length)
      kept.add(at, at + 10 + length)
    } else if (marker < firstNote || colours.get(marker) === name) kept.add(at, next)
  }
}

/** Within a scan, 0 follows an FF of the picture itself, and D0 to D7 count its stretches. */
const isMarker = (byte: number) => byte > 1 && byte < 0xff && (byte & 0xf8) !== 0xd0

/** A loop is the fastest over short ways, and Node's search over long ones. */
function markerFrom(file: Buffer, from: number): number {
  const last = file.length - 1
  for (let at = from; at >= 0 && at < last;)
    if (file[at] !== 0xff) at = at % 16 ? at + 1 : file.indexOf(0xff, at)
    else if (isMarker(file[at + 1]!)) return at
    else at++
  return file.length
}
