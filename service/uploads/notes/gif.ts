import type { Kept } from './Kept'
import { namesOf } from './names'

const [extension, image, last] = [0x21, 0x2c, 0x3b]
/** How long a picture stays, and how often all of them are shown. */
const [timing, application] = [0xf9, 0xff]
const loops = namesOf('NETS', 'ANIM')

const tableSize = (flags: number) => (flags & 0x80 ? 3 * 2 ** ((flags & 7) + 1) : 0)

/** Each of its parts ends with pieces that begin with their length, the last of which is empty. */
export function keepGif(file: Buffer, view: DataView, kept: Kept) {
  let at = 13 + tableSize(view.getUint8(10))
  kept.add(0, at)
  for (;;) {
    const start = at
    const kind = view.getUint8(at)
    if (kind === last) return kept.add(at, at + 1)
    if (kind !== image && kind !== extension) return
    at += kind === image ? 11 + tableSize(view.getUint8(at + 9)) : 2
    while (file[at]) at += 1 + file[at]!
    at++
    if (kind === image || isSeen(view, start)) kept.add(start, at)
  }
}

function isSeen(view: DataView, start: number): boolean {
  const label = view.getUint8(start + 1)
  return label === timing || (label === application && loops.has(view.getUint32(start + 3)))
}
