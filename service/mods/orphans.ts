import { inSteps } from '../store/inSteps'
import type { Store } from '../store/store'
import { keepPictures } from '../uploads/keepPictures'
import { boundBook } from '../worldbooks'
import { keepBookPictures, orphanBook } from '../worldbooks/orphanBook'
import { bindings, type Worldbook } from '../worldbooks/worldbook'
import { anyMod, requireAnyMod } from './access'
import { knownMods } from './knownMod'
import { deleteMod, endRest, mods, type Mod } from './mod'
import { isHeld, modRights } from './right'

const nobody = ''

/**
 * When an author leaves: what others have of the mods goes on working for them, with book and
 * pictures. Nobody else gets it any more, and nothing in it names the author. The other mods go.
 * All that is done at once, or somebody would buy one meanwhile. Answers the mods whose rest
 * `settleOrphan` has to see to.
 */
export function orphanMods(store: Store, accountId: string): string[] {
  const own = knownMods(store).filter((mod) => mod.accountId === accountId)
  const modIds = own.map(({ modId }) => modId)
  const books = modIds.map((modId) => boundBook(store, targetOf(modId)))
  for (const [index, mod] of own.entries()) {
    const { modId } = mod
    store.delete(modRights, `${accountId} ${modId}`)
    if (isHeld(store, mod)) orphan(store, requireAnyMod(store, modId), books[index])
    else deleteMod(store, modId)
  }
  return modIds
}

const targetOf = (targetId: string) => ({ targetType: 'mod', targetId }) as const

function orphan(store: Store, mod: Mod, book?: Worldbook) {
  store.put<Mod>(mods, {
    modId: mod.modId,
    isOrphan: true,
    name: mod.name,
    description: mod.description,
    category: mod.category,
    icon: mod.icon,
    avatar: mod.avatar,
    background: mod.background,
    versions: mod.versions,
    contentRating: mod.contentRating,
    isDelisted: mod.isDelisted,
    rests: endRest(mod),
  })
  if (!book) return
  const { worldbookId } = book
  if (book.accountId === mod.accountId) orphanBook(store, book)
  else store.put(bindings, { ...targetOf(mod.modId), worldbookId, accountId: nobody })
}

/** Removes what others have said of the mod, and keeps its pictures, before those of the author go. */
export async function settleOrphan(store: Store, modId: string, author: string) {
  const mod = anyMod(store, modId)
  if (!mod) return inSteps(store, () => store.forgetOne(mods, modId))
  await inSteps(store, () => store.emptyOne(mods, modId))
  await keepPictures(store, author, mod, { kind: mods.name, id: modId })
  const book = boundBook(store, targetOf(modId))
  if (book) await keepBookPictures(store, author, book)
}
