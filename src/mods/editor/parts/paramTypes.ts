/*
 * Names the types of a parameter and lists them in the order of `labels`; a type without a label
 * reads as short text.
 */
import { t } from '@/i18n'
import type { ParamRow } from '../form/form'

const labels = {
  enum: 'mod.author.params.typeEnum',
  number: 'mod.author.params.typeNumber',
  'text-short': 'mod.author.params.typeText',
} as const satisfies Record<ParamRow['type'], string>

export const paramTypes = Object.keys(labels) as ParamRow['type'][]

export const typeLabel = (type: ParamRow['type']) => t(labels[type] ?? labels['text-short'])
