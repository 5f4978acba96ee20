/*
 * Merges a proposal into the author's current source by comparing both with the base that the
 * contributor read. planFor shows the result as fields cut into segments, and applyTo runs the
 * same merge again with the author's answers. The two share no stored state: a resolution finds
 * its contradiction purely by field and segment position, so both must visit fields and
 * contradictions in the same order.
 */
import { randomUUID } from 'node:crypto'
import type { MergeField, MergePlan, Resolution } from '@/mods/contributions/mergePlan'
import { conflictOf } from '@/mods/merging/conflict'
import { isSame } from '@/ui/drafts/draftContent'
import { mergeValues, type Contradiction, type Settle } from '@/mods/merging/mergeValues'
import { fail } from '../../frame/failure'
import { badFields } from '../../frame/texts'
import type { SpokenSource } from '../mod'
import type { Contribution } from './contribution'

const rules = ['mainPrompt', 'prefixRules', 'suffixRules'] as const
const fieldNames = [
  ...rules.map((name) => `industryFields.${name}` as const),
  'card',
  'params',
] as const
type FieldName = (typeof fieldNames)[number]

const ruleIn = (name: FieldName) => rules.find((rule) => name === `industryFields.${rule}`)

function valueOf(source: SpokenSource, name: FieldName): unknown {
  const rule = ruleIn(name)
  if (rule) return source.industryFields[rule]
  const value = source[name as 'card' | 'params']
  // An empty list counts as absent, so going from no parameters to [] is not a change.
  return Array.isArray(value) && !value.length ? undefined : value
}

/** Records are shown as the text that an author could read. */
const textOf = (value: unknown): string =>
  typeof value === 'string' ? value : (JSON.stringify(value, undefined, 2) ?? '')

/**
 * The position in this list is the fieldIndex of a resolution. It depends on the proposal alone,
 * so edits by the author don't shift it.
 */
const changedBy = ({ base, proposed }: Contribution) =>
  fieldNames.filter((name) => !isSame(valueOf(base, name), valueOf(proposed, name)))

/** What a proposal changes, merged into the author's text of today. */
const mergeField = (
  { base, proposed }: Contribution,
  mine: SpokenSource,
  name: FieldName,
  settle: Settle,
) => mergeValues(valueOf(base, name), valueOf(mine, name), valueOf(proposed, name), settle)

export function planFor(contribution: Contribution, mine: SpokenSource): MergePlan {
  const fields = changedBy(contribution).map((name) => ({
    field: name,
    base: textOf(valueOf(contribution.base, name)),
    theirs: textOf(valueOf(contribution.proposed, name)),
    segments: segmentsOf(contribution, mine, name),
  }))
  const segments = fields.flatMap((field) => field.segments)
  return { clean: segments.every(({ type }) => type === 'auto'), fields }
}

/** The merged text, with each contradiction where it stands. */
function segmentsOf(
  contribution: Contribution,
  mine: SpokenSource,
  name: FieldName,
): MergeField['segments'] {
  // A random mark won't turn up in the texts themselves, so splitting at it finds just the
  // contradictions.
  const mark = randomUUID()
  const met: Contradiction[] = []
  // Each contradiction leaves its number between two marks. "a", a contradiction and "b" on three
  // lines split into "a\n", "0" and "\nb", so odd pieces are always contradictions.
  const merged = mergeField(contribution, mine, name, (one) => ({
    choice: 'custom',
    customText: `${mark}${met.push(one) - 1}${mark}`,
  }))
  const pieces = textOf(merged).split(mark)
  return pieces.map((piece, index) => {
    // A contradiction has lines of its own.
    if (index % 2 === 0) return { type: 'auto', text: withoutSeams(piece, index, pieces.length) }
    const { mine: own, theirs } = met[Number(piece)]!
    return conflictOf(textOf(own), textOf(theirs), met.length)
  })
}

/**
 * Drops the line breaks that bordered a contradiction: "a\n" before one becomes "a", "\nb" after
 * one becomes "b". The outer ends of the whole text keep theirs.
 */
function withoutSeams(text: string, index: number, count: number) {
  const end = index < count - 1 && text.endsWith('\n') ? -1 : undefined
  return text.slice(index > 0 && text.startsWith('\n') ? 1 : 0, end)
}

/** The author's source with the proposal in it, as the author settled it. */
export function applyTo(
  contribution: Contribution,
  mine: SpokenSource,
  resolutions: Resolution[],
): SpokenSource {
  // The rules are assigned inside a nested object, so without a deep copy the caller's source
  // would change too.
  const source = structuredClone(mine)
  changedBy(contribution).forEach((name, fieldIndex) => {
    // Segments and contradictions take turns.
    let segmentIndex = -1
    const merged = mergeField(contribution, mine, name, () => {
      // Starting at -1, this yields 1, 3, 5 and so on, the odd positions that segmentsOf gives to
      // contradictions.
      segmentIndex += 2
      const isMeant = (one: Resolution) =>
        one.fieldIndex === fieldIndex && one.segmentIndex === segmentIndex
      return resolutions.find(isMeant) ?? fail(400, badFields)
    })
    const rule = ruleIn(name)
    if (rule) source.industryFields[rule] = textOf(merged)
    else Object.assign(source, { [name]: merged })
  })
  return source
}
