import { inSteps } from '../store/inSteps'
import type { Store } from '../store/store'
import { uploads } from '../uploads/upload'
import { boundBook } from '../worldbooks'
import { bindings, entries, worldbooks, type Worldbook } from '../worldbooks/worldbook'
import { anyMod } from './access'
import { mods, type Mod } from './mod'
import { isHeld, modRights } from './right'

const nobody = ''

/**
 * When an author leaves: what others have of the mods goes on working for them, with book and
 * pictures. Nobody else gets it any more, and nothing in it names the author. The other mods go.
 * All that is done at once, or somebody would buy one meanwhile. Answers the mods whose rest
 * `settleOrphan` has to see to.
 */
export function orphanMods(store: Store, accountId: string): string[] {
  const own = store
    .list(mods, { owner: accountId })
    .map((mod) => ({ mod, book: boundBook(store, targetOf(mod)) }))
  for (const { mod, book } of own) {
    store.delete(modRights, `${accountId} ${mod.modId}`)
    if (isHeld(store, mod.modId)) orphan(store, mod, book)
    else store.delete(mods, mod.modId)
  }
  return own.map(({ mod }) => mod.modId)
}

const targetOf = ({ modId }: Mod) => ({ targetType: 'mod', targetId: modId }) as const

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
  })
  if (!book) return
  const { worldbookId } = book
  store.put(bindings, { ...targetOf(mod), worldbookId, accountId: nobody })
  if (book.accountId === mod.accountId)
    store.put(worldbooks, { ...book, accountId: nobody, visibility: 'private' })
}

/** Removes what others have said of the mod, and keeps its pictures, before those of the author go. */
export async function settleOrphan(store: Store, modId: string, author: string) {
  const mod = anyMod(store, modId)
  if (!mod) return inSteps((most) => store.forgetSome(mods, modId, most))
  await inSteps((most) => store.forgetSome(mods, modId, most, 'its own'))
  const keep = picturesKept(store, author)
  keep(mod)
  const book = boundBook(store, targetOf(mod))
  if (!book) return
  keep(book)
  let offset = 0
  await inSteps((limit) => {
    const some = store.list(entries, { owner: book.worldbookId, limit, offset })
    some.forEach(keep)
    offset += some.length
    return some.length
  })
}

const picturesKept = (store: Store, author: string) => (record: object) => {
  for (const [, fileId] of JSON.stringify(record).matchAll(/\/uploads\/([\w-]+)/g))
    if (store.ownerOf(uploads, fileId!) === author)
      store.put(uploads, { ...store.get(uploads, fileId!)!, accountId: nobody })
}
