import { changesBetween, type Change } from '../merging/changes'

/** A piece of a line, and whether the other text has it too. */
export interface LinePart {
  text: string
  changed: boolean
}

export type DiffRow =
  | { type: 'equal'; text: string }
  | { type: 'removed' | 'added'; text: string; parts: LinePart[] }
  /** So many unchanged lines aren't shown. */
  | { type: 'gap'; count: number }

export interface FieldDiff {
  changed: boolean
  rows: DiffRow[]
  addedLines: number
  removedLines: number
}

/** Unchanged lines that are shown on each side of a change. */
const context = 2

/** What a proposal changes in one text, line by line. */
export function diffField(base: unknown, theirs: unknown): FieldDiff {
  const [before, after] = [linesOf(base), linesOf(theirs)]
  if (before.join('\n') === after.join('\n'))
    return { changed: false, rows: [], addedLines: 0, removedLines: 0 }
  const changes = changesBetween(before, after)
  const count = (kind: Change['kind']) => changes.filter((change) => change.kind === kind).length
  return {
    changed: true,
    rows: withGaps(changes.map(rowOf)),
    addedLines: count('added'),
    removedLines: count('removed'),
  }
}

function linesOf(text: unknown): string[] {
  if (typeof text !== 'string' || !text) return []
  return text.replaceAll('\r\n', '\n').replace(/\n$/, '').split('\n')
}

/** A line that takes the place of another one shows which of its characters are new. */
function rowOf({ kind, value: text }: Change, index: number, changes: Change[]): DiffRow {
  if (kind === 'equal') return { type: kind, text }
  const [before, after] = [changes[index - 1], changes[index + 1]]
  if (kind === 'removed' && after?.kind === 'added')
    return { type: kind, text, parts: inlineParts(text, after.value).left }
  if (kind === 'added' && before?.kind === 'removed')
    return { type: kind, text, parts: inlineParts(before.value, text).right }
  return { type: kind, text, parts: [{ text, changed: true }] }
}

function withGaps(rows: DiffRow[]): DiffRow[] {
  const isShown = rows.map((_, index) =>
    rows
      .slice(Math.max(0, index - context), index + context + 1)
      .some(({ type }) => type !== 'equal'),
  )
  const shown: DiffRow[] = []
  rows.forEach((row, index) => {
    const last = shown.at(-1)
    if (isShown[index]) shown.push(row)
    else if (last?.type === 'gap') last.count++
    else shown.push({ type: 'gap', count: 1 })
  })
  return shown
}

/** A line with more other characters than this is another line. */
const mostOthers = 300

/** The characters of two lines, joined where both or only one of them has them. */
export function inlineParts(left: string, right: string): Record<'left' | 'right', LinePart[]> {
  const changes = changesBetween([...left], [...right], mostOthers)
  const without = (kind: Change['kind']) =>
    joinParts(
      changes
        .filter((change) => change.kind !== kind)
        .map(({ kind, value }) => ({ text: value, changed: kind !== 'equal' })),
    )
  return { left: without('added'), right: without('removed') }
}

export function joinParts(pieces: Iterable<LinePart>): LinePart[] {
  const parts: LinePart[] = []
  for (const { text, changed } of pieces) {
    const last = parts.at(-1)
    if (last?.changed === changed) last.text += text
    else parts.push({ text, changed })
  }
  return parts
}
