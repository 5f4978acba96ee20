/*
 * Collects what is wrong with a mod's form as text keys, sorted by the place where each is shown.
 * A key is set only where there is a fault, so an empty object means that these checks found
 * nothing. Parameters are judged row by row, each with faults for its label and its default.
 */
import type { TextKey } from '@/i18n'
import { countCharacters, validateIndustryFields } from '../../source/document'
import { isValidModParam } from '../../source/params'
import { templateErrorKey } from '../style/templateCheck'
import { MOST_CARD_FIELDS, MOST_PARAMS, type ModEditorForm, type ParamRow } from './form'
import { optionsOf, writeParam } from './writeForm'

const longestName = 128

export interface ParamFaults {
  label?: TextKey
  default?: TextKey
}

/** What keeps a form from being saved, by its place. */
export interface FormFaults {
  name?: TextKey
  category?: TextKey
  card?: TextKey
  appearance?: TextKey
  /** By the parameter's place. */
  params?: Record<number, ParamFaults>
  /** Told by the counters of the rules. */
  industry?: true
}

/** Two versions that were merged may have more than either. */
const noRoom: ParamFaults = { label: 'mod.author.params.errFull' }

export function checkForm(form: ModEditorForm): FormFaults {
  const faults: FormFaults = {}
  // Spaces around the name don't count: a name of spaces alone has length 0 and is refused, and
  // 128 characters still pass.
  const nameLength = countCharacters(form.name.trim())
  if (!nameLength || nameLength > longestName) faults.name = 'mod.author.nameInvalid'
  if (!form.category) faults.category = 'mod.author.categoryRequired'
  if (Object.keys(validateIndustryFields(form.industryFields)).length) faults.industry = true
  if (form.card.enabled && !form.card.fields.length) faults.card = 'mod.author.cardFieldsRequired'
  // Counts also while the card is switched off, unlike the demand for at least one field.
  if (form.card.fields.length > MOST_CARD_FIELDS) faults.card = 'mod.author.cardFieldsFull'
  const template = templateErrorKey(form.appearance.html)
  if (template) faults.appearance = template
  // The index is taken before the filter, so a fault in the third row alone gives `{ 2: … }` and
  // stays with its row.
  const params = form.params
    .map((row, index) => [index, index < MOST_PARAMS ? checkParam(row) : noRoom] as const)
    .filter(([, fault]) => Object.keys(fault).length)
  if (params.length) faults.params = Object.fromEntries(params)
  return faults
}

export function checkParam(row: ParamRow): ParamFaults {
  const faults: ParamFaults = {}
  if (!row.label.trim()) faults.label = 'mod.author.params.errLabelRequired'
  const options = optionsOf(row)
  const chosen = String(row.default).trim()
  // The service gives the id and takes nothing that isn't a whole setting.
  const isWhole = isValidModParam({ ...writeParam(row), id: 'new', label: 'new' })
  // With the single option 'a', an empty default or 'a' asks for more options. A default of 'b' is
  // left to the check of the whole setting.
  if (row.type === 'enum' && options.length < 2 && (!chosen || options.includes(chosen)))
    faults.default = 'mod.author.params.errOptionsRequired'
  else if (!isWhole) faults.default = 'mod.author.params.errDefaultRange'
  return faults
}
