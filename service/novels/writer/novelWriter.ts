import type { LocaleCode } from '@/i18n'
import type { Choice, Line, PlayerProfile } from '@/novels/records'
import type { Novel } from '../../content/novels/novel'
import type { Draft, NovelTurn } from '../session'

/** What a writer of visual novels is asked for: the turn that follows the ones that were told. */
export interface NovelTask {
  novel: Novel
  language: LocaleCode
  /** Newest first. */
  told: NovelTurn[]
  /** The text of the option that was chosen, in the language in which it was offered. */
  choice: string
  /** The player's own words. */
  message: string
  profile?: PlayerProfile
  /** That the player has chosen. */
  model?: string
}

/** Takes a turn while it is written. */
export interface NovelPen {
  /** Where the turn plays and what it changes, before its lines. */
  open(scene: Omit<Draft, 'lines' | 'choices'>): void
  write(lines: Line[]): void
  finish(choices: Choice[]): void
  fail(): void
}

/** Begins to write. Returns what stops it, after which it says nothing more. */
export type NovelWriter = (task: NovelTask, pen: NovelPen) => () => void
