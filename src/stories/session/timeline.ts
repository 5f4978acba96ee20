import { findMember, type CastMember } from '../cast'
import { readJson } from '../premise'
import { proseOf } from './prose'

/** One stat that a turn has changed. */
export interface StatChange {
  name: string
  delta: number
  /** After the change. */
  value: number | null
  characterId: string
  /** Reached by the change; empty when it is still the one before. */
  stage: string
  color: string | null
}

/** One message of the story: "narration", "chapter", "shift", "milestone", "stat-delta", else a line. */
export interface StoryItem {
  type: string
  text?: string
  characterId?: string
  characterName?: string
  /** What the speaker does meanwhile. */
  action?: string
  /** Of a milestone. */
  kind?: string
  /** Of a chapter. */
  number?: number | string
  title?: string
  subtitle?: string
  /** Of a change of scene. */
  label?: string
  dropcap?: boolean
  deltas?: StatChange[]
  /** The speaker is still the same. */
  isContinuation?: boolean
}

export type Suggestion = string | { text?: string; kind?: string }

export interface ReaderEntry {
  id: number | string
  author: 'reader'
  text: string
  action: string
  /** Undefined until the story is read from the service. */
  turnNumber?: number
}

export interface StoryEntry {
  id: number | string
  author: 'story'
  items: StoryItem[]
  /** What the reader could do next. */
  suggestions: Suggestion[]
  turnNumber?: number
}

export type Entry = ReaderEntry | StoryEntry

/** A stored turn is two rows: what the reader wrote, and the story's answer. */
export interface StoryRow {
  id?: number | string
  role?: string
  content?: string
  userInput?: string
  action?: string
  messageItems?: SentItem[]
  items?: SentItem[]
  messages?: SentItem[]
  suggestions?: Suggestion[]
  turnNumber?: number
}

/** As an AI may have written it. */
export type SentItem = StoryItem & { role?: string; characterKey?: string }

let lastId = 1000
/** For entries that the service hasn't stored yet. */
export const newEntryId = () => ++lastId

export const readerEntry = (text: string): ReaderEntry => ({
  id: newEntryId(),
  author: 'reader',
  text,
  action: '',
})

export function entryOf(row: StoryRow, cast: CastMember[]): Entry {
  const id = row.id || newEntryId()
  if (row.role === 'user')
    return {
      id,
      author: 'reader',
      text: textOf(row),
      action: row.action || '',
      turnNumber: row.turnNumber,
    }
  const items = row.messageItems ?? row.items ?? row.messages ?? []
  const read = items.map((item) => readItem(item, cast))
  return { ...storyEntry(read, row.suggestions, id), turnNumber: row.turnNumber }
}

/** How the stats have changed, oldest first. */
export const changesIn = (timeline: readonly Entry[]): StatChange[] =>
  timeline
    .flatMap((entry) => (entry.author === 'story' ? entry.items : []))
    .flatMap(({ deltas }) => deltas ?? [])

const textOf = ({ content, userInput }: StoryRow) => content || userInput || ''

/** The beginning of a story is asked for in the reader's name. */
export const isStartRow = (row: StoryRow) =>
  row.role === 'user' && [row.userInput, row.content].includes('[Start the story]')

export function storyEntry(
  items: StoryItem[],
  suggestions: Suggestion[] = [],
  id: StoryEntry['id'] = newEntryId(),
): StoryEntry {
  markContinuations(items)
  return { id, author: 'story', items, suggestions }
}

export function markContinuations(items: StoryItem[]) {
  let speaker: string | undefined
  for (const item of items) {
    const speaks = item.type === 'dialogue' && item.characterId
    if (speaks) item.isContinuation = speaks === speaker
    speaker = speaks || undefined
  }
}

/** The item with what it says of its speaker in other words, and without what isn't for readers. */
export function readItem(sent: SentItem, cast: CastMember[]): StoryItem {
  const { role, characterKey, ...item } = sent
  const speaker = findMember(cast, item.characterId || role || characterKey)
  if (speaker) {
    item.characterId = speaker.id
    item.characterName ||= speaker.name
  }
  if (item.type === 'stat-delta') item.deltas ??= readChanges(item.text)
  else if (item.text) item.text = proseOf(item.text)
  return item
}

interface SentChange extends Partial<StatChange> {
  statName?: string
  newStage?: string
}

function readChanges(text?: string): StatChange[] {
  const sent = readJson(text)
  if (!Array.isArray(sent)) return []
  return sent.map(readChange).filter(({ delta, value }) => delta !== 0 || value !== null)
}

export const readChange = (sent: SentChange): StatChange => ({
  name: sent.statName || sent.name || '',
  delta: sent.delta ?? 0,
  value: sent.value ?? null,
  characterId: sent.characterId || '',
  stage: sent.newStage || sent.stage || '',
  color: sent.color || null,
})
