import { randomUUID } from 'node:crypto'
import type { ModPackageContent } from '@/mods/client/packages'
import { asText, listOf, recordOf } from '@/mods/client/values'
import { triggerRegions } from '@/worldbooks/entry'
import type { Account } from '../../frame/account'
import type { Asker } from '../../frame/endpoint'
import { wordsIn } from '../../frame/words'
import { boundBook } from '../../worldbooks/bindings'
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

/** The lore of a package becomes a book of its new owner's. */
export function plantBook(
  { store, account: { accountId }, language }: Asker<Account>,
  modId: string,
  { worldbookSnapshot: snapshot }: ModPackageContent,
): string {
  const lore = listOf(snapshot?.entries).map(recordOf)
  if (!snapshot || !lore.length) return ''
  const worldbookId = randomUUID()
  const now = new Date().toISOString()
  store.put(worldbooks, {
    worldbookId,
    accountId,
    name: asText(snapshot.name),
    description: asText(snapshot.description),
    iconUrl: '',
    visibility: 'private',
    tags: [],
    language,
    useCount: 1,
    followCount: 0,
    createTime: now,
    lastUpdateTime: now,
  })
  for (const [index, entry] of lore.entries())
    store.put(entries, {
      entryId: randomUUID(),
      worldbookId,
      name: asText(entry.name),
      category: asText(entry.category) || 'custom',
      content: asText(entry.content),
      keywords: listOf(entry.keywords).map((keyword) => asText(keyword)),
      isConstant: entry.isConstant === true,
      isEnabled: entry.isEnabled !== false,
      triggerRegion: regionOf(entry.triggerRegion),
      sortOrder: index + 1,
    })
  store.put(bindings, { targetType: 'mod', targetId: modId, worldbookId, accountId })
  return worldbookId
}

const regionOf = (region: unknown) =>
  triggerRegions.find((one) => one === region) ?? triggerRegions[0]
