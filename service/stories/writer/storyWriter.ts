import type { LocaleCode } from '@/i18n'
import type { Premise } from '../premise'
import type { PlayStats } from '../stats'
import type { Mark, Passage, StoryTurn, Suggested } from '../turn'
import type { Entry } from '../../worldbooks/worldbook'

/** What a writer of stories is asked for: the next turn. */
export interface StoryTask {
  /** That of the menus. */
  language: LocaleCode
  premise: Premise
  stats: PlayStats
  /** What the story’s world book says about the last turns. */
  lore: Entry[]
  /** Oldest first. */
  earlier: StoryTurn[]
  /** That the reader has chosen. */
  model?: string
  /** What the reader says or does; empty when the story is to begin. */
  input: string
  /** Differs for every turn. */
  variation: string
}

/** What follows from a turn. */
export interface Outcome {
  suggestions: Suggested[]
  changes: { roleId: string; stat: string; by: number }[]
  isGoalReached: boolean
  /** Set when a reader in despair was told where to find help. */
  isFree?: true
}

/** Takes what is written, piece by piece. */
export interface StoryPen {
  begin(passage: Passage): void
  /** More of the passage that was begun last. */
  write(text: string): void
  mark(mark: Mark): void
  finish(outcome: Outcome): void
  fail(): void
}

/** Begins to write. Returns what stops it, after which it says nothing more. */
export type StoryWriter = (task: StoryTask, pen: StoryPen) => () => void
