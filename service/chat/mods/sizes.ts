/*
 * Breaks down how much of a prompt the mods take, for each mod and in sum. Each mod is split into
 * the same parts that the prompt is made of, and each part is measured by itself. All totals are
 * then added up from these details, so they agree with them.
 */
import { withPercents } from '@/chat/session/breakdown/percent'
import { noSize, sumSizes, type ModDetail, type Size } from '@/chat/session/breakdown/report'
import { textsOf } from '../../mods/textsOf'
import { remarksOn, partsOfMod, sizeOf } from './partsOfMod'
import type { ActiveMod } from './activeMod'

/** What the mods took of a prompt, together and one by one. Callers check that it adds up. */
export function sizesOfMods(mods: readonly ActiveMod[]) {
  // With no mods, both remarks are empty and there is no detail to carry them.
  const shared = Object.values(remarksOn(mods.map((active) => partsOfMod(active))))
  // What is told once for all mods counts as the first one's.
  const details = withPercents(
    mods.map((active, index) => detailOf(active, index ? noSize() : sumSizes(shared.map(sizeOf)))),
  )
  // Adds up one part over all mods, such as the main prompts alone.
  const sumOf = (part: (detail: Omit<ModDetail, 'percent'>) => Size) => sumSizes(details.map(part))
  return {
    ...sumSizes(details),
    sourceCount: details.length,
    totalDetailCount: details.length,
    detailsAvailable: true,
    details,
    positions: {
      mainPrompt: sumOf(({ positions }) => positions.mainPrompt),
      prefixRules: sumOf(({ positions }) => positions.prefixRules),
      suffixRules: sumOf(({ positions }) => positions.suffixRules),
    },
    runtimeSupport: sumOf(({ runtimeSupport }) => runtimeSupport),
    sharedOverhead: sumOf(({ sharedOverhead }) => sharedOverhead),
  }
}

/**
 * The remarks' size comes from the caller, since one mod alone can't tell whether it is the first.
 */
function detailOf(active: ActiveMod, sharedOverhead: Size): Omit<ModDetail, 'percent'> {
  const { mainPrompt, prefixRules, suffixRules, cardRules, block } = partsOfMod(active)
  const positions = {
    mainPrompt: sizeOf(mainPrompt),
    prefixRules: sizeOf(prefixRules),
    suffixRules: sizeOf(suffixRules),
  }
  // Card rules and block exist for the card's sake and are counted here, outside the positions, so
  // that the mod's sum below holds each part once.
  const support = sumSizes([cardRules, block].map(sizeOf))
  const { name, nameEn = '', nameJa = '', nameKo = '' } = textsOf(active.mod)
  return {
    modId: active.mod.modId,
    enabledVersion: active.version,
    name,
    nameEn,
    nameJa,
    nameKo,
    ...sumSizes([...Object.values(positions), support, sharedOverhead]),
    positions,
    runtimeSupport: support,
    sharedOverhead,
  }
}
