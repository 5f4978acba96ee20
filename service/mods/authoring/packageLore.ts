/*
 * Carries the world book of a mod into a package and out again. snapshotOf copies the bound book
 * as plain texts in the caller's language, without ids or owner. plantBook goes the other way: it
 * treats the snapshot as unchecked data, coerces and shortens each value, and stores a private
 * book, its entries and the binding to the new mod under fresh ids.
 */
import { randomUUID } from 'node:crypto'
import type { ModPackageContent } from '@/mods/client/packages'
import { asText, listOf, recordOf } from '@/mods/client/values'
import { triggerRegions } from '@/worldbooks/entry'
import type { Account } from '../../frame/account'
import type { Asker } from '../../frame/endpoint'
import { requireRoom } from '../../frame/room'
import { shortened, wordsIn } from '../../frame/words'
import { boundBook } from '../../worldbooks/bindings'
import { mostInBook } from '../../worldbooks/books'
import { mostInEntry } from '../../worldbooks/entries'
import { bindings, entries, worldbooks } from '../../worldbooks/worldbook'

/** The world book of a mod as a package carries it. */
export function snapshotOf({ store, language }: Asker, modId: string) {
  const book = boundBook(store, { targetType: 'mod', targetId: modId })
  if (!book) return undefined
  return {
    name: wordsIn(language, book.name),
    description: wordsIn(language, book.description),
    entries: store.list(entries, { owner: book.worldbookId }).map((entry) => ({
      name: wordsIn(language, entry.name),
      category: entry.category,
      content: wordsIn(language, entry.content),
      keywords: entry.keywords.map((keyword) => wordsIn(language, keyword)),
      isConstant: entry.isConstant,
      isEnabled: entry.isEnabled,
      triggerRegion: entry.triggerRegion,
    })),
  }
}

/** Each takes a moment to be stored, while all others wait. */
const mostEntries = 5000

/** The lore of a package becomes a book of its new owner's, with texts as long as in any other. */
export function plantBook(
  { store, account: { accountId }, language }: Asker<Account>,
  modId: string,
  { worldbookSnapshot: snapshot }: ModPackageContent,
): string {
  // Cut before the conversion, so whatever lies beyond the limit costs no work and is dropped
  // silently.
  const lore = listOf(snapshot?.entries).slice(0, mostEntries).map(recordOf)
  // Comes before the check for room, so a package without lore can be taken even by an account
  // that has no room for another book. The empty string tells the caller that no book was made.
  if (!snapshot || !lore.length) return ''
  requireRoom(store, worldbooks, accountId)
  const worldbookId = randomUUID()
  const now = new Date().toISOString()
  store.put(worldbooks, {
    worldbookId,
    accountId,
    name: shortened(asText(snapshot.name), mostInBook.name),
    description: shortened(asText(snapshot.description), mostInBook.description),
    iconUrl: '',
    visibility: 'private',
    tags: [],
    language,
    useCount: 1,
    createTime: now,
    lastUpdateTime: now,
  })
  // Positions count from 1 in the order of the snapshot. Absent flags fall to their usual side: an
  // entry is enabled unless it says false, and constant only if it says true.
  for (const [index, entry] of lore.entries())
    store.put(entries, {
      entryId: randomUUID(),
      worldbookId,
      name: shortened(asText(entry.name), mostInEntry.name),
      category: shortened(asText(entry.category), mostInEntry.category) || 'custom',
      content: shortened(asText(entry.content), mostInEntry.content),
      keywords: listOf(entry.keywords)
        .slice(0, mostInEntry.keywords)
        .map((keyword) => shortened(asText(keyword), mostInEntry.keyword)),
      isConstant: entry.isConstant === true,
      isEnabled: entry.isEnabled !== false,
      triggerRegion: regionOf(entry.triggerRegion),
      sortOrder: index + 1,
    })
  // This ties the book to the mod under the same target that snapshotOf looks up, so a mod planted
  // here can be packaged again with its lore.
  store.put(bindings, { targetType: 'mod', targetId: modId, worldbookId, accountId })
  return worldbookId
}

/**
 * A region that isn't among the known ones, or is missing, becomes the first of them.
 */
const regionOf = (region: unknown) =>
  triggerRegions.find((one) => one === region) ?? triggerRegions[0]
