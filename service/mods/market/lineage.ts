/*
 * Follows parentModId upwards to name a mod's ancestors, the nearest first, and gathers at most
 * 100 listed mods made directly from it.
 */
import type { Asker } from '../../frame/endpoint'
import { wordsIn } from '../../frame/words'
import { knownMods, knownModsById, type KnownMod } from '../knownMod'
import { isListed } from '../mod'

const mostChildren = 100

/** What a mod was made from, and the newest that were made from it. */
export function lineageOf({ modId, parentModId }: KnownMod, { store, language }: Asker) {
  const byId = knownModsById(store)
  // Also ends the walk when parents form a ring: if A comes from B and B from A, it holds B and A,
  // then stops at B.
  const parents = new Set<KnownMod>()
  let parent = byId.get(parentModId ?? '')
  while (parent && !parents.has(parent)) {
    parents.add(parent)
    parent = byId.get(parent.parentModId ?? '')
  }
  const describe = (mod: KnownMod) => ({
    modId: mod.modId,
    name: wordsIn(language, mod.name),
    available: isListed(mod),
  })
  const ancestors = [...parents].map(describe)
  // Unlisted children are left out, while unlisted ancestors stay, marked as not available.
  const children = knownMods(store).filter((one) => one.parentModId === modId && isListed(one))
  return {
    directParent: ancestors[0] ?? null,
    ancestors,
    descendants: children.slice(0, mostChildren).map(describe),
  }
}
