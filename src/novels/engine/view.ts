import type { Choice, GameState } from '../records'
import { newLogView, type LogView } from './Log'
import { newStageView, type StageView } from './Stage'

/** What the stage waits for. Only some of it ends with a tap. */
export type Wait =
  /** Nothing has begun. After a failure a tap tries again. */
  | { for: 'start'; retry?: () => void }
  /** The next line is on its way to the stage. */
  | { for: 'line' }
  | { for: 'typing' }
  | { for: 'tap' }
  /** All lines that are there have been read, and the turn goes on being written. */
  | { for: 'batch' }
  /** The next turn, which was asked for ahead of need. */
  | { for: 'prefetch' }
  /** The next turn, behind the overlay. */
  | { for: 'turn' }
  | { for: 'choice'; choices: Choice[] }
  | { for: 'ending'; image: string; text: string }

export interface ShownLine {
  kind: 'dialogue' | 'narration' | 'opening'
  characterId: string
  characterName: string
  text: string
}

/** Covers the stage while a turn is waited for. */
export interface Overlay {
  text: string
  /** The text is one of many that follow each other. */
  isChanging: boolean
  /** In percent; 0 shows no bar. */
  progress: number
}

export interface PlayView {
  wait: Wait
  line?: ShownLine
  /** As much of the line as was typed. */
  typed: string
  overlay?: Overlay
  /** Told in a corner while a turn is written that is being read already. */
  writing?: string
  stage: StageView
  gameState: GameState
  log: LogView
}

export const newPlayView = (gameState: GameState): PlayView => ({
  wait: { for: 'start' },
  typed: '',
  stage: newStageView(),
  gameState,
  log: newLogView(),
})
