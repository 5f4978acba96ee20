import { withoutModBlocks } from '@/mods'
import { partsOfMod, type ActiveMod } from '../mods/partsOfMod'
import type { Section } from './prompt'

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
