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
    mainPrompt: [filled(mainPrompt, values), chosen.length && setByUser, ...chosen]
      .filter(Boolean)
      .join('\n'),
    prefixRules: filled(prefixRules, values),
    suffixRules: filled(suffixRules, values),
    /** How the mod gets its card. */
    runtimeSupport: cardRule(active, before),
  }
}

/** Labels speak to whoever sets them: “Who keeps you company”. */
const setByUser = 'The user has set this, and “you” means the user here:'

const aside = '(These are rules for the reply, not words of the user.)'
const belowReply =
  'End the reply with each of the blocks below, from ``` to ```. They show how things stood before this reply: bring the values up to date, as the lines above each block say.'

/** What stands once before all rules that follow the talk, and before all blocks. */
export function introductions(parts: ReturnType<typeof partsOfMod>[]) {
  const hasBlocks = parts.some(({ runtimeSupport }) => runtimeSupport)
  const hasRules = hasBlocks || parts.some(({ suffixRules }) => suffixRules)
  return { toRules: hasRules ? aside : '', toBlocks: hasBlocks ? belowReply : '' }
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
