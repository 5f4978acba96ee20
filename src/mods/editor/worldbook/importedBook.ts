import { isSame } from '@/ui/drafts/draftContent'
import {
  bindWorldbook,
  createEntry,
  createWorldbook,
  deleteEntry,
  deleteWorldbook,
  loadEntries,
  reorderEntries,
  updateEntry,
  type WorldbookEntry,
} from '@/worldbooks'
import { ModRequestError } from '../../client/modRequest'
import type { ImportedEntry } from '../../source/importResult'

interface ImportedLore {
  modId: string
  /** Of a new book, if one has to be made. */
  name: string
  description: string
  language: string
  /** The book that the mod has; empty for none. */
  worldbookId: string
  entries: ImportedEntry[]
}

/** What the service answers to a step that has worked. */
async function done<Data>(
  step: Promise<{ ok: boolean; statusCode?: number; data?: Data }>,
): Promise<Data | undefined> {
  const { ok, statusCode, data } = await step
  // What is wrong with the lore is told to its author. Of a book that is gone, the editor would think
  // that the mod is.
  if (statusCode === 400) throw new ModRequestError({ statusCode, data })
  if (!ok) throw new Error('A step of the import was refused')
  return data
}

function required(id: string | undefined): string {
  if (!id) throw new Error('The service named no id')
  return id
}

/**
 * Puts imported entries into the book of a mod, or into a new private one. A step that fails takes
 * back the ones before it, so that no half a book is left. What an earlier attempt has left all the
 * same, or the author had written before, isn't added again.
 */
export async function persistImportedWorldbookDraft(lore: ImportedLore): Promise<string> {
  const { modId, name, description, language, entries } = lore
  let { worldbookId } = lore
  const created: string[] = []
  const isNew = !worldbookId
  try {
    const known = isNew ? [] : await loadEntries(worldbookId)
    if (isNew) {
      const book = { name, description, language, iconUrl: '' }
      const made = await done(createWorldbook({ ...book, visibility: 'private', tags: [] }))
      worldbookId = required(made?.worldbookId)
    }
    const imported: string[] = []
    for (const entry of entries) {
      const alike = known.find((one) => isAlike(one, entry))
      const entryId = alike?.entryId ?? (await storeEntry(worldbookId, entry))
      if (!alike) created.push(entryId)
      imported.push(entryId)
      if (!entry.isEnabled && alike?.isEnabled !== false)
        await done(updateEntry(entryId, { isEnabled: false }))
    }
    const order = withImported(ids(known), imported)
    if (created.length && imported.length > 1) await done(reorderEntries(worldbookId, order))
    if (isNew) await done(bindWorldbook(worldbookId, { targetType: 'mod', targetId: modId }))
    return worldbookId
  } catch (error) {
    for (const entryId of created.reverse()) await deleteEntry(worldbookId, entryId)
    if (isNew && worldbookId) await deleteWorldbook(worldbookId)
    throw error
  }
}

const ids = (entries: WorldbookEntry[]) => entries.map(({ entryId }) => entryId)

/** The service keeps no keyword of a single letter. */
const countingIn = (keywords: string[]) => keywords.filter((keyword) => [...keyword].length > 1)

const isAlike = (one: WorldbookEntry, { name, content, keywords }: ImportedEntry) =>
  one.name === name.trim() &&
  one.content === content.trim() &&
  isSame(countingIn(one.keywords), countingIn(keywords))

/** What the book had stays where it is. The others stand around it, or first, as they were imported. */
function withImported(book: string[], imported: string[]): string[] {
  const order = [...book]
  let place = Math.max(0, order.indexOf(imported.find((id) => book.includes(id)) ?? ''))
  for (const id of imported) {
    if (!order.includes(id)) order.splice(place, 0, id)
    place = order.indexOf(id) + 1
  }
  return order
}

async function storeEntry(worldbookId: string, entry: ImportedEntry): Promise<string> {
  const { name, content, keywords, isConstant, triggerRegion } = entry
  const fields = { name: name.trim(), content: content.trim(), keywords, isConstant, triggerRegion }
  const stored = await done(createEntry(worldbookId, { ...fields, category: 'custom' }))
  return required(stored?.entryId)
}
