import {
  bindWorldbook,
  createEntry,
  createWorldbook,
  deleteEntry,
  deleteWorldbook,
  reorderEntries,
  updateEntry,
} from '@/worldbooks'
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
async function done<Data>(step: Promise<{ ok: boolean; data?: Data }>): Promise<Data | undefined> {
  const { ok, data } = await step
  if (!ok) throw new Error('A step of the import was refused')
  return data
}

function required(id: string | undefined): string {
  if (!id) throw new Error('The service named no id')
  return id
}

/**
 * Puts imported entries into the book of a mod, or into a new private one. A step that fails takes
 * back the ones before it, so that no half a book is left.
 */
export async function persistImportedWorldbookDraft(lore: ImportedLore): Promise<string> {
  const { modId, name, description, language, entries } = lore
  let { worldbookId } = lore
  const created: string[] = []
  const isNew = !worldbookId
  try {
    if (isNew) {
      const book = { name, description, language, iconUrl: '' }
      const made = await done(createWorldbook({ ...book, visibility: 'private', tags: [] }))
      worldbookId = required(made?.worldbookId)
    }
    for (const entry of entries) created.push(await storeEntry(worldbookId, entry))
    if (created.length > 1) await done(reorderEntries(worldbookId, created))
    if (isNew) await done(bindWorldbook(worldbookId, { targetType: 'mod', targetId: modId }))
    return worldbookId
  } catch (error) {
    for (const entryId of created.reverse()) await deleteEntry(worldbookId, entryId)
    if (isNew && worldbookId) await deleteWorldbook(worldbookId)
    throw error
  }
}

async function storeEntry(worldbookId: string, entry: ImportedEntry): Promise<string> {
  const { name, content, keywords, isConstant, triggerRegion, isEnabled } = entry
  const fields = { name: name.trim(), content: content.trim(), keywords, isConstant, triggerRegion }
  const stored = await done(createEntry(worldbookId, { ...fields, category: 'custom' }))
  const entryId = required(stored?.entryId)
  if (!isEnabled) await done(updateEntry(entryId, { isEnabled }))
  return entryId
}
