/*
 * Turns the service's record of a mod into the form that the editor works on. The plain texts come
 * from the record itself, the rest from its source, which is parsed, normalized and then read part
 * by part. Each reader takes unknown values and puts a default where one doesn't fit, so a damaged
 * source still opens. The whole source stays in sourceBase, from which a save starts.
 */
import type { AuthorMod } from '../../client/authorMods'
import { asFinite, asText, isRecord, listOf, recordOf } from '../../client/values'
import { normalizeCanonicalSource, type ModSource } from '../../source/document'
import { appearanceFromSource } from '../style/presets'
import {
  emptyForm,
  FORM_TEXTS,
  MOST_CARD_FIELDS,
  MOST_PARAMS,
  newCardField,
  safeMax,
  type CardField,
  type ModEditorForm,
  type ParamRow,
} from './form'

export function readForm(mod: AuthorMod): ModEditorForm {
  const form = emptyForm()
  for (const name of FORM_TEXTS) form[name] = asText(mod[name])
  form.category = mod.category ?? ''
  // The parts from the source come last, to replace the empty ones of emptyForm.
  return { ...form, ...readSource(parseSource(mod.sourceJson)) }
}

/** A stored source that can't be read counts as empty. */
export function parseSource(source: unknown): ModSource {
  if (typeof source !== 'string') return normalizeCanonicalSource(source)
  try {
    // Normalizing stands inside the try as well, so an error from it also leads to the empty
    // source.
    return normalizeCanonicalSource(JSON.parse(source))
  } catch {
    return normalizeCanonicalSource({})
  }
}

/** The part of the form that a source holds. */
export function readSource(source: ModSource) {
  // Card and appearance are both read from this record, as style and template lie within the card.
  const card = recordOf(source.card)
  return {
    sourceBase: source,
    industryFields: source.industryFields,
    importMeta: isRecord(source.importMeta) ? source.importMeta : null,
    importedWorldBookEntries: [],
    card: {
      enabled: card.enabled === true,
      title: asText(card.title),
      fields: listOf(card.fields).slice(0, MOST_CARD_FIELDS).map(readCardField),
    },
    appearance: appearanceFromSource(card),
    params: listOf(source.params).slice(0, MOST_PARAMS).map(readParam),
  }
}

const types = ['progress', 'tag', 'text', 'choice'] as const

function readCardField(value: unknown): CardField {
  // newCardField is spread first for its fresh id; the members after it replace its defaults. A
  // type that isn't in the list, such as 'dial', becomes 'text'.
  const { label, type, rule, max, send } = recordOf(value)
  return {
    ...newCardField(),
    label: asText(label),
    rule: asText(rule),
    send: asText(send),
    type: types.find((one) => one === type) ?? 'text',
    max: safeMax(max),
  }
}

function readParam(value: unknown, index: number): ParamRow {
  const sent = recordOf(value)
  // A stored 0 is kept, since only null and undefined give way to the default before the number is
  // checked.
  const numberOr = (number: unknown, other: number) => asFinite(number ?? other) ?? other
  return {
    ...(sent as ParamRow),
    _key: asText(sent.id) || `loaded-${index}`,
    label: asText(sent.label),
    desc: asText(sent.desc),
    options: listOf(sent.options).map((option) => asText(option)),
    min: numberOr(sent.min, 0),
    max: numberOr(sent.max, 100),
    maxLen: numberOr(sent.maxLen, 20),
    default: (sent.default as ParamRow['default']) ?? '',
  }
}
