import { asText, isRecord, recordOf } from '../client/values'
import type { Choice } from '../contributions/mergePlan'
import { isSame, namesIn } from '@/ui/drafts/draftContent'
import { mergeTexts } from './mergeTexts'

/** Both sides have changed one place, each in its own way. Of a text these are the lines in question. */
export interface Contradiction {
  /** The members that lead there. Entries of a list stand under their names. */
  place: readonly string[]
  mine: unknown
  theirs: unknown
}

export interface Settlement {
  choice: Choice
  /** Written by hand. It outlasts another choice. */
  customText?: string
}

export type Settle = (contradiction: Contradiction) => Settlement

/**
 * Two changes of one value, put together: texts line by line, records by their members, lists by
 * their entries. `settle` decides where both sides contradict one another.
 */
export const mergeValues = (base: unknown, mine: unknown, theirs: unknown, settle: Settle) =>
  merge({ base, mine, theirs }, { settle, place: [], edits: { left: 10_000 } })

interface Sides<Value = unknown> {
  base: unknown
  mine: Value
  theirs: Value
}

interface Way {
  settle: Settle
  place: readonly string[]
  /** Lines that the texts may yet differ in. */
  edits: { left: number }
}

const into = (way: Way, name: string): Way => ({ ...way, place: [...way.place, name] })

function merge({ base, mine, theirs }: Sides, way: Way): unknown {
  if (isSame(mine, base)) return theirs
  if (isSame(theirs, base) || isSame(mine, theirs)) return mine
  // What one side has removed stays where the other one went on with it.
  if (mine === undefined || theirs === undefined) return mine ?? theirs
  if (typeof mine === 'string' && typeof theirs === 'string')
    return mergeLines({ base, mine, theirs }, way)
  if (Array.isArray(mine) && Array.isArray(theirs)) return mergeLists({ base, mine, theirs }, way)
  if (isRecord(mine) && isRecord(theirs)) return mergeRecords({ base, mine, theirs }, way)
  return settleValue({ base, mine, theirs }, way)
}

function mergeLines({ base, mine, theirs }: Sides<string>, { settle, place, edits }: Way) {
  const lines = mergeTexts(asText(base), mine, theirs, edits).flatMap((part) => {
    if ('lines' in part) return part.lines
    const [own, other] = [part.mine.join('\n'), part.theirs.join('\n')]
    const { choice, customText = '' } = settle({ place, mine: own, theirs: other })
    if (choice === 'custom') return [customText]
    return [...(choice === 'theirs' ? [] : part.mine), ...(choice === 'mine' ? [] : part.theirs)]
  })
  return lines.join('\n')
}

/** Of two numbers, say, there is no way to keep both. */
function settleValue({ mine, theirs }: Sides, { settle, place }: Way): unknown {
  const { choice, customText = '' } = settle({ place, mine, theirs })
  if (choice !== 'custom') return choice === 'theirs' ? theirs : mine
  const isNumber = typeof mine === 'number' && customText.trim() && Number.isFinite(+customText)
  return isNumber ? Number(customText) : customText
}

function mergeRecords({ base, mine, theirs }: Sides<Record<string, unknown>>, way: Way) {
  const before = recordOf(base)
  const members = namesIn(mine, theirs).map((name) => {
    const sides = { base: before[name], mine: mine[name], theirs: theirs[name] }
    return [name, merge(sides, into(way, name))] as const
  })
  return Object.fromEntries(members.filter(([, member]) => member !== undefined))
}

function mergeLists({ base, mine, theirs }: Sides<unknown[]>, way: Way): unknown[] {
  const before = entriesOf(Array.isArray(base) ? base : [])
  const [own, other] = [entriesOf(mine, [...before.keys()]), entriesOf(theirs, [...before.keys()])]
  // The order is that of whoever has changed it.
  const isOrderKept = isSame([...own.keys()], [...before.keys()])
  const names = new Set(
    isOrderKept ? [...other.keys(), ...own.keys()] : [...own.keys(), ...other.keys()],
  )
  return [...names]
    .map((name) => {
      const sides = { base: before.get(name), mine: own.get(name), theirs: other.get(name) }
      const known = nameOf(sides.mine ?? sides.theirs)
      return merge(sides, known ? into(way, known) : way)
    })
    .filter((entry) => entry !== undefined)
}

function nameOf(entry: unknown): string {
  const { label, plan } = recordOf(entry)
  return asText(label) || asText(plan)
}

/**
 * Entries by their names, or by all that they say. Two of one name are counted, and one that took
 * the place of a `former` one goes by that name.
 */
function entriesOf(list: unknown[], former: string[] = []): Map<string, unknown> {
  const met = new Map<string, number>()
  const names = list.map((entry) => {
    const name = nameOf(entry) || JSON.stringify(entry)
    met.set(name, (met.get(name) ?? 0) + 1)
    return `${met.get(name)} ${name}`
  })
  const [known, present] = [new Set(former), new Set(names)]
  const entries = names.map((name, index) => {
    const replaced = former[index]
    const isRenamed = replaced !== undefined && !known.has(name) && !present.has(replaced)
    return [isRenamed ? replaced : name, list[index]] as const
  })
  return new Map(entries)
}
