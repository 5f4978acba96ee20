import { withoutModBlocks } from '@/mods'
import { introductions, partsOfMod, type ActiveMod } from '../mods/partsOfMod'
import type { Section } from './prompt'
import { lastValues } from './stateBlocks'
import type { Task } from './writer'

export const beforeTalk = (mods: readonly ActiveMod[]): Section[] =>
  mods
    .map((active) => partsOfMod(active))
    .flatMap(({ mainPrompt, prefixRules }) => [
      { key: 'mod', text: mainPrompt },
      { key: 'mod', text: prefixRules },
    ])

/** The last that a model reads is what it keeps to best. It must not take it for the user’s words. */
export function afterTalk(task: Task): Section[] {
  const parts = (task.mods ?? []).map((active) => partsOfMod(active, lastValues(active, task)))
  const { toRules, toBlocks } = introductions(parts)
  const rules = parts.map(({ suffixRules }) => suffixRules)
  const blocks = parts.map(({ runtimeSupport }) => runtimeSupport)
  const told: Section[] = [toRules, ...rules, toBlocks, ...blocks].map((text) => ({
    key: 'mod',
    text,
    ...(text === toRules && { isAside: true }),
  }))
  return told.filter(({ text }) => text)
}

/** A mod that was switched off is forgotten. Its blocks would only invite new ones. */
export const rememberedWith = (mods: readonly ActiveMod[], text: string) =>
  withoutModBlocks(
    text,
    mods.map(({ mod }) => mod.modId),
  )
