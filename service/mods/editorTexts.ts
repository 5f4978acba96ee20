import { asFinite } from '@/mods/client/values'
import { shortened } from '../frame/words'
import type { SpokenSource } from './mod'

const longestName = 32
const longestRule = 200

/**
 * A source whose texts are as long as the editor takes them: prompts repeat them, and older mods and
 * packages bring longer ones.
 */
export const withEditorTexts = <Source extends SpokenSource>(source: Source): Source => ({
  ...source,
  ...(source.card && { card: cardOf(source.card) }),
  ...(source.params && { params: source.params.map(paramOf) }),
})

const cardOf = (card: NonNullable<SpokenSource['card']>) => ({
  ...card,
  title: short(card.title, longestName),
  fields: (card.fields ?? []).map((field) => ({
    ...field,
    label: short(field.label, longestName),
    rule: short(field.rule, longestRule),
    max: asFinite(field.max),
    ...(field.send && { send: short(field.send, longestRule) }),
  })),
})

const paramOf = (param: NonNullable<SpokenSource['params']>[number]) => ({
  ...param,
  label: short(param.label, longestName),
  ...(param.type === 'enum' && {
    default: short(param.default, longestName),
    options: [...new Set(param.options?.map((option) => short(option, longestName)))],
  }),
})

/** Sources may hold anything where only the app looks. */
const short = <Value>(value: Value, longest: number) =>
  typeof value === 'string' ? shortened(value, longest) : value
