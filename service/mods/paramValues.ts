import type { ParamValue, ParamValues } from '@/mods'
import type { LocaleCode } from '@/i18n'
import { wordsIn, type Words } from '../frame/words'
import type { ModVersion } from './mod'

type Param = NonNullable<ModVersion['source']['params']>[number]

const paramsOf = ({ source }: ModVersion): readonly Param[] => source.params ?? []

/** A choice is stored in the same words, whatever language it was made in. */
const stored = (words: Words) => wordsIn('en', words)

const saysSo = (words: Words, value: ParamValue) =>
  (typeof words === 'string' ? [words] : Object.values(words)).includes(String(value))

/** The value as it is stored; nothing when the parameter can't have it. */
function acceptedBy(param: Param, value: unknown): ParamValue | undefined {
  const { type, options = [], min = 0, max = 0, maxLen = 0 } = param
  if (type === 'number')
    return Number.isInteger(value) && Number(value) >= min && Number(value) <= max
      ? Number(value)
      : undefined
  if (typeof value !== 'string') return undefined
  if (type === 'text-short') return [...value].length <= maxLen ? value : undefined
  const chosen = options.find((option) => saysSo(option, value))
  return chosen && stored(chosen)
}

/** The values to store, and which of them the mod can't have. */
export function checkValues(version: ModVersion, sent: Record<string, unknown>) {
  const values: ParamValues = {}
  const errors: { paramId: string; code: string }[] = []
  for (const [paramId, value] of Object.entries(sent)) {
    const param = paramsOf(version).find(({ id }) => id === paramId)
    const accepted = param && acceptedBy(param, value)
    if (accepted === undefined) errors.push({ paramId, code: 'invalid_param_value' })
    else values[paramId] = accepted
  }
  return { values, errors }
}

/** What was set and is still offered, in the language of the menus. */
export function shownValues(language: LocaleCode, version: ModVersion, set: ParamValues) {
  // An author may call a setting anything, `constructor` too.
  const shown: ParamValues = Object.create(null)
  for (const param of paramsOf(version)) {
    const { id, type, options = [] } = param
    const value = acceptedBy(param, set[id])
    if (value === undefined) continue
    const chosen = type === 'enum' && options.find((option) => saysSo(option, value))
    shown[id] = chosen ? wordsIn(language, chosen) : value
  }
  return shown
}

/** Older mods offer longer choices. */
const longestValue = 100

/** Every value that counts: what was set, else the default. */
export function valuesIn(language: LocaleCode, version: ModVersion, set: ParamValues): ParamValues {
  const shown = shownValues(language, version, set)
  const values = paramsOf(version).map(({ id, default: initial }) => {
    const value = shown[id] ?? initial
    return [id, typeof value === 'number' ? value : wordsIn(language, value, longestValue)]
  })
  return Object.fromEntries(values)
}

/** What becomes of a user's settings when the mod moves to another version. */
export function carryOver(before: ModVersion, after: ModVersion, set: ParamValues) {
  const values: ParamValues = {}
  const counts = { preserved: 0, reset: 0, removed: 0 }
  for (const { id, default: initial } of paramsOf(before)) {
    const next = paramsOf(after).find((param) => param.id === id)
    const value = set[id] ?? (typeof initial === 'number' ? initial : stored(initial as Words))
    const accepted = next && acceptedBy(next, value)
    if (!next) counts.removed++
    else if (accepted === undefined) counts.reset++
    else {
      counts.preserved++
      if (id in set) values[id] = accepted
    }
  }
  return { values, counts }
}
