import type { Asker } from '../frame/endpoint'
import { fail } from '../frame/failure'
import type { Store } from '../store/store'
import { knownMods, knownModsById } from './knownMod'
import { isListed, mods, type Mod } from './mod'
import { modRights, rightTo } from './right'
import { noMod } from './texts'

/** The mod, where this reader may know that there is one: on the market, or among their own. */
export function findMod({ store, account }: Asker, modId: string): Mod | undefined {
  const mod = anyMod(store, modId)
  const isOpen = mod && (isListed(mod) || (account && rightTo(store, account.accountId, mod)))
  return isOpen ? mod : undefined
}

export const requireMod = (reader: Asker, modId: string): Mod =>
  findMod(reader, modId) ?? fail(404, noMod)

/** A mod that is there for everybody, so that others may build on it. */
export function requireListedMod(store: Store, modId: string): Mod {
  const mod = requireAnyMod(store, modId)
  return isListed(mod) ? mod : fail(404, noMod)
}

/** The mod, whoever reads: for the service's own work, and where a right to it was checked. */
export const anyMod = (store: Store, modId: string): Mod | undefined => store.get(mods, modId)

export const requireAnyMod = (store: Store, modId: string): Mod =>
  anyMod(store, modId) ?? fail(404, noMod)

/** Every mod that the account has a right to, or had: the latest of them first. */
export function ownedMods(store: Store, accountId: string) {
  const byId = knownModsById(store)
  const acquired = store.list(modRights, { owner: accountId })
  const all = knownMods(store)
  const owned = new Set([
    ...acquired.flatMap(({ modId }) => byId.get(modId) ?? []),
    ...all.filter((mod) => mod.accountId === accountId),
    ...all.filter(({ isGift }) => isGift),
  ])
  return [...owned].flatMap((mod) => {
    const right = rightTo(store, accountId, mod)
    return right ? [{ mod, right }] : []
  })
}
