import { beginRest, mods } from '../../mods/mod'
import type { Store } from '../../store/store'

/** Of mods that were off the market already, nobody knows since when: they rest from now on. */
export function restMods(store: Store) {
  for (const mod of store.list(mods))
    if (mod.status && mod.publishedAt) store.put(mods, { ...mod, rests: beginRest(mod) })
}
