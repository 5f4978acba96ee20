import { partsOfMod, remarksOn } from '../../mods/partsOfMod'
import type { ActiveMod } from '../../mods/activeMod'
import { lastValues } from '../../mods/stateBlocks'
import type { Task } from '../writer'
import type { Section } from './section'

const sectionsOf = (texts: string[]): Section[] =>
  texts.filter(Boolean).map((text) => ({ key: 'mod', text }))

export const beforeTalk = (mods: readonly ActiveMod[]): Section[] =>
  mods
    .map((active) => partsOfMod(active))
    .flatMap(({ mainPrompt, prefixRules, cardRules }) =>
      sectionsOf([mainPrompt, prefixRules, cardRules]),
    )

/** Models copy what they seem to have written before, so the blocks stand below the last reply. */
export const blocksNow = (task: Task): Section[] =>
  sectionsOf((task.mods ?? []).map((active) => partsOfMod(active, lastValues(active, task)).block))

/** What a model reads last, it keeps to best. It must not take these rules for the user’s words. */
export function afterTalk({ mods = [] }: Task): Section[] {
  const parts = mods.map((active) => partsOfMod(active))
  const { onRules, onBlocks } = remarksOn(parts)
  const asideOf = (text: string) =>
    sectionsOf([text]).map((one) => ({ ...one, isAside: true as const }))
  return [
    ...asideOf(onRules),
    ...sectionsOf(parts.map(({ suffixRules }) => suffixRules)),
    ...asideOf(onBlocks),
  ]
}
