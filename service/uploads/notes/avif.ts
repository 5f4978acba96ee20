import type { Kept } from './Kept'
import { nameOf, namesOf } from './names'

const containers = namesOf('moov', 'trak')
const [index, iinf, iloc, idat] = [nameOf('meta'), nameOf('iinf'), nameOf('iloc'), nameOf('idat')]
const inFile = ['ftyp', 'mdat', 'mvhd', 'mvex', 'tkhd', 'edts', 'tref', 'mdia']
const inIndex = ['hdlr', 'pitm', 'iprp', 'iref', 'grpl', 'dinf']
const seen = namesOf(...inFile, ...inIndex)
const notes = namesOf('Exif', 'mime', 'uri ')

interface Box {
  name: number
  start: number
  end: number
}

type Empty = (start: number, end: number) => void

/**
 * Each of its boxes is a length, four letters, and bytes or other boxes. An index tells how far from
 * the file's beginning pictures and notes lie. So notes are emptied, and nothing moves.
 */
export function keepAvif(file: Buffer, view: DataView, kept: Kept) {
  kept.add(0, file.length)
  // However many notes it names, they have no more room than the file.
  let room = file.length
  const empty: Empty = (start, end) => {
    for (let at = start; at < end && at < file.length; at++) {
      if (!room--) throw new Error('Its notes lie within each other')
      file[at] = 0
    }
  }
  for (let at = 0; at < file.length;) {
    const { name, start, end } = boxAt(view, at, file.length)
    const isContainer = containers.has(name)
    if (name === index) emptyNotes(view, start + 4, end, empty)
    else if (!isContainer && !seen.has(name)) empty(start, end)
    at = isContainer ? start : end
  }
}

/** It ends where the one around it does: otherwise many could each lead through the whole file. */
function boxAt(view: DataView, at: number, limit: number): Box {
  const short = view.getUint32(at) || limit
  const name = view.getUint32(at + 4)
  const [head, size] = short === 1 ? [16, view.getUint32(at + 12)] : [8, short]
  const end = Math.min(limit, at + Math.max(head, size))
  return { name, start: at + head, end }
}

function emptyNotes(view: DataView, from: number, to: number, empty: Empty) {
  let kinds: Box | undefined
  let places: Box | undefined
  let data = 0
  for (let at = from; at < to;) {
    const box = boxAt(view, at, to)
    if (box.name === iinf) kinds = box
    else if (box.name === iloc) places = box
    else if (box.name === idat) data = box.start
    else if (!seen.has(box.name)) empty(box.start, box.end)
    at = box.end
  }
  if (kinds && places) emptyPlaces(view, places, data, notesIn(view, kinds), empty)
}

/** The numbers of what isn't a picture. */
function notesIn(view: DataView, kinds: Box): Set<number> {
  const found = new Set<number>()
  for (let at = kinds.start + (view.getUint8(kinds.start) ? 8 : 6); at < kinds.end;) {
    const { start, end } = boxAt(view, at, kinds.end)
    if (notes.has(view.getUint32(start + 8))) found.add(view.getUint16(start + 4))
    at = end
  }
  return found
}

function emptyPlaces(view: DataView, places: Box, data: number, ids: Set<number>, empty: Empty) {
  let at = places.start + 4
  const take = (size: number) => {
    at += size
    return size && (size === 2 ? view.getUint16(at - 2) : view.getUint32(at - 4))
  }
  const hasMethods = view.getUint8(places.start) > 0
  const sizes = take(2)
  const [offset, length, base, number] = [12, 8, 4, 0].map((shift) => (sizes >> shift) & 15)
  if (!length) return
  take(2)
  while (at < places.end) {
    const id = take(2)
    const isInData = hasMethods && take(2) === 1
    take(2)
    const origin = take(base!) + (isInData ? data : 0)
    for (let parts = take(2); parts-- && at < places.end;) {
      if (hasMethods) take(number!)
      const start = origin + take(offset!)
      const end = start + take(length)
      if (ids.has(id)) empty(start, end)
    }
  }
}
