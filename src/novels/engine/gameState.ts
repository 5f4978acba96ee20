import type { GameState } from '../records'

export const newGameState = (): GameState => ({
  variables: {},
  characterAffection: {},
  flags: {},
  inventory: [],
  unlockedCGs: [],
  visitedLocations: [],
  completedEvents: [],
  timeOfDay: 'morning',
})

/** A state as the service sent it, whatever it left out. */
export const readGameState = (sent: Partial<GameState> = {}): GameState => ({
  ...sent,
  variables: sent.variables ?? {},
  characterAffection: sent.characterAffection ?? {},
  flags: sent.flags ?? {},
  inventory: sent.inventory ?? [],
  unlockedCGs: sent.unlockedCGs ?? [],
})

/** Merges what a turn changes: counters and flags one by one, the inventory as a whole. */
export function applyStateChanges(state: GameState, changes: Partial<GameState> = {}) {
  Object.assign(state.characterAffection, changes.characterAffection)
  Object.assign(state.flags, changes.flags)
  Object.assign(state.variables, changes.variables)
  if (changes.inventory) state.inventory = changes.inventory
  if (changes.unlockedCGs)
    state.unlockedCGs = [...new Set([...state.unlockedCGs, ...changes.unlockedCGs])]
  if (changes.currentLocation !== undefined) state.currentLocation = changes.currentLocation
  if (changes.emotionalTone !== undefined) state.emotionalTone = changes.emotionalTone
  if (changes.timeOfDay) state.timeOfDay = changes.timeOfDay
}
