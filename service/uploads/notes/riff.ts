import { onlySide } from './exif'
import type { Kept } from './Kept'
import { nameOf, namesOf } from './names'

const pictures = ['VP8X', 'VP8 ', 'VP8L', 'ALPH', 'ANIM', 'ANMF', 'ICCP']
const seen = namesOf(...pictures, 'fmt ', 'fact', 'data')
const [head, sound] = [nameOf('VP8X'), nameOf('data')]
const hasXmp = 4

/** WebP and WAV are built alike: each part is four letters, a length, and so many bytes. */
export function keepRiff(file: Buffer, view: DataView, kept: Kept) {
  // Browsers go by the first.
  let exif = nameOf('EXIF')
  let whole = 4
  kept.add(0, 12)
  for (let at = 12, next; at + 8 <= file.length; at = next) {
    const name = view.getUint32(at)
    // A recorder that was interrupted has not written how much it heard.
    const size = view.getUint32(at + 4, true) || (name === sound ? file.length : 0)
    next = at + 8 + size + (size % 2)
    let end = seen.has(name) ? next : at
    if (name === head) view.setUint8(at + 8, view.getUint8(at + 8) & ~hasXmp)
    if (name === exif) {
      exif = -1
      end = at + 8 + onlySide(file.subarray(at + 8, next))
      view.setUint32(at + 4, end - at - 8, true)
    }
    if (end > at) kept.add(at, end)
    whole += end - at
  }
  view.setUint32(4, Math.min(whole, 2 ** 32 - 1), true)
}
