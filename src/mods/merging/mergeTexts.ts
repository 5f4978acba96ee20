import { changesBetween, mostEdits } from './changes'

/** Lines that merged by themselves, or both sides of a contradiction. */
type MergedLines = { lines: string[] } | { mine: string[]; theirs: string[] }

const linesOf = (text: string) => (text ? text.replaceAll('\r\n', '\n').split('\n') : [])

/** Where each line of one text stands in another one, if it is there still. */
function placesIn(before: string[], after: string[], edits: { left: number }) {
  const places: (number | undefined)[] = []
  let place = 0
  // Hundreds of texts take no longer than a few. Time is no measure, since whoever applies a plan
  // merges once more, and has to find the same places.
  const most = Math.min(mostEdits, edits.left)
  const changes = changesBetween(before, after, most)
  edits.left -= Math.min(most, changes.filter(({ kind }) => kind !== 'equal').length)
  for (const { kind } of changes) {
    if (kind !== 'added') places.push(kind === 'equal' ? place : undefined)
    if (kind !== 'removed') place++
  }
  return places
}

/**
 * Two changes of one text, put together line by line. Between the lines that all three have, what
 * only one side changed is taken.
 */
export function mergeTexts(base: string, mine: string, theirs: string, edits = { left: 2000 }) {
  const [before, own, proposed] = [linesOf(base), linesOf(mine), linesOf(theirs)]
  const ownPlaces = placesIn(before, own, edits)
  const proposedPlaces = placesIn(before, proposed, edits)
  ownPlaces.push(own.length)
  proposedPlaces.push(proposed.length)
  const merged: MergedLines[] = []
  const done = { base: 0, own: 0, proposed: 0 }

  ownPlaces.forEach((ownPlace, index) => {
    const proposedPlace = proposedPlaces[index]
    if (ownPlace === undefined || proposedPlace === undefined) return
    const between = mergeLines(
      before.slice(done.base, index),
      own.slice(done.own, ownPlace),
      proposed.slice(done.proposed, proposedPlace),
    )
    for (const part of [between, { lines: before.slice(index, index + 1) }]) {
      const last = merged.at(-1)
      if (!('lines' in part)) merged.push(part)
      else if (last && 'lines' in last) last.lines.push(...part.lines)
      else if (part.lines.length) merged.push(part)
    }
    Object.assign(done, { base: index + 1, own: ownPlace + 1, proposed: proposedPlace + 1 })
  })
  return merged
}

function mergeLines(base: string[], mine: string[], theirs: string[]): MergedLines {
  const isSame = (one: string[], other: string[]) =>
    one.length === other.length && one.every((line, index) => line === other[index])
  if (isSame(mine, base)) return { lines: theirs }
  return isSame(theirs, base) || isSame(mine, theirs) ? { lines: mine } : { mine, theirs }
}
