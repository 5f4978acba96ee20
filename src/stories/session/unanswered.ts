import { t } from '@/i18n'
import { storedText, type KeyValueStorage } from '@/platform/storage'
import { loadStats, showHistory } from './history'
import type { StoryState, TurnRequest } from './state'
import type { StorySurroundings } from './surroundings'
import { readerEntry, type Entry } from './timeline'

const keyOf = (conversationId: string) => `story_unanswered_${conversationId}`

/** Keeps what the reader wrote until the story has answered it: the line or the page may go. */
export function keepUnanswered(
  storage: KeyValueStorage,
  conversationId: string,
  request: TurnRequest,
) {
  if (!request.input) return
  try {
    storage.set(keyOf(conversationId), { ...request, accountId: storedText('accountId', storage) })
  } catch (error) {
    console.warn('A message is only kept while the page is open', error)
  }
}

/** Another tab may have sent something since: that stays. */
export function forgetUnanswered(
  storage: KeyValueStorage,
  conversationId: string,
  { key }: TurnRequest,
) {
  if (unansweredIn(storage, conversationId)?.key === key) storage.remove(keyOf(conversationId))
}

export function unansweredIn(
  storage: KeyValueStorage,
  conversationId: string,
): TurnRequest | undefined {
  const kept = storage.get(keyOf(conversationId)) as TurnRequest | undefined
  // Devices may still hold one from before the turns were counted.
  return (
    kept && { input: kept.input, key: kept.key, times: kept.times || 1, after: kept.after ?? 0 }
  )
}

/** Shows what the story hasn't answered, to be asked again. False when there is nothing. */
export function bringBackUnanswered(state: StoryState, { storage }: StorySurroundings): boolean {
  const { conversationId, timeline } = state
  const request = unansweredIn(storage, conversationId)
  if (!request) return false
  if (isTold(timeline, request)) {
    forgetUnanswered(storage, conversationId, request)
    return false
  }
  timeline.push(readerEntry(request.input))
  state.answering = { state: 'failed', text: t('sp.connectionError'), ...request }
  return true
}

/** Shows what is stored in place of a failed message. Returns its words, if the story lacks them. */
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
  return isTold(stored, failed) ? '' : failed.input
}

/** What the reader wrote last stands in the timeline already. */
export function requestFor(timeline: readonly Entry[], input: string, key: string): TurnRequest {
  const after = Math.max(0, ...said(timeline).map(({ turnNumber = 0 }) => turnNumber))
  return { input, key, after, times: timesSaid(timeline, input, after) }
}

/** Whether the story has the message, however it went on since. */
const isTold = (stored: readonly Entry[], { input, times, after }: TurnRequest) =>
  timesSaid(stored, input, after) >= times

const said = (timeline: readonly Entry[]) => timeline.filter((entry) => entry.author === 'reader')

const timesSaid = (timeline: readonly Entry[], input: string, after: number) =>
  said(timeline).filter(({ text, turnNumber = Infinity }) => text === input && turnNumber > after)
    .length
