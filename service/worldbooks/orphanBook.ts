import type { BindingTarget } from '@/worldbooks'
import type { Store } from '../store/store'
import { keepPictures } from '../uploads/keepPictures'
import { uploads } from '../uploads/upload'
import { mayRead } from './access'
import { bindingId, bindings, worldbooks, type Worldbook } from './worldbook'

const nobody = ''

/** The roles and mods that have a book. One that was made private is out of others' reach. */
const usesOf = (store: Store, book: Worldbook) =>
  store
    .list(bindings, { owner: book.worldbookId })
    .filter(({ accountId }) => mayRead(book, accountId))

/**
 * When its author leaves, a book stays for the roles and mods that have it. Nobody else gets it any
 * more, and nothing in it names the author.
 */
export function orphanBook(store: Store, book: Worldbook) {
  for (const binding of usesOf(store, book)) store.put(bindings, { ...binding, accountId: nobody })
  store.put(worldbooks, { ...book, accountId: nobody, visibility: 'private' })
}

const isOrphan = ({ accountId, visibility }: Worldbook) =>
  accountId === nobody && visibility === 'private'

/** Keeps the pictures of a book before those of its author go. */
export async function keepBookPictures(store: Store, author: string, book: Worldbook) {
  const { worldbookId: owner } = book
  const keeper = { kind: worldbooks.name, id: owner }
  await keepPictures(store, author, book, keeper)
  for (const entry of store.eachBelow(owner, uploads))
    await keepPictures(store, author, entry, keeper)
}

/** Keeps the books that others have of an account: all of its own that had one are gone by now. */
export async function keepBooks(store: Store, author: string) {
  for (const book of store.list(worldbooks, { owner: author })) {
    if (!usesOf(store, book).length) continue
    await keepBookPictures(store, author, book)
    // The last of them may have let go of it meanwhile.
    store.transaction(() => usesOf(store, book).length && orphanBook(store, book))
  }
}

/** The role or mod has no book any more. One without an author goes with the last that had it. */
export function detach(store: Store, target: BindingTarget) {
  const { worldbookId } = store.get(bindings, bindingId(target)) ?? {}
  if (!worldbookId) return
  store.delete(bindings, bindingId(target))
  const book = store.get(worldbooks, worldbookId)
  if (book && isOrphan(book) && !usesOf(store, book).length) store.forget(worldbooks, worldbookId)
}
