import { asNumber } from '../../client/values'
import type { ModCategory } from '../../client/vocabulary'
import type { ModCardField, IndustryFields } from '../../source/document'
import type { ImportedEntry } from '../../source/importResult'
import type { ModParam } from '../../source/params'
import { emptyIndustryFields } from '../../source/document'
import { plainAppearance, type Appearance } from '../style/presets'

/** A field of the state card while it is edited. */
export interface CardField extends Required<ModCardField> {
  /** Keeps a row's identity while rows move. Never saved. */
  id: number
}

/** A parameter while it is edited: it has the members of all types, and its type says which count. */
export type ParamRow = Required<Omit<ModParam, 'id'>> & {
  _key: string
  /** The service gives it with the first save. */
  id?: string
}

/** What an author writes of a mod. */
export interface ModEditorForm {
  name: string
  nameEn: string
  nameJa: string
  nameKo: string
  description: string
  descriptionEn: string
  descriptionJa: string
  descriptionKo: string
  icon: string
  category: ModCategory | ''
  card: { enabled: boolean; title: string; fields: CardField[] }
  appearance: Appearance
  params: ParamRow[]
  industryFields: IndustryFields
  /** What the last import of rules reported. */
  importMeta: object | null
  /** From an import of rules, to be stored with the next save. */
  importedWorldBookEntries: ImportedEntry[]
  /** The source as it was loaded or saved: what this editor doesn't know stays in it. */
  sourceBase: object
}

/** The plain texts of a form. */
export const FORM_TEXTS = [
  'name',
  'nameEn',
  'nameJa',
  'nameKo',
  'description',
  'descriptionEn',
  'descriptionJa',
  'descriptionKo',
  'icon',
] as const satisfies (keyof ModEditorForm)[]

export const MOST_CARD_FIELDS = 12
export const MOST_PARAMS = 8

export const emptyForm = (): ModEditorForm => ({
  name: '',
  nameEn: '',
  nameJa: '',
  nameKo: '',
  description: '',
  descriptionEn: '',
  descriptionJa: '',
  descriptionKo: '',
  icon: '',
  category: '',
  card: { enabled: false, title: '', fields: [] },
  appearance: plainAppearance(),
  params: [],
  industryFields: emptyIndustryFields(),
  importMeta: null,
  importedWorldBookEntries: [],
  sourceBase: {},
})

let fieldCount = 0

export const newCardField = (): CardField => ({
  id: ++fieldCount,
  label: '',
  type: 'text',
  rule: '',
  max: 100,
  send: '',
})

/** The upper end of a progress bar. */
export function safeMax(value: unknown): number {
  const max = typeof value === 'string' && !value.trim() ? NaN : asNumber(value)
  return Number.isFinite(max) && max > 0 ? Math.max(1, Math.round(max)) : 100
}

/** Moves a row by some places, unless that leads out of the list. */
export function moveRow<Row>(rows: Row[], from: number, step: number): boolean {
  const to = from + step
  if (to < 0 || to >= rows.length) return false
  rows.splice(to, 0, ...rows.splice(from, 1))
  return true
}
