/*
 * Makes and changes the rows in which an author describes parameters. New rows, examples and
 * changes of type all start from `newParam`, while the helpers for options change a row in place
 * and keep its default in step with them.
 */
import { t } from '@/i18n'
import type { ParamRow } from '../form/form'

type ParamType = ParamRow['type']

/**
 * Only ever counts up, so a key isn't given out again when its row is removed.
 */
let rowCount = 0

export function newParam(type: ParamType = 'number'): ParamRow {
  return {
    _key: `param-${++rowCount}`,
    label: '',
    desc: '',
    type,
    min: 0,
    max: 100,
    maxLen: 20,
    options: ['', ''],
    default: type === 'number' ? 0 : '',
  }
}

/** A parameter that shows what one can be. Its texts are the author's from then on. */
export function exampleParam(type: ParamType): ParamRow {
  const row = newParam(type)
  if (type === 'number')
    return {
      ...row,
      label: t('mod.author.params.example.number'),
      desc: t('mod.author.params.example.numberDesc'),
      default: 30,
    }
  if (type === 'text-short')
    return {
      ...row,
      label: t('mod.author.params.example.text'),
      desc: t('mod.author.params.example.textDesc'),
    }
  // Serves as both an option and the default, which must be the same text to match.
  const standard = t('mod.author.params.example.standard')
  return {
    ...row,
    label: t('mod.author.params.example.enum'),
    desc: t('mod.author.params.example.enumDesc'),
    options: [t('mod.author.params.example.slow'), standard, t('mod.author.params.example.fast')],
    default: standard,
  }
}

/** Another type begins with its own limits; the name and what players were told stay. */
export const withType = ({ id, _key, label, desc }: ParamRow, type: ParamType): ParamRow => ({
  ...newParam(type),
  ...(id && { id }),
  _key,
  label,
  desc,
})

export function renameOption(row: ParamRow, index: number, text: string) {
  // Compared before the option is overwritten: if "slow" is the default and becomes "calm", the
  // default follows.
  if (row.default === row.options[index]) row.default = text
  row.options[index] = text
}

export function removeOption(row: ParamRow, index: number) {
  const [removed] = row.options.splice(index, 1)
  // A removed default passes to the first option left, or to an empty text when none is.
  if (row.default === removed) row.default = row.options[0] ?? ''
}
