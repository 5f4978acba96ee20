import { randomUUID } from 'node:crypto'
import {
  normalizeCanonicalSource,
  validateIndustryFields,
  type ModCardField,
  type ModSource,
} from '@/mods/source/document'
import { asText } from '@/mods/client/values'
import { isValidModParam, type ModParam } from '@/mods/source/params'
import { fail } from '../../frame/failure'
import { isRecord, jsonOf, recordUpTo, textUpTo } from '../../frame/fields'
import { badFields } from '../../frame/texts'
import { withEditorTexts } from '../editorTexts'

const mostFields = 12
const mostParams = 8
const fieldTypes = ['progress', 'tag', 'text', 'choice'] as const

/** A source as JSON text, with the rules, the card and its look. */
export const sourceText = textUpTo(200_000)

/** A source as an author sends it. What this service doesn't know stays in it. */
export function readSource(json: string, before: readonly ModParam[] = []): ModSource {
  const sent = normalizeCanonicalSource(parse(json))
  if (Object.keys(validateIndustryFields(sent.industryFields)).length) fail(400, badFields)
  const params = keepIds(listOf(sent.params), before)
  if (params.length > mostParams || !params.every(isValidModParam)) fail(400, badFields)
  return withEditorTexts({ ...sent, ...(sent.card && { card: readCard(sent.card) }), params })
}

const parse = jsonOf(recordUpTo(2 ** 22))

const listOf = <Item>(value: Item[] | undefined): Item[] =>
  Array.isArray(value) ? value.filter(isRecord) : []

/** Every reply reads the card, so nothing in it may be of another kind. */
function readCard(card: NonNullable<ModSource['card']>) {
  const fields = listOf(card.fields).slice(0, mostFields)
  return { ...card, title: asText(card.title), fields: fields.map(readField) }
}

const readField = (field: ModCardField): ModCardField => ({
  ...field,
  label: asText(field.label),
  rule: asText(field.rule),
  type: fieldTypes.find((type) => type === field.type) ?? 'text',
})

/**
 * The editor sends new parameters without an id, and again after their first save. Those that it
 * has sent before keep theirs, or players would lose what they set.
 */
function keepIds(sent: ModParam[], before: readonly ModParam[]): ModParam[] {
  const taken = new Set(sent.map(({ id }) => id).filter(Boolean))
  const claim = (param: ModParam, isSame: (old: ModParam, index: number) => boolean) => {
    const old = before.find((one, index) => !taken.has(one.id) && isSame(one, index))
    if (old) taken.add(old.id)
    return old ? { ...param, id: old.id } : param
  }
  return sent
    .map((param) =>
      param.id
        ? param
        : claim(param, ({ label, type }) => label === param.label && type === param.type),
    )
    .map((param, place) =>
      param.id ? param : claim(param, ({ type }, index) => index === place && type === param.type),
    )
    .map((param) => (param.id ? param : { ...param, id: `p-${randomUUID().slice(0, 8)}` }))
}
