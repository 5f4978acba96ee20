import type { Store } from '../../store/store'
import { messages, type Message } from '../message'

/** How far back a story is known. What came before it, the writer knows from the last recap. */
const longestStory = 200

interface Story {
  /** The last recap, when there is one. */
  recap: Message[]
  /** Newest first. */
  since: Message[]
  newest: Message[]
}

export function storyOf(store: Store, conversationId: string): Story {
  const all = store.list(messages, { owner: conversationId, limit: longestStory })
  const at = all.findIndex(({ isSummary }) => isSummary)
  return {
    recap: at < 0 ? [] : [all[at]!],
    since: at < 0 ? all : all.slice(0, at),
    newest: all.filter(({ isSummary }) => !isSummary),
  }
}

/** What was said up to this message, oldest first. */
export function readingFor(store: Store, source: Message): Message[] {
  const { recap, newest } = storyOf(store, source.conversationId)
  const read = newest.filter(({ position }) => position <= source.position)
  return [...read, ...recap].reverse()
}
