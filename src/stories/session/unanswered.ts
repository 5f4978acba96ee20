import { t } from '@/i18n'
import { storedText, type KeyValueStorage } from '@/platform/storage'
import { loadStats, showHistory } from './history'
import type { StoryState, TurnRequest } from './state'
import type { StorySurroundings } from './surroundings'
import { readerEntry, type Entry } from './timeline'

const keyOf = (conversationId: string) => `story_unanswered_${conversationId}`

/** Devices may still hold a single message, from before turns were counted. */
type Kept = { messages: TurnRequest[] } | ({ messages?: undefined } & Omit<TurnRequest, 'after'>)

/** What wasn't answered yet, oldest first. More than one only when several tabs are open. */
export function unansweredIn(storage: KeyValueStorage, conversationId: string): TurnRequest[] {
  const kept = storage.get(keyOf(conversationId)) as Kept | undefined
  if (!kept) return []
  if (kept.messages) return kept.messages
  const { input, key, times } = kept
  return [{ input, key, times, after: 0 }]
}

export const isUnanswered = (storage: KeyValueStorage, conversationId: string, key: string) =>
  unansweredIn(storage, conversationId).some((request) => request.key === key)

const othersIn = (storage: KeyValueStorage, conversationId: string, { key }: TurnRequest) =>
  unansweredIn(storage, conversationId).filter((request) => request.key !== key)

function keep(storage: KeyValueStorage, conversationId: string, messages: TurnRequest[]) {
  const accountId = storedText('accountId', storage)
  try {
    storage.set(keyOf(conversationId), { messages, accountId })
  } catch (error) {
    console.warn('A message is only kept while the page is open', error)
  }
}

/** Keeps what the reader wrote until the story has answered it: the line or the page may go. */
export function keepUnanswered(
  storage: KeyValueStorage,
  conversationId: string,
  request: TurnRequest,
) {
  if (!request.input || request.isFromElsewhere) return
  keep(storage, conversationId, [...othersIn(storage, conversationId, request), request])
}

export const forgetUnanswered = (
  storage: KeyValueStorage,
  conversationId: string,
  request: TurnRequest,
) => leave(storage, conversationId, othersIn(storage, conversationId, request))

/** The same words, said in another tab, still wait for an answer of their own. */
export function markAnswered(
  storage: KeyValueStorage,
  conversationId: string,
  request: TurnRequest,
) {
  if (!isUnanswered(storage, conversationId, request.key)) return
  const others = othersIn(storage, conversationId, request).map((other) =>
    other.input === request.input ? { ...other, times: other.times + 1 } : other,
  )
  leave(storage, conversationId, others)
}

function leave(storage: KeyValueStorage, conversationId: string, messages: TurnRequest[]) {
  if (messages.length) keep(storage, conversationId, messages)
  else storage.remove(keyOf(conversationId))
}

/** Shows what the story hasn't answered, to be asked again. False when there is nothing. */
export function bringBackUnanswered(state: StoryState, { storage }: StorySurroundings): boolean {
  const { conversationId, timeline } = state
  for (const request of unansweredIn(storage, conversationId)) {
    if (!isTold(timeline, request)) {
      timeline.push(readerEntry(request.input))
      state.answering = { state: 'failed', text: t('sp.somethingWentWrong'), ...request }
      return true
    }
    forgetUnanswered(storage, conversationId, request)
  }
  return false
}

/** Shows what is stored in place of a failed message. Returns its words, if nobody else has them. */
export function settleUnanswered(
  state: StoryState,
  around: StorySurroundings,
  failed: TurnRequest,
  stored: Entry[],
): string {
  if (failed.input) state.timeline.pop()
  state.answering = { state: 'none' }
  forgetUnanswered(around.storage, state.conversationId, failed)
  showHistory(state, stored)
  void loadStats(state, around)
  return failed.isFromElsewhere || isTold(stored, failed) ? '' : failed.input
}

/** What the reader wrote last stands in the timeline already. */
export function requestFor(timeline: readonly Entry[], input: string, key: string): TurnRequest {
  const after = Math.max(0, ...said(timeline).map(({ turnNumber = 0 }) => turnNumber))
  return { input, key, after, times: timesSaid(timeline, input, after) }
}

/** Whether the story has the message, however it went on since. */
export const isTold = (stored: readonly Entry[], { input, times, after }: TurnRequest) =>
  timesSaid(stored, input, after) >= times

const said = (timeline: readonly Entry[]) => timeline.filter((entry) => entry.author === 'reader')

const timesSaid = (timeline: readonly Entry[], input: string, after: number) =>
  said(timeline).filter(({ text, turnNumber = Infinity }) => text === input && turnNumber > after)
    .length
