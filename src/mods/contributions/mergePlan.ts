import { asNumber, asText, listOf, recordOf } from '../client/values'
import { joinParts, type LinePart } from './diffField'

/** From where to where a text differs, in signs as people count them. */
export interface TextSpan {
  start: number
  end: number
}

export interface Conflict {
  type: 'conflict'
  mine: string
  theirs: string
  mineWordSpans: TextSpan[]
  theirsWordSpans: TextSpan[]
}

/** A stretch of a merged text: either it merged by itself, or the author has to choose. */
export type MergeSegment = { type: 'auto'; text: string } | Conflict

export interface MergeField {
  /** The place of the text in the source of the mod. */
  field: string
  /** What the contributor started from. */
  base: string
  theirs: string
  segments: MergeSegment[]
}

/** A proposal beside the text that the author has by now. */
export interface MergePlan {
  /** Nothing of it contradicts the author's text. */
  clean: boolean
  fields: MergeField[]
}

export type Choice = 'mine' | 'theirs' | 'both' | 'custom'

/** How the author settled one conflict. */
export interface Resolution {
  fieldIndex: number
  segmentIndex: number
  choice: Choice
  customText: string
}

export function readMergePlan(payload: unknown): MergePlan {
  const { clean, fields } = recordOf(payload)
  return { clean: clean === true, fields: listOf(fields).map(readField) }
}

function readField(source: unknown): MergeField {
  const { field, base, theirs, segments } = recordOf(source)
  return {
    field: asText(field),
    base: asText(base),
    theirs: asText(theirs),
    // Their places count, so unknown ones stay, as nothing.
    segments: listOf(segments).map(readSegment),
  }
}

function readSegment(source: unknown): MergeSegment {
  const { type, text, mine, theirs, mineWordSpans, theirsWordSpans } = recordOf(source)
  if (type !== 'conflict') return { type: 'auto', text: type === 'auto' ? asText(text) : '' }
  return {
    type,
    mine: asText(mine),
    theirs: asText(theirs),
    mineWordSpans: listOf(mineWordSpans),
    theirsWordSpans: listOf(theirsWordSpans),
  }
}

/** A text in pieces, with those marked that its spans name. */
export function highlightedParts(text: string, spans: readonly TextSpan[]): LinePart[] {
  const signs = [...text]
  if (!signs.length) return [{ text: '', changed: false }]
  const marked = signs.map(() => false)
  for (const span of spans) marked.fill(true, ...placeOf(span, signs.length))
  return joinParts(signs.map((sign, index) => ({ text: sign, changed: marked[index]! })))
}

function placeOf(span: unknown, length: number): [number, number] {
  const { start, end } = recordOf(span)
  const from = Math.min(Math.max(asNumber(start) || 0, 0), length)
  return [from, Math.min(Math.max(asNumber(end) || 0, from), length)]
}
