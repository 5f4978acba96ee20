import { recentChats } from '../roles/conversation'
import { listedRoles, type ListedRole } from '../roles/listedRole'
import { remembered } from '../store/memory'
import type { Store } from '../store/store'

const day = 24 * 3600_000

interface Spans {
  days: number
  count: number
}

/**
 * The chats of some public cards up to now, and up to the beginning of each span before. A card had
 * none until it was published.
 */
export function totalsOf(
  store: Store,
  cards: readonly ListedRole[],
  { days, count }: Spans,
): number[] {
  const later = new Map<string, number>()
  return Array.from({ length: count }, (_, span) => {
    if (span) {
      const begun = remembered(listedRoles(store), `chats of ${days} days, ${span} ago`, () =>
        recentChats(store, 'begun', days, days * (span - 1)),
      )
      for (const [roleId, chats] of begun) later.set(roleId, (later.get(roleId) ?? 0) + chats)
    }
    const end = Date.now() - span * days * day
    return cards
      .filter(({ publishedAt }) => publishedAt <= end)
      .reduce((sum, role) => sum + role.talkNum - (later.get(role.characterRoleId) ?? 0), 0)
  })
}
