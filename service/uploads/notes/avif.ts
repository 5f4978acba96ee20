import type { Kept } from './Kept'
import { nameOf, namesOf } from './names'

const containers = namesOf('moov', 'trak')
const [index, iinf, iloc, idat] = [nameOf('meta'), nameOf('iinf'), nameOf('iloc'), nameOf('idat')]
const inFile = ['ftyp', 'mdat', 'mvhd', 'mvex', 'tkhd', 'edts', 'tref', 'mdia']
const inIndex = ['hdlr', 'pitm', 'iprp', 'iref', 'grpl', 'dinf']
const seen = namesOf(...inFile, ...inIndex)
const notes = namesOf('Exif', 'mime', 'uri ')

type Empty = (start: number, end: number) => void

/** Pictures are found by how far they are from its beginning. So notes are emptied, and nothing moves. */
export function keepAvif(file: Buffer, view: DataView, kept: Kept) {
  kept.add(0, file.length)
  // However many notes it names, they have no more room than the file.
  let room = file.length
  const empty: Empty = (start, end) => {
    room -= end - start
    if (room < 0) throw new Error('Its notes lie within each other')
    for (let at = start; at < end; at++) file[at] = 0
  }
  for (let at = 0; at < file.length;) {
    const { name, start, end } = boxAt(view, at)
    const isContainer = containers.has(name)
    if (name === index) emptyNotes(view, start + 4, end, empty)
    else if (!isContainer && !seen.has(name)) empty(start, end)
    at = isContainer ? start : end
  }
}

function boxAt(view: DataView, at: number) {
  const short = view.getUint32(at) || view.byteLength
  const name = view.getUint32(at + 4)
  const [head, size] = short === 1 ? [16, view.getUint32(at + 12)] : [8, short]
  const end = Math.min(view.byteLength, at + Math.max(head, size))
  return { name, start: at + head, end }
}

function emptyNotes(view: DataView, from: number, to: number, empty: Empty) {
  let [kinds, places, data] = [0, 0, 0]
  for (let at = from; at < to;) {
    const { name, start, end } = boxAt(view, at)
    if (name === iinf) kinds = start
    else if (name === iloc) places = start
    else if (name === idat) data = start
    else if (!seen.has(name)) empty(start, end)
    at = end
  }
  if (kinds && places) emptyPlaces(view, places, data, notesIn(view, kinds), empty)
}

/** The numbers of what isn't a picture. */
function notesIn(view: DataView, from: number): Set<number> {
  const found = new Set<number>()
  const isShort = view.getUint8(from) === 0
  let left = isShort ? view.getUint16(from + 4) : view.getUint32(from + 4)
  for (let at = from + (isShort ? 6 : 8); left--;) {
    const { start, end } = boxAt(view, at)
    if (notes.has(view.getUint32(start + 8))) found.add(view.getUint16(start + 4))
    at = end
  }
  return found
}

function emptyPlaces(view: DataView, from: number, data: number, ids: Set<number>, empty: Empty) {
  let at = from + 4
  const take = (size: number) => {
    at += size
    return size && (size === 2 ? view.getUint16(at - 2) : view.getUint32(at - 4))
  }
  const hasMethods = view.getUint8(from) > 0
  const sizes = take(2)
  const [offset, length, base, number] = [12, 8, 4, 0].map((shift) => (sizes >> shift) & 15)
  if (!length) return
  for (let items = take(2); items--;) {
    const id = take(2)
    const isInData = hasMethods && take(2) === 1
    take(2)
    const origin = take(base!) + (isInData ? data : 0)
    for (let parts = take(2); parts--;) {
      if (hasMethods) take(number!)
      const start = origin + take(offset!)
      const end = start + take(length)
      if (ids.has(id)) empty(start, end)
    }
  }
}
