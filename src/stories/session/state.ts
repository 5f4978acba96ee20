import type { CastMember } from '../cast'
import type { StoryPremise, StoryStatSystem } from '../premise'
import type { CharacterStats } from './stats'
import type { Entry, StoryEntry } from './timeline'

/** One turn, as the story is asked for it. */
export interface TurnRequest {
  /** What the reader wrote; empty for the beginning of a story. */
  input: string
  /** How often the reader has said so after a certain turn, this time included. */
  times: number
  /** The last turn that was read from the service by then. */
  after: number
  /** The service makes one turn for it, however often it is asked. */
  key: string
  /** Another device has asked for it, and keeps its words. */
  isFromElsewhere?: boolean
}

/** A turn that the service is writing. */
export interface RunningTurn {
  key: string
  userInput: string
}

/** How the story's next answer stands. */
export type Answering =
  | { state: 'none' }
  /** Nothing can be read yet. */
  | { state: 'waiting'; isThinking: boolean }
  | { state: 'writing' }
  | ({ state: 'failed'; text: string } & TurnRequest)
  /** The conversation was deleted elsewhere. */
  | { state: 'gone'; text: string }

/** What the reader of a story sees. */
export interface StoryState {
  premiseId: string
  conversationId: string
  premise?: StoryPremise
  cast: CastMember[]
  statSystems: StoryStatSystem[]
  /** What the story calls the stat of a character that has only one. */
  statName: string
  /** A start that failed goes on from where it failed. */
  start: 'idle' | 'running' | 'failed' | 'done'
  /** Another conversation is on its way, and takes the place of this one. */
  isBeginningAnew: boolean
  timeline: Entry[]
  /** The number of the last turn in it. */
  lastTurn: number
  answering: Answering
  /** What the reader has just been told to its end. */
  newest?: StoryEntry
  stats: CharacterStats
  /** As they were when the conversation was opened. */
  earlierStats: CharacterStats
  isGoalShown: boolean
}

export const createStoryState = (premiseId: string, conversationId = ''): StoryState => ({
  premiseId,
  conversationId,
  cast: [],
  statSystems: [],
  statName: '',
  start: 'idle',
  isBeginningAnew: false,
  timeline: [],
  lastTurn: 0,
  answering: { state: 'none' },
  stats: {},
  earlierStats: {},
  isGoalShown: false,
})

/** Whether the reader waits for the story, and can say nothing meanwhile. */
export const isAnswering = ({ answering: { state }, isBeginningAnew }: StoryState) =>
  isBeginningAnew || state === 'waiting' || state === 'writing'
