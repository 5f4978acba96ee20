/*
 * Loads and deletes what a role remembers of a conversation, and words how old a memory is. Both
 * requests fill the ids into a path template first. Deleting falls back on loading: when the
 * deletion fails or its answer is refused, the list that is left decides whether the caller sees
 * an error.
 */
import { requestUrl } from '@/api/endpoints'
import { http } from '@/api/http'
import { load } from '@/api/load'
import { t } from '@/i18n'
import { assertMemoryDeleteSucceeded } from '../session'

/** Something that a role remembers of a conversation. */
export interface MemoryAtom {
  atomId: string
  atomType?: 'fact' | 'event' | 'trait' | 'promise' | 'language'
  atomValue: string
  importance?: number
  status?: string
  isPinned?: boolean
  isManual?: boolean
  /** "agent_notebook" for what the role wrote itself. */
  sourceOperation?: string
  createTime?: string
}

/**
 * Each `{name}` in the path is replaced by its encoded value, so an id with a slash can't change
 * the route. A name without a value leaves an empty text.
 */
const fill = (path: string, values: Record<string, string>) =>
  path.replace(/\{(\w+)\}/g, (_, name: string) => encodeURIComponent(values[name] ?? ''))

/** The most important first. */
export async function loadMemories(conversationId: string): Promise<MemoryAtom[]> {
  const answer = (await load(fill(requestUrl.memoryGetAtoms, { conversationId }))) as
    MemoryAtom[] | { atoms?: MemoryAtom[] }
  const atoms = Array.isArray(answer) ? answer : answer.atoms
  if (!Array.isArray(atoms)) return []
  // Sorts a copy and leaves the answer as it came. A memory without an importance counts as 0 and
  // goes to the end.
  return [...atoms].sort((one, other) => (other.importance ?? 0) - (one.importance ?? 0))
}

/** Rejects unless the memory is gone. Without an answer, what is left tells. */
export async function deleteMemory(conversationId: string, atomId: string) {
  const url = fill(requestUrl.memoryDeleteAtom, { conversationId, atomId })
  try {
    // The check stands inside the `try`, so a refused answer is looked into just like a lost one.
    assertMemoryDeleteSucceeded(await http.request({ url, method: 'DELETE', background: true }))
  } catch (error) {
    // If this load fails too, its error is the one that the caller gets.
    const left = await loadMemories(conversationId)
    if (left.some((atom) => atom.atomId === atomId)) throw error
  }
}

/** How long ago; empty without a time. */
export function relativeTime(time: string | undefined, now = Date.now()): string {
  const at = new Date(time || NaN).getTime()
  if (Number.isNaN(at)) return ''
  // A time ahead of `now`, as from a clock that runs fast, counts as zero minutes. Every unit is
  // rounded down: 119 minutes are 1 hour, and 59 days are 1 month of 30 days.
  const minutes = Math.floor(Math.max(0, now - at) / 60_000)
  const hours = Math.floor(minutes / 60)
  const days = Math.floor(hours / 24)
  if (!minutes) return t('chat.memoryTimeNow')
  if (!hours) return `${minutes}${t('chat.memoryTimeMin')}`
  if (!days) return `${hours}${t('chat.memoryTimeHour')}`
  if (days < 30) return `${days}${t('chat.memoryTimeDay')}`
  return `${Math.floor(days / 30)}${t('chat.memoryTimeMonth')}`
}
