import type { StoryConversation } from '../conversation'
import { askFor } from './records'
import type { RunningTurn, StoryState } from './state'
import { readStats, withChanges } from './stats'
import { longestWriting, type StorySurroundings } from './surroundings'
import { changesIn, entryOf, isStartRow, type Entry, type StoryRow } from './timeline'

const pageSize = 50

type Page = { list?: StoryRow[]; messages?: StoryRow[]; writing?: RunningTurn }

async function askForPage(
  around: StorySurroundings,
  query: { conversationId: string; page: number; settled?: true },
) {
  const path = '/story/chat/history'
  const timeout = query.settled && longestWriting
  const answer = await askFor<Page | StoryRow[]>(
    around,
    'GET',
    path,
    { ...query, pageSize },
    { timeout },
  )
  const { list, messages, writing } = Array.isArray(answer) ? { list: answer } : (answer ?? {})
  const rows = list ?? messages
  return rows && { rows, writing }
}

/** What the service has of a conversation, and what it writes just now. */
export interface History {
  stored: Entry[]
  writing?: RunningTurn
}

/**
 * The newest page of what the service has stored, and all that was told after a certain turn. With
 * `settled` it answers once nothing is written in the conversation any more.
 */
export async function askForHistory(
  around: StorySurroundings,
  { conversationId, cast }: StoryState,
  after: number,
  options: { settled?: true } = {},
): Promise<History | undefined> {
  const newest = await askForPage(around, { conversationId, page: 1, ...options })
  // Each turn is two rows.
  const missing = 2 * ((newest?.rows.at(-1)?.turnNumber ?? 0) - after) - pageSize
  const older = await Promise.all(
    Array.from({ length: Math.ceil(missing / pageSize) }, (_, index) =>
      askForPage(around, { conversationId, page: index + 2 }),
    ),
  )
  const pages = [...older.reverse(), newest]
  if (!pages.every((page) => page !== undefined)) return undefined
  const stored = pages
    .flatMap(({ rows }) => rows)
    .filter((row) => !isStartRow(row))
    .map((row) => entryOf(row, cast))
  return { stored, writing: newest?.writing }
}

export function showHistory(state: StoryState, stored: Entry[]) {
  if (stored.length) state.timeline = stored
  state.stats = withChanges(state.stats, changesIn(stored))
}

/** The stats as the reader finds them. */
export function takeStats(state: StoryState, sent: unknown) {
  state.stats = readStats(sent) ?? {}
  state.earlierStats = state.stats
}

/** For a conversation that was opened from elsewhere, or went on without this page. */
export async function loadStats(state: StoryState, around: StorySurroundings) {
  const { premiseId, conversationId, stats: known } = state
  const path = '/story/conversation/list'
  const rows = await askFor<StoryConversation[]>(around, 'GET', path, { premiseId })
  const row = rows?.find?.((one) => one.conversationId === conversationId)
  const stored = readStats(row?.characterStats)
  // Another conversation has its own, and a turn that was quicker knows better.
  if (!stored || state.stats !== known) return
  if (state.earlierStats === known) state.earlierStats = stored
  state.stats = stored
}
