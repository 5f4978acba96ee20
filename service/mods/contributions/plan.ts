import { changesBetween } from '@/mods/contributions/changes'
import type { MergeField, MergePlan, Resolution, TextSpan } from '@/mods/contributions/mergePlan'
import { fail } from '../../frame/failure'
import { badFields } from '../../frame/texts'
import type { SpokenSource } from '../mod'
import type { Contribution } from './contribution'
import { mergeTexts, type MergedLines } from './merge'

const fieldNames = [
  'industryFields.mainPrompt',
  'industryFields.prefixRules',
  'industryFields.suffixRules',
  'card',
  'params',
] as const
type FieldName = (typeof fieldNames)[number]

/** Records are merged as the text that an author could read. */
function textOf(source: SpokenSource, name: FieldName): string {
  if (name === 'card' || name === 'params') {
    const value = source[name]
    const isEmpty = !value || (Array.isArray(value) && !value.length)
    return isEmpty ? '' : JSON.stringify(value, undefined, 2)
  }
  const [, rules] = name.split('.') as [string, keyof SpokenSource['industryFields']]
  return source.industryFields[rules]
}

/** What a proposal changes, merged into the author's text of today. */
const mergedFields = ({ base, proposed }: Contribution, mine: SpokenSource) =>
  fieldNames
    .map((name) => ({ name, base: textOf(base, name), theirs: textOf(proposed, name) }))
    .filter((field) => field.theirs !== field.base)
    .map((field) => ({
      ...field,
      merged: mergeTexts(field.base, textOf(mine, field.name), field.theirs),
    }))

export function planFor(contribution: Contribution, mine: SpokenSource): MergePlan {
  const fields = mergedFields(contribution, mine)
  return {
    clean: fields.every(({ merged }) => merged.every((part) => 'lines' in part)),
    fields: fields.map(({ name, base, theirs, merged }) => ({
      field: name,
      base,
      theirs,
      segments: merged.map(segmentOf),
    })),
  }
}

function segmentOf(part: MergedLines): MergeField['segments'][number] {
  if ('lines' in part) return { type: 'auto', text: part.lines.join('\n') }
  const [mine, theirs] = [part.mine.join('\n'), part.theirs.join('\n')]
  const changes = changesBetween(wordsOf(mine), wordsOf(theirs))
  const spans = (side: 'removed' | 'added') =>
    spansOf(changes.filter(({ kind }) => kind === 'equal' || kind === side))
  return {
    type: 'conflict',
    mine,
    theirs,
    mineWordSpans: spans('removed'),
    theirsWordSpans: spans('added'),
  }
}

/** Scripts without spaces are compared sign by sign. */
const wordsOf = (text: string) => text.match(/[\p{Script=Latin}\p{N}']+|\s+|./gsu) ?? []

function spansOf(words: ReturnType<typeof changesBetween>): TextSpan[] {
  const spans: TextSpan[] = []
  let at = 0
  for (const { kind, value } of words) {
    const [start, end] = [at, (at += [...value].length)]
    const last = spans.at(-1)
    if (kind === 'equal') continue
    if (last?.end === start) last.end = end
    else spans.push({ start, end })
  }
  return spans
}

/** The author's source with the proposal in it, as the author settled it. */
export function applyTo(
  contribution: Contribution,
  mine: SpokenSource,
  resolutions: Resolution[],
): SpokenSource {
  const source = structuredClone(mine)
  mergedFields(contribution, mine).forEach(({ name, merged }, fieldIndex) => {
    const lines = merged.flatMap((part, segmentIndex) => {
      if ('lines' in part) return part.lines
      const resolution = resolutions.find(
        (one) => one.fieldIndex === fieldIndex && one.segmentIndex === segmentIndex,
      )
      return settled(part, resolution)
    })
    write(source, name, lines.join('\n'))
  })
  return source
}

function settled(
  { mine, theirs }: { mine: string[]; theirs: string[] },
  { choice, customText }: Partial<Resolution> = {},
): string[] {
  if (choice === 'mine') return mine
  if (choice === 'theirs') return theirs
  if (choice === 'both') return [...mine, ...theirs]
  return choice === 'custom' ? [customText ?? ''] : fail(400, badFields)
}

function write(source: SpokenSource, name: FieldName, text: string) {
  if (name === 'card' || name === 'params') {
    source[name] = text ? parse(text) : undefined
    return
  }
  const [, rules] = name.split('.') as [string, keyof SpokenSource['industryFields']]
  source.industryFields[rules] = text
}

function parse(text: string) {
  try {
    return JSON.parse(text)
  } catch {
    return fail(400, badFields)
  }
}
