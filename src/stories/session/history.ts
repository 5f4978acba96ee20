import type { StoryConversation } from '../conversation'
import { askFor } from './records'
import { isAnswering, type RunningTurn, type StoryState } from './state'
import { readStats, withChanges } from './stats'
import { longestWriting, type StorySurroundings } from './surroundings'
import { changesIn, entryOf, isStartRow, type Entry, type StoryRow } from './timeline'

const pageSize = 50

type Page = { list?: StoryRow[]; messages?: StoryRow[]; writing?: RunningTurn }

async function askForPage(
  around: StorySurroundings,
  query: { conversationId: string; page: number; pageSize?: number; settled?: true },
) {
  const path = '/story/chat/history'
  const timeout = query.settled && longestWriting
  const answer = await askFor<Page | StoryRow[]>(
    around,
    'GET',
    path,
    { pageSize, ...query },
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

/** What came since the last turn that the reader sees. Undefined when there is nothing new. */
export async function askForNews(
  around: StorySurroundings,
  state: StoryState,
): Promise<History | undefined> {
  const { conversationId, lastTurn } = state
  const newest = await askForPage(around, { conversationId, page: 1, pageSize: 1 })
  const isNews = !!newest?.writing || (newest?.rows.at(-1)?.turnNumber ?? 0) > lastTurn
  return isNews ? askForHistory(around, state, lastTurn) : undefined
}

export function showHistory(state: StoryState, stored: Entry[]) {
  if (stored.length) state.timeline = stored
  take(state, stored)
}

/** Shows what came after the last turn that the reader sees. All else keeps its place. */
export function showNews(state: StoryState, stored: Entry[]) {
  const news = stored.filter(({ turnNumber = 0 }) => turnNumber > state.lastTurn)
  state.timeline.push(...news)
  take(state, news)
}

function take(state: StoryState, stored: Entry[]) {
  state.lastTurn = stored.at(-1)?.turnNumber ?? state.lastTurn
  state.stats = withChanges(state.stats, changesIn(stored))
}

/** The stats as the reader finds them. */
export function takeStats(state: StoryState, sent: unknown) {
  state.stats = readStats(sent) ?? {}
  state.earlierStats = state.stats
}

/** For a conversation that was opened from elsewhere, or went on without this page. */
export async function loadStats(state: StoryState, around: StorySurroundings) {
  const { conversationId, stats: known } = state
  const rows = await askForConversations(state, around)
  const row = rows?.find((one) => one.conversationId === conversationId)
  const stored = readStats(row?.characterStats)
  // Another conversation has its own, and a turn that was quicker knows better.
  if (!stored || state.stats !== known) return
  // What a turn has changed already comes with it: else it would seem to change nothing.
  if (isAnswering(state) && (row?.currentTurn ?? 0) > state.lastTurn) return
  if (state.earlierStats === known) state.earlierStats = stored
  state.stats = stored
}

export async function isDeleted(state: StoryState, around: StorySurroundings) {
  const rows = await askForConversations(state, around)
  return !!rows && !rows.some(({ conversationId }) => conversationId === state.conversationId)
}

async function askForConversations({ premiseId }: StoryState, around: StorySurroundings) {
  const path = '/story/conversation/list'
  const rows = await askFor<StoryConversation[]>(around, 'GET', path, { premiseId })
  return Array.isArray(rows) ? rows : undefined
}
