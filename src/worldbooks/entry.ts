export const triggerRegions = ['both', 'user_only', 'ai_only'] as const
export type TriggerRegion = (typeof triggerRegions)[number]

/** What an entry can be about, by its sign. */
export const categories = {
  character: '👤',
  location: '📍',
  item: '🔮',
  event: '⚡',
  rule: '📜',
  custom: '🏷️',
} as const
export type Category = keyof typeof categories

export const isCategory = (name: string): name is Category => Object.hasOwn(categories, name)
export const signOf = (category: string) => (isCategory(category) ? categories[category] : '📋')

/** What an author writes into one entry. */
export type EntryFields = {
  name: string
  /** One of `categories`, or whatever another program wrote there. */
  category: string
  content: string
  /** Words that bring the entry up. */
  keywords: string[]
  /** Told always, whatever is talked about. */
  isConstant: boolean
  /** Whose messages can bring it up. */
  triggerRegion: TriggerRegion
}

export type WorldbookEntry = EntryFields & {
  entryId: string
  isEnabled: boolean
}

export type EntryRecord = Partial<Omit<WorldbookEntry, 'keywords' | 'triggerRegion'>> & {
  worldbookId?: string
  /** A list, or the JSON text of one. */
  keywords?: string[] | string
  triggerRegion?: string
  priority?: number
  sortOrder?: number
}

export function readEntry(record: EntryRecord): WorldbookEntry {
  return {
    entryId: String(record.entryId ?? ''),
    name: record.name ?? '',
    category: record.category ?? '',
    content: record.content ?? '',
    keywords: readKeywords(record.keywords),
    isConstant: !!record.isConstant,
    triggerRegion: triggerRegions.find((region) => region === record.triggerRegion) ?? 'both',
    isEnabled: record.isEnabled !== false,
  }
}

function readKeywords(keywords: EntryRecord['keywords']): string[] {
  if (typeof keywords !== 'string') return keywords ?? []
  try {
    const read: unknown = JSON.parse(keywords)
    return Array.isArray(read) ? read.map(String) : []
  } catch {
    return []
  }
}
