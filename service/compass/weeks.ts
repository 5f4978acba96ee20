import type { ListedRole } from '../roles/listedRole'
import type { Store } from '../store/store'
import { chatsDuring } from './span'

/**
 * The chats of some cards up to now, and up to the end of each week before. What they had before this
 * service counted was always there.
 */
export function weeklyTotals(store: Store, cards: readonly ListedRole[], count: number): number[] {
  let total = cards.reduce((sum, { talkNum }) => sum + talkNum, 0)
  return Array.from({ length: count }, (_, week) => {
    const begun = week && chatsDuring(store, { first: 7 * (week - 1), days: 7 })
    if (begun) for (const card of cards) total -= begun.get(card.characterRoleId) ?? 0
    return total
  })
}
