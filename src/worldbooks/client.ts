import { requestUrl } from '@/api/endpoints'
import { afterLostAnswer, deleteAt } from '@/api/afterLostAnswer'
import { createOnce } from '@/api/createOnce'
import { http, type CallOptions } from '@/api/http'
import { load } from '@/api/load'
import { outcomeOf, post } from '@/api/post'
import { changesIn } from '@/ui/drafts/changesIn'
import { isSame } from '@/ui/drafts/draftContent'
import { readEntry, type EntryFields, type EntryRecord } from './entry'
import { readWorldbook, type Worldbook, type WorldbookRecord } from './worldbook'

type Books = { list?: WorldbookRecord[] }

/** What the service says about an entry that it has stored. */
export interface SavedEntry {
  entryId?: string
  /** Keywords that were too short to be kept. */
  filteredKeywords?: string[]
  /** Keywords that bring up other entries too. */
  keywordWarnings?: { keyword: string; sharedCount: number }[]
}

declare module '@/api/answers' {
  interface Answers {
    'GET /ai/character/worldbook/list': Books
    'GET /ai/character/worldbook/detail': WorldbookRecord
    'GET /ai/character/worldbook/bindings': Books
    'GET /ai/character/community/worldbookList': Books & { hasNextPage?: boolean }
    'POST /ai/character/worldbook/create': { worldbookId?: string }
    'POST /ai/character/worldbook/update': object
    'POST /ai/character/worldbook/fork': { worldbookId?: string }
    'GET /ai/character/worldbook/entry/list': { list?: EntryRecord[] }
    'POST /ai/character/worldbook/entry/create': SavedEntry
    'POST /ai/character/worldbook/entry/update': SavedEntry
    'POST /ai/character/worldbook/ai/keywords': { keywords?: string[] }
  }
}

declare module '@/platform/events' {
  interface PageEvents {
    /** The user has made, changed or deleted a world book. */
    worldbookListRefresh: undefined
    /** An entry was saved. */
    worldbookEntryRefresh: undefined
  }
}

export type WorldbookFields = Pick<
  Worldbook,
  'name' | 'description' | 'visibility' | 'tags' | 'iconUrl'
>

/** What a book is attached to. Each role and each mod has one book at most. */
export interface BindingTarget {
  targetType: 'character' | 'mod'
  targetId: string
}

const readAll = ({ list = [] }: Books) => list.map(readWorldbook)

export const loadWorldbook = async (worldbookId: string) =>
  readWorldbook(await load(requestUrl.worldbookDetail, { worldbookId }))

/** The user's own books. */
export const loadOwnWorldbooks = async () =>
  readAll(await load(requestUrl.worldbookList, { pageNum: 1, pageSize: 2000 }))

/** Undefined when the target has none. Rejects when that can't be told. */
export const loadBoundWorldbook = async (target: BindingTarget): Promise<Worldbook | undefined> =>
  readAll(await load(requestUrl.worldbookBindings, target)).find((book) => book.worldbookId)

/** Public books in one language. */
export async function loadPublicWorldbooks(pageNum: number, language: string) {
  const pageSize = 20
  const answer = await load(requestUrl.communityWorldbookList, { pageNum, pageSize, language })
  const rows = readAll(answer)
  return { rows, more: answer.hasNextPage !== false && rows.length >= pageSize }
}

/** `language` is that of the menus, by which the library finds public books. */
export const createWorldbook = createOnce(
  (fields: WorldbookFields & { language: string }) => post(requestUrl.worldbookCreate, fields),
  async ({ name }) => {
    const alike = (await loadOwnWorldbooks()).filter((book) => book.name === name)
    return alike.map(({ worldbookId }) => ({ worldbookId }))
  },
  'unanswered_worldbook',
)

/** The service takes a book whole: that is the newest one, with what its author has changed. */
export async function updateWorldbook(worldbookId: string, changes: Partial<WorldbookFields>) {
  const ask = { data: { worldbookId }, background: true }
  const found = await outcomeOf<WorldbookRecord>(http.get(requestUrl.worldbookDetail, ask))
  if (!found.ok) return found
  const { name, description, visibility, tags, iconUrl } = readWorldbook(found.data)
  const whole = { name, description, visibility, tags, iconUrl, ...changes }
  return afterLostAnswer(
    await post(requestUrl.worldbookUpdate, { worldbookId, ...whole }),
    async () => isSame(changesIn(await loadWorldbook(worldbookId), changes), {}),
  )
}

/** Its entries and bindings go with it. */
export const deleteWorldbook = (worldbookId: string) =>
  deleteAt(requestUrl.worldbookDelete, { worldbookId })

/** Takes the place of the book that the target had before. */
export const bindWorldbook = (worldbookId: string, target: BindingTarget) =>
  post(requestUrl.worldbookBind, { worldbookId, ...target })

export const unbindWorldbook = (worldbookId: string, target: BindingTarget) =>
  post(requestUrl.worldbookUnbind, { worldbookId, ...target })

export const followWorldbook = (worldbookId: string) =>
  post(requestUrl.worldbookFollow, { worldbookId })

export const unfollowWorldbook = (worldbookId: string) =>
  post(requestUrl.worldbookUnfollow, { worldbookId })

/** Makes a copy that belongs to the user. */
export const forkWorldbook = createOnce(
  (worldbookId: string) => post(requestUrl.worldbookFork, { worldbookId }),
  async () => (await loadOwnWorldbooks()).map(({ worldbookId }) => ({ worldbookId })),
)

export const suggestKeywords = (
  lore: Pick<EntryFields, 'name' | 'content'>,
  options: CallOptions,
) => post(requestUrl.worldbookAIKeywords, lore, options)

export const loadEntries = async (worldbookId: string) =>
  ((await load(requestUrl.worldbookEntryList, { worldbookId })).list ?? []).map(readEntry)

export const createEntry = (worldbookId: string, fields: EntryFields) =>
  post(requestUrl.worldbookEntryCreate, { worldbookId, ...fields })

/** For an author, who tries again when no answer comes. */
export const createEntryOnce = createOnce(
  ({ worldbookId, ...fields }: EntryFields & { worldbookId: string }) =>
    createEntry(worldbookId, fields),
  async ({ worldbookId, name }) => {
    const alike = (await loadEntries(worldbookId)).filter((entry) => entry.name === name)
    return alike.map(({ entryId }) => ({ entryId }))
  },
  'unanswered_entry',
)

/** Changes the given fields only. */
export const updateEntry = async (
  entryId: string,
  { worldbookId, ...changes }: Partial<EntryFields & { worldbookId: string; isEnabled: boolean }>,
) =>
  afterLostAnswer(
    await post(requestUrl.worldbookEntryUpdate, { entryId, worldbookId, ...changes }),
    async () => {
      const entries = worldbookId ? await loadEntries(worldbookId) : []
      const entry = entries.find((one) => one.entryId === entryId)
      return !!entry && isSame(changesIn(entry, changes), {})
    },
  )

export const deleteEntry = (worldbookId: string, entryId: string) =>
  deleteAt(requestUrl.worldbookEntryDelete, { worldbookId, entryId })

export const reorderEntries = (worldbookId: string, entryIds: string[]) =>
  post(requestUrl.worldbookEntryReorder, { worldbookId, entryIds })
