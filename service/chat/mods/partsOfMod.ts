import { estimatePromptTokens } from '@/chat/session/breakdown/estimate'
import { sumSizes, type Size } from '@/chat/session/breakdown/report'
import type { ParamValues } from '@/mods'
import type { Mod, SpokenSource } from '../../mods/mod'
import { blockOf, filled, standingCard, type Values } from './stateCard'

/** A mod that takes part in the replies, with what its user has set. */
export interface ActiveMod {
  mod: Mod
  version: string
  source: SpokenSource
  values: ParamValues
}

/** What a model reads of one mod, by its place in the prompt. */
export function partsOfMod(active: ActiveMod, before?: Values) {
  const { source, values } = active
  const { mainPrompt, prefixRules, suffixRules } = source.industryFields
  const chosen = (source.params ?? []).map(({ id, label }) => `${label}: ${values[id]}`)
  return {
    mainPrompt: [filled(mainPrompt, values), ...chosen].filter(Boolean).join('\n'),
    prefixRules: filled(prefixRules, values),
    suffixRules: filled(suffixRules, values),
    /** How the mod gets its card. */
    runtimeSupport: cardRule(active, before),
  }
}

/** Models copy what they see, so the block is a whole one: as it last stood, or begins. */
function cardRule(active: ActiveMod, before?: Values): string {
  const { mod, source, values } = active
  if (!source.card?.enabled) return ''
  const rules = source.card.fields.map(
    ({ label, rule }) => `${filled(label, values)}: ${filled(rule, values)}`,
  )
  return [...rules, blockOf(mod.modId, standingCard(active, before))].join('\n')
}

export const sizeOf = (text: string): Size => ({
  charCount: [...text].length,
  estimatedTokens: estimatePromptTokens(text),
})

export const sizeOfMod = (mod: ActiveMod): Size =>
  sumSizes(Object.values(partsOfMod(mod)).map(sizeOf))
