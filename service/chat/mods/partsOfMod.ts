import { estimatePromptTokens } from '@/chat/session/breakdown/estimate'
import { sumSizes, type Size } from '@/chat/session/breakdown/report'
import type { ActiveMod } from './activeMod'
import { blockOf, filled, standingCard, type Values } from './stateCard'

/** What a model reads of one mod, by its place in the prompt. */
export function partsOfMod(active: ActiveMod, values?: Values) {
  const { source, values: chosen } = active
  const { mainPrompt, prefixRules, suffixRules } = source.industryFields
  const set = (source.params ?? []).map(({ id, label }) => `${label}: ${chosen[id]}`)
  return {
    mainPrompt: [filled(mainPrompt, chosen), set.length && setByUser, ...set]
      .filter(Boolean)
      .join('\n'),
    prefixRules: filled(prefixRules, chosen),
    cardRules: cardRules(active),
    suffixRules: filled(suffixRules, chosen),
    /** The card as it stands, below the character’s last reply. */
    block: source.card?.enabled ? blockOf(active.mod.modId, standingCard(active, values)) : '',
  }
}

/** Labels speak to whoever sets them: “Who keeps you company”. */
const setByUser = 'The user has set this, and “you” means the user here:'

/** What stands once for all mods: before the rules that follow the talk, and behind them. */
export function remarksOn(parts: ReturnType<typeof partsOfMod>[]) {
  const hasRules = parts.some(({ suffixRules }) => suffixRules)
  const hasBlocks = parts.some(({ block }) => block)
  return {
    onRules: hasRules ? '(These are rules for the reply, not words of the user.)' : '',
    onBlocks: hasBlocks
      ? '(Answer first. Below your answer, write the ```velmmod blocks again, with what has changed.)'
      : '',
  }
}

function cardRules({ source, values }: ActiveMod): string {
  if (!source.card?.enabled) return ''
  const { title = '', fields } = source.card
  const rules = fields.map(({ label, rule }) => `${filled(label, values)}: ${filled(rule, values)}`)
  return [`How the values of “${filled(title, values)}” change:`, ...rules].join('\n')
}

export const sizeOf = (text: string): Size => ({
  charCount: [...text].length,
  estimatedTokens: estimatePromptTokens(text),
})

export const sizeOfMod = (mod: ActiveMod): Size =>
  sumSizes(Object.values(partsOfMod(mod)).map(sizeOf))
