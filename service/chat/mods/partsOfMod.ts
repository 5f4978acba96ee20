import { estimatePromptTokens } from '@/chat/session/breakdown/estimate'
import { sumSizes, type Size } from '@/chat/session/breakdown/report'
import type { ParamValues } from '@/mods'
import type { Mod, SpokenSource } from '../../mods/mod'

/** A mod that takes part in the replies, with what its user has set. */
export interface ActiveMod {
  mod: Mod
  version: string
  source: SpokenSource
  values: ParamValues
}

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

export const sizeOf = (text: string): Size => ({
  charCount: [...text].length,
  estimatedTokens: estimatePromptTokens(text),
})

export const sizeOfMod = (mod: ActiveMod): Size =>
  sumSizes(Object.values(partsOfMod(mod)).map(sizeOf))
