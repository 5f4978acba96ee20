import type { Kept } from './Kept'

/** Players need the first of its blocks, which has one size, and the sound behind them. */
export function keepFlac(file: Buffer, view: DataView, kept: Kept, start = 0) {
  const first = start + 4
  let sound = first
  for (let isLast = false; !isLast;) {
    const head = view.getUint32(sound)
    isLast = head >= 0x80000000
    sound += 4 + (head & 0xffffff)
  }
  // Now it is the last one, too.
  view.setUint8(first, 0x80)
  kept.add(start, first + 38)
  const tag = file.length - 128
  kept.add(sound, file.toString('latin1', tag, tag + 3) === 'TAG' ? tag : file.length)
}
