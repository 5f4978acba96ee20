import type { Store } from '../../store/store'
import { isLater, loreFor } from '../../worldbooks'
import { mayRead } from '../../worldbooks/access'
import { worldbooks, type Entry } from '../../worldbooks/worldbook'
import type { ReadPremise } from '../access'
import type { StoryTurn } from '../turn'

/** How many of the last turns are searched for what the book knows. */
const longestMemory = 20

/** What the story's world book says about the last turns. */
export function loreOf(store: Store, premise: ReadPremise, turns: StoryTurn[]): Entry[] {
  const book = store.get(worldbooks, premise.worldbookId)
  if (!book || !mayRead(book, premise.accountId)) return []
  const opening = [premise.description, ...premise.opening.map(({ text }) => text)]
  const told = turns
    .slice(-longestMemory)
    .flatMap(({ input, items }) => [
      { by: 'user' as const, text: input },
      ...items.map((item) => ({ by: 'ai' as const, text: item.text ?? '' })),
    ])
  const written = opening.map((words) => ({ by: 'ai' as const, text: JSON.stringify(words) }))
  return loreFor(store, [book.worldbookId], [...written, ...told]).filter(
    ({ changedAt }) => !isLater(changedAt, premise.closedAt),
  )
}
