import { extractVelmmodBlocks, type ModSource } from '@/mods'
import type { ActiveMod } from '../mods/partsOfMod'
import { randomOf } from '../../content/random'
import { blockOf, filled } from '../mods/partsOfMod'
import type { Task } from './writer'

type Card = NonNullable<ModSource['card']>
type Rule = Card['fields'][number]
type Value = string | number

const longestQuote = 40

/**
 * The blocks that a reply lacks, one for each mod with a card. They go on from the last ones, and
 * keep to the plain forms of a rule: numbers to begin with and to change by, or a list of choices.
 */
export function missingBlocks({ mods = [], messages, variation }: Task, reply: string): string {
  const told = messages.filter(({ chatRole }) => chatRole === 'AI').map((one) => one.chatMessage)
  return mods
    .flatMap((active) => {
      const { modId } = active.mod
      const { card } = active.source
      if (!card?.enabled || cardsIn(reply, modId).length) return []
      const last = told.findLast((text) => cardsIn(text, modId).length) ?? ''
      const before = valuesOf(cardsIn(last, modId).at(-1)?.data)
      return `\n\n${blockOf(modId, fillCard(card, active, before, { reply, variation }))}`
    })
    .join('')
}

const cardsIn = (text: string, modId: string) => extractVelmmodBlocks(text, [modId]).cards

function valuesOf(data: { fields?: { value?: Value }[] } = {}): (Value | undefined)[] {
  return Array.isArray(data.fields) ? data.fields.map((field) => field?.value) : []
}

interface Told {
  reply: string
  variation: string
}

function fillCard(card: Card, { mod, values }: ActiveMod, before: unknown[], told: Told) {
  const random = randomOf(`${told.variation} ${mod.modId}`)
  return {
    title: filled(card.title, values),
    fields: card.fields.map((field, index) => {
      const { label, type, max, send } = field
      const rule = filled(field.rule, values)
      const value =
        type === 'progress'
          ? nextNumber({ ...field, rule }, before[index], random)
          : (nextChoice(rule, before[index], random) ?? quoteOf(told.reply))
      return {
        label: filled(label, values),
        type,
        value,
        ...(max && { max }),
        ...(send && { send }),
      }
    }),
  }
}

function nextNumber({ rule, max = 100 }: Rule, before: unknown, random: () => number): number {
  const [start = max / 2, step = max / 10] = (rule.match(/\d+/g) ?? []).map(Number)
  if (typeof before !== 'number') return Math.min(max, start)
  const change = Math.round((random() * 2 - 1) * step) || 1
  return Math.min(max, Math.max(0, before + change))
}

/** "How it feels: calm / wary / glad" */
function nextChoice(rule: string, before: unknown, random: () => number): string | undefined {
  const listed = /[:：]\s*([^:：]+)$/.exec(rule)?.[1]
  const choices = listed?.split(/\s+\/\s+/).map((choice) => choice.replace(/[.。]$/, '').trim())
  const fresh = choices?.filter((choice) => choice !== before)
  return fresh?.[Math.floor(random() * fresh.length)] ?? choices?.[0]
}

const quoteOf = (reply: string) =>
  reply
    .slice(0, 2000)
    .replace(/<[^>]*>|[*_#>]/g, '')
    .trim()
    .split(/[\n.。!?！？]/)[0]!
    .slice(0, longestQuote)
