import { estimatePromptTokens } from '@/chat/session/breakdown/estimate'
import { sumSizes, type Size } from '@/chat/session/breakdown/report'
import { withoutModBlocks } from '@/mods'
import type { ActiveMod } from '../mods/activeMods'
import type { Section } from './prompt'

/** What a model reads of one mod, by its place in the prompt. */
export function partsOfMod({ mod, source, values }: ActiveMod) {
  const { mainPrompt, prefixRules, suffixRules } = source.industryFields
  const chosen = (source.params ?? []).map(({ id, label }) => `${label}: ${values[id]}`)
  return {
    mainPrompt: [filled(mainPrompt, values), ...chosen].filter(Boolean).join('\n'),
    prefixRules: filled(prefixRules, values),
    suffixRules: filled(suffixRules, values),
    /** How the mod gets its card. */
    runtimeSupport: cardRule(mod.modId, source.card, values),
  }
}

/** Rules may name what the user has set. */
export const filled = (text: string, values: ActiveMod['values']) =>
  text.replace(/\{([\w-]+)\}/g, (whole, id: string) =>
    Object.hasOwn(values, id) ? String(values[id]) : whole,
  )

function cardRule(modId: string, card: ActiveMod['source']['card'], values: ActiveMod['values']) {
  if (!card?.enabled) return ''
  const fields = card.fields.map(({ label, type, rule, max, send }) => ({
    label: filled(label, values),
    type,
    value: `<${filled(rule, values)}>`,
    ...(max && { max }),
    ...(send && { send }),
  }))
  const block = blockOf(modId, { title: filled(card.title, values), fields })
  return `End every reply with this block, each <…> replaced by its value, and nothing after it:\n${block}`
}

export const blockOf = (modId: string, data: object) =>
  `\`\`\`velmmod:${modId}\n${JSON.stringify(data)}\n\`\`\``

export const beforeTalk = (mods: readonly ActiveMod[]): Section[] =>
  mods.map(partsOfMod).flatMap(({ mainPrompt, prefixRules }) => [
    { key: 'mod', text: mainPrompt },
    { key: 'mod', text: prefixRules },
  ])

/** The last that a model reads is what it keeps to best. */
export const afterTalk = (mods: readonly ActiveMod[]): Section[] =>
  mods
    .map(partsOfMod)
    .flatMap(({ suffixRules, runtimeSupport }): Section[] => [
      { key: 'mod', text: suffixRules },
      { key: 'mod', text: runtimeSupport },
    ])
    .filter(({ text }) => text)

/** A mod that was switched off is forgotten. Its blocks would only invite new ones. */
export const rememberedWith = (mods: readonly ActiveMod[], text: string) =>
  withoutModBlocks(
    text,
    mods.map(({ mod }) => mod.modId),
  )

export const sizeOf = (text: string): Size => ({
  charCount: [...text].length,
  estimatedTokens: estimatePromptTokens(text),
})

export const sizeOfMod = (mod: ActiveMod): Size =>
  sumSizes(Object.values(partsOfMod(mod)).map(sizeOf))
