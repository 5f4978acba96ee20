import { extractVelmmodBlocks, type ModSource } from '@/mods'
import { isRecord } from '../../frame/fields'
import { randomOf } from '../../content/random'
import { numberIn } from '../../model/numberIn'
import type { ActiveMod } from './activeMod'

type Card = NonNullable<ModSource['card']>
type Rule = Card['fields'][number]
type Value = string | number
/** What a block says of each field of its card, as far as it can be read. */
export type Values = (Value | undefined)[]

const longestQuote = 40

/** Letters that values may add: a rule can name them thousands of times. */
const mostFilled = 10_000

/** Rules may name what the user has set. */
export function filled(text: string, values: ActiveMod['values']): string {
  let left = mostFilled
  return text.replace(/\{([\w-]+)\}/g, (whole, id: string) => {
    if (!Object.hasOwn(values, id)) return whole
    const value = String(values[id])
    left -= value.length
    return left < 0 ? '' : value
  })
}

export const openingOf = (modId: string) => `\`\`\`velmmod:${modId}\n`

export const blockOf = (modId: string, data: object) =>
  `${openingOf(modId)}${JSON.stringify(data)}\n\`\`\``

export const cardsIn = (text: string, modId: string) => extractVelmmodBlocks(text, [modId]).cards

/** Models rename, reorder and leave out fields, write "45/100", or repeat a rule in place of a value. */
export function valuesIn({ source, values }: ActiveMod, data: unknown): Values {
  const told = isRecord(data) && Array.isArray(data.fields) ? data.fields.filter(isRecord) : []
  return (source.card?.fields ?? []).map(({ label, type, max = 100 }, index) => {
    const field = told.find((one) => one.label === filled(label, values)) ?? told[index]
    if (type !== 'progress') return textIn(field?.value)
    const number = numberIn(field?.value)
    return number && Math.min(max, Math.max(0, number))
  })
}

function textIn(value: unknown): Value | undefined {
  if (typeof value === 'number') return value
  const text = typeof value === 'string' ? value.trim() : ''
  return text && text !== unknownYet && !/^<.*>$/s.test(text) ? text : undefined
}

/** Stands where only the story can tell a value. */
const unknownYet = '…'

/** The card with these values. A field without one stands as at the beginning. */
export const standingCard = (active: ActiveMod, before: Values = []) =>
  cardWith(active, (field, index) => before[index] ?? valueAfter(field, undefined, () => 0))

/**
 * What comes next without a model, by the plain forms of a rule: numbers to begin with and to change
 * by, or a list of choices.
 */
export function nextCard(
  active: ActiveMod,
  { before, reply, variation }: { before: Values; reply: string; variation: string },
) {
  const random = randomOf(`${variation} ${active.mod.modId}`)
  return cardWith(active, (field, index) =>
    valueAfter(field, before[index], random, quoteOf(reply)),
  )
}

function cardWith(
  { source, values }: ActiveMod,
  valueOf: (field: Rule, index: number) => Value,
): object {
  const { title = '', fields = [] } = source.card ?? {}
  return {
    title: filled(title, values),
    fields: fields.map((field, index) => {
      const { label, type, rule, max, send } = field
      return {
        label: filled(label, values),
        type,
        value: valueOf({ ...field, rule: filled(rule, values) }, index),
        ...(max && { max }),
        ...(send && { send }),
      }
    }),
  }
}

const valueAfter = (field: Rule, before: unknown, random: () => number, quote = unknownYet) =>
  field.type === 'progress'
    ? nextNumber(field, before, random)
    : (nextChoice(field.rule, before, random) ?? quote)

function nextNumber({ rule, max = 100 }: Rule, before: unknown, random: () => number): number {
  const [start = max / 2, step = max / 10] = (rule.match(/\d+/g) ?? []).map(Number)
  if (typeof before !== 'number') return Math.min(max, start)
  const change = Math.round((random() * 2 - 1) * step) || 1
  return Math.min(max, Math.max(0, before + change))
}

/** "How it feels: calm / wary / glad", "Such as: 23:10 / 00:45" */
function nextChoice(rule: string, before: unknown, random: () => number): string | undefined {
  const listed = rule
    .split(/(?<!\d):|:(?!\d)|：/)
    .slice(1)
    .at(-1)
  const choices = listed?.split(/\s\/\s/).map((choice) => choice.trim().replace(/[.。]$/, ''))
  const fresh = choices?.filter((choice) => choice !== before)
  return fresh?.[Math.floor(random() * fresh.length)] ?? choices?.[0]
}

const quoteOf = (reply: string) =>
  reply
    .slice(0, 2000)
    .replace(/<[^<>]*>|[*_#>]/g, '')
    .trim()
    .split(/[\n.。!?！？]/)[0]!
    .slice(0, longestQuote)
