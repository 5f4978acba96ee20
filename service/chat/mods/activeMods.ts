/*
 * Picks the mods that take part in a role's replies. Those switched on and in force are brought
 * into the user's language with their settings, then measured one after another against what the
 * context budget leaves for mods.
 */
import type { LocaleCode } from '@/i18n'
import { withEditorTexts } from '../../mods/editorTexts'
import { sourceIn, versionOf } from '../../mods/mod'
import { valuesIn } from '../../mods/paramValues'
import { isInForce } from '../../mods/right'
import { modsOn } from '../../mods/roleMod'
import type { Store } from '../../store/store'
import { contextBudget } from './contextBudget'
import { sizeOfMod } from './partsOfMod'
import type { ActiveMod } from './activeMod'

/** Mods that no longer fit into the context wait until others make room. */
export function activeMods(
  store: Store,
  accountId: string,
  roleId: string,
  language: LocaleCode,
): ActiveMod[] {
  let left = contextBudget(store, accountId, roleId).mods
  return modsOn(store, accountId, roleId)
    .filter(({ entry, right }) => entry.enabled && isInForce(right))
    .map(({ entry, mod }) => {
      const version = versionOf(mod, entry.version)
      return {
        mod,
        version: version.version,
        source: withEditorTexts(sourceIn(language, version)),
        values: valuesIn(language, version, entry.paramsValue),
      }
    })
    .filter((mod) => {
      // Room goes in the order of modsOn, and a mod too large doesn't stop later ones: with 1000
      // tokens left, sizes 800, 300 and 200 keep the first and the third.
      const { estimatedTokens } = sizeOfMod(mod)
      if (estimatedTokens > left) return false
      left -= estimatedTokens
      return true
    })
}
