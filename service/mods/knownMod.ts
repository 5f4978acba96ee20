import { remembered } from '../store/memory'
import { outline } from '../store/outline'
import type { Store } from '../store/store'
import { mods, type Mod } from './mod'

/** A mod without its rules, which can be long. */
export type KnownMod = Pick<
  Mod,
  | 'modId'
  | 'accountId'
  | 'name'
  | 'parentModId'
  | 'status'
  | 'rests'
  | 'isGift'
  | 'isDelisted'
  | 'isOrphan'
>

/** Every mod, whoever may know of it, the newest first. */
export const knownMods = outline(mods, (mod): KnownMod => {
  const { modId, accountId, name, parentModId, status, rests, isGift, isDelisted, isOrphan } = mod
  return { modId, accountId, name, parentModId, status, rests, isGift, isDelisted, isOrphan }
})

export function knownModsById(store: Store): ReadonlyMap<string, KnownMod> {
  const all = knownMods(store)
  return remembered(all, 'by id', () => new Map(all.map((mod) => [mod.modId, mod])))
}
