/*
 * Brings stored items into the shape that the app reads, both for the live events and for a turn
 * as a whole.
 */
import type { LocaleCode } from '@/i18n'
import type { StoryItem } from '@/stories/session/timeline'
import type { DeletedStory } from '../deletedStory'
import { changesFor } from '../stats'
import type { StoredItem, StoryTurn } from '../turn'

export function itemOf({ roleId, speaker, ...item }: StoredItem): StoryItem {
  // An item without a role or speaker gets no such key at all, rather than an undefined one.
  return {
    ...item,
    ...(roleId && { characterId: roleId }),
    ...(speaker && { characterName: speaker }),
  }
}

/** All that a turn told, as the app shows it. */
export function messagesOf(
  { items, changes }: StoryTurn,
  story: DeletedStory,
  language: LocaleCode,
): StoryItem[] {
  const deltas = changesFor(language, story, changes)
  return [...items.map(itemOf), ...(deltas.length ? [{ type: 'stat-delta', deltas }] : [])]
}
