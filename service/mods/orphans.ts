import type { Kind } from '../store/kind'
import type { Store } from '../store/store'
import { uploads } from '../uploads/upload'
import { boundBook, copyBook } from '../worldbooks'
import { bindings, entries } from '../worldbooks/worldbook'
import { contributions } from './contributions/contribution'
import { marketReports } from './market/report'
import { reviews } from './market/reviews/review'
import { mods, type Mod } from './mod'
import { hasEnded, rightsTo, type ModRight } from './right'

const nobody = ''

/**
 * Before an author leaves: what others have of the mods goes on working for them, with book and
 * pictures. Nobody else gets it any more, and nothing in it names the author. The other mods go at
 * once, or somebody would buy one while the rest of the account is still being removed.
 */
export function orphanMods(store: Store, accountId: string) {
  const isHeld = (right: ModRight) => right.accountId !== accountId && !hasEnded(right)
  for (const mod of store.list(mods, { owner: accountId }))
    if (rightsTo(store, mod.modId).some(isHeld)) orphan(store, mod)
    else store.forget(mods, mod.modId)
}

function orphan(store: Store, mod: Mod) {
  const { modId } = mod
  for (const kind of [reviews, contributions, marketReports] as Kind<object>[])
    for (const record of store.list(kind, { owner: modId })) store.forget(kind, kind.id(record))
  const kept = store.put<Mod>(mods, {
    modId,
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
  keepPictures(store, mod.accountId, [kept, ...keepBook(store, mod)])
}

/** Answers what the mod goes on reading. */
function keepBook(store: Store, { modId, accountId }: Mod): object[] {
  const target = { targetType: 'mod', targetId: modId } as const
  const book = boundBook(store, target)
  if (!book) return []
  const kept = book.accountId === accountId ? copyBook(store, book, nobody) : book
  store.put(bindings, { ...target, worldbookId: kept.worldbookId, accountId: nobody })
  return [kept, ...store.list(entries, { owner: kept.worldbookId })]
}

function keepPictures(store: Store, author: string | undefined, records: object[]) {
  for (const [, fileId] of JSON.stringify(records).matchAll(/\/uploads\/([\w-]+)/g)) {
    const upload = store.get(uploads, fileId!)
    if (upload && upload.accountId === author) store.put(uploads, { ...upload, accountId: nobody })
  }
}
