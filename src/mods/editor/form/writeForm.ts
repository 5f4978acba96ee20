/*
 * Turns the edited form back into what the service stores. sourceData lays the form's parts over
 * sourceBase, and writeCore adds the trimmed texts and the category and packs the source as JSON.
 * Row keys and card ids are left out on the way, and each field or parameter keeps only the
 * members that its type uses.
 */
import { buildCanonicalSource, type ModCardField, type ModSource } from '../../source/document'
import { isRecord } from '../../client/values'
import type { ModParam } from '../../source/params'
import type { Appearance } from '../style/presets'
import { FORM_TEXTS, safeMax, type CardField, type ModEditorForm, type ParamRow } from './form'

/** What players can choose: no blank, and nothing twice. */
export const optionsOf = ({ options }: ParamRow): string[] => [
  ...new Set(options.map((option) => option.trim()).filter(Boolean)),
]

/** The document that the service keeps. */
export function sourceData(form: ModEditorForm): ModSource {
  // The order in the object below matters: sourceBase goes first, so that the form's card and
  // parameters win over the loaded ones. An importMeta of null adds nothing, and one in sourceBase
  // then stays.
  const { card, appearance, params, importMeta, sourceBase, industryFields } = form
  const written = {
    ...sourceBase,
    card: {
      enabled: card.enabled,
      title: card.title.trim(),
      fields: card.fields.map(writeCardField),
      ...writeAppearance(appearance),
    },
    params: params.map(writeParam),
    ...(isRecord(importMeta) && { importMeta }),
  }
  return buildCanonicalSource(written, industryFields)
}

/**
 * A max typed for a progress bar is dropped once the field has another type, and send is kept for
 * a choice only.
 */
const writeCardField = ({ label, type, rule, max, send }: CardField): ModCardField => ({
  label: label.trim(),
  type,
  rule: rule.trim(),
  ...(type === 'progress' && { max: safeMax(max) }),
  ...(type === 'choice' && { send: send.trim() }),
})

/**
 * The default look, classic with gold, is left out. If either differs, both are written: neon with
 * gold gives a style with both members. Blank html gives no template, but other html is kept
 * untrimmed.
 */
const writeAppearance = ({ preset, accent, html }: Appearance) => ({
  ...((preset !== 'classic' || accent !== 'gold') && { style: { preset, accent } }),
  ...(html.trim() && { template: { html } }),
})

/**
 * A row without an id is written without one, not with an empty one.
 */
export function writeParam(row: ParamRow): ModParam {
  const { id, label, desc, type, min, max, maxLen } = row
  const written = {
    ...(id && { id }),
    label: label.trim(),
    desc: desc.trim(),
    type,
  } as ModParam
  if (type === 'number')
    return { ...written, default: Number(row.default), min: Number(min), max: Number(max) }
  // The default is trimmed like the options, so 'Slow ' still equals the option 'Slow'.
  if (type === 'enum')
    return { ...written, default: String(row.default).trim(), options: optionsOf(row) }
  // Types other than number and enum end here as text. Its default isn't trimmed.
  return { ...written, default: String(row.default ?? ''), maxLen: Number(maxLen) }
}

/** What a save sends of the mod itself, without its pictures. */
export const writeCore = (form: ModEditorForm) => ({
  ...Object.fromEntries(FORM_TEXTS.map((name) => [name, form[name].trim()])),
  category: form.category,
  sourceJson: JSON.stringify(sourceData(form)),
})
