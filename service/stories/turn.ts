import { defineKind } from '../store/kind'
import type { Payment } from '../shop/points'
import type { StoredChange } from './stats'

/** One message of a turn: a piece of narration, or a line of somebody. */
export interface Passage {
  type: 'narration' | 'dialogue'
  roleId?: string
  speaker?: string
  action?: string
  dropcap?: boolean
}

/** Between the messages: a new chapter, a change of scene, something to remember. */
export interface Mark {
  type: 'chapter' | 'shift' | 'milestone'
  number?: number
  title?: string
  label?: string
  kind?: string
  text?: string
  roleId?: string
  speaker?: string
}

export interface Suggested {
  text: string
  kind: 'do' | 'ask' | 'wait' | 'feel'
}

/** A message as it is kept. */
export type StoredItem = (Passage & { text: string }) | Mark

/** What the reader wrote, and the story's answer. */
export interface StoryTurn {
  turnId: string
  conversationId: string
  /** Given by the app, which may ask for a turn more than once. */
  key: string
  /** The first one is 1. */
  number: number
  input: string
  state: 'writing' | 'told'
  payment: Payment
  items: StoredItem[]
  changes: StoredChange[]
  suggestions: Suggested[]
  isGoalReached: boolean
  /** In place of the story, it told a reader in despair where to find help. */
  isFree?: true
}

export const storyTurns = defineKind<StoryTurn>({
  name: 'storyTurn',
  id: (turn) => turn.turnId,
  owner: { kind: 'playThrough', id: ({ conversationId }) => conversationId },
  time: (turn) => turn.number,
  indexes: ['state'],
})
