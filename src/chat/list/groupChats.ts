/*
 * Sorts the rows of the Chat tab into headed groups. All rows are sorted by time once and then
 * dealt out in that order, so no group needs sorting of its own. Empty groups are dropped at the
 * end.
 */
import type { TextKey } from '@/i18n'
import { timeOf, type ConversationItem } from './conversation'

const day = 86_400_000

export interface ChatGroup {
  label: TextKey
  items: ConversationItem[]
}

/** The rows under their headings: pinned ones first, then by day, each group newest first. */
export function groupChats(items: readonly ConversationItem[], now = new Date()): ChatGroup[] {
  // Midnight in local time, set on a copy so that the caller's date stays as it is.
  const midnight = new Date(now).setHours(0, 0, 0, 0)
  // The order of these names must match the numbers that `placeOf` returns.
  const groups: ChatGroup[] = (
    ['pinned', 'today', 'yesterday', 'thisWeek', 'earlier'] as const
  ).map((name) => ({ label: `chat.section.${name}`, items: [] }))
  for (const item of [...items].sort(newestFirst)) groups[placeOf(item, midnight)]!.items.push(item)
  return groups.filter((group) => group.items.length)
}

const newestFirst = (one: ConversationItem, other: ConversationItem) =>
  timeOf(other.lastChatTime) - timeOf(one.lastChatTime)

function placeOf({ isPinned, lastChatTime }: ConversationItem, midnight: number): number {
  const time = timeOf(lastChatTime)
  if (isPinned) return 0
  if (time >= midnight) return 1
  if (time >= midnight - day) return 2
  // Six days before midnight still belong to the week. A row without a readable time counts as 0
  // and lands in the last group.
  return time >= midnight - 6 * day ? 3 : 4
}
