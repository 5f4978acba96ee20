import { withoutModBlocks } from '@/mods'
import { partsOfMod, type ActiveMod } from '../mods/partsOfMod'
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
  const rules = parts.flatMap(({ suffixRules }) => suffixRules || [])
  const blocks = parts.flatMap(({ runtimeSupport }) => runtimeSupport || [])
  if (!rules.length && !blocks.length) return []
  const texts = [aside, ...rules, ...(blocks.length ? [belowReply, ...blocks] : [])]
  return texts.map((text) => ({ key: 'mod', text }))
}

const aside = '---\n(These are rules for the reply, not words of the user.)'
const belowReply =
  'End the reply with each of the blocks below, from ``` to ```. They show how things stood before this reply: bring the values up to date, as the lines above each block say.'

/** A mod that was switched off is forgotten. Its blocks would only invite new ones. */
export const rememberedWith = (mods: readonly ActiveMod[], text: string) =>
  withoutModBlocks(
    text,
    mods.map(({ mod }) => mod.modId),
  )
